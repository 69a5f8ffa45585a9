namespace Tindra.Content.Sounds;

/// <summary>Gifts that follow each other climb a scale; whoever lets go begins below again.</summary>
internal sealed class RisingSound : CustomButtonSound
{
    // Half tones above the first one: five notes of each octave, which go with everything.
    private static readonly int[] _scale = [0, 2, 4, 7, 9, 12, 14, 16, 19, 21, 24];

    private readonly Brambleworks.Sound.AudioEvent? _further = Heard.As("Give");

    public RisingSound() => audioEvent = Heard.As("Gift");

    public override void PlaySound()
    {
        var before = (Get<MaterialItemSlot>()?.GiftsInARow ?? 1) - 2;
        if (before < 0)
        {
            base.PlaySound();
        }
        else if (SoundManager.Instance?.LoadEvent(_further) is { } sound)
        {
            foreach (var layer in sound.audioInstance.layers)
            {
                layer.pitch = MathF.Pow(2, _scale[Math.Min(before, _scale.Length - 1)] / 12f);
            }

            sound.Play((SceneObject?)null);
        }
    }
}
