/*
 * Picks the sound of a step from the ground at its position when it plays: boards first, then
 * snow, and grass for all else.
 */
using Brambleworks.Sound;
using Tindra.Content.Places;
using Tindra.Content.Sounds;

namespace Tindra.Content.Travelers;

/// <summary>A step sounds like what is under it.</summary>
internal sealed class StepSound : AmbientAudioController
{
    private readonly AudioEvent? _grass = Heard.As("StepGrass"), _boards = Heard.As("StepWood"), _snow = Heard.As("StepSnow");

    public override void Play()
    {
        soundTemplate = WorldGround.IsBoards(Object.Position) ? _boards : WorldGround.IsSnow(Object.Position) ? _snow : _grass;
        base.Play();
    }

    protected override void OnCreated()
    {
        // The base sees one soundTemplate at a time, so it is run once for each sound that Play
        // may choose.
        foreach (var sound in (ReadOnlySpan<AudioEvent?>)[_boards, _grass, _snow])
        {
            soundTemplate = sound;
            base.OnCreated();
        }
    }
}
