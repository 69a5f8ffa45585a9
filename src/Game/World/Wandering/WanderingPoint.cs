using Brambleworks.Actor;

/// <summary>A place where an idle traveler stops. The fields are also its record in the save, once something new covers it.</summary>
public sealed class WanderingPoint
{
    public int placeId;
    public int areaId;
    public int pointId;

    /// <summary>In the space of its area.</summary>
    public Vector3 position;

    private WanderingArea? _owner;
    private BaseActor? _reserved;
    private Vector3? _worldPoint;

    public WanderingPoint()
    {
    }

    public WanderingPoint(int pId, int aId, int id, Vector3 p) => (placeId, areaId, pointId, position) = (pId, aId, id, p);

    /// <summary>Who stands here or is on the way. Whoever has gone for good holds nothing.</summary>
    public BaseActor? Reserved => _reserved.Alive() ? _reserved : null;

    public int GroupId { get; private set; }

    public void Init(WanderingArea owner) => (_owner, GroupId) = (owner, owner.groupIndex);

    public void SetReserve(BaseActor? actor) => _reserved = actor;

    /// <summary>Found once: areas do not move.</summary>
    public Vector3 GetWorldPosition() => _worldPoint ??= _owner?.Object.ToWorld(position) ?? position;
}
