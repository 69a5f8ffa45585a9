/*
 * Invites one traveler of a grade other than Normal who is not here yet and can be invited, by
 * tapping their ticket in the travelers window.
 */
namespace Tindra.Driver;

/// <summary>Calls those who have a ticket of their own: whoever makes things, and special guests.</summary>
public sealed class TicketHand : Hand
{
    public override string Feature => "special guests";

    protected override bool IsWanted => CSVDataManager.Instance.TravelerData.Any(CanCome);

    private static TravelerController Travelers => TravelerController.Instance;

    private static bool CanCome(TravelerData row) => row.grade != E_TravelerGrade.Normal && !Travelers.IsHaveTraveler(row.id) && Travelers.IsInviteAble(row);

    protected override bool Use()
    {
        if (!Tap("Travelers", 1.5) || Screens.Object.AllBelow<TravelerUI_Ticket>(withInactive: false).Find(static ticket => ticket.Row is { } row && CanCome(row)) is not { } ticket)
        {
            return false;
        }

        // The id is noted before the tap, so that the wait below does not depend on what the
        // ticket shows afterwards.
        var guest = ticket.Row!.id;
        if (!TapInList(ticket.Object))
        {
            return false;
        }

        // The tap only calls the guest; the use succeeds once they are among the travelers.
        Game.Until(() => Travelers.IsHaveTraveler(guest), "the special guest");
        return true;
    }
}
