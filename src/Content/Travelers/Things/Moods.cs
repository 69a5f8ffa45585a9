using Brambleworks.Interaction;

namespace Tindra.Content.Travelers;

/// <summary>What can be seen of a traveler's mood, and of its steps.</summary>
internal static class Moods
{
    private const float HeartsTime = 2.4f, DustTime = 0.8f;

    /// <summary>The registry of travelers, with everything that they can show.</summary>
    public static InteractiveObjectManager Registry() => new()
    {
        emotions = [new EmotionData { type = EmotionType.DoubleHeart, emotionPrefab = Assets.Load<AttachObject>("Prefabs/Emotion/DoubleHeart") }],
    };

    /// <summary>Two hearts rise over the head.</summary>
    [Template("Prefabs/Emotion/DoubleHeart")]
    private static SceneObject DoubleHeart() => new("Hearts", new AttachObject(), new DurableBaseObject { duration = HeartsTime }, new Particles(4)
    {
        Burst = 2, Rate = 0, Loops = false, Shape = ParticleShape.Heart, Life = (1.4f, 1.9f), Speed = (0.7f, 0.9f), Size = (0.2f, 0.27f), Area = new Vector3(0.5f, 0.15f, 0.1f),
        Spread = 0.12f, Colors = new Gradient((0, "FF8FA3"), (1, "FFC2CC")), Glow = 0.9f,
    });

    [Template("Prefabs/Traveler/Effect/Step")]
    private static SceneObject Step() => new("Step", new DurableEffect { duration = DustTime }, new StepSound(), new Particles(3)
    {
        Burst = 2, Rate = 0, Loops = false, Life = (0.4f, 0.7f), Speed = (0.1f, 0.3f), Size = (0.05f, 0.1f), Area = new Vector3(0.08f, 0, 0.08f), Colors = new Gradient((0, "EAD9B8")), Glow = 0.2f,
    });
}
