/// <summary>Helps to zoom while moving ahead, so that what is at one distance keeps its size.</summary>
public class ZoomToForward : Component
{
    private const float Width = 20;
    private static readonly Color Red = new(1, 0, 0);

    internal Camera? targetCamera;

    /// <summary>World units.</summary>
    internal float focalDistance = 50;

    /// <returns>How far to go ahead.</returns>
    public static float Recalcurate(float fromFov, float toFov, float focalDistance) =>
        focalDistance - MathF.Tan(toFov * MathF.PI / 360) * focalDistance / MathF.Tan(fromFov * MathF.PI / 360);

    protected override void OnOverlay(Overlay overlay)
    {
        if (Camera.Main?.WorldToScreen(Object.Position + Object.Forward * focalDistance) is { Z: > 0 } at)
        {
            overlay.Color = Red;
            overlay.Label(at.X, App.Device.View.Y - at.Y, Width, "+");
            overlay.Color = Color.White;
        }
    }
}
