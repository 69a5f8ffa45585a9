using Brambleworks.Interaction;

/// <summary>One area as it stands in the world. It is hidden until it opens, and lives from then on.</summary>
public partial class TravelArea : Component
{
    // Seconds.
    private const double LevelUpEffectTime = 1;

    internal Vector3 startPosition;
    internal Vector3 startScale = Vector3.One;

    /// <summary>What the camera looks at when the area is celebrated.</summary>
    internal SceneObject? targetViewPivot;

    /// <summary>Where the status stands; the area itself otherwise.</summary>
    internal SceneObject? _uiPosition;

    /// <summary>Where the area is offered; the status otherwise.</summary>
    internal SceneObject? _uiOpenPosition;

    /// <summary>Opens with the film of its place.</summary>
    internal bool withPlace = true;

    internal FilmPlayer? startAniDirector;

    /// <summary>Seconds until it lives, when it has no film.</summary>
    internal float waitTimeForLoopStart;

    internal List<FilmPlayer> loopAniDirectorList = [];
    internal List<DynamicSpotController> travelSpotList = [];
    internal List<ActionSpot> actionSpotList = [];

    /// <summary>The film has no camera of its own: ours flies to <see cref="camInfo"/> and back.</summary>
    internal bool notUseSequenceCam;

    internal CamInfo camInfo;

    /// <summary>From where menus look at the area.</summary>
    internal CamPreviewInfo camPreviewInfo;

    internal SceneObject? levelUpEffect;

    private TravelPlace? _travelPlace;

    public TravelPlace? travelPlace => _travelPlace;

    /// <summary>Seconds that the opening takes.</summary>
    private double StartTime => withPlace ? _travelPlace?.startAniDirector?.Duration ?? 0 : startAniDirector?.Duration ?? waitTimeForLoopStart;

    public void Init(TravelPlace parentPlace)
    {
        _travelPlace = parentPlace;
        (Object.LocalPosition, Object.LocalScale) = (startPosition, startScale);
    }

    /// <summary>Opens with a show.</summary>
    /// <param name="placeOpened">The place stood already.</param>
    /// <param name="endCall">After the show.</param>
    public void DoStartAni(bool placeOpened, Action? endCall)
    {
        var time = StartTime;
        if (!withPlace)
        {
            startAniDirector?.Play();
        }

        this.Sequence().Interval(time).Call(() =>
        {
            DoStartTravelSpotUpdate();
            DoLoopAni();
            endCall?.Invoke();
            if (!withPlace)
            {
                _travelPlace?.UpdateGraphData();
            }
        });
        if (placeOpened && !withPlace && notUseSequenceCam)
        {
            var pose = camInfo.baseInfo;
            CameraManager.Instance.DoAutoCamMove(pose.pos, pose.rot, pose.fov, (float)time);
        }
    }

    public void DoStartTravelSpotUpdate()
    {
        foreach (var spot in travelSpotList)
        {
            spot.Init();
        }
    }

    public void DoLoopAni()
    {
        foreach (var film in loopAniDirectorList)
        {
            film.Play();
        }
    }

    public Vector3 GetUIPosition() => (_uiPosition ?? Object).Position;

    public Vector3 GetUIOpenPosition() => _uiOpenPosition?.Position ?? GetUIPosition();

    /// <summary>While it shows, further levels don't start it again.</summary>
    public void PlayLevelUpEffect()
    {
        if (levelUpEffect is { Active: false } effect)
        {
            effect.Active = true;
            this.Sequence().Interval(LevelUpEffectTime).Call(() => effect.Active = false);
        }
    }

    protected override void OnEnabled()
    {
        if (levelUpEffect is not null)
        {
            levelUpEffect.Active = false;
        }
    }
}
