namespace Tindra.Content;

/// <summary>Marks the side "on" of a switch: the game shows and hides this object, and the knob glides there or back.</summary>
internal sealed class KnobMark(Slider knob) : Component
{
    // Seconds.
    private const double Length = 0.15;
    private Tween? _glide;

    protected override void OnEnabled() => Glide(1);

    protected override void OnDisabled()
    {
        // Otherwise the whole screen goes, and the switch stays as it is.
        if (Object.Parent is { IsLive: true })
        {
            Glide(0);
        }
    }

    private void Glide(double to)
    {
        _glide?.Kill();
        _glide = knob.ValueTo(to, Length);
    }
}
