using DataObject;

/// <summary>All pieces that the player owns, by kind and by their own number.</summary>
public sealed class DecoObjectInventory
{
    private readonly Dictionary<DecoObjectType, Dictionary<int, DecoObjectInventoryWithID>> _dicCustomElementToType = new()
    {
        [DecoObjectType.Npc] = [], [DecoObjectType.Type01] = [], [DecoObjectType.Type02] = [], [DecoObjectType.Type03] = [],
    };

    // In the order in which they came.
    private readonly Dictionary<int, DecoObjectElement> _dicCustomElement = [];

    /// <summary>Every kind of the table has an entry, owned or not.</summary>
    public void Init()
    {
        foreach (var row in CSVDataManager.Instance.DecoObjectData)
        {
            GetDecoObjectInventoryWithID(row.parts, row.id);
        }
    }

    /// <returns>Nothing for a piece that the game no longer has; its record stays in the save.</returns>
    public DecoObjectElement? AddObject(LocalDecoObjectData localData)
    {
        if (CSVDataManager.Instance.GetDecoObjectData(localData.id) is not { } row)
        {
            return null;
        }

        var element = new DecoObjectElement(row, localData);
        _dicCustomElement[localData.idx] = element;
        GetDecoObjectInventoryWithID(row.parts, row.id).SetDecoObject(element);
        return element;
    }

    public DecoObjectElement? GetDecoObjectElement(int idx) => _dicCustomElement.GetValueOrDefault(idx);

    /// <summary>The oldest one of a kind.</summary>
    public DecoObjectElement? GetDecoObjectElementById(int id)
    {
        foreach (var element in _dicCustomElement.Values)
        {
            if (element.TableData.id == id)
            {
                return element;
            }
        }

        return null;
    }

    public DecoObjectInventoryWithID GetDecoObjectInventoryWithID(DecoObjectType type, int id)
    {
        if (!_dicCustomElementToType[type].TryGetValue(id, out var entry))
        {
            _dicCustomElementToType[type].Add(id, entry = new DecoObjectInventoryWithID(CSVDataManager.Instance.GetDecoObjectData(id)!));
        }

        return entry;
    }

    public Dictionary<int, DecoObjectInventoryWithID> GetDicInventoryToType(DecoObjectType type) => _dicCustomElementToType[type];

    public Dictionary<int, DecoObjectElement> GetDicDecoElements() => _dicCustomElement;

    public bool IsHaveDecoObject(int idx) => _dicCustomElement.ContainsKey(idx);

    internal DecoObjectInventoryWithID EntryOf(DecoObjectElement element) => GetDecoObjectInventoryWithID(element.TableData.parts, element.TableData.id);
}

/// <summary>All pieces of one kind.</summary>
public sealed class DecoObjectInventoryWithID(DecoObjectData tableData)
{
    private readonly List<DecoObjectElement> _listCustomElement = [];

    /// <summary>Its numbers have changed, or one of it is in the hand or no longer.</summary>
    public event Action? onChangeUpdate;

    public int ID => tableData.id;

    public DecoObjectData TableData => tableData;

    /// <summary>The most that one player may own.</summary>
    public int LimitCount => tableData.stack_limit;

    public int TotalCount => _listCustomElement.Count;

    public int BuildCount { get; private set; }

    /// <summary>One of them is in the player's hand.</summary>
    public bool IsSelect { get; private set; }

    public IReadOnlyList<DecoObjectElement> GetElementList => _listCustomElement;

    /// <summary>One lies in the bag.</summary>
    public bool IsBuildAbleObject => TotalCount - BuildCount > 0;

    public bool IsLimitCount => TotalCount >= LimitCount;

    public void SetDecoObject(DecoObjectElement element)
    {
        _listCustomElement.Add(element);
        UpdateBuild();
    }

    public void UpdateBuild()
    {
        BuildCount = _listCustomElement.Count(static element => element.IsBuild);
        onChangeUpdate?.Invoke();
    }

    /// <summary>The first one in the bag.</summary>
    public DecoObjectElement? GetFirstDecoObjectElement() => _listCustomElement.Find(static element => !element.IsBuild);

    internal void Select(bool isSelect)
    {
        IsSelect = isSelect;
        onChangeUpdate?.Invoke();
    }
}
