using Brambleworks;
using DataObject;

/// <summary>The island: how much of it is open, which pieces the player owns, and where they stand.</summary>
public partial class DecoObjectController : SingletonMB<DecoObjectController>, IGameController, IGameStartPlay
{
    /// <summary>With this level of the camp the island comes.</summary>
    internal const int CampLevel = 7;

    /// <summary>New pieces are put down around this point.</summary>
    internal Vector3 _startPosition;

    /// <summary>What comes with the island.</summary>
    internal List<DecoObjectPresetData> _presetList = [];

    private DecoObjectInventory _decoObjectInventory = new();
    private Vector3 _originStartPos;
    private int _placeLevel, _currentBuildCount, _maxBuildCount, _maxInviteCount;

    private static LocalUserInfo Save => LocalUserInfo.Instance;

    public bool IsCustomOpen => _placeLevel > 0;

    /// <summary>How many parts of the island are open; 0 while there is none.</summary>
    public int CustomPlaceLevel => _placeLevel;

    public bool IsMaxCustomPlaceLevel => _placeLevel >= CSVDataManager.Instance.DecoPlaceData.Length;

    /// <summary>Pieces that stand.</summary>
    public int CurrentBuildCount => _currentBuildCount;

    /// <summary>Pieces that may stand.</summary>
    public int MaxtBuildCount => _maxBuildCount;

    public bool IsMaxBuild => _currentBuildCount >= _maxBuildCount;

    /// <summary>Guests who may be invited.</summary>
    public int MaxInviteCount => _maxInviteCount;

    public DecoObjectInventory DecoObjectInventory => _decoObjectInventory;

    public Vector3 StartPosition => _startPosition;

    public void Init()
    {
        _decoObjectInventory = new DecoObjectInventory();
        _decoObjectInventory.Init();
        _InitCustomizeTheme();
        _originStartPos = _startPosition;
        _LoadLocalUserData();
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.BaseCampEnvLevelUp, _OnBaseCampEnvLevelUp);
    }

    public void SyncData() { }

    public void Release() => MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.BaseCampEnvLevelUp, _OnBaseCampEnvLevelUp);

    public SceneObject GetGameObject() => Object;

    /// <summary>Grants pieces into the bag. What is more than one may own is paid in gold.</summary>
    public void AddDecoObject(int id, int count)
    {
        if (EntryOf(id) is not { } entry)
        {
            return;
        }

        var granted = Math.Clamp(entry.LimitCount - entry.TotalCount, 0, Math.Max(0, count));
        for (var i = 0; i < granted; i++)
        {
            _decoObjectInventory.AddObject(Save.AddDecoObjectInventory(id));
        }

        if (count > granted)
        {
            DefsFunc.GetReward(E_RewardType.Gold, MoneyDataController.Instance.GetGoldPerSecond() * entry.TableData.duplicate_gold_scale * (count - granted), 0);
        }
    }

    /// <summary>Grants a piece that stands already.</summary>
    public void AddDecoObject(int id, Vector3 vPosition, float fRotation)
    {
        if (EntryOf(id) is not { IsLimitCount: false } entry)
        {
            return;
        }

        var saved = Save.AddDecoObjectInventory(id);
        Save.UpdateDecoObjectInfo(saved.idx, vPosition, fRotation, true);
        var element = _decoObjectInventory.AddObject(saved)!;
        Appear(element);
        entry.UpdateBuild();
        RefreshGround();
        MessageSender.Instance.BuildDecoObject(element.Idx);
    }

    /// <summary>One more may be owned.</summary>
    public bool CheckGetDecoObjectAble(int id) => EntryOf(id) is { IsLimitCount: false };

    /// <summary>One stands.</summary>
    public bool CheckDecoObjectBuild(int id) => EntryOf(id) is { BuildCount: > 0 };

    /// <summary>One lies in the bag.</summary>
    public bool IsHaveBuildAbleDecoObject(int id) => EntryOf(id) is { IsBuildAbleObject: true };

    public bool IsBuildEndDecoObject(int id, int buildCnt) => EntryOf(id) is { TotalCount: > 0 } entry && entry.BuildCount >= buildCnt;

    public void ChangeStartPosition(Vector3 newPos) => _startPosition = newPos;

    public void ResetStartPosition() => _startPosition = _originStartPos;

    /// <summary>The player has done with decorating.</summary>
    public void ExitDecoCustomMode()
    {
        UnSelectDecoObject(true);
        _ReturnCustomizeOriginTheme();
    }

    protected override void OnCreated() => GamePlayManager.Instance.AddRegistRoutine(this);

    protected override void OnDestroyed()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        base.OnDestroyed();
    }

    private DecoObjectInventoryWithID? EntryOf(int id) =>
        CSVDataManager.Instance.GetDecoObjectData(id) is { } row ? _decoObjectInventory.GetDecoObjectInventoryWithID(row.parts, id) : null;

    private void _LoadLocalUserData()
    {
        var saved = Save.DecoObjectInventory;
        Load(saved);
        if (saved.level == 0 && BaseCampController.Instance.EnvLevel >= CampLevel)
        {
            // The camp was ready before there was an island.
            Arrive();
        }

        _CreatePreivewPlace();
    }

    private void Load(LocalDecoObjectInventory saved)
    {
        for (var level = 1; level <= saved.level; level++)
        {
            _OpenDecoPlaceObject(level, false);
        }

        _placeLevel = saved.level;
        foreach (var record in saved.listObject)
        {
            _decoObjectInventory.AddObject(record);
        }

        // Tables before what stands on them.
        foreach (var element in _decoObjectInventory.GetDicDecoElements().Values.Where(static one => one.IsBuild).OrderBy(static one => one.Position.Y))
        {
            Appear(element);
        }

        RefreshGround();
    }

    private void _OnBaseCampEnvLevelUp(IMessage message)
    {
        if (_placeLevel == 0 && BaseCampController.Instance.EnvLevel >= CampLevel)
        {
            Arrive();
        }
    }

    /// <summary>The island comes, with what belongs to it.</summary>
    private void Arrive()
    {
        DecoPlaceLevelUp(1);
        foreach (var preset in _presetList)
        {
            if (preset.isBuild)
            {
                AddDecoObject(preset.id, preset.position, preset.rotation);
            }
            else
            {
                AddDecoObject(preset.id, 1);
            }
        }

        if (graphData is { } ground)
        {
            Walk.Add(ground);
        }

        AllUpdateGraphData();
        DriftIn();
    }
}
