using UI;

/// <summary>The way from a quest to the place where it can be done.</summary>
public static class DefsShortcut
{
    /// <summary>Whether the quest offers a way.</summary>
    public static bool IsShorcutQuest(E_QuestTermType type, int conditionId) => QuestTerms.Of(type) is { Way: not null } term && term.IsWayOpen();

    /// <param name="type">What the quest counts.</param>
    /// <param name="conditionId">The area, for quests about a single one.</param>
    public static void ShorcutQuest(E_QuestTermType type, int conditionId) => QuestTerms.Of(type)?.Way?.Invoke(conditionId);

    /// <summary>To the area, or to the next one on the way to it.</summary>
    public static void TravelAreaOpenWithCondtionId(int travelId)
    {
        if (travelId > TravelAreaController.Instance.LastOpenId)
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

    internal static void OpenHeartBoosting()
    {
        if (ShopManager.Instance.GetHeartBoostingAdsItem() is { } boost && boost.IsActive())
        {
            boost.BuyItem();
        }
        else
        {
            OpenShop(ShopCategoryType.HeartBoosting);
        }
    }

    // Whoever learns about happiness does it with the first traveler.
    internal static void OpenHappiness()
    {
        var screens = UIManager.Instance;
        if (!Tutor.MayOpen(E_UIType.TravelerBookUI) && TravelerController.Instance.GetFirstActor() is { } first)
        {
            screens.Show(E_UIType.TargetViewDetailUI, new UIParamTargetView(TargetViewPathInType.Direct, first, null));
        }
        else
        {
            screens.Show(E_UIType.TravelerBookUI, new UIParamTravelerBook(TravelerBookPathInType.Direct));
        }
    }

    internal static void OpenDecoMode(int tab)
    {
        GamePlayManager.Instance.SetPlayMode(GamePlayMode.DecoObject);
        MessageSender.Instance.DecoCustomMenuSelect(tab);
    }

    internal static void OpenShop(ShopCategoryType category) => ShopManager.Instance.OpenShopUI(category, E_UIType.MenuUI);
}
