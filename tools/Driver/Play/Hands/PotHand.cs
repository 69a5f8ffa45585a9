/*
 * Does everything for the visit in one pass through the event window: errand rewards, free new
 * errands, cooking, then feeding and the choice of a card. Cook changes to another page of the
 * window and comes back before the feeding starts. Only feeding and the card decide the result, so
 * a pass that just took rewards or cooked returns false.
 */
namespace Tindra.Driver;

/// <summary>While the pot is visiting: takes what errands bring, feeds it, chooses a card, and cooks.</summary>
public sealed class PotHand() : VisitHand(EventController.PotId)
{
    public override string Feature => "pot";

    protected override bool Use()
    {
        if (!Tap(Button, 2) || Screens.GetUI<Event_2_UI>(E_UIType.EventUI) is not { } window)
        {
            return false;
        }

        foreach (var errand in window.eventQuestSlots)
        {
            if (errand.rewardBtnObj.IsLive)
            {
                Tap(errand.canGetBg, 1);
            }
        }

        // Two others, as often as it costs nothing.
        if (window.refreshFreeTxt.Object.Active && Array.TrueForAll(window.eventQuestSlots, static errand => !errand.rewardBtnObj.IsLive))
        {
            Tap("New errands", 1);
        }

        Cook(window);
        var isFed = Tap("Feed", 6) && Tap("Place 1", 1);
        for (var way = 0; way < 3 && Screens.IsOpen(E_UIType.EventUI); way++)
        {
            Back();
        }

        return isFed;
    }

    /// <summary>What the guest wants to wear, one of each, and then the guest.</summary>
    private void Cook(Event_2_UI window)
    {
        if (Tap(window.bottomBtn._menuButtonList[1].Object, 1))
        {
            // Zip pairs table rows with visible slots by position, so both must stand in the same
            // order; whatever is left over on the longer side is dropped.
            var dishes = CSVDataManager.Instance.GetEventCraftDatas(EventController.PotId).Zip(window.craftContentsTr.AllBelow<EventCraftSlot>(withInactive: false))
                .Where(static dish => dish.Second.craftBtn is { Interactable: true, Object.IsLive: true } && !IsThere(dish.First));
            // Picks the last dish that can be made and is not there yet. With none left the
            // default pair holds a null slot, and the pattern fails.
            if (dishes.LastOrDefault() is { Second: { } dish } && TapInList(dish.craftBtn.Object, 4))
            {
                Tap("All right", 2);
            }

            Tap(window.bottomBtn._menuButtonList[0].Object, 1);
        }
    }

    private static bool IsThere(EventCraftData dish) => dish.craft_type == CraftType.Type_Traveler
        ? TravelerController.Instance.IsHaveTraveler(dish.result_item_id)
        : InventoryController.Instance.GetItem(dish.result_item_id) is { Count: > 0 };
}
