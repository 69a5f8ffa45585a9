using Brambleworks;
using Brambleworks.Interaction;

/// <summary>The ways there and back. Music and the sounds of the place cross-fade on both.</summary>
public partial class TargetViewController
{
    // So many times the whole way in a second, while the target is moved by hand.
    private const float FollowSpeed = 5;

    // The same for whatever flies before a traveler: it goes, and comes back.
    private const float ClearingSpeed = 1.2f;

    // And for a traveler who turns meanwhile.
    private const float FacingSpeed = 3;

    // Seconds on the way after which it looks round again: somebody who walked has come elsewhere.
    private const float LastLook = 1;

    // Of the time there, the part after which the target is in the middle.
    private const float Aimed = 0.4f;

    // Degrees.
    private const float FarRound = 120;

    private readonly Clearing _clearing = new();

    private static AmbientSoundController? Sounds => SoundManager.Instance?.ambientController;

    /// <param name="previous">Where it comes from.</param>
    /// <param name="usual">How it would be turned for somebody who looks at it, in degrees.</param>
    /// <param name="isChange">It comes from another target.</param>
    /// <param name="endMoveCall">When it has arrived.</param>
    private IEnumerable<Wait> _Start(CameraMoveData previous, float usual, bool isChange, Action? endMoveCall)
    {
        var (world, view) = (InteractiveObjectManager.Instance, CurrentTargetViewCamera!);
        if (targetActor.Alive())
        {
            world.StopCheckActorLOD();
            world.ForceLODLevel(targetActor.CurNavGroupId);
        }

        var volume = SoundManager.Instance?.volumeController;
        var maxBgm = volume?.BGMVolumeRatio ?? 1;
        var maxAmbient = Sounds?.GetAmbientVolumeByFov(true, _targetCameraData.cameraFov) ?? 0;
        var minAmbient = volume is not null && volume.AmbientVolume >= maxAmbient ? volume.AmbientVolume : 0;
        var passed = 0f;
        while (passed < normalTargetChangeTime)
        {
            if (passed < LastLook && passed + TimeManager.Instance.deltaTime >= LastLook)
            {
                LookRound();
            }

            passed += TimeManager.Instance.deltaTime;
            TrySide(_targetCameraData.cameraRot);
            // A target that walks or turns is followed, no further round than it needs. Behind it both ways are as long, and the one that was begun goes on.
            var now = _targetCameraData.cameraRot.Y;
            var from = MathF.Abs(TurnToFace(usual)) < FarRound ? usual : now;
            _targetCameraData.cameraRot.Y += MathF.IEEERemainder(from + TurnToFace(from) - now, 360) * Math.Min(1, FacingSpeed * TimeManager.Instance.deltaTime);
            var ahead = Vector3.Transform(Vector3.UnitZ, TurnAt(previous, passed / normalTargetChangeTime));
            _targetCameraData.cameraPos = targetData.pos - ahead * view.GetZoomDistnace(targetData.targetType);
            Glide(previous, view, passed / normalTargetChangeTime);
            if (targetData.targetType == TargetViewTargetType.Traveler && _cameraManager.PossibleBokeh)
            {
                _cameraManager.SetBokehDistance(Vector3.Distance(_cameraManager.mainCamera!.Object.Position, targetData.pos));
            }

            Sounds?.UpdateAmbientSoundGroups(_cameraManager.CurrentCamera!, false, true);
            if (!isChange)
            {
                Sounds?.UpdateAmbientVolume(Math.Clamp(passed / normalTargetChangeTime, 0, 1), maxBgm, minAmbient, maxAmbient);
            }

            yield return Next.EndOfFrame;
        }

        _move = null;
        endMoveCall?.Invoke();
        if (_move is not null || !IsTargetView || _targetViewAniState != TargetViewAniState.StartAni)
        {
            // The call has sent the camera somewhere else.
            yield break;
        }

        view.StartTargetView(targetData, _targetCameraData);
        _cameraManager.ChangeCamera(CameraStateType.TargetView, _targetCameraData);
        world.StartCheckActorLOD(0);
        _targetViewAniState = TargetViewAniState.AniEnd;
    }

