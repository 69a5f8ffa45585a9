namespace Brambleworks.Interaction;

public enum BranchDecisionType
{
    Random = 0,
    RandomWeight = 1,

    /// <summary>The one whose hour is nearest.</summary>
    TimeRatio = 2,
    UserLevel = 3,
}

/// <summary>Where a traveler may go next.</summary>
public sealed class SequenceBranchData
{
    internal ActionSpot? spot;

    /// <summary>Its weight, or its time of day from 0 to 1.</summary>
    internal float value;

    internal BaseSpot? parent;

    public void SetParent(BaseSpot parent) => this.parent = parent;

    public void UpdateHierarchy()
    {
        if (parent is not null)
        {
            spot?.SetParent(parent);
        }
    }
}
