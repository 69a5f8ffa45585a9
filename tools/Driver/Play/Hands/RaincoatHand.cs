namespace Tindra.Tests;

/// <summary>While the raincoat is visiting: opens the plain box, and takes the guest when the coat is whole.</summary>
public sealed class RaincoatHand : Hand
{
    public override string Feature => "raincoat";

    protected override double Rest => 130;

    protected override bool IsWanted => Visits._CheckEventExist(EventController.RaincoatId) && Button is not null;

    private static EventController Visits => EventController.Instance;

    private static SceneObject? Button => Visits.GetEventData(EventController.RaincoatId) is { } visit && Screens.menuUI!.eventBtnObj[visit.btnIdx].Object is { IsLive: true } button ? button : null;

    protected override bool Use()
    {
        if (!Tap(Button, 2))
        {
            return false;
        }

        if (Tap("Take", 4))
        {
            return true;
        }

        var isOpened = Visits.GetEventKeyCount(EventController.RaincoatId) > 0 && Tap("Plain box", 1) && Tap("All right", 4);
        Back();
        return isOpened;
    }
}
