/*
 * Handles presses on the main screen's buttons and decides which buttons show. Most handlers ask
 * UIManager for a screen, some only after Tutor or another check allows it. Achievements, shop and
 * inventory also close the sliding menu, after asking for their screen; the other screens opened
 * here leave it as it is. SetShopBtnOpen, which Show calls each time, shares _wasLearning between
 * calls to choose between showing the player's things at once and starting ShowNewThings. Event
 * buttons get their handler from SetOpenEventBtn.
 */
using UI;

/// <summary>What the buttons of the main screen do. Those that leave for another screen close the main menu.</summary>
public partial class MenuUI
{
    private static UIManager Screens => UIManager.Instance;

    public void OnClickCloseMainMenu(bool bKeepState) => _mainMenu.Close(bKeepState);

    public void OnClickOpenTravel() => _mainMenu.Open((int)E_MainMenuType.BaseCamp);

    /// <summary>The tickets may lie over the pages already. While one of them tears they do not come anew.</summary>
    public void OnClickTravelerUI()
    {
        // The pattern also lets a missing screen through: null does not match IsInviting, so a
        // first opening is not held back.
        if (Tutor.MayOpen(E_UIType.TravelerUI) && Screens.GetUI<TravelerUI>(E_UIType.TravelerUI) is not { IsInviting: true })
        {
            Screens.Show(E_UIType.TravelerUI);
        }
    }

    public void OnClickTravelerBookUI()
    {
        if (Tutor.MayOpen(E_UIType.TravelerBookUI))
        {
            Screens.Show(E_UIType.TravelerBookUI, new UIParamTravelerBook(TravelerBookPathInType.Direct));
        }
    }

    public void OnClickOpenQuest() => Screens.Show(E_UIType.QuestUI);

    public void OnClickOpenAchievement()
    {
        Screens.Show(E_UIType.AchievementUI);
        _mainMenu.Close(false);
    }

    public void OnClickOpenOption() => Screens.Show(E_UIType.OptionUI);

    public void OnClickOpenMail() => Screens.Show(E_UIType.MailBoxUI);

    public void OnClickOpenShop()
    {
        // The menu closes only when the shop reports that it opened; after a refusal the player
        // stays on the page.
        if (ShopManager.Instance.OpenShopUI(ShopCategoryType.None, E_UIType.MenuUI))
        {
            _mainMenu.Close(false);
        }
    }

    public void OnClickOpenInventory()
    {
        if (Tutor.MayOpen(E_UIType.InventoryUI))
        {
            Screens.Show(E_UIType.InventoryUI, new UIParamPreMenuType(E_UIType.MenuUI));
            _mainMenu.Close(false);
        }
    }

    public void OnClickOpenPicture() => Screens.Show(E_UIType.PictureUI, new UIParamPictureData(PicturePathInType.Direct));

    /// <summary>A closer look at the favorite traveler.</summary>
    public void OnClickOpenTargetView()
    {
        if (!Tutor.IsFirstChapterOver)
        {
            return;
        }

        var traveler = CameraManager.Instance.targetViewController?.GetTargetViewButtonActor();
        // A traveler that the tutor holds back is replaced by the first actor. With neither,
        // nothing opens.
        if (traveler is not null && !Tutor.MayTouch(traveler.actorId))
        {
            traveler = TravelerController.Instance.GetFirstActor();
        }

        if (traveler is not null)
        {
            // Puts the same face on the button as the detail screen is about to show.
            ShowFavorite(traveler);
            Screens.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, traveler, null));
        }
    }

    public void OnClickBannerShow()
    {
        if (GamePlayManager.Instance.bannerController.IsBannerInfoExist())
        {
            Screens.Show(E_UIType.BannerUI);
        }
        else
        {
            // The announcements ran out while the button was still showing, so this press hides
            // it.
            SetBannerBtnOpen();
        }
    }

    public void OnClickOpenAttendanceUI() => AttendanceController.Instance.OpenAttendanceUI();

    public void OnClickChangeDecoObject() => GamePlayManager.Instance.SetPlayMode(GamePlayMode.DecoObject);

    public void OnClickDecoQuest()
    {
        if (!QuestController.Instance.CustomizeQuestHandler.IsGetAllCompleteReward)
        {
            Screens.Show(E_UIType.DecoQuestUI);
        }
    }

    public void SetShopBtnOpen()
    {
        var isLearned = Tutor.IsFirstChapterOver;
        // True only on the first call after the chapter ends. During the chapter each call sets
        // _wasLearning and hides the things; this one clears it and leaves showing them to the
        // routine, and later calls show them directly.
        if (isLearned && _wasLearning)
        {
            _wasLearning = false;
            Run(ShowNewThings());
            return;
        }

        _wasLearning = !isLearned;
        DefsFunc.SetObjectActive(shopBtnObj, isLearned);
        foreach (var thing in _ownThings)
        {
            DefsFunc.SetObjectActive(thing, isLearned);
        }

        _topMenuGroup._quest?.ShowQuest();
    }

    /// <summary>The button of the announcements shows while there are some.</summary>
    public void SetBannerBtnOpen() => DefsFunc.SetObjectActive(bannerBtnObj, GamePlayManager.Instance.bannerController.IsBannerInfoExist());

    public void SetAllEventBtnActive(bool active)
    {
        for (var i = 0; i < eventBtnObj.Length; i++)
        {
            // Both arrays share one index, so every button needs a mark at the same place.
            eventBtnObj[i].Object.Active = eventNewMark[i].Active = active;
        }
    }

    public void SetOpenEventBtn(EventData eventData, bool isOn, bool isNew)
    {
        var button = eventBtnObj[eventData.btnIdx];
        // Emptied first, so repeated calls leave one handler for the latest event, or none when it
        // is off.
        button.Clicked.Clear();
        if (isOn)
        {
            button.Clicked.Add(() => _OnClickOpenEventUI(eventData));
        }

        button.Object.AppearInTurn(isOn);
        eventNewMark[eventData.btnIdx].Active = isNew;
    }

    /// <summary>After the first chapter: once nobody else speaks, the quest comes, then the player's own things, one after the other.</summary>
    private IEnumerable<Wait> ShowNewThings()
    {
        yield return Next.While(static () => Screens.IsOpenPopup() || Screens.IsTutorialOn);
        _topMenuGroup._quest?.ShowQuest();
        foreach (var thing in (SceneObject?[])[.. _ownThings, shopBtnObj])
        {
            // The turn is taken inside the loop, so each thing asks for its delay only after the
            // one before has appeared. The shop button comes last.
            yield return Next.Seconds(Screens.TakeTurn());
            thing?.Appear(true);
        }
    }

    internal static void _OnClickOpenEventUI(EventData eventData)
    {
        // The path must be added before Show, because UIPath.CreateTable leaves EventUI out.
        Screens.AddEventUIPath(eventData.event_prefab);
        Screens.Show(E_UIType.EventUI);
    }
}
