/// <summary>One finger turns the camera around its target, two fingers or the wheel zoom.</summary>
public partial class TargetViewCamera
{
    private const float UnitsToTurn = 0.01f;

    /// <summary>
    /// The dx and dy of the last move, taken as totals since the touch began: 30 and then 50 turn
    /// by 20. Without the reset at the touch's end, the next drag would start with a jump.
    /// </summary>
    private Vector2 _touchPrevRotGap;
    private Vector3 _rotateGap;

    protected override void _OnTouchBegin(TouchType type, float x, float y, float dx, float dy)
    {
        if (_isTouchMoveOn)
        {
            return;
        }

        (_touchOn, _isDecoControll) = (true, false);
        // Starts from the turn now shown, not the one still glided to.
        _rotateGap = Object.Euler with { Z = 0 };
    }

    protected override void _OnTouchMove(TouchType type, float x, float y, float dx, float dy)
    {
        if (_isTouchMoveOn || !_touchOn)
        {
            return;
        }

        var moved = (new Vector2(dx, dy) - _touchPrevRotGap) * UnitsToTurn * rotationSpeed * _rotationSensitivityByResolution;
        // Pitch is not limited here; Execute clamps a copy, so a drag past the limit must first
        // come back.
        _rotateGap += new Vector3(-moved.Y, moved.X, 0);
        _targetCameraData.cameraRot = _rotateGap;
        IsTurnedByHand = true;
        _touchPrevRotGap = new Vector2(dx, dy);
    }

    protected override void _OnTouchEnd(TouchType type, float x, float y, float dx, float dy)
    {
        // A touch accepted before the block still ends here, else _touchOn would stay set.
        if (!_isTouchMoveOn || _touchOn)
        {
            (_touchOn, _touchPrevRotGap) = (false, default);
        }
    }

    protected override void _OnZoom(TouchType type, float distance)
    {
        if (_isTouchMoveOn)
        {
            return;
        }

        _targetCameraData.cameraFov = Math.Clamp(_targetCameraData.cameraFov + _zoomSensitivityByResolution * distance, limitZoomFov.X, limitZoomFov.Y);
        _cameraManager.UpdateCameraView();
    }
}
