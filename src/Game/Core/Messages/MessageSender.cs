/*
 * Turns a plain method call into a message on the bus, so that code which changes something needs
 * to know neither the record types nor the subscribers. Nearly every method packs its arguments
 * into a record and passes it to Post, which hands it to MessageManager without delay. The
 * handlers therefore run inside the call, on the caller's thread, and an exception from one of
 * them reaches the caller. Callers should finish changing their own state first, because a handler
 * may read it at once. Nothing is kept for those who subscribe later.
 */
using Brambleworks.Actor;

/// <summary>Posts every kind of message. Whoever has subscribed has been called when a method returns.</summary>
public sealed class MessageSender
{
    // Comes with every coin.
    private static readonly IMessage GoldChanged = new Message.ChangeGold();

    /// <summary>
    /// One shared instance is enough, because the class has no instance fields and a call leaves
    /// nothing behind in it.
    /// </summary>
    public static MessageSender Instance { get; } = new();

    public void ServerStateChange(bool bConnectNetwork) => Post(new Message.ServerStateChange(bConnectNetwork));

    public void MainMenuOpen(E_MainMenuType mainMenuType, int contentId) => Post(new Message.MainMenuOpen(mainMenuType, contentId));

    public void MenuTweenUpdate() => Post(new Message.MenuTweenUpdate());

    /// <summary>
    /// The counts change places: this method takes current before maximum, the record maximum
    /// before current. Both are ints, so the compiler would accept a swap. With curCount 3 and
    /// maxCount 10 the record gets MaxCount 10 and CurCount 3.
    /// </summary>
    public void MenuNoticeQuestClear(E_QuestTermType questType, int conditionId, int curCount, int maxCount) => Post(new Message.MenuNoticeQuestClear(questType, conditionId, maxCount, curCount));

    public void MenuNoticeQuestActive(bool bActive) => Post(new Message.MenuNoticeQuestActive(bActive));

    /// <summary>
    /// Here the callback comes before the colour, in the record after it. onClickEvent is only
    /// carried in the message; a handler has to keep it and run it on a click.
    /// </summary>
    public void QuickMenuAdd(E_QuickMenuType quickMenuType, int quickId, string iconPath, string iconName, Action onClickEvent, Color colorBg) => Post(new Message.QuickMenuAdd(quickMenuType, quickId, iconPath, iconName, colorBg, onClickEvent));

    public void QuickMenuRemove(E_QuickMenuType quickMenuType, int quickId) => Post(new Message.QuickMenuRemove(quickMenuType, quickId));

    /// <summary>
    /// onReturnIconUI runs only if a handler calls it. With no subscriber to this code the call
    /// returns without an icon, so the caller must not count on having one afterwards.
    /// </summary>
    public void AddWorldIconSlot(WorldIcon.E_IconType iconType, SceneObject target, Action<WorldIconSlot> onReturnIconUI) => Post(new Message.AddWorldIconSlot(iconType, target, onReturnIconUI));

    /// <summary>
    /// target may be null, and the null is passed on as it is, so a handler has to allow for it.
    /// </summary>
    public void RemoveWorldIconSlot(WorldIcon.E_IconType iconType, SceneObject? target) => Post(new Message.RemoveWorldIconSlot(iconType, target));

    public void AdPointUpdate() => Post(new Message.AdPointUpdate());

    public void MenuNoticeQuestComplete() => Post(new Message.MenuNoticeQuestComplete());

    public void MenuNoticeQuestRewardComplete() => Post(new Message.MenuNoticeQuestRewardComplete());

    public void MenuComponentUpdate(MenuUI.E_MenuComponent menuComponentType) => Post(new Message.MenuComponentUpdate(menuComponentType));

    public void QuestStart() => Post(new Message.QuestStart());

    /// <summary>
    /// alpha is not clamped on the way, so the caller keeps it between 0 and 1.
    /// </summary>
    public void MenuComponenetAlphaUpdate(MenuUI.E_MenuComponent menuComponentType, float alpha) => Post(new Message.MenuComponenetAlphaUpdate(menuComponentType, alpha));

    public void MenuOpenShowInfo() => Post(new Message.MenuOpenShowInfo());

    public void MenuNoticeAchievementComplete() => Post(new Message.MenuNoticeAchievementComplete());

