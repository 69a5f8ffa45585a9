/*
 * Turns game states into shortcut messages, which QuickMenuButtonContainer then carries out. Init
 * subscribes and also looks at the present state, since a boost or mission may have begun earlier;
 * afterwards the handlers follow the changes. The class keeps no state of its own, so everything
 * is read from the managers at the moment it is needed. Remove must follow Init to end the
 * listening.
 */
using Message;
using UI;

/// <summary>Shortcuts for what does not post its own: boosts that can be watched for, photo missions, skills of landmarks.</summary>
public class QuickMenuButtonHelper
{
    // The ticket that is used instead of watching.
    private const int AdItem = 30007;

    /// <summary>Everything may have been posted before anybody heard it, so all are asked once more.</summary>
    public void Init()
    {
        Listen(MessageManager.Instance.AddMessageEvent);

        // Both time rewards are asked only once the time is synchronized with the server; before
        // that they are passed over here.
        if (GameTimer.Instance.IsSyncTimeServer)
        {
            MoneyDataController.Instance.offlineReward?.UpdateQuickButton();
            MoneyDataController.Instance.giftGold?.UpdateQuickButton();
        }

        if (ShopManager.Instance.GetHeartBoostingAdsItem() is { } boost && boost.IsActive())
        {
            AddHeartBoostingAds();
        }
        else
        {
            // Also sent when no such shortcut exists: the container ignores a removal that finds
            // nothing.
            MessageSender.Instance.QuickMenuRemove(E_QuickMenuType.HeartBoostingAds, 0);
        }

        if (PhotoMissionController.Instance.IsActiveMission)
        {
            AddPhotoMission();
        }
        else
        {
            MessageSender.Instance.QuickMenuRemove(E_QuickMenuType.PhotoMission, 0);
        }

        // Only landmarks with an active skill are asked; for any other the cast gives null and the
        // call is skipped.
        foreach (var landmark in LandmarkController.Instance.GetAcquireLandmark)
        {
            (landmark.skillElement as SkillElement_Active)?.UpdateQuickButton();
        }
    }

    public void Remove() => Listen(MessageManager.Instance.RemoveMessageEvent);

    private static void AddHeartBoostingAds()
    {
        // Kind and id 0 are the same each time, so the container drops a repeated post while the
        // shortcut is there.
        MessageSender.Instance.QuickMenuAdd(
            E_QuickMenuType.HeartBoostingAds, 0, DefsPath.lobby_atlas, DefsIcon.ICON_HEARTBOOSTING_ADS, OpenHeartBoosting, DefsColor.QUICK_BUTTON_BG_HEARTBOOSTING_ADS);
        // The menu may not exist yet or may be switched off, and then its shop button is left
        // alone.
        if (UIManager.Instance.menuUI is { Object.Active: true } menu)
        {
            menu.SetShopBtnOpen();
        }
    }

    /// <summary>
    /// Runs on the click, so the duration is read from the constant data at that moment.
    /// </summary>
    private static void OpenHeartBoosting() => UIManager.Instance.Show(
        E_UIType.AdBoostingUI,
        new UIParamShopHeartBoostingPopupData(E_MoneyType.Ads, CSVDataManager.Instance.constantData.heart_boosting_duration_sec_by_ads, 0, AdItem, null));

    private static void AddPhotoMission() => MessageSender.Instance.QuickMenuAdd(
        E_QuickMenuType.PhotoMission, 0, DefsPath.lobby_atlas, DefsIcon.ICON_PHOTO_MISSION, PhotoMissionController.Instance.OpenPhotoMission, DefsColor.QUICK_BUTTON_BG_PHOTO_MISSION);

    /// <summary>
    /// Used for both adding and removing. The handlers are static, so the delegates made in the
    /// second call equal those of the first and are found again.
    /// </summary>
    private static void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.HeartBoostingAdsActive, _OnHeartBoostingAds);
        how(eMESSAGE_CODE.HeartBoostingAdsDeactive, _OnHeartBoostingAdsEnd);
        how(eMESSAGE_CODE.PhotoMissionActive, _OnPhotoMission);
        how(eMESSAGE_CODE.PhotoMissionDeactive, _OnPhotoMissionEnd);
        how(eMESSAGE_CODE.DeactiveUseSkill, _OnSkillRests);
    }

    private static void _OnHeartBoostingAds(IMessage message) => AddHeartBoostingAds();

    private static void _OnHeartBoostingAdsEnd(IMessage message) => MessageSender.Instance.QuickMenuRemove(E_QuickMenuType.HeartBoostingAds, 0);

    private static void _OnPhotoMission(IMessage message) => AddPhotoMission();

    private static void _OnPhotoMissionEnd(IMessage message) => MessageSender.Instance.QuickMenuRemove(E_QuickMenuType.PhotoMission, 0);

    /// <summary>
    /// Landmark shortcuts share one kind, and the owner's id picks the one whose skill was
    /// deactivated.
    /// </summary>
    private static void _OnSkillRests(IMessage message) => MessageSender.Instance.QuickMenuRemove(E_QuickMenuType.LandmarkSkill, ((DeactiveUseSkill)message).SkillElement.ownerId);
}
