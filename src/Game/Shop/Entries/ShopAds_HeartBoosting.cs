/// <summary>Happy time for a tip. The main quest introduces it.</summary>
public sealed class ShopAds_HeartBoosting : ShopAdsItem
{
    /// <summary>What has to be done before; null when it has come.</summary>
    public static string? Before => !LocalUserInfo.Instance.IsClearedQuest(UnlockConditionQuestValue.openHappyTimeQuestId) && CSVDataManager.Instance.GetQuestData(UnlockConditionQuestValue.openHappyTimeQuestId) is { } quest
        ? Localization.Instance.GetLocalTextFormat("local_deco_quest_first", QuestTexts.Goal(quest.quest_type, quest.condition_id))
        : null;

    protected override bool IsUnlocked => LocalUserInfo.Instance.IsClearedQuest(UnlockConditionQuestValue.openHappyTimeQuestId);

    protected override void _ActiveAdsItem()
    {
        base._ActiveAdsItem();
        MessageSender.Instance.HeartBoostingAdsActive();
    }

    protected override void _DeactiveAdsItem()
    {
        base._DeactiveAdsItem();
        MessageSender.Instance.HeartBoostingAdsDeactive();
    }
}
