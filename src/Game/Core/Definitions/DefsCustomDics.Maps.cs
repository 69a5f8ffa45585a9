using Brambleworks.Actor;
using Brambleworks.Interaction;
using DataObject;

/// <summary>Maps that scenes are filled with.</summary>
public static partial class DefsCustomDics
{
    /// <summary>By place id.</summary>
    public sealed class TravelPlaceDictionary : Dictionary<int, TravelPlace>;

    /// <summary>By area id.</summary>
    public sealed class TravelAreaDictionary : Dictionary<int, TravelArea>;

    /// <summary>Things of the places, by id.</summary>
    public sealed class TravelObjectDictionary : Dictionary<int, TravelObject>;

    /// <summary>Who is at a spot.</summary>
    public sealed class ConnectectedSpotDictionary : Dictionary<BaseSpot, BaseActor>;

    /// <summary>What is worn where.</summary>
    public sealed class TravelerAccessoryParts : Dictionary<AttachPivotType, LocalTravelerAccData>;

    /// <summary>Films by event id.</summary>
    public sealed class EventPlayableDictionary : Dictionary<int, FilmPlayer>;

    /// <summary>Films by name.</summary>
    public sealed class EventAniPlayableDirectorDictionary : Dictionary<string, FilmPlayer>;

    /// <summary>Boxes by the material that is in them.</summary>
    public sealed class AnimationTreasureDictionary : Dictionary<int, TreasureElement>;

    /// <summary>A cloud of the ring, by the number of open places that it makes room for.</summary>
    public sealed class BasicCloudInfoDictionary : Dictionary<int, BasicCloudInfo>;
}
