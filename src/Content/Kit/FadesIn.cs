namespace Tindra.Content;

/// <summary>Fades in whenever the game shows it.</summary>
internal sealed class FadesIn : Component
{
    // Seconds.
    private const double Length = 0.15;
    private Tween? _fade;

    protected override void OnEnabled()
    {
        if (Get<Graphic>() is { } graphic)
        {
            _fade?.Kill();
            graphic.Alpha = 0;
            _fade = graphic.FadeTo(1, Length);
        }
    }
}
