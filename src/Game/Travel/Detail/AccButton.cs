using Brambleworks.Actor;
using DataObject;

/// <summary>What the traveler wears on one part of its body. There is nothing to wear, so it is hidden.</summary>
public class AccButton : Component
{
    /// <summary>Place in the row of buttons.</summary>
    public enum BgOrderType
    {
        First,
        Middle,
        Last,
        OnlyOne,
    }

    internal AttachPivotType attachPivotType;

    public void Init(BaseActor baseActor, LocalTravelerAccData accData, Action<int>? lockDescAction) => Object.Active = false;

    public void BgInit(BgOrderType bgOrderType) { }
}
