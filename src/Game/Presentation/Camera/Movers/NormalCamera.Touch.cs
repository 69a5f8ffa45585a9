/// <summary>One finger pans, two fingers or the wheel zoom.</summary>
public partial class NormalCamera
{
    private const float UnitsToWorld = 0.01f;

    // The sensitivity is for this frame rate. The camera does not catch up within a frame, so without it slow machines would pan far ahead of the finger.
    private const float FramesPerSecond = 60;

    // What is high on the screen is far away: there a drag has to go further.
    private const double DepthPower = 2.5;

    private Vector2 _touchPrevPos;
    private float _hRate;

    protected override void _OnTouchBegin(TouchType type, float x, float y, float dx, float dy)
    {
        if (_isTouchMoveOn)
        {
            return;
        }

        _touchOn = true;
        _touchPrevPos = new Vector2(x, y);
        _hRate = (float)Math.Pow(y / ConstantValue.DEFAULT_HEIGHT + 1, DepthPower);
    }

    protected override void _OnTouchMove(TouchType type, float x, float y, float dx, float dy)
    {
        if (_isTouchMoveOn || !_touchOn)
        {
            return;
        }

        // The world moves with the finger, the camera against it.
        var frames = MathF.Max(1, (float)Time.Delta * FramesPerSecond);
        var moved = (new Vector2(x, y) - _touchPrevPos) * UnitsToWorld * _moveSensitivity * (-_hRate / frames);
        _touchPrevPos = new Vector2(x, y);
        var wanted = _currentPos + Object.Right * moved.X + Object.Forward * moved.Y;
        _nextPos = Bounded(wanted, bounceSensitivity);
        _endPos = Bounded(wanted, 0);
        _cameraManager.UpdateCameraView();
    }

    protected override void _OnTouchEnd(TouchType type, float x, float y, float dx, float dy)
    {
        if (_isTouchMoveOn && !_touchOn)
        {
            return;
        }

        _touchOn = false;
        _nextPos = _endPos;
        _touchPrevPos = new Vector2(x, y);
    }

    protected override void _OnZoom(TouchType type, float distance)
    {
        if (_isTouchMoveOn)
        {
            return;
        }

        _nextCamFov = Math.Clamp(_nextCamFov + _zoomSensitivityByResolution * distance, limitZoomFov.X, limitZoomFov.Y);
        _UpdatePosRangeByZoom(_nextCamFov);
        _UpdatePosByZoomPosRange();
        _cameraManager.UpdateCameraView();
    }
}
