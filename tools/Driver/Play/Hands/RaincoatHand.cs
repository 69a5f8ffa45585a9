namespace Tindra.Driver;

/// <summary>While the raincoat is visiting: opens the plain box, and takes the guest when the coat is whole.</summary>
public sealed class RaincoatHand() : VisitHand(EventController.RaincoatId)
{
    public override string Feature => "raincoat";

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
