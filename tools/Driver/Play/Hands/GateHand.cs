/*
 * Reaches the visit door, selects as many guest cards as there are free places, and invites them
 * all with one tap.
 */
namespace Tindra.Driver;

/// <summary>Rings for guests while the island has room for some.</summary>
public sealed class GateHand : Hand
{
    public override string Feature => "guests of the island";

    protected override double Rest => 120;

    protected override bool IsWanted => Island.CheckDecoObjectBuild(2) && Guests.travelerDic.Count < Room;

    private static DecoObjectController Island => DecoObjectController.Instance;

    private static TravelerInviteController Guests => TravelerInviteController.Instance;

    /// <summary>
    /// Slots add up over every place reached so far: places 1, 2 and 3 with 2, 1 and 1 slots give 3
    /// at level 2 and 4 at level 3.
    /// </summary>
    private static int Room => CSVDataManager.Instance.DecoPlaceData.Where(static place => place.id <= Island.CustomPlaceLevel).Sum(static place => place.invite_slot_max);

    protected override bool Use()
    {
        if (Screens.Object.AllBelow<DecoObjectFuncUI_Slot>(withInactive: false).Find(static way => way.Element?.TableData.func_type == DecoObjectFuncType.VisitDoor) is not { } way || !Reach(way.Object))
        {
            return false;
        }

        var free = Room - Guests.travelerDic.Count;
        // Never selects more than fit: with room for 4 and 3 guests there, one card is tapped.
        foreach (var card in Screens.Object.AllBelow<TravelerInviteSlot>(withInactive: false).Where(static card => card.selectObj is { Active: false }).Take(free))
        {
            Tap(card.Object);
        }

        return Tap("Come over", 9);
    }
}