    public void MusicButtonUpdate(bool isMusic) => Post(new Message.MusicButtonUpdate(isMusic));

    /// <summary>
    /// Reuses one boxed message, so a frequent call allocates no new one. Sharing is possible
    /// because ChangeGold has no data: every post would look the same to a handler.
    /// </summary>
    public void ChangeGold() => Post(GoldChanged);

    public void ChangeHeart() => Post(new Message.ChangeHeart());

    public void ChangeRuby() => Post(new Message.ChangeRuby());

    public void ChangeTicket() => Post(new Message.ChangeTicket());

    /// <summary>
    /// value is a difference, not a balance: after spending 50 the caller passes -50, and the
    /// counter moves down by 50. ChangeGold carries no number and tells only that the gold changed.
    /// </summary>
    public void UpdateGold(BigInteger value) => Post(new Message.UpdateGold(value));

    public void UpdateHeart(BigInteger value) => Post(new Message.UpdateHeart(value));

    /// <summary>
    /// Unlike UpdateGold this takes no amount, so a handler has to read the balance itself. Store
    /// the new balance before calling, or the old one is shown.
    /// </summary>
    public void UpdateRuby() => Post(new Message.UpdateRuby());

    public void UpdateTicket() => Post(new Message.UpdateTicket());

    public void UpdateVipTicket() => Post(new Message.UpdateVipTicket());

    public void MoneyAcquireEffect(E_MoneyType moneyType, BigInteger value, Vector3 vPosition, Color color) => Post(new Message.MoneyAcquireEffect(moneyType, value, vPosition, color));

    /// <summary>
    /// The parameters are reordered for the record, which starts with the position. The three bools
    /// in a row keep their order, but the compiler cannot catch a mix-up among them, so name them
    /// at the call. isUpdateMoney asks for the wallet to be credited, so a caller that has already
    /// paid out passes false, or the value counts twice.
    /// </summary>
    public void MoneyAcquireIconEffect(E_MoneyType moneyType, BigInteger value, Vector3 vStartPosition, int effectCount, bool isNotConvertStartPosition, bool isUpdateMoney, bool isEmptyText) =>
        Post(new Message.MoneyAcquireIconEffect(vStartPosition, moneyType, effectCount, value, isNotConvertStartPosition, isUpdateMoney, isEmptyText));

    public void HeartBoostingStart() => Post(new Message.HeartBoostingStart());

    public void HeartBoostingStop() => Post(new Message.HeartBoostingStop());

    public void PhotoMissionActive() => Post(new Message.PhotoMissionActive());

    public void PhotoMissionDeactive() => Post(new Message.PhotoMissionDeactive());

    public void HeartTouchEffect(Vector3 vStartPosition, int scale) => Post(new Message.HeartTouchEffect(vStartPosition, scale));

    public void TravelUpgradeLevel(int id) => Post(new Message.TravelUpgradeLevel(id));

    public void TravelOpen(int id) => Post(new Message.TravelOpen(id));

    public void TravelObjectAppear(int id, bool appearMotion) => Post(new Message.TravelObjectAppear(id, appearMotion));

    public void TravelAreaSellInfoClose(int travelId) => Post(new Message.TravelAreaSellInfoClose(travelId));

    public void TravelUpdateTotalProductGold() => Post(new Message.TravelUpdateTotalProductGold());

    public void TravelAreaLevelUpEffect(Vector3 position) => Post(new Message.TravelAreaLevelUpEffect(position));

    public void TravelAreaLevelUpEffectToWorld(Vector3 position) => Post(new Message.TravelAreaLevelUpEffectToWorld(position));

    public void TravelOpenUIActive(bool bActive) => Post(new Message.TravelOpenUIActive(bActive));

    public void TravelerVisit(int travelerId, bool isVip) => Post(new Message.TravelerVisit(travelerId, isVip));

    public void TravelHeartAppear(int productId, SceneObject traveler, int scale, bool autoCollect) => Post(new Message.TravelHeartAppear(productId, traveler, scale, autoCollect));

    /// <summary>
    /// traveler may be null here, unlike in TravelHeartAppear, so a handler must check it before
    /// using it.
    /// </summary>
    public void TravelHeartDisappear(int productId, SceneObject? traveler) => Post(new Message.TravelHeartDisappear(productId, traveler));

