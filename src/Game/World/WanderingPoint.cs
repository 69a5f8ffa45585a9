/// <summary>A place where an idle traveler stops. Saved when something new covers it.</summary>
public sealed class WanderingPoint
{
    public int placeId;
    public int areaId;
    public int pointId;

    /// <summary>In the space of its wandering area.</summary>
    public Vector3 position;
}
