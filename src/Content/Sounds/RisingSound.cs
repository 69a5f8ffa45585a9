namespace Tindra.Content.Sounds;

/// <summary>Whatever a held button does again and again climbs a scale; whoever lets go begins below again.</summary>
internal sealed class RisingSound : CustomButtonSound
{
    // Half tones above the first one: five notes of each octave, which go with everything.
    private static readonly int[] _scale = [0, 2, 4, 7, 9, 12, 14, 16, 19, 21, 24];

    private readonly Brambleworks.Sound.AudioEvent? _further;

    /// <param name="first">What is heard of a single press.</param>
    /// <param name="further">One note, for all that follow.</param>
    public RisingSound(string first, string further) => (audioEvent, _further) = (Heard.As(first), Heard.As(further));

    public override void PlaySound()
    {
        var before = Get<IHeldButton>()?.UsesInARow ?? 0;
        if (before == 0)
        {
            base.PlaySound();
        }
        else if (SoundManager.Instance?.LoadEvent(_further) is { } sound)
        {
            foreach (var layer in sound.audioInstance.layers)
            {
                layer.pitch = MathF.Pow(2, _scale[Math.Min(before, _scale.Length) - 1] / 12f);
            }

            sound.Play((SceneObject?)null);
        }
    }
}
