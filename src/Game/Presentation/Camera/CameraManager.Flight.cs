/// <summary>The camera flies somewhere by itself and comes back.</summary>
public partial class CameraManager
{
    // Shares of the time: there, stay, back.
    private const float Way = 0.2f;
    private const float Stay = 0.6f;

    private Sequence? _autoCamMove;

    /// <summary>The camera is on its way there or back: nobody else may have it.</summary>
    public bool IsAutoCamMove => _autoCamMove is not null;

    /// <summary>Flies to the pose and back again.</summary>
    /// <param name="endPos">Where to.</param>
    /// <param name="endAngle">Degrees.</param>
    /// <param name="endFov">Degrees.</param>
    /// <param name="aniTime">Seconds for all of it.</param>
    public void DoAutoCamMove(Vector3 endPos, Vector3 endAngle, float endFov, float aniTime)
    {
        StopAutoCamMove();
        if (_currentCamera is not { } mover)
        {
            return;
        }

        var eye = mover.Object;
        var (from, turn, fov, endTurn) = (eye.Position, eye.Rotation, mover.mainCamera.FieldOfView, Turn.Euler(endAngle));
        mover._isTouchMoveOn = true;
        _autoCamMove = this.Sequence()
            .Append(eye.MoveWorldTo(endPos, aniTime * Way)).Join(this.Glide(0, 1, aniTime * Way, Look))
            .Interval(aniTime * Stay)
            .Append(eye.MoveWorldTo(from, aniTime * Way)).Join(this.Glide(1, 0, aniTime * Way, Look))
            .Call(() =>
            {
                eye.Place(from, turn);
                mover.mainCamera.FieldOfView = fov;
                StopAutoCamMove();
                ReturnWhenIdle();
            });

        void Look(float share)
        {
            eye.Rotation = Turn.Lerp(turn, endTurn, share);
            mover.mainCamera.FieldOfView = float.Lerp(fov, endFov, share);
        }
    }

    private void StopAutoCamMove()
    {
        if (_autoCamMove is null)
        {
            return;
        }

        _autoCamMove.Kill();
        _autoCamMove = null;
        if (_currentCamera is { } mover)
        {
            mover._isTouchMoveOn = false;
        }
    }
}
