/// <summary>
/// Gives pieces of land a common life cycle of Init and Remove, both empty here, so a subclass
/// overrides only what it needs.
/// </summary>
public enum E_LandObjectType
{
    None = 0,
    TravelArea = 1,
    LandMark = 2,
    Custom = 3,
}

public interface ISWLandObject
{
    void Init(int id);

    void Remove();
}

/// <summary>Whatever stands on land of its own.</summary>
public class BaseSwLandObject : Component, ISWLandObject
{
    public virtual E_LandObjectType LandObjectType => E_LandObjectType.None;

    public virtual void Init(int id) { }

    public virtual void Remove() { }
}
