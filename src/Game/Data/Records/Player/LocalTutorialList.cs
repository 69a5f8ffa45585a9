namespace DataObject;

public sealed class LocalTutorialList
{
    /// <summary>Each step once.</summary>
    public List<int> ClearTutorials = [];
}
