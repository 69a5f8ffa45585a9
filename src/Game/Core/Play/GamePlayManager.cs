using Brambleworks;

/// <summary>The main loop of the Game scene. Its parts register themselves and are called while the game is played.</summary>
public partial class GamePlayManager : SingletonMB<GamePlayManager>
{
    public QuestController questController = null!;
    public MoneyDataController moneyDataController = null!;
    public TravelAreaController travelAreaController = null!;
    public TravelerController travelerController = null!;
    public CutSceneController cutSceneController = null!;
    public BaseCampController baseCampController = null!;
    public PhotoMissionController photoMissionController = null!;
    public LandmarkController landmarkController = null!;
    public InventoryController inventoryController = null!;
    public EventController eventController = null!;
    public BannerController bannerController = null!;
    public TravelerInviteController travelerInviteController = null!;
    public DecoMakingDataController decoMakingDataController = null!;

    private readonly List<IGameController> _listGameController = [];
    private readonly List<IGameRoutineUpdate> _listUpdateRoutine = [];
    private readonly List<IGameRoutineLateUpdate> _listLateUpdateRoutine = [];
    private readonly List<IGameStartPlay> _listGameStartPlayRoutine = [];
    private bool _bGamePlay;
    private bool _bApplicationQuit;

    /// <summary>On from the title's start button until the game is left.</summary>
    public bool IsGamePlay => _bGamePlay;

    /// <summary>The player has been in this world. Before that nobody has counted the time away.</summary>
    internal bool HasPlayed { get; private set; }

    public bool IsApplicationQuit => _bApplicationQuit;

    /// <summary>Null before <see cref="Init"/>.</summary>
    public AlarmController? GameAlarmController { get; private set; }

    /// <summary>Every role that the instance has. Registering twice makes it run twice.</summary>
    public void AddRegistRoutine<T>(T instance)
    {
        Add(_listGameController, instance);
        Add(_listUpdateRoutine, instance);
        Add(_listLateUpdateRoutine, instance);
        Add(_listGameStartPlayRoutine, instance);

        static void Add<TRole>(List<TRole> parts, object? part)
        {
            if (part is TRole role)
            {
                parts.Add(role);
            }
        }
    }

    public void RemoveRegistRoutine<T>(T instance)
    {
        Remove(_listGameController, instance);
        Remove(_listUpdateRoutine, instance);
        Remove(_listLateUpdateRoutine, instance);
        Remove(_listGameStartPlayRoutine, instance);

        static void Remove<TRole>(List<TRole> parts, object? part)
        {
            if (part is TRole role)
            {
                parts.Remove(role);
            }
        }
    }

    public void Init()
    {
        GameAlarmController = new AlarmController();
        _listGameController.Sort(SortManager);
        foreach (var controller in _listGameController)
        {
            controller.Init();
        }
    }

    /// <summary>Each controller reads its sections of the save.</summary>
    public void SyncGameData()
    {
        foreach (var controller in _listGameController)
        {
            controller.SyncData();
        }
    }

    public void _Release()
    {
        foreach (var controller in _listGameController)
        {
            controller.Release();
        }
    }

    /// <summary>The Game scene has just become the active one.</summary>
    public void LoadEnd()
    {
        CameraManager.Instance.LoadEnd();
        WeatherController.Instance.LoadEnd();
    }

    /// <summary>The player has left the title.</summary>
    public void PlayGame()
    {
        HasPlayed = true;
        moneyDataController.InitTimeReward();
        if (UIManager.Instance is { IsTutorialOn: true, tutorialUI: { } tutorial } && tutorial.tutorialBook.IsCloseUI())
        {
            tutorial.CloseAnotherUI(null, null, true);
        }

        if (Tutor.IsFirstChapterOver)
        {
            eventController.Init();
        }

        StartGame();
        CallAll(_listGameStartPlayRoutine, static (part, _) => part.StartPlay());
    }

    public void StartGame() => _bGamePlay = true;

    public void EndGame() => _bGamePlay = false;

    /// <summary>Calls in the next frame.</summary>
    public void CallAfterFrame(Action callback)
    {
        Run(Steps(callback));

        static IEnumerable<Wait> Steps(Action callback)
        {
            yield return Next.EndOfFrame;
            yield return Next.Frame;
            callback();
        }
    }

    /// <summary>Calls one frame after some seconds of game time.</summary>
    public void CallAfterDelay(float delay, Action callback)
    {
        Run(Steps(delay, callback));

        static IEnumerable<Wait> Steps(float delay, Action callback)
        {
            yield return new WaitForIngameSecond(delay);
            yield return Next.Frame;
            callback();
        }
    }

    protected override void OnUpdate()
    {
        if (!_bGamePlay)
        {
            return;
        }

        CallAll(_listUpdateRoutine, static (part, elapsed) => part.Execute(elapsed));
    }

    protected override void OnAfterUpdate()
    {
        if (!_bGamePlay)
        {
            return;
        }

        CallAll(_listLateUpdateRoutine, static (part, elapsed) => part.Execute(elapsed));
    }

    /// <summary>
    /// One that fails is named in the log, and all behind it have their turn. Parts may join or leave inside the pass:
    /// one that joins is called in it, and after one that leaves the next misses this frame.
    /// </summary>
    private static void CallAll<TRole>(List<TRole> parts, Action<TRole, float> call) where TRole : class
    {
        var elapsed = TimeManager.Instance.deltaTime;
        for (var i = 0; i < parts.Count; i++)
        {
            var part = parts[i];
            try
            {
                call(part, elapsed);
            }
            catch (Exception failure)
            {
                Log.Failure(null, part.GetType().Name, failure);
            }
        }
    }

    private static int SortManager(IGameController a, IGameController b) =>
        a.GetGameObject().SiblingIndex.CompareTo(b.GetGameObject().SiblingIndex);
}
