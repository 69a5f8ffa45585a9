namespace DataObject;

/// <summary>Ground that later places and landmarks have covered.</summary>
public sealed class LocalWanderingList
{
    /// <summary>Places whose covered points have been written down.</summary>
    public List<int> PlaceIdList = [];

    public List<WanderingPoint> UnusableWanderingList = [];
}
