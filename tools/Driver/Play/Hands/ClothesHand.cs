/*
 * Visits the first traveler for whom EquipItem holds, opens one empty accessory place and puts on
 * something from the list. Use looks the friend up anew, and gives up if nobody is left or the
 * visit fails.
 */
namespace Tindra.Driver;

/// <summary>Dresses whoever has an empty place that something in the bag would fit.</summary>
public sealed class ClothesHand : Hand
{
    public override string Feature => "clothes";

    protected override double Rest => 100;

    protected override bool IsWanted => TravelerController.Instance.travelerDic.Values.Any(TravelerController.Instance.EquipItem);

    protected override bool Use()
    {
        if (TravelerController.Instance.travelerDic.Values.FirstOrDefault(TravelerController.Instance.EquipItem) is not { } friend || !Visit(friend.actorId))
        {
            return false;
        }

        var parts = Save.GetLocalTravelerData(friend.actorId)!.accParts;
        var free = parts.Find(part => part is { open: true, id: 0 } && InventoryController.Instance.AccessoryHandler.IsEquippedToWearAccesrroy(part.type, friend.actorId));
        if (free is null || !Tap($"{free.type}", 2))
        {
            return false;
        }

        Tap(Screens.Object.AllBelow<ItemAccessorySlot>(withInactive: false).Find(static slot => slot.Element is { Count: > 0 })?.Object);
        // The place was found with id 0, so an id above 0 in that same saved part shows that it
        // has been filled.
        return Tap("Put on") && free.id > 0;
    }
}
