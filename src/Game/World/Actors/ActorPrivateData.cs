namespace Brambleworks.Actor;

/// <summary>What the tables say about one traveler.</summary>
public sealed record ActorPrivateData
{
    public readonly TravelerData tableData;

    /// <summary>How it moves and rests.</summary>
    public readonly TravelerPrivateData statData;

    public ActorPrivateData(TravelerData data) =>
        (tableData, statData) = (data, CSVDataManager.Instance.GetTravelerPrivateData(data.private_data_id) ?? new TravelerPrivateData());

    public ActorPrivateData(int id) : this(CSVDataManager.Instance.GetTravelerData(id) ?? new TravelerData { id = id }) { }
}
