using Brambleworks;
using Brambleworks.Actor;

/// <summary>The close look at a traveler, an area, a landmark or a decoration: it starts, changes and ends it.</summary>
public partial class TargetViewController : Component
{
    private const string LastActor = ConstantValue.TARGET_VIEW_ACTOR_ID;
    private const string FavoriteActor = ConstantValue.TARGET_FAVORITES_ACTOR_ID;

    // Seconds.
    internal float normalTargetChangeTime = 2;
    internal float normalTargetStopChangeTime = 2;

    internal EaseType normalEaseType = EaseType.easeOutSine;

    private TargetViewData targetData;
    private CameraMoveData _returnCameraData;
    private bool _returnData;
    private CameraMoveData _targetCameraData;
    private CameraManager _cameraManager = null!;
    private TargetViewAniState _targetViewAniState = TargetViewAniState.AniEnd;
    private TargetViewCamera? _targetViewCamera;
    private bool _isPauseTargetCamera;
    private Routine? _move;

    /// <summary>Taps on travelers may open the close look.</summary>
    public bool isTargetTouch { get; set; } = true;

    /// <summary>From the first moment of the way there to the last of the way back.</summary>
    public bool IsTargetView => targetData.target is not null;

    /// <summary>On the way back, when the world's buttons are there again.</summary>
    public bool IsReturning => IsTargetView && _targetViewAniState == TargetViewAniState.StopAni;

    /// <summary>The traveler looked at last, also while something else is.</summary>
    public BaseActor? targetActor { get; private set; }

    /// <summary>What kind of thing is looked at, or was last.</summary>
    public TargetViewTargetType TargetType => targetData.targetType;

    /// <summary>What is looked at, in the world.</summary>
    public Vector3 TargetPosition => targetData.pos;

    public TargetViewCamera? CurrentTargetViewCamera => _targetViewCamera ??= _cameraManager?.GetCameraMoveBase(CameraStateType.TargetView) as TargetViewCamera;

    /// <summary>Where the camera goes back to.</summary>
    public CameraMoveData ReturnCameraData => _returnCameraData;

    /// <summary>A film has left the pose before it, and nobody has gone back there yet.</summary>
    public bool HasReturnCameraData => _returnData;

    /// <summary>While a decoration is dragged the camera waits.</summary>
    public bool isPauseTargetCameara
    {
        get => _isPauseTargetCamera;
        set
        {
            _isPauseTargetCamera = value;
            if (value)
            {
                CurrentTargetViewCamera?.SetDecoMove(true);
            }
        }
    }

    public void InfoInit(CameraManager cameraManager) => _cameraManager = cameraManager;

    /// <summary>The favorite traveler, or the one looked at last. In the tutorial only one who may be touched.</summary>
    public BaseActor? GetTargetViewButtonActor()
    {
        var store = Host.Current.Stores.Protected;
        if (!store.Has(FavoriteActor) && !store.Has(LastActor))
        {
            store.Set(LastActor, 1);
        }

        var travelers = TravelerController.Instance;
        var actor = travelers.GetActor(store.Get(store.Has(FavoriteActor) ? FavoriteActor : LastActor, 0)) ?? travelers.GetActor(1);
        return actor is not null && !Tutor.MayTouch(actor.actorId) ? travelers.GetActor(1) : actor;
    }