    public void TravelerPossibleListUpdate() => Post(new Message.TravelerPossibleListUpdate());

    public void TravelerHappinessLevelUp(int actorId) => Post(new Message.TravelerHappinessLevelUp(actorId));

    public void TravelerHappinessGiftMaterial(int actorId, MaterialData materialData) => Post(new Message.TravelerHappinessGiftMaterial(actorId, materialData));

    public void TravelerLetterReward() => Post(new Message.TravelerLetterReward());

    public void TravelerFavoritesUpdate(BaseActor baseActor) => Post(new Message.TravelerFavoritesUpdate(baseActor));

    public void BaseCampEnvLevelUp() => Post(new Message.BaseCampEnvLevelUp());

    public void BaseCampTalentLevelUp(E_BaseCampTalentType talentType) => Post(new Message.BaseCampTalentLevelUp(talentType));

    /// <summary>
    /// Nothing here matches an open with a close: two calls post two messages, and a close without
    /// an open is posted as well.
    /// </summary>
    public void BaseCampTalentSellInfoOpen(E_BaseCampTalentType talentType) => Post(new Message.BaseCampTalentSellInfoOpen(talentType));

    public void BaseCampTalentSellInfoClose(E_BaseCampTalentType talentType) => Post(new Message.BaseCampTalentSellInfoClose(talentType));

    /// <summary>Nothing: travelers do not speak in bubbles.</summary>
    public void ActorDialogue(BaseActor target, string message, float waitTimer, Action? endAction) { }

    public void LandMarkOpen(int landMarkId, E_SkillEffectType skillEffectType) => Post(new Message.LandMarkOpen(landMarkId, skillEffectType));

    public void LandMarkLevelUp(int landMarkId, E_SkillEffectType skillEffectType) => Post(new Message.LandMarkLevelUp(landMarkId, skillEffectType));

    public void ActiveUseSkill(SkillElement skillElement) => Post(new Message.ActiveUseSkill(skillElement));

    public void DeactiveUseSkill(SkillElement skillElement) => Post(new Message.DeactiveUseSkill(skillElement));

    public void LandMarkLevelUpOpen(int landMarkId) => Post(new Message.LandMarkLevelUpOpen(landMarkId));

    public void LandMarkLevelUpClose(int landMarkId) => Post(new Message.LandMarkLevelUpClose(landMarkId));

    public void SelectLandMarkToolTip(int landMarkId, bool active) => Post(new Message.SelectLandMarkToolTip(landMarkId, active));

    public void CreateUseSkill(SkillElement skillElement) => Post(new Message.CreateUseSkill(skillElement));

    public void ShopItemOpenPurchasePopup(ShopBase shopBase) => Post(new Message.ShopItemOpenPurchasePopup(shopBase));

    public void HeartBoostingAdsActive() => Post(new Message.HeartBoostingAdsActive());

    public void HeartBoostingAdsDeactive() => Post(new Message.HeartBoostingAdsDeactive());

    public void ShopAdsActive(int shopId) => Post(new Message.ShopAdsActive(shopId));

    public void ShopAdsDeactive(int shopId) => Post(new Message.ShopAdsDeactive(shopId));

    public void ResetDailyAccItem() => Post(new Message.ResetDailyAccItem());

    public void ShopPriceUpdate() => Post(new Message.ShopPriceUpdate());

    public void AccessoryItemEquip(int actorId, int accId, bool isEquip) => Post(new Message.AccessoryItemEquip(actorId, accId, isEquip));

    public void AccessoryUISelectSlot(int accId, bool isSelected) => Post(new Message.AccessoryUISelectSlot(accId, isSelected));

    public void AccessoryAddSell(int accId, int count) => Post(new Message.AccessoryAddSell(accId, count));

    public void AccessoryRemoveSell(int accId, int count) => Post(new Message.AccessoryRemoveSell(accId, count));

    public void AccessorySellComplete() => Post(new Message.AccessorySellComplete());

    /// <summary>
    /// count is the change, whereas AccessoryChange takes the new total: going from 5 to 8 pieces
    /// is 3 here and 8 there.
    /// </summary>
    public void MaterialChange(int mId, int count) => Post(new Message.MaterialChange(mId, count));

