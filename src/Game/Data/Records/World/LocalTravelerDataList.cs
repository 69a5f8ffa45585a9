namespace DataObject;

/// <summary>Everybody who has ever visited.</summary>
public sealed class LocalTravelerDataList
{
    /// <summary>Happiness levels gained by all travelers together.</summary>
    public int HappyAccumulationLevel;

    public List<LocalTravelerData> Travelers = [];
}