    private IEnumerable<Wait> _Return(CameraMoveData previous)
    {
        InteractiveObjectManager.Instance.CheckIntersectArea(_targetCameraData);
        var maxAmbient = Sounds?.GetAmbientVolumeByFov(false, _targetCameraData.cameraFov) ?? 0;
        var (maxBgm, minAmbient) = Sounds?.GetAmbientBgmVolumeByFov(_targetCameraData.cameraFov) ?? (1, 0);
        var passed = 0f;
        while (passed < normalTargetStopChangeTime)
        {
            passed += TimeManager.Instance.deltaTime;
            // The turn begins with the eyes still on the target.
            var eye = _cameraManager.mainCamera!.Object;
            previous.cameraRot = Turn.ToEuler(Turn.Look(targetData.pos - eye.Position, eye.Rotation));
            Glide(previous, CurrentTargetViewCamera!, passed / normalTargetStopChangeTime);
            Sounds?.UpdateAmbientSoundGroups(_cameraManager.CurrentCamera!, false, false);
            Sounds?.UpdateAmbientVolume(1 - Math.Clamp(passed / normalTargetStopChangeTime, 0, 1), maxBgm, minAmbient, maxAmbient);
            yield return Next.EndOfFrame;
        }

        _move = null;
        targetData.target = null;
        _cameraManager.ChangeCamera(CameraStateType.Normal, _targetCameraData);
        // Whoever turns back on the way there has stopped it.
        InteractiveObjectManager.Instance.StartCheckActorLOD(0);
        _targetViewAniState = TargetViewAniState.AniEnd;
    }

    /// <summary>Nothing hides the traveler whom the player looks at: neither a lamp post nor a tent.</summary>
    protected override void OnAfterUpdate()
    {
        if (_cameraManager?.mainCamera is not { } camera)
        {
            return;
        }

        var (feet, clear) = camera.Subject;
        var looks = IsTargetView && !IsReturning && targetData.targetType == TargetViewTargetType.Traveler;
        if (looks)
        {
            NoteWay();
        }

        if (looks && _targetViewAniState == TargetViewAniState.AniEnd && CurrentTargetViewCamera is { } view && !UIManager.Instance.IsOpen(E_UIType.PictureUI))
        {
            FollowFace(view);
        }

        if (looks || clear > 0)
        {
            var step = ClearingSpeed * TimeManager.Instance.deltaTime;
            camera.Subject = (looks ? targetData.Feet : feet, Math.Clamp(clear + (looks ? step : -step), 0, 1));
        }

        _clearing.Step(camera.Object.Position, looks ? targetData.target : null, targetData.pos, targetData.Feet);
    }

    private void Glide(CameraMoveData previous, TargetViewCamera view, float time)
    {
        if (_isPauseTargetCamera)
        {
            return;
        }

        var camera = _cameraManager.mainCamera!;
        var (eye, share) = (camera.Object, EaseFunctions.GetEasingFunction(normalEaseType)(0, 1, Math.Clamp(time, 0, 1)));
        var position = view.IsDecoControll
            ? Vector3.Lerp(eye.Position, _targetCameraData.cameraPos, Math.Min(1, FollowSpeed * TimeManager.Instance.deltaTime))
            : Vector3.Lerp(previous.cameraPos, _targetCameraData.cameraPos, share);
        var turn = TurnAt(previous, time);
        if (_targetViewAniState == TargetViewAniState.StartAni)
        {
            // Long before it arrives.
            turn = Turn.Slerp(turn, Turn.Look(targetData.pos - position, turn), EaseFunctions.easeOutSine(0, 1, Math.Clamp(time / Aimed, 0, 1)));
        }

        eye.Place(position, turn);
        camera.FieldOfView = float.Lerp(previous.cameraFov, _targetCameraData.cameraFov, share);
    }

    /// <summary>How the camera is turned in the course of its way, 0 to 1, if it did not look at anything meanwhile.</summary>
    private Quaternion TurnAt(CameraMoveData previous, float time) =>
        Turn.Slerp(Level(previous.cameraRot), Level(_targetCameraData.cameraRot), EaseFunctions.GetEasingFunction(normalEaseType)(0, 1, Math.Clamp(time, 0, 1)));

    private static Quaternion Level(Vector3 euler) => Turn.Euler(euler.X, euler.Y, 0);
}
