namespace Tindra.Tests;

/// <summary>While the pot is visiting: takes what errands bring, feeds it, and chooses a card.</summary>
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

        var isFed = Tap("Feed", 6) && Tap("Place 1", 1);
        for (var way = 0; way < 3 && Screens.IsOpen(E_UIType.EventUI); way++)
        {
            Back();
        }

        return isFed;
    }
}
