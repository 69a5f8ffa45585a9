/*
 * Glides the current camera from pose to pose over several frames, then runs the caller's end
 * action. Fly starts Steps as a routine and keeps it in Flight, which IsMoving reads and ForceStop
 * clears. Callers park the camera first, so an older flight has stopped by then.
 */
using Brambleworks;
using Brambleworks.Interaction;

/// <summary>One flight.</summary>
public partial class CameraMoveController
{
    /// <summary>
    /// The view picks only the timing: closing the menu flies as Menu too.
    /// </summary>
    internal float _GetMoveChangeDuration(CameraViewType view) => view switch
    {
        CameraViewType.Menu => menuChangeDuration,
        CameraViewType.NeglectMode => neglectModeTargetChangeDuration,
        _ => normalDuration,
    };

    internal EaseType _GetEaseType(CameraViewType view) => view switch
    {
        CameraViewType.Menu => menuEaseType,
        CameraViewType.NeglectMode => neglectModeEaseType,
        _ => normalEaseType,
    };

    private void Fly(CameraMoveData from, CameraMoveData to, CameraViewType view, Action? endAction)
    {
        if (_cameraManager.CurrentCamera is not { } mover)
        {
            // With no mover nothing flies, but the caller's follow-up still runs, at once.
            endAction?.Invoke();
            return;
        }

        Flight = Run(Steps(mover, from, to, view, endAction));
    }

    private IEnumerable<Wait> Steps(CameraMoveBase mover, CameraMoveData from, CameraMoveData to, CameraViewType view, Action? endAction)
    {
        var (eye, duration, ease) = (mover.Object, _GetMoveChangeDuration(view), EaseFunctions.GetEasingFunction(_GetEaseType(view)));
        var (turn, endTurn) = (Turn.Euler(from.cameraRot with { Z = 0 }), Turn.Euler(to.cameraRot with { Z = 0 }));
        var world = InteractiveObjectManager.Instance;
        world.StopCheckActorLOD();
        world.CheckIntersectArea(to);
        var passed = 0f;
        while (passed < duration)
        {
            passed += TimeManager.Instance.deltaTime;
            // The last step may overshoot: 2.02 of 2 seconds clamps to 1.
            var share = ease(0, 1, Math.Clamp(passed / duration, 0, 1));
            eye.Place(Vector3.Lerp(from.cameraPos, to.cameraPos, share), Turn.Slerp(turn, endTurn, share));
            mover.mainCamera.FieldOfView = float.Lerp(from.cameraFov, to.cameraFov, share);
            yield return Next.EndOfFrame;
        }

        // Cleared first, as the end action may start another flight, which then keeps the actor
        // check stopped.
        Flight = null;
        endAction?.Invoke();
        if (!IsMoving)
        {
            world.StartCheckActorLOD(0);
        }
    }
}
