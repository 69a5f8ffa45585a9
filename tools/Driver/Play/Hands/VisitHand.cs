namespace Tindra.Driver;

/// <summary>While somebody visits, a button at the left leads to the window.</summary>
public abstract class VisitHand(int visit) : Hand
{
    protected static EventController Visits => EventController.Instance;

    protected override double Rest => 130;

    protected override bool IsWanted => Visits._CheckEventExist(visit) && Button is not null;

    protected SceneObject? Button => Visits.GetEventData(visit) is { } data && Screens.menuUI!.eventBtnObj[data.btnIdx].Object is { IsLive: true } button ? button : null;
}
