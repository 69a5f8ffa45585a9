/*
 * Opens the talent page and practises the cheapest payable talent over and over, until none is
 * left or one attempt fails.
 */
namespace Tindra.Driver;

/// <summary>Practises whatever talent can be paid, the cheapest first. Something new from the shop is worth waiting for.</summary>
public sealed class TalentHand : Hand
{
    public override string Feature => "talents";

    protected override double Rest => 40;

    protected override bool IsWanted => BaseCampController.Instance.GetTalentElementEnumerator().Any(MayPay);

    /// <summary>
    /// Ruby must also cover what is put by for a ground and the cheapest shop offer: with 50 saved,
    /// an offer of 30 and a talent of 20, it takes 100.
    /// </summary>
    private static bool MayPay(TalentElement talent) => talent.IsUpgradeAble()
        && (talent.NeedMoneyType != E_MoneyType.Ruby || MoneyDataController.Instance.GetTotalRuby() >= ThemeHand.Saved + (SaleHand.News?.shopData.Price ?? 0) + talent.NeedMoneyValue);

    protected override bool Use()
    {
        if (!Tap("Talent", 1.5))
        {
            return false;
        }

        var isBetter = false;
        while (Screens.Object.AllBelow<TalentSlot>(withInactive: false).Where(static row => row._objSellOpen.IsLive && MayPay(row.Element!)).MinBy(static row => row.Element!.NeedMoneyValue) is { Element: { } talent } row)
        {
            var (level, isTip) = (talent.Level, talent.NeedMoneyType == E_MoneyType.Ads);
            // A level that did not rise must end the loop, or the same row would be chosen again
            // and again.
            if (!TapInList(row._objSellOpen) || isTip && !HearTip() || talent.Level <= level)
            {
                break;
            }

            isBetter = true;
        }

        return isBetter;
    }
}
