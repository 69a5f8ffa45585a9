using Brambleworks.Actor;
using Brambleworks.Interaction;

/// <summary>Tells a spot that something has begun here.</summary>
public class SendSpotEventBehavior : DelayedBehavior
{
    internal BaseSpot? targetSpot;
    internal SpotEventType spotEvent;

    protected override void Act(BaseActor actor) => targetSpot?.RecvSpotEvent(spotEvent);
}
