/// <summary>Lets a lamp glow along a curve, for ever.</summary>
public class LightAnimator : Component
{
    internal PointLight? targetLight;

    /// <summary>Factors over seconds.</summary>
    internal Curve intensityCurve = new();

    internal float speed = 1;

    private float _intensity;

    protected override void OnStarted() => _intensity = targetLight?.Intensity ?? 0;

    protected override void OnUpdate()
    {
        if (targetLight is not null)
        {
            targetLight.Intensity = _intensity * intensityCurve.At(Time.Now * speed);
        }
    }
}
