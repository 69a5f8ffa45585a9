using Brambleworks.Interaction;

namespace Tindra.Content.Places;

/// <summary>Nobody rests where a crossing of the next place begins, or where the balloon comes down. The neighbor's strolls were laid out before there was one.</summary>
internal sealed class ClearWays : Component
{
    // World units around whoever waits in a queue, and around the middle of a landing.
    private const float Elbows = 1.05f, Basket = 2.1f;

    protected override void OnStarted()
    {
        foreach (var gate in Object.AllBelow<GateSpotController>())
        {
            foreach (var spot in gate.spots)
            {
                Clear(gate.navGroupId, spot.Object.Position, Elbows);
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
