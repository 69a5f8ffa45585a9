/// <summary>Makes the lamp on the same object flicker like a fire.</summary>
public class LightFlicker : Component
{
    internal float amountIntensity = 3;
    internal float amountRange = 0.6f;
    internal float amountPos = 0.3f;
    internal float speed = 1;

    // Near enough to head for the next target.
    private const float Arrived = 0.1f;

    private float startIntensity, startRange, randomSpeed;
    /// <summary>
    /// One wandering point drives everything: its X the intensity, its Y the range, and the whole
    /// of it the place.
    /// </summary>
    private Vector3 startPos, targetValue, currentValue;
    private PointLight? light;

    protected override void OnStarted()
    {
        // The resting values are read once. Each frame adds its offset to them and not to the last
        // result, so the lamp does not drift away.
        light = Get<PointLight>();
        (startIntensity, startRange, startPos) = (light?.Intensity ?? 0, light?.Range ?? 0, Object.Position);
        Draw();
    }

    protected override void OnUpdate()
    {
        if (light is null)
        {
            return;
        }

        if (Vector3.Distance(currentValue, targetValue) < Arrived)
        {
            Draw();
        }

        // The weight is capped at 1 so that a long frame lands on the target and not beyond it: a
        // speed of 40 and a frame of 0.05 seconds would give 2.
        currentValue = Vector3.Lerp(currentValue, targetValue, Math.Min(1, (float)Time.Delta * randomSpeed));
        light.Intensity = startIntensity + amountIntensity * currentValue.X;
        light.Range = startRange + amountRange * currentValue.Y;
        Object.Position = startPos + currentValue * amountPos;
    }

    private void Draw() => (targetValue, randomSpeed) = (Chance.InSphere(), Chance.Range(10f, 40f) * speed);
}