    public void ShopItemChange(int id, int count) => Post(new Message.ShopItemChange(id, count));

    public void OpenTreasureBox() => Post(new Message.OpenTreasureBox());

    public void AddAccessoryItem(int accId) => Post(new Message.AddAccessoryItem(accId));

    public void UpdateItemNewMarkCategory(int category) => Post(new Message.UpdateItemNewMarkCategory(category));

    public void AccessoryChange(int accId, int currentCount) => Post(new Message.AccessoryChange(accId, currentCount));

    public void RecipeChange(int id, int count) => Post(new Message.RecipeChange(id, count));

    /// <summary>
    /// The mail methods are named after the codes, not after the records, which begin with MailBox.
    /// </summary>
    public void MailGetMailList() => Post(new Message.MailBoxGetMailList());

    public void MailGetReward(ServerMailInfo mailInfo) => Post(new Message.MailBoxGetReward(mailInfo));

    public void MailRemove(ServerMailInfo mailInfo) => Post(new Message.MailBoxMailRemove(mailInfo));

    public void PictureStateUpdate(PictureStateType pictureStateType) => Post(new Message.PictureStateUpdate(pictureStateType));

    /// <summary>
    /// completeAction may be null and is only carried along; if nobody has subscribed, it does not
    /// run.
    /// </summary>
    public void PictureFilterSelect(FilterType filterType, bool isActive, Action? completeAction) => Post(new Message.PictureFilterSelect(filterType, isActive, completeAction));

    public void PictureUpdateFilterValueControl(FilterType filterType, float value) => Post(new Message.PictureUpdateFilterValueControl(filterType, value));

    public void OptionLanguageChange(SystemLanguage selectLanguage) => Post(new Message.OptionLanguageChange(selectLanguage));

    public void SelectDecoObject(int decoIdx) => Post(new Message.SelectDecoObject(decoIdx));

    public void UnSelectDecoObject(int decoIdx) => Post(new Message.UnSelectDecoObject(decoIdx));

    public void BuildDecoObject(int decoIdx) => Post(new Message.BuildDecoObject(decoIdx));

    public void UnBuildDecoObject(int decoIdx) => Post(new Message.UnBuildDecoObject(decoIdx));

    public void OpenCustomizePlace() => Post(new Message.OpenCustomizePlace());

    /// <summary>
    /// The deco quest methods each post one message and trigger none of the others; a caller that
    /// needs two events calls both, in the order in which the handlers should see them.
    /// </summary>
    public void DecoQuestClear() => Post(new Message.DecoQuestClear());

    public void DecoQuestComplete() => Post(new Message.DecoQuestComplete());

    public void DecoQuestRewardComplete() => Post(new Message.DecoQuestRewardComplete());

    public void DecoQuestAllClear() => Post(new Message.DecoQuestAllClear());

    public void DecoQuestAllClearRewardComplete() => Post(new Message.DecoQuestAllClearRewardComplete());

    public void UpdateDecoCustomUIPosition() => Post(new Message.UpdateDecoCustomUIPosition());

    public void UpdateDecoMakingState(int recipeId, DecoMakingSlotState makingState, int value) => Post(new Message.UpdateDecoMakingState(recipeId, makingState, value));

    public void UpdateDecoMakingGetReward(int objectId) => Post(new Message.UpdateDecoMakingGetReward(objectId));

    public void DecoObjectNoticeNotHave() => Post(new Message.DecoObjectNoticeNotHave());

    public void DecoObjectNoticeTotalBuild() => Post(new Message.DecoObjectNoticeTotalBuild());

    public void DecoCustomMenuSelect(int selectMenu) => Post(new Message.DecoCustomMenuSelect(selectMenu));

    /// <summary>
    /// Passing the record as an IMessage boxes it once. bDelayMessage is false, so the queue is
    /// bypassed: a handler that posts again is served before the outer delivery goes on, and this
    /// message overtakes any that wait for the next frame. With true, subscribers would no longer
    /// have been called when a method returns.
    /// </summary>
    private static void Post(IMessage message) => MessageManager.Instance.PostMessage(message, bDelayMessage: false);
}
