using UI;

/// <summary>The way from a quest to the place where it can be done.</summary>
public static class DefsShortcut
{
    // The making station and the gate of the island.
    private const int MakingStation = 1;
    private const int InvitationGate = 2;

    /// <summary>Whether the quest offers a way.</summary>
    public static bool IsShorcutQuest(E_QuestTermType type, int conditionId) => type switch
    {
        E_QuestTermType.MoreHappyLevel1 or E_QuestTermType.GetAccessoryCount or E_QuestTermType.HappyLevel
            or E_QuestTermType.AcquisitionOfHearts or E_QuestTermType.GetMaterial => false,
        E_QuestTermType.CameraMission => PhotoMissionController.Instance.IsActiveMission,
        E_QuestTermType.OpenGoldBox => WASServerClient.Instance.IsConnectNetwork() && MoneyDataController.Instance.giftGold?.IsRewardAble() == true,
        E_QuestTermType.DecoInviteTraveler => DecoObjectController.Instance.CheckDecoObjectBuild(InvitationGate),
        E_QuestTermType.DecoMaking or E_QuestTermType.GetDecoMakingCount => DecoObjectController.Instance.CheckDecoObjectBuild(MakingStation),
        _ => type is >= 0 and <= E_QuestTermType.GetDecoMakingCount,
    };

    /// <param name="type">What the quest counts.</param>
    /// <param name="conditionId">The area, for quests about a single one.</param>
    public static void ShorcutQuest(E_QuestTermType type, int conditionId)
    {
        switch (type)
        {
            case E_QuestTermType.TravelAreaOpen:
                TravelAreaOpenWithCondtionId(conditionId);
                break;
            case E_QuestTermType.TravelAreaUpgrade:
                TravelAreaUpgradeWithCondtionId(conditionId);
                break;
            case E_QuestTermType.EnvironmentLevel:
                OpenBaseCamp();
                break;
            case E_QuestTermType.TravelerInvitation:
                OpenTravelerInvite();
                break;
            case E_QuestTermType.TravelAreaOpenCount:
                OpenTravelAreaOpenPopup();
                break;
            case E_QuestTermType.TravelAreaUpgradeCount:
                TravelAreaUpgradeWithCondtionId(0);
                break;
            case E_QuestTermType.TalentLevelCount:
                OpenMenuTalent();
                break;
            case E_QuestTermType.CameraMission:
                PhotoMissionController.Instance.OpenPhotoMission();
                break;
            case E_QuestTermType.ObservationMission:
                OpenHeartBoosting();
                break;
            case E_QuestTermType.OpenGoldBox:
                MoneyDataController.Instance.giftGold?.OpenUI();
                break;
            case E_QuestTermType.CraftSuccess:
                OpenCraftUI();
                break;
            case E_QuestTermType.UseTimeTicket:
                OpenShop(ShopCategoryType.TimeTicket);
                break;
            case E_QuestTermType.OpenMaterialBox:
                OpenShop(ShopCategoryType.RandomItemBox);
                break;
            case E_QuestTermType.IncreaseHappyLevelPoint:
                OpenHappiness();
                break;
            case E_QuestTermType.DecoInviteTraveler:
                UIManager.Instance.Show(E_UIType.TravelerInviteUI);
                break;
            case E_QuestTermType.DecoMaking:
            case E_QuestTermType.GetDecoMakingCount:
                UIManager.Instance.Show(E_UIType.DecoMakingUI);
                break;
            case E_QuestTermType.DecoPlacement:
                OpenDecoMode(tab: 0);
                break;
            case E_QuestTermType.GetNewDecoRecipe:
                OpenShop(ShopCategoryType.None);
                break;
            case E_QuestTermType.DecoPlaceExpand:
                DecoObjectController.Instance.ShowPreviewNextPlace();
                break;
            case E_QuestTermType.ApplyNewTheme:
                OpenDecoMode(tab: 1);
                break;
        }
    }

    public static void TravelAreaOpenWithCondtionId(int travelId)
    {
        if (travelId == TravelAreaController.Instance.LastOpenId + 1)
        {
            OpenTravelAreaOpenPopup();
        }
    }

    public static void TravelAreaUpgradeWithCondtionId(int travelId) => MessageSender.Instance.MainMenuOpen(E_MainMenuType.TravelArea, travelId);

    public static void OpenBaseCamp() => MessageSender.Instance.MainMenuOpen(E_MainMenuType.BaseCamp, 0);

    public static void OpenMenuTalent() => MessageSender.Instance.MainMenuOpen(E_MainMenuType.Talent, 0);

    public static void OpenTravelerInvite() => UIManager.Instance.Show(E_UIType.TravelerUI);

    /// <summary>Offers the next area, if there is one.</summary>
    public static void OpenTravelAreaOpenPopup()
    {
        var areas = TravelAreaController.Instance;
        if (areas.GetTravelElement(areas.LastOpenId + 1) is { } next)
        {
            UIManager.Instance.Show(E_UIType.TravelAreaOpenPopupUI, new UIParamTravelOpenPopup(next));
        }
    }

    /// <returns>False while the traveler who crafts is not here.</returns>
    public static bool OpenCraftUI()
    {
        if (TravelerController.Instance.GetActor(CSVDataManager.Instance.constantData.craft_traveler_id) is not { } crafter)
        {
            return false;
        }

        var screens = UIManager.Instance;
        screens.HideTopUI();
        screens.Close(E_UIType.InventoryUI);
        screens.Close(E_UIType.ItemAccessoryUI);
        screens.Close(E_UIType.TargetViewDetailUI);
        screens.Show(E_UIType.CraftUI, new UIParamCraftData(crafter, true, null));
        return true;
    }

    private static void OpenHeartBoosting()
    {
        if (ShopManager.Instance.GetShopBase(ShopCategoryType.HeartBoosting, E_MoneyType.Ads) is { } boost && boost.IsActive())
        {
            boost.BuyItem();
        }
        else
        {
            OpenShop(ShopCategoryType.HeartBoosting);
        }
    }

    // The lesson about happiness is held with the first traveler.
    private static void OpenHappiness()
    {
        var screens = UIManager.Instance;
        if (screens.IsTutorialOn && screens.tutorialUI?.tutorialBook.IsTutorialOn(ConstantValue.TUTORIAL_HAPPY_LEVEL_UP_ID) == true
            && TravelerController.Instance.GetFirstActor() is { } first)
        {
            screens.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, first, null));
        }
        else
        {
            screens.Show(E_UIType.TravelerBookUI, new UIParamTravelerBook(TravelerBookPathInType.Direct));
        }
    }

    private static void OpenDecoMode(int tab)
    {
        GamePlayManager.Instance.SetPlayMode(GamePlayMode.DecoObject);
        MessageSender.Instance.DecoCustomMenuSelect(tab);
    }

    private static void OpenShop(ShopCategoryType category) => ShopManager.Instance.OpenShopUI(category, E_UIType.MenuUI);
}
