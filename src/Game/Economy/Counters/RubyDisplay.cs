/*
 * Shows the ruby total as plain culture-invariant digits, read afresh at each ruby message.
 */
using System.Globalization;

public class RubyDisplay() : SmallMoneyDisplay(eMESSAGE_CODE.UpdateRuby)
{
    protected override int Balance => MoneyDataController.Instance.GetTotalRuby();

    protected override string Format(int amount) => amount.ToString(CultureInfo.InvariantCulture);
}
