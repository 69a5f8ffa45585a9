/*
 * Throws up water or steam at set moments of an action's clip. Of turns an action's name into a
 * behavior for its state, or into nothing if the table lacks it. OnEntered sets the first moment,
 * and OnFrame spawns a pooled effect once the clip's time has reached _next, then moves _next on.
 * The effects themselves are templates from All, found again under the same Folder and names.
 */
using Brambleworks.Actor;

namespace Tindra.Content.Travelers;

/// <summary>Drops and steam around whoever gets wet, waters or cooks: what one hears can be seen.</summary>
internal sealed class Sprays : ActorBehavior
{
    private const string Folder = "Prefabs/Traveler/Effect/";
    private const string Drops = "Drops", Splash = "Splash", Stream = "Stream", Steam = "Steam";

    // From the traveler's feet, in world units; when in each pass of the clip, and how often.
    private static readonly IReadOnlyDictionary<string, (string Effect, Vector3 Place, float At, int Times)> Deeds = new Dictionary<string, (string, Vector3, float, int)>
    {
        ["Catch"] = (Drops, new(0, 0.2f, 1.4f), 0.03f, 1),
        ["Cooking"] = (Steam, new(0, 1.9f, 1.6f), 0, 1),
        ["Diving"] = (Splash, new(0, -1.45f, 2.9f), 0.72f, 1),
        ["Splashing_Foot"] = (Drops, new(0, 0, 1.25f), 0.2f, 2),
        ["Splashing_Hand"] = (Drops, new(0, 0.15f, 1.2f), 0.1f, 2),
        ["Swimming"] = (Drops, new(0, 0.38f, 0.9f), 0.25f, 2),
        ["Watering"] = (Stream, new(0.2f, 0.8f, 0.85f), 0, 1),
    };

    private readonly AttachObject? _effect;
    private readonly Vector3 _place;
    private readonly float _first, _pause;
    /// <summary>
    /// Counted in passes of the clip, like the time given to OnFrame, and not in seconds.
    /// </summary>
    private double _next;

    /// <summary>
    /// Twice a pass gives a pause of 0.5: Swimming starts at 0.25 and goes on at 0.75, 1.25 and so
    /// on.
    /// </summary>
    private Sprays(string effect, Vector3 place, float at, int times) => (_effect, _place, _first, _pause) = (Assets.Load<AttachObject>(Folder + effect), place, at, 1f / times);

    /// <summary>What an action throws up, if it does.</summary>
    public static StateBehavior[] Of(string action) => Deeds.TryGetValue(action, out var deed) ? [new Sprays(deed.Effect, deed.Place, deed.At, deed.Times)] : [];

    public override void Init(BaseActor actor)
    {
        base.Init(actor);
        Register(_effect);
    }

    public override void OnEntered(Animator animator, int layer, double time) => _next = _first;

    public override void OnFrame(Animator animator, int layer, double time)
    {
        if (time < _next || _target is null || _effect is null)
        {
            return;
        }

        // Adding the pause to the planned moment, not to the present time, keeps the rhythm. After
        // a long frame the missed sprays follow, one to a frame.
        _next += _pause;
        if (InstancePoolManager.Instance.Spawn<AttachObject>(_effect) is { } spray)
        {
            // Attached first, because LocalPosition counts from the traveler only while the spray
            // hangs on it.
            spray.Attach(_target.Object);
            spray.Object.LocalPosition = _place;
            // Drops fall where they were thrown up.
            spray.Detach();
        }
    }

    [Templates(Folder)]
    private static IEnumerable<(string, Func<SceneObject>)> All() =>
    [
        (Drops, static () => Made(1, Water(10, 8, (0.06f, 0.12f), (1, 2)))),
        (Splash, static () => Made(1.4f, Water(36, 34, (0.1f, 0.22f), (2, 4.2f)))),
        (Stream, static () => Made(3.4f, new Particles(24)
        {
            Rate = 26, Duration = 2.7f, Loops = false, Life = (0.4f, 0.55f), Size = (0.05f, 0.08f), Area = new(0.07f, 0.02f, 0.05f), Direction = new(0, -0.3f, 1), Speed = (0.5f, 0.8f), Spread = 0.12f, Pull = new(0, -6, 0),
            Shape = ParticleShape.Disc, Colors = new((0, "CDEFF6")), Glow = 0.7f,
        })),
        (Steam, static () => Made(4, new Particles(8)
        {
            Rate = 3, Duration = 2, Loops = false, Life = (1.2f, 2), Size = (0.2f, 0.42f), Area = new(0.12f), Direction = new(0.15f, 1, 0), Speed = (0.5f, 0.8f), Spread = 0.15f,
            Colors = new([new(0, Color.Hex("FFFFFF"))], [new(0, 0), new(0.25f, 0.8f), new(1, 0)]), Glow = 0.3f,
        })),
    ];

    /// <summary>
    /// With a Rate of 0 the drops come in one burst, which has to fit into most: 8 of 10 for Drops,
    /// 34 of 36 for Splash.
    /// </summary>
    private static Particles Water(int most, int burst, (float, float) size, (float, float) speed) => new(most)
    {
        Rate = 0, Burst = burst, Loops = false, Life = (0.45f, 0.75f), Size = size, Area = new(0.25f, 0.02f, 0.25f), Speed = speed, Spread = 0.45f, Pull = new(0, -6, 0),
        Shape = ParticleShape.Disc, Colors = new((0, "F4FFFB"), (1, "BFEAF0")), Glow = 0.75f,
    };

    /// <summary>
    /// The seconds must outlast the last particle: Stream emits for 2.7 and its particles live up
    /// to 0.55, which makes 3.25 of its 3.4; Steam needs 2 + 2, just its 4.
    /// </summary>
    private static SceneObject Made(float seconds, Particles drops) => new("Spray", new AttachObject(), new DurableBaseObject { duration = seconds }, drops);
}
