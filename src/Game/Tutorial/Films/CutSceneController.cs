using Brambleworks;
using Brambleworks.Interaction;

/// <summary>Plays films in the world. The film's own camera may take over; afterwards ours is where it was at last.</summary>
public partial class CutSceneController : SingletonMB<CutSceneController>, IGameController
{
    // World units before the eye of a film in which nobody else stands, and from which one sees who arrives from close by.
    private const float Room = 6, CloseBy = 12;

    // The eye of a film that has moved further in one frame was elsewhere before. World units.
    private const float Cut = 1;

    private readonly Clearing _clearing = new() { OnlyTravelers = true };

    private CameraManager _cameraManager = null!;
    private Action? _afterIniviteFriendAction;
    private Camera? _eye;
    private Vector3 _eyeWasAt;

    public void Init() => _afterIniviteFriendAction = null;

    public void SyncData() { }

    public void Release() { }

    public SceneObject GetGameObject() => Object;

    /// <summary>Once, after the next film's own end.</summary>
    public void SetIniviteFriendAction(Action? inviteAction) => _afterIniviteFriendAction = inviteAction;

    /// <param name="cutSceneDirector">The film.</param>
    /// <param name="closeUI">The interface hides meanwhile.</param>
    /// <param name="openPlace">A place opens in it: halfway, the camera may go there.</param>
    /// <param name="endAction">When camera and interface are back.</param>
    public void StartTimeLineCutScene(FilmPlayer cutSceneDirector, bool closeUI, bool openPlace, Action? endAction)
    {
        if (!Begin(cutSceneDirector, isHidden: closeUI, out var eye))
        {
            Halfway(null, openPlace);
            End(cutSceneDirector, endAction);
            return;
        }

        var half = cutSceneDirector.Duration / 2;
        this.Sequence().Interval(half).Call(() => Halfway(eye, openPlace)).Interval(half).Call(() =>
        {
            if (eye.Alive())
            {
                _cameraManager.CurrentCamera?.SetCameraData(new CameraMoveData(eye));
            }

            End(cutSceneDirector, endAction);
        });
    }

    /// <summary>A film that a traveler starts. The camera changes hands only at its end.</summary>
    public void StartTimeLineCutSceneByTraveler(FilmPlayer cutSceneDirector, Action? endAction)
    {
        if (!Begin(cutSceneDirector, isHidden: true, out var eye))
        {
            End(cutSceneDirector, endAction);
            return;
        }

        this.Sequence().Interval(cutSceneDirector.Duration).Call(() =>
        {
            Halfway(eye, openPlace: false);
            End(cutSceneDirector, endAction);
        });
    }

    /// <summary>The camera that a film brings, and the shot that ties it to ours.</summary>
    internal void _SetCineCamData(Film film, out Camera? cineCam, out CineCamFollowMainCam? followMainCam)
    {
        (cineCam, followMainCam) = (null, null);
        foreach (var group in film.Tracks)
        {
            foreach (var track in group.Name == DefsString.TimeLineTrackStr.SubTrack_Camera ? group.Children : [])
            {
                if (track.Name == DefsString.TimeLineTrackStr.CameraBrainTrack && track.Target is FilmCamera brain && brain.Get<Camera>() is { } camera)
                {
                    cineCam = camera;
                    followMainCam = Follower(camera);
                    followMainCam?.SetCamera(_cameraManager.mainCamera!);
                }
            }
        }
    }

    protected override void OnStarted()
    {
        _cameraManager = CameraManager.Instance;
        GamePlayManager.Instance.AddRegistRoutine(this);
    }

    /// <summary>Friends live on while a film plays, and may stand where it is filmed from.</summary>
    protected override void OnAfterUpdate()
    {
        if (_eye is not { IsRunning: true } eye)
        {
            _eye = null;
            _clearing.Step(default, null, default, default);
            return;
        }

        var (from, ahead) = (eye.Object.Position, eye.Object.Forward);
        var (seen, face) = (eye.Object, from + ahead * Room);
        if (TravelerController.Instance.GetLastInvitedActor() is { } guest && guest.Alive()
            && guest.Object.Position + guest.targetViewOffset is var head && Vector3.Distance(from, head) < CloseBy && Vector3.Dot(head - from, ahead) > 0)
        {
            (seen, face) = (guest.Object, head);
        }

        _clearing.Step(from, seen, face, face - Vector3.UnitY, isCut: Vector3.Distance(from, _eyeWasAt) > Cut);
        _eyeWasAt = from;
    }

    protected override void OnDestroyed()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        base.OnDestroyed();
    }

    private static CineCamFollowMainCam? Follower(Camera camera) => camera.Object.Parent?.GetBelow<CineCamFollowMainCam>();

    /// <returns>False when nothing could be seen: then the film ends before it begins, or the player would wait in front of nothing.</returns>
    private bool Begin(FilmPlayer director, bool isHidden, out Camera? cineCam)
    {
        director.Object.Active = true;
        cineCam = null;
        if (director.Film is not { } film || !director.Object.IsLive)
        {
            Log.Warn($"{director.Object.Path}: no film to be seen");
            return false;
        }

        _cameraManager.AllStopCameraMove();
        _SetCineCamData(film, out cineCam, out _);
        if (isHidden)
        {
            UIManager.Instance.FadeUI();
        }
        else
        {
            UIManager.Instance.VisibleUI(true);
        }

        if (cineCam is { IsRunning: true })
        {
            _cameraManager.targetViewController.SetReturnCameraData(_cameraManager.GetCurrentPose());
            _cameraManager.DoOnOffVirtualCamera(true, cineCam);
            (_eye, _eyeWasAt) = (cineCam, new Vector3(float.MaxValue));
        }
        else
        {
            cineCam = null;
        }

        director.Stop();
        director.Play();
        return true;
    }

    /// <summary>Our camera waits where the film's is.</summary>
    private void Halfway(Camera? cineCam, bool openPlace)
    {
        if (cineCam.Alive())
        {
            Follower(cineCam)?.ChangeCineCamFov();
        }

        if (openPlace)
        {
            _cameraManager.UpdateCameraDataByOpenPlace();
        }

        if (cineCam.Alive())
        {
            _cameraManager.ChangeCamera(CameraStateType.OnlyShow, new CameraMoveData(cineCam));
        }
    }

    private void End(FilmPlayer director, Action? endAction)
    {
        UIManager.Instance.VisibleUI(true);
        _cameraManager.DoOnOffVirtualCamera(false, null);
        endAction?.Invoke();
        var afterInvitation = _afterIniviteFriendAction;
        _afterIniviteFriendAction = null;
        afterInvitation?.Invoke();
        if (director.Alive())
        {
            director.Object.Active = false;
        }

        _cameraManager.ReturnWhenIdle();
        InteractiveObjectManager.Instance.StartCheckActorLOD(0);
    }
}
