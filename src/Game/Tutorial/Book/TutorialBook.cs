namespace Stillwater.Tutorial;

/// <summary>The pages of the tutorial, in their order. At most one runs; a page that is over never comes again.</summary>
public class TutorialBook : Component
{
    /// <summary>The page that begins everything: it waits for nothing, and keeps the rain.</summary>
    internal const int Intro = 1;

    private const string RainBox = "Tag_IntroRainBox";

    private TutorialUI? _tutorialUI;
    private List<TutorialPage> _pages = [];
    private TutorialPage? _currentPage;

    /// <summary>Null while none runs.</summary>
    internal TutorialPage? CurrentPage => _currentPage;

    public void Init(TutorialUI tutorialUI)
    {
        (_tutorialUI, _currentPage) = (tutorialUI, null);
        _pages = Pages();
        _CheckPage();
        _pages.ForEach(page => page.Init(this));
    }

    /// <summary>Looks for the first page that is due.</summary>
    /// <param name="startTutorialImmediately">Begins it. Otherwise this only asks.</param>
    /// <returns>Whether there is one.</returns>
    public bool CheckStartTutorial(bool startTutorialImmediately)
    {
        if (_pages.Count == 0)
        {
            MakeWay(static () => UIManager.Instance.Close(E_UIType.TutorialUI));
            return false;
        }

        if (_currentPage is not null)
        {
            return false;
        }

        _CheckPage();
        if (_pages.Find(static page => page.IsDue()) is not { } due)
        {
            if (UIManager.Instance.IsActivated(E_UIType.TutorialUI))
            {
                MakeWay(static () => UIManager.Instance.HideUI(E_UIType.TutorialUI, false));
            }

            return false;
        }

        if (!startTutorialImmediately)
        {
            return true;
        }

        _currentPage = due;
        if (!StartTutorial())
        {
            // Nothing to do on it: nobody may wait for its end.
            _currentPage = null;
            return false;
        }

        if (!IsCloseUI())
        {
            _tutorialUI?.ReturnAllTouchsOn();
        }

        return true;
    }

    /// <summary>The next step of the page that runs. From the second page on the rain is over.</summary>
    public bool StartTutorial()
    {
        if (_currentPage is not { } page)
        {
            return false;
        }

        if (page.tutorialId != Intro)
        {
            DefsFunc.SetObjectActive(_tutorialUI?.GetTutorialObj(RainBox, false, E_UIType.MenuUI), false);
            if (WeatherController.Instance is { CurrentWeartherType: not WeatherType.Rainbow } weather)
            {
                weather.StartChangeWeather(WeatherType.Sunny);
            }
        }

        return page.StartTutorial();
    }

    /// <summary>The page has ended: on to the next one.</summary>
    public void ClearTutorial(TutorialPage page)
    {
        _currentPage = _currentPage == page ? null : _currentPage;
        _pages.Remove(page);
        if (_pages.Count > 0)
        {
            _tutorialUI?.BeginNextPage();
        }
        else
        {
            UIManager.Instance.Close(E_UIType.TutorialUI);
        }
    }

    /// <summary>Nothing is left to learn. Asked of the template, before there is a screen.</summary>
    public bool IsClearAllTutorial() => Pages().TrueForAll(static page => page.IsClearedTutorial());

    /// <summary>A page runs.</summary>
    public bool IsTutorialOn() => _currentPage is not null;

    public bool IsTutorialOn(int tutorialId) => _currentPage?.tutorialId == tutorialId;

    /// <returns>-1 while no page runs.</returns>
    public int GetTutorialId() => _currentPage?.tutorialId ?? -1;

    public bool IsCloseUI() => _currentPage is null or { closeUI: true };

    internal static bool _CheckTutorialClear(TutorialStartChecker checker)
    {
        var save = LocalUserInfo.Instance;
        return checker.condition switch
        {
            TutorialStartCondition.ClearTutorial => save.IsClearedTutorial(checker.tutorialId),
            TutorialStartCondition.ClearQuest => TutorialProgress.IsQuestCleared(checker.questId),
            TutorialStartCondition.CurrentQuest => save.Quest.questId == checker.currentQuestId,
            TutorialStartCondition.OpenArea => TravelAreaController.Instance.GetTravelElement(checker.currentAreaId)?.IsOpen() == true,
            TutorialStartCondition.HaveAccessory => InventoryController.Instance.IsHaveItem(checker.accessoryId),
            TutorialStartCondition.OverIslandLevel => save.BaseCamp.envLevel >= checker.overLevel,
            _ => false,
        };
    }

    private void _CheckPage() => _pages.RemoveAll(static page => page.IsClearedTutorial());

    private List<TutorialPage> Pages() => Object.AllBelow<TutorialPage>(withInactive: false);

    /// <summary>In the next frame, unless a page has begun meanwhile.</summary>
    private void MakeWay(Action leave) => GamePlayManager.Instance.CallAfterFrame(() =>
    {
        if (_currentPage is null)
        {
            leave();
        }
    });
}
