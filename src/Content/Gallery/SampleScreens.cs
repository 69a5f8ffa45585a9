/*
 * Opens single game screens with sample data, so that tools can look at them outside of normal
 * play. All lists the screens that can be asked for; Show takes one, builds the parameter object
 * for it and hands both to UIManager. A few screens are opened through the controller that holds
 * their data instead. Screens about a traveler take theirs from Friend, which may call Show once
 * more for the close look. The game's singletons have to be running already, and some cases change
 * what they hold, such as craft slots, happiness or the play mode.
 */
using DefsValue;
using Tindra.Content.Screens.Mail;
using Tindra.Content.Screens.Travel;
using UI;

namespace Tindra.Content.Gallery;

/// <summary>Opens any screen with something to show, for tools.</summary>
public static class SampleScreens
{
    /// <summary>Every screen that the game can open in play, from its own list. Each visit has a page besides.</summary>
    public static IEnumerable<E_UIType> All => UIPath.CreateTable()
        .Where(static screen => screen.Key is not (E_UIType.BTSLoadingUI or E_UIType.LoadingUI or E_UIType.TermsPopupUI or E_UIType.TitleUI) && Assets.Exists(screen.Value.Path))
        .Select(static screen => screen.Key);

    /// <summary>
    /// Arguments are evaluated before UIManager.Show is entered, so everything that Friend or a
    /// lookup does is done by the time the asked screen opens. A case is needed only where a screen
    /// takes data or is opened by something else.
    /// </summary>
    public static void Show(E_UIType screen)
    {
        var areas = TravelAreaController.Instance;
        var texts = Localization.Instance;
        switch (screen)
        {
            case E_UIType.CommonPopUpUI:
                UIManager.Instance.Show(screen, new UIParamCommonData(texts.GetLocalText("local_game_exit_title"), texts.GetLocalText("local_game_exit_desc"), false, texts.GetLocalText("local_game_exit_title"), "", null, null));
                break;
            case E_UIType.SystemMessageUI:
                UIManager.Instance.Show(screen, new SystemMessageUIData(texts.GetLocalText("local_need_network_desc"), null));
                break;
            case E_UIType.BannerUI:
                // BannerUI gets no parameter, so its two sample banners go into the controller's
                // list before it opens.
                GamePlayManager.Instance.bannerController.GetBannerData().AddRange([new() { bannerImg = new StationView() }, new() { bannerImg = new MailView() }]);
                UIManager.Instance.Show(screen);
                break;
            case E_UIType.MoneyRewardUI_Offline:
                // The reward opens its own screen, so it has to be set beforehand: the ! checks
                // nothing at run time. The same holds for giftGold below.
                MoneyDataController.Instance.offlineReward!.OpenUI();
                break;
            case E_UIType.MoneyRewardUI_GiftGold:
                MoneyDataController.Instance.giftGold!.OpenUI();
                break;
            case E_UIType.TravelAreaOpenPopupUI:
                DefsShortcut.OpenTravelAreaOpenPopup();
                break;
            case E_UIType.CommonResultUI:
                // The film before it has cleared the screen.
                UIManager.Instance.HideUI(E_UIType.MenuUI, false);
                UIManager.Instance.HideTopUI();
                // The name, manager, picture and rewards below all come from the area opened last,
                // so there has to be one that GetTravelElement finds.
                var area = areas.GetTravelElement(areas.LastOpenId)!;
                var row = area.GetTravelTableData();
                UIManager.Instance.Show(screen, new UIParamCommonResultData(
                    TargetViewTargetType.Travel, areas.Object, default, ResourceManager.Instance.LoadSpriteFromAtlas(row.icon_assets, row.icon_name), area.LocalName, area.LocalManagerName, area.GetRewardInfos()));
                break;
            case E_UIType.NarrationUI:
                UIManager.Instance.Show(screen, new UIParamNarrationInfo(new DefsCustomDics.NarrationDialogueInfo { narrationId = 101, fontSize = 28, color = Color.Bytes(128, 127, 138) }, null));
                break;
            case E_UIType.PackagePopupUI:
                // The shop needs an entry 19 in its Package category, just as the next case needs
                // entry 22 under Subscribe; neither lookup is checked.
                UIManager.Instance.Show(screen, new UIParamShopPackageData(PackageSubscribePathInType.Direct, ShopManager.Instance.GetShopBase(ShopCategoryType.Package, 19)!));
                break;
            case E_UIType.SubscribePopupUI:
                UIManager.Instance.Show(screen, new UIParamShopSubscribeData(PackageSubscribePathInType.Direct, ShopManager.Instance.GetShopBase(ShopCategoryType.Subscribe, 22)!));
                break;
            case E_UIType.AdBoostingUI:
                UIManager.Instance.Show(screen, new UIParamShopHeartBoostingPopupData(E_MoneyType.Ads, 600, 0, 30007, null));
                break;
            case E_UIType.TreasureUI:
                // Five kinds of material, 19 pieces together: 6 + 2 + 1 + 9 + 1.
                UIManager.Instance.Show(screen, new UIParamTreasureInfo([Found(10005, 6), Found(10014, 2), Found(10008, 1), Found(10002, 9), Found(10011, 1)], new() { [40007] = 1 }, new() { [40008] = 2 }));
                break;
            case E_UIType.CraftUI:
                var maker = CSVDataManager.Instance.constantData.craft_traveler_id;
                // Both slots are written before the screen opens, so that one craft is complete
                // and one still under way. The states stay in LocalUserInfo afterwards.
                LocalUserInfo.Instance.UpdateCraftDataInfo(0, CraftSlotState.Complete);
                LocalUserInfo.Instance.UpdateCraftDataInfo(1, CraftSlotState.Crafting);
                // Without an actor for craft_traveler_id the screen still opens, but with null
                // instead of craft data.
                UIManager.Instance.Show(screen, TravelerController.Instance.GetActor(maker) is { } tibor ? new UIParamCraftData(tibor, true, null) : null);
                break;
            case E_UIType.GachaOpenUI:
                UIManager.Instance.Show(screen, new UIParamGachaOpenData(texts.GetLocalText("local_shop_28_name"), Assets.Sprite("shop", "Shop_28"), [GachaReward.Of(10004, 2), GachaReward.Of(10008, 1), GachaReward.Of(21001, 1), GachaReward.Of(10013, 3), GachaReward.Of(10002, 5)]));
                break;
            case E_UIType.GachaDropProbabilityUI:
                UIManager.Instance.Show(screen, new UIParamGachaDropProbabilityData(texts.GetLocalText("local_shop_28_name"), texts.GetLocalText("local_shop_28_desc"), Assets.Sprite("shop", "Shop_28"), 2, -1, false, false));
                break;
            case E_UIType.EventPreviewPopupUI:
                UIManager.Instance.Show(screen, new UIParamEventData(EventController.RaincoatId, []));
                break;
            case E_UIType.GuidePopUpUI:
                UIManager.Instance.Show(screen, new UIParamGuideData(null));
                break;
            case E_UIType.TargetViewDetailUI:
                // Takes the first actor directly and not through Friend: Friend calls Show for
                // this very screen while it is not open, so the two would call each other without
                // end.
                UIManager.Instance.Show(screen, new UIParamTargetView(TargetViewPathInType.Direct, TravelerController.Instance.GetFirstActor()!, null));
                break;
            case E_UIType.TravelerDetailUI:
                // Friend runs first, so the close look is open before the detail screen is asked
                // for.
                UIManager.Instance.Show(screen, new UIParamBaseActor(Friend(), null));
                break;
            case E_UIType.ItemAccessoryUI:
                UIManager.Instance.Show(screen, new UIParamItemAccessory(Friend().actorId, AttachPivotType.Head));
                break;
            case E_UIType.LetterUI:
                // Letter 2 fits the happiness level of 2 that Friend aims for.
                UIManager.Instance.Show(screen, new UIParamLetterData(Friend(), 2));
                break;
            case E_UIType.TravelerBookUI:
                UIManager.Instance.Show(screen, new UIParamTravelerBook(TravelerBookPathInType.Direct));
                break;
            case E_UIType.AttendanceResultUI:
                UIManager.Instance.Show(screen, new AttendanceResultUIData(E_RewardType.Item, 1, 24001));
                break;
            case E_UIType.CustomizePlaceExpandUI:
                DecoObjectController.Instance.FinishArrival();
                DecoObjectController.Instance.ShowPreviewNextPlace();
                break;
            case E_UIType.DecoModeUI:
                // No call to UIManager here: the screen depends on the change of play mode.
                GamePlayManager.Instance.SetPlayMode(GamePlayMode.DecoObject);
                break;
            default:
                // Screens that need no data end up here. A new screen that does need some has to
                // get its own case above, or it opens without.
                UIManager.Instance.Show(screen);
                break;
        }
    }

    private static MaterialElement Found(int id, int count)
    {
        // A new element is empty until Init gives it its id and count, so both steps belong
        // together.
        var found = new MaterialElement();
        found.Init(id, count);
        return found;
    }

    /// <summary>The first friend in a close look, happy enough for two letters.</summary>
    private static Brambleworks.Actor.BaseActor Friend()
    {
        var friend = TravelerController.Instance.GetFirstActor()!;
        // With the close look already open, it is left as it is, and a second call of Friend goes
        // straight to the gifts.
        if (!UIManager.Instance.IsOpen(E_UIType.TargetViewDetailUI))
        {
            Show(E_UIType.TargetViewDetailUI);
        }

        // Gives the first wanted material until the level is 2, and nothing at all if it is there
        // already. The limit of 20 ends the loop even if gifts do not raise the level; the friend
        // then comes back with a lower one.
        for (var gift = 0; gift < 20 && friend.HappinessLevel.GetHappinessLevel < 2; gift++)
        {
            friend.HappinessLevel.GiftMaterial(friend.PrivateData!.tableData.wantedMaterialIds[0], null, null);
        }

        return friend;
    }
}
