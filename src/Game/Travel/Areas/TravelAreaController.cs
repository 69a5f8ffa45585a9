using Brambleworks;

/// <summary>Owner of the travel world: the places and areas as they stand there, and the areas as the player owns them.</summary>
public partial class TravelAreaController : SingletonMB<TravelAreaController>, IGameController, IGameRoutineUpdate
{
    // Here the player's lamp stands from the beginning.
    private const int FirstPlace = 1;

    // Dictionaries keep the order in which places and areas were opened: nothing is ever taken out of them.
    private readonly TravelPlaceDictionary _travelPlaceDic = [];
    private readonly TravelPlaceDictionary _openedTravelPlaceDic = [];
    private readonly TravelAreaDictionary _allTravelAreaDic = [];
    private readonly TravelAreaDictionary _openedTravelAreaDic = [];
    private readonly List<TravelElement> _travelList = [];
    private int _lastOpenId;

    /// <summary>Places and previews stand below it.</summary>
    internal SceneObject? travelPlaceParent;

    /// <summary>The area opened last; the next one has the number after it.</summary>
    public int LastOpenId => _lastOpenId;

    public int OpenTravelPlaceCount => _openedTravelPlaceDic.Count;

    public TravelElement? GetTravelElement(int nId)
    {
        foreach (var element in _travelList)
        {
            if (element.GetTravelTableData().id == nId)
            {
                return element;
            }
        }

        return null;
    }

    /// <summary>All areas in the game, by their order.</summary>
    public List<TravelElement> GetTravelList() => _travelList;

    public TravelArea? GetTravelArea(int nId)
    {
        if (GetTravelElement(nId) is { } element)
        {
            GetTravelPlace(element.GetTravelTableData().place_id);
        }

        return _allTravelAreaDic.GetValueOrDefault(nId);
    }

    public SceneObject? GetOpenedTravelArea(int nId) => _openedTravelAreaDic.GetValueOrDefault(nId)?.Object;

    public bool IsOpenedTravelArea(int id) => _openedTravelAreaDic.ContainsKey(id);

    public bool IsOpenedTravelPlace(int id) => _openedTravelPlaceDic.ContainsKey(id);

    /// <summary>Hidden until it opens. A place is made when somebody first asks for it, and then stays: those that are far from opening cost nothing.</summary>
    public TravelPlace? GetTravelPlace(int id) => _travelPlaceDic.GetValueOrDefault(id) ?? LoadPlace(id);

    public List<TravelArea> GetOpenedTravelAreaList() => [.. _openedTravelAreaDic.Values];

    public List<TravelPlace> GetOpenedTravelPlaceList() => [.. _openedTravelPlaceDic.Values];

    /// <summary>The place opened last.</summary>
    public TravelPlace? GetCurrentPlace() => GetTravelPlace(OpenTravelPlaceCount);

    /// <summary>The place opened before the last one.</summary>
    public TravelPlace? GetPreviousPlace() => GetTravelPlace(OpenTravelPlaceCount - 1);

    /// <summary>0 before the first area is open.</summary>
    public int GetLastOpenendTravelPlaceId() => GetTravelElement(_lastOpenId)?.GetTravelTableData().place_id ?? 0;

    public void Init()
    {
        _OpenTravelPlace(FirstPlace, doOpenAni: false);
        foreach (var row in CSVDataManager.Instance.TravelAreaDataList)
        {
            if (row.id != 0)
            {
                AddElement(row);
            }
        }

        Listen(MessageManager.Instance.AddMessageEvent);
        CurrentPlaceInitData();
    }

    public void SyncData()
    {
        UpdateTravelAreaCalcInfo();
        CreateTravelAreaPreview();
    }

    public void Release()
    {
        Listen(MessageManager.Instance.RemoveMessageEvent);
        RemoveTravelAreaPreview();
    }

    public SceneObject GetGameObject() => Object;

    public void Execute(float fElapsed)
    {
        fElapsed += TimeManager.Instance.stalledTime;
        for (var i = 0; i < _travelList.Count; i++)
        {
            _travelList[i].Update(fElapsed);
        }
    }

    /// <summary>The ground, and how far the camera may go.</summary>
    public void CurrentPlaceInitData()
    {
        GetCurrentPlace()?.LoadGraphData(isInit: true);
        foreach (var place in _openedTravelPlaceDic.Values)
        {
            if (place.PlaceId < OpenTravelPlaceCount)
            {
                place.AddPlaceCameraData();
            }
        }
    }

    protected override void OnStarted() => GamePlayManager.Instance.AddRegistRoutine(this);

    protected override void OnDestroyed()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        base.OnDestroyed();
    }

    private TravelPlace? LoadPlace(int id)
    {
        if (CSVDataManager.Instance.GetTravelPlaceData(id) is not { } row || ResourceManager.Instance.LoadAsset(row.assets_bundle, row.prefab) is not { } template)
        {
            return null;
        }

        var made = template.Copy(travelPlaceParent ?? Object);
        made.Active = false;
        if (made.Get<TravelPlace>() is not { } place)
        {
            return null;
        }

        place.Init(id);
        _travelPlaceDic.Add(id, place);
        foreach (var (areaId, area) in place.travelAreaDictionary)
        {
            _allTravelAreaDic.Add(areaId, area);
        }

        return place;
    }

    private void AddElement(TravelAreaData row)
    {
        var element = new TravelElement();
        element.SetData(row, LocalUserInfo.Instance.GetLocalTravelData(row.id));
        _travelList.Add(element);
        if (element.IsOpen())
        {
            _OpenTravelPlace(row.place_id, doOpenAni: false);
            _OpenTravelArea(row.id, bAppearMotion: false);
            _lastOpenId = row.id;
        }
    }

    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.TravelOpen, _OnTravelOpen);
        how(eMESSAGE_CODE.TravelUpgradeLevel, _OnTravelUpgradeLevel);
        how(eMESSAGE_CODE.TravelerVisit, _OnBonusChanged);
        how(eMESSAGE_CODE.TravelerHappinessLevelUp, _OnBonusChanged);
        how(eMESSAGE_CODE.BaseCampEnvLevelUp, _OnBonusChanged);
        how(eMESSAGE_CODE.BaseCampTalentLevelUp, _OnBaseCampTalentLevelUp);
        how(eMESSAGE_CODE.ChangeGold, _OnChangeGold);
    }
}
