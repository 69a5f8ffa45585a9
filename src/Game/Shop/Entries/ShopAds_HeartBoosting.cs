/// <summary>Happy time for a tip. The main quest introduces it.</summary>
public sealed class ShopAds_HeartBoosting : ShopAdsItem
{
    public const int FirstQuest = 9;

    protected override bool IsUnlocked => LocalUserInfo.Instance.IsClearedQuest(FirstQuest);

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
