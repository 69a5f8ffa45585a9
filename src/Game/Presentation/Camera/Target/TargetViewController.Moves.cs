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

    private readonly Clearing _clearing = new();

    private static AmbientSoundController? Sounds => SoundManager.Instance?.ambientController;

    private IEnumerable<Wait> _Start(CameraMoveData previous, bool isChange, Action? endMoveCall)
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
            // A target that walks or turns is followed.
            _targetCameraData.cameraRot.Y += TurnToFace(_targetCameraData.cameraRot.Y) * Math.Min(1, FacingSpeed * TimeManager.Instance.deltaTime);
            var away = _cameraManager.mainCamera!.Object.Forward * view.GetZoomDistnace(targetData.targetType);
            _targetCameraData.cameraPos = targetData.pos - away;
            Glide(previous, view, passed / normalTargetChangeTime);
            if (targetData.targetType == TargetViewTargetType.Traveler && _cameraManager.PossibleBokeh)
            {
                _cameraManager.SetBokehDistance(Vector3.Distance(_cameraManager.mainCamera.Object.Position, targetData.pos));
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
        eye.Place(position, Turn.Slerp(Level(previous.cameraRot), Level(_targetCameraData.cameraRot), share));
        camera.FieldOfView = float.Lerp(previous.cameraFov, _targetCameraData.cameraFov, share);
    }

    private static Quaternion Level(Vector3 euler) => Turn.Euler(euler.X, euler.Y, 0);
}
