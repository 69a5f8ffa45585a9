using Brambleworks.Sound;
using Tindra.Content.Places;
using Tindra.Content.Sounds;

namespace Tindra.Content.Travelers;

/// <summary>A step sounds like what is under it.</summary>
internal sealed class StepSound : AmbientAudioController
{
    private readonly AudioEvent? _grass = Heard.As("StepGrass"), _boards = Heard.As("StepWood");

    public override void Play()
    {
        soundTemplate = WorldGround.IsBoards(Object.Position) ? _boards : _grass;
        base.Play();
    }

    protected override void OnCreated()
    {
        foreach (var sound in (ReadOnlySpan<AudioEvent?>)[_boards, _grass])
        {
            soundTemplate = sound;
            base.OnCreated();
        }
    }
}
