using Brambleworks.Interaction;

namespace Tindra.Content.Places;

/// <summary>Nobody rests where others do something or wait to cross, or where the balloon comes down. Strolls are laid out without knowing what the next place or a landmark brings.</summary>
internal sealed class ClearWays : Component
{
    // World units around whoever waits or does something, and around the middle of a landing.
    private const float Elbows = 1.05f, Basket = 2.1f;

    protected override void OnStarted()
    {
        foreach (var spot in Object.AllBelow<ActionSpot>())
        {
            if (spot is not AttractiveSpot)
            {
                Clear(spot.CurNavGroupId, spot.Object.Position, Elbows);
            }
        }

        foreach (var carrier in Object.AllBelow<MovableSpotCarrier>())
        {
            Clear(carrier.departureNavGroupId, carrier.departure!.Position, Basket);
            Clear(carrier.destinationNavGroupId, carrier.destination!.Position, Basket);
        }
    }

    private static void Clear(int group, Vector3 place, float room)
    {
        foreach (var area in InteractiveObjectManager.Instance.GetWanderingAreaList(group))
        {
            area.CheckUnavailableWanderingPoint(point => Vector3.Distance(point, place) < room);
        }
    }
}
