namespace Brambleworks.Interaction;

/// <summary>What spots are told when something on a track passes a point of it.</summary>
public sealed class SplineSpotEvent
{
    /// <summary>A share of the round, above 0.</summary>
    public float splinePosition;

    public BaseSpot[] targetSpots = [];
    public SpotEventType type = SpotEventType.None;

    public void SendEvent()
    {
        foreach (var spot in targetSpots)
        {
            if (spot.Alive())
            {
                spot.RecvSpotEvent(type);
            }
        }
    }
}
