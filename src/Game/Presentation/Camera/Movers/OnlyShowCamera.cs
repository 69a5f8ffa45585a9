/// <summary>Holds the camera still while flights and films move it. Where a flight has ended beside a page, the player may go on from there.</summary>
public class OnlyShowCamera : CameraMoveBase
{
    private const float Drag = 20;

    protected override void _OnTouchMove(TouchType type, float x, float y, float dx, float dy)
    {
        if (MathF.Abs(dx) + MathF.Abs(dy) > Drag)
        {
            _cameraManager.TakeOver(new Vector2(x, y));
        }
    }

    protected override void _OnZoom(TouchType type, float distance) => _cameraManager.TakeOver(null);
}
