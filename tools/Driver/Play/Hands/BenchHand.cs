/*
 * Visits the maker, opens the bench through the skill button, and goes over its places,
 * collecting, unlocking and starting work; Use tells whether any of it came about.
 */
namespace Tindra.Driver;

/// <summary>Takes what Tibor has made, and asks for more.</summary>
public sealed class BenchHand : Hand
{
    public override string Feature => "bench";

    protected override double Rest => 120;

    /// <summary>
    /// Asks only for the maker, not for work to do, so Use may well find nothing and return false.
    /// </summary>
    protected override bool IsWanted => TravelerController.Instance.IsHaveTraveler(Maker);

    private static int Maker => CSVDataManager.Instance.constantData.craft_traveler_id;

    protected override bool Use()
    {
        if (!Visit(Maker) || !Tap("Skill", 1.5) || Screens.GetUI<CraftUI>(E_UIType.CraftUI) is not { } bench)
        {
            return false;
        }

        var isBusy = false;
        foreach (var place in bench.contentTr.AllBelow<CraftSlot>(withInactive: false))
        {
            if (place.completeBox.Active && TapInList(place.completeBox.GetBelow<ButtonEX>()?.Object, 2))
            {
                isBusy = true;
                Tap("All right", 1);
            }

            // A new place on the bench has something to make at once.
            isBusy |= place.notOpenBox.Active && place.lockSlotOpenBtn is { Interactable: true, Object.IsLive: true } && TapInList(place.lockSlotOpenBtn.Object);
            // The right side of |= runs even when isBusy is already true, so one place can be
            // emptied and set to work in the same pass.
            isBusy |= place.readyCraftBox.Active && TapInList(place.craftBtn.Object);
        }

        return isBusy;
    }
}
