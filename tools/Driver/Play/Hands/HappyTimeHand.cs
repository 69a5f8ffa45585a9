/*
 * Opens the heart boosting offer from the quick menu and accepts it, with a tip where that button
 * is live and otherwise with the normal one.
 */
namespace Tindra.Driver;

/// <summary>Starts happy time whenever a tip pays for it: hearts lie everywhere then.</summary>
public sealed class HappyTimeHand : Hand
{
    public override string Feature => "happy time";

    protected override bool IsWanted => Save.IsClearedQuest(10) && !MoneyDataController.Instance.HeartBoosting.IsBoosting && Offer is not null;

    private static SceneObject? Offer => Screens.menuUI!.Object.AllBelow<QuickMenuButton>(withInactive: false).Find(static button => button.QuickMenuType == E_QuickMenuType.HeartBoostingAds)?.Object;

    protected override bool Use()
    {
        if (!Tap(Offer, 1) || Screens.GetUI<AdBoostingUI>(E_UIType.AdBoostingUI) is not { } offer)
        {
            return false;
        }

        // The normal button is also the way on when the tap on a live tip button fails.
        if (offer._adsButton.Object.IsLive && Tap(offer._adsButton.Object))
        {
            HearTip();
        }
        else
        {
            Tap(offer._normalButton.Object, 2);
        }

        return MoneyDataController.Instance.HeartBoosting.IsBoosting;
    }
}
