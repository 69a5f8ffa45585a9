/*
 * Shows the ticket total through NumericalFormatter, read afresh at each ticket message.
 */
using Brambleworks;

public class TicketDisplay() : SmallMoneyDisplay(eMESSAGE_CODE.UpdateTicket)
{
    protected override int Balance => MoneyDataController.Instance.GetTotalTicket();

    protected override string Format(int amount) => NumericalFormatter.Format(amount);
}
