namespace DataObject;

public sealed class LocalLandmark
{
    public List<LocalLandmarkElement> LandmarkInventory = [];

    /// <summary>Levels of the camp that have brought their landmark, or let one grow. Those bought before there were any are still to come.</summary>
    public int drawn;
}

public sealed class LocalLandmarkElement
{
    /// <summary>Its place in the list when it was opened.</summary>
    public int id;

    /// <summary>The landmark.</summary>
    public int link;

    public int lv;

    /// <summary>When its skill was last used, 0 for never.</summary>
    public double time;
}
