namespace Tindra.Tests;

/// <summary>Practises whatever talent can be paid, the cheapest first.</summary>
public sealed class TalentHand : Hand
{
    public override string Feature => "talents";

    protected override double Rest => 40;

    protected override bool IsWanted => BaseCampController.Instance.GetTalentElementEnumerator().Any(static talent => talent.IsUpgradeAble());

    protected override bool Use()
    {
        if (!Tap("Talent", 1.5))
        {
            return false;
        }

        var row = Screens.Object.AllBelow<TalentSlot>(withInactive: false).Where(static row => row._objSellOpen.IsLive).MinBy(static row => row.Element!.NeedMoneyValue);
        var (level, isTip) = (row?.Element!.Level, row?.Element!.NeedMoneyType == E_MoneyType.Ads);
        return Tap(row?._objSellOpen) && (!isTip || HearTip()) && row!.Element!.Level > level;
    }
}
