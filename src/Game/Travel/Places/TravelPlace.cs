using Brambleworks.Interaction;

/// <summary>A part of the world that rises out of the clouds as a whole. It holds areas, and brings its ground and what the camera may see.</summary>
public partial class TravelPlace : SWLandObject
{
    internal Vector3 startPosition, startAngle;
    internal Vector3 startScale = Vector3.One;
    internal TravelAreaDictionary travelAreaDictionary = [];
    internal List<DynamicSpotController> travelSpotList = [];
    internal List<ActionSpot> actionSpotList = [];

    /// <summary>Older ground that this place covers: nobody walks there any more once it is open.</summary>
    internal MeshModel[] baseGround = [];

    /// <summary>The ground of the world with this place in it, a piece for each place; its own comes last.</summary>
    internal WalkData[] graphData = [];

    internal PlaceCameraData placeCameraData = new();

    public int PlaceId => _id;

    public override void Init(int id)
    {
        base.Init(id);
        (Object.LocalPosition, Object.LocalEuler, Object.LocalScale) = (startPosition, startAngle, startScale);
        foreach (var area in travelAreaDictionary.Values)
        {
            area.Object.Active = false;
        }

        SetTimeLineObjsInit();
        if (LocalUserInfo.Instance.GetLocalTravelData(id) is { isOpen: true })
        {
            _RemoveOverlapWanderingPointsByPlace();
        }
    }

    /// <summary>The place stands.</summary>
    /// <param name="updateGraph">It has just risen, so the ground is another one now.</param>
    public override void OnStartComplete(bool updateGraph)
    {
        foreach (var spot in travelSpotList)
        {
            spot.Init();
        }

        if (!updateGraph)
        {
            return;
        }

        if (BringsNewGraph)
        {
            LoadGraphData(isInit: false);
        }
        else
        {
            foreach (var piece in graphData.AsSpan(Math.Max(0, graphData.Length - 1)))
            {
                Walk.Add(piece);
            }

            UpdateGraphData();
        }

        _RemoveOverlapWanderingPointsByPlace();
    }

    /// <returns>The area, shown; null when the place has none of that number.</returns>
    public TravelArea? DoOpenTravelArea(int id)
    {
        if (travelAreaDictionary.GetValueOrDefault(id) is not { } area)
        {
            return null;
        }

        area.Object.Active = true;
        return area;
    }

    /// <summary>Puts the place's ground in the place of all ground there is, and the island's beside it.</summary>
    /// <param name="isInit">The game starts: decorations mark their ground later by themselves.</param>
    public void LoadGraphData(bool isInit)
    {
        if (graphData.Length == 0)
        {
            return;
        }

        Walk.Replace(graphData);
        if (LocalUserInfo.Instance.DecoObjectInventory.level > 0 && DecoObjectController.Instance.graphData is { } island)
        {
            Walk.Add(island);
        }

        if (!isInit)
        {
            DecoObjectController.Instance.AllUpdateGraphData();
        }
    }

    public void UpdateGraphData()
    {
        foreach (var ground in baseGround)
        {
            Walk.Block(ground.Bounds);
        }
    }

    public void AddPlaceCameraData() => CameraManager.Instance.AddPlaceCameraData(placeCameraData);

    // The middle of the way and the mountains change too much to be patched.
    private bool BringsNewGraph => PlaceId is 5 or 10;

    /// <summary>Once in the life of a save.</summary>
    private void _RemoveOverlapWanderingPointsByPlace()
    {
        var save = LocalUserInfo.Instance;
        if (!save.Wandering.PlaceIdList.Contains(PlaceId))
        {
            InteractiveObjectManager.Instance.RemoveOverlapWanderingPointsByPlace(PlaceId);
            save.SaveLocalTravelUnusableWanderingPlaceData(PlaceId);
        }
    }
}