    /// <summary>Goes there, or from one target to the next.</summary>
    /// <param name="targetType">Decides how close.</param>
    /// <param name="target">What to look at. The camera follows it.</param>
    /// <param name="targetOffset">From its feet to what shall be in the middle.</param>
    /// <param name="endMoveCall">When the camera has arrived.</param>
    public void StartTargetView(TargetViewTargetType targetType, SceneObject target, Vector3 targetOffset, Action? endMoveCall)
    {
        if (_cameraManager is null || _cameraManager.CurrentCamera is null)
        {
            endMoveCall?.Invoke();
            return;
        }

        (_targetViewAniState, isTargetTouch) = (TargetViewAniState.StartAni, true);
        if (targetType == TargetViewTargetType.Traveler && target.Get<BaseActor>() is { } actor)
        {
            Remember(actor);
        }

        _cameraManager.StopFlights();
        var wasOn = IsTargetView;
        targetData.UpdateTarget(targetType, target, targetOffset);
        var current = _cameraManager.GetCurrentPose();
        _cameraManager.ChangeCamera(CameraStateType.OnlyShow, current);
        if (!wasOn)
        {
            _returnCameraData = _returnData ? _returnCameraData : current;
            _returnData = false;
        }

        var view = CurrentTargetViewCamera!;
        var fov = Math.Clamp(current.cameraFov, view.limitZoomFov.X, view.limitZoomFov.Y);
        _targetCameraData = new CameraMoveData(targetData.pos, wasOn ? current.cameraRot : view.startAngle, fov);
        (_side, _fromBehind, _swing, _faceless, _wasAt, _way) = (null, false, 0, 0, targetData.pos, default);
        LookRound();
        var usual = _targetCameraData.cameraRot.Y;
        _targetCameraData.cameraRot.Y += TurnToFace(usual);
        _move?.Stop();
        _move = Run(_Start(current, usual, wasOn, endMoveCall));
    }

    /// <summary>Leaves room for a menu below the target.</summary>
    /// <inheritdoc cref="StartTargetView"/>
    public void StartOffsetTargetView(TargetViewTargetType targetType, SceneObject target, Vector3 offset, Action? endMoveCall = null)
    {
        if (CurrentTargetViewCamera is { } view)
        {
            view.MenuTargetViewStart(true, targetType);
            StartTargetView(targetType, target, offset + view.GetMenuOffset(targetType), endMoveCall);
        }

        isTargetTouch = false;
    }

    /// <summary>Lifts the target over a menu, or lets it sink again.</summary>
    public void MoveOffsetY(bool isOn, bool targetTouch)
    {
        if (IsTargetView)
        {
            isTargetTouch = targetTouch;
            CurrentTargetViewCamera?.MoveOffsetY(isOn);
        }
    }

    /// <summary>The next view returns there: a film tells where the camera was before it.</summary>
    public void SetReturnCameraData(CameraMoveData data) => (_returnData, _returnCameraData) = (true, data);

    /// <summary>Nobody needs what <see cref="SetReturnCameraData"/> has left.</summary>
    public void ForgetReturnCameraData() => _returnData = false;

    /// <summary>Back to where the camera was.</summary>
    public void StopTargetView()
    {
        if (!IsTargetView || _targetViewAniState == TargetViewAniState.StopAni)
        {
            return;
        }

        _StopTargetView(() =>
        {
            var current = _cameraManager.GetCurrentPose();
            _cameraManager.ChangeCamera(CameraStateType.OnlyShow, current);
            // The close view's zoom stays.
            var home = _returnCameraData with { cameraFov = current.cameraFov };
            _targetCameraData = _cameraManager.GetDefaultCameraMoveBase()?.GetCameraDataConversionByThis(home) ?? home;
            _move = Run(_Return(current));
        });
    }

    /// <summary>At once: the camera stays where it is, for somebody else to take.</summary>
    public void ForceStop()
    {
        _StopTargetView(() => targetData.target = null);
        _targetViewAniState = TargetViewAniState.AniEnd;
    }

    private void _StopTargetView(Action action)
    {
        _targetViewAniState = TargetViewAniState.StopAni;
        _move?.Stop();
        _move = null;
        CurrentTargetViewCamera?.StopTargetView();
        action();
        isTargetTouch = true;
        TouchManager.Instance.ResetTarget();
        if (UIManager.Instance is { } screens && screens.IsOpen(E_UIType.TargetViewDetailUI))
        {
            screens.Close(E_UIType.TargetViewDetailUI);
        }
    }

    private void Remember(BaseActor actor)
    {
        targetActor = actor;
        var store = Host.Current.Stores.Protected;
        store.Set(LastActor, actor.actorId);
        if (!store.Has(FavoriteActor))
        {
            MessageSender.Instance.TravelerFavoritesUpdate(actor);
        }
    }
}
