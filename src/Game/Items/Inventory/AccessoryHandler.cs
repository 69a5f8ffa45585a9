/// <summary>All things to wear: what the player owns and who wears it.</summary>
public partial class AccessoryHandler
{
    private readonly Dictionary<int, AccessoryElement> _dicAccessoryElement = [];
    private readonly Dictionary<AttachPivotType, Dictionary<int, AccessoryElement>> _dicAccessoryPartsElement = [];

    public IReadOnlyDictionary<int, AccessoryElement> GetAccessoryElements => _dicAccessoryElement;

    /// <summary>One element for everything in the game. The counts come from the save afterwards.</summary>
    public void Init()
    {
        foreach (var row in CSVDataManager.Instance.AccessoryShowData)
        {
            var element = new AccessoryElement();
            element.Init(row, 0);
            _dicAccessoryElement[row.id] = element;
            Parts(row.parts_type).TryAdd(row.id, element);
        }
    }

    public AccessoryElement? GetAccessoryItem(int id) => _dicAccessoryElement.GetValueOrDefault(id);

    public void AddAccessoryItem(int id, int count, bool newMark) => GetAccessoryItem(id)?.AddItem(count, newMark);

    public IReadOnlyDictionary<int, AccessoryElement> GetAccessoryDicToParts(AttachPivotType part) => Parts(part);

    /// <summary>What the traveler may wear there, owned or not.</summary>
    public List<AccessoryElement> GetAccerrosyElementList(AttachPivotType part, int actorId) => [.. Parts(part).Values.Where(element => element.IsEquipAble(actorId))];

    /// <summary>With the copies that are worn.</summary>
    public int GetAccessoryTotalCount() => _dicAccessoryElement.Values.Sum(static element => element.TotalCount);

    public void SetNotiEventDrop()
    {
        foreach (var element in _dicAccessoryElement.Values)
        {
            element.SetNotiEventDrop();
        }
    }

    /// <summary>The traveler could wear something that is in the bag.</summary>
    public bool IsEquippedToWearAccesrroy(AttachPivotType part, int actorId)
    {
        foreach (var element in Parts(part).Values)
        {
            if (element.Count > 0 && element.IsEquipAble(actorId))
            {
                return true;
            }
        }

        return false;
    }

    private Dictionary<int, AccessoryElement> Parts(AttachPivotType part)
    {
        if (!_dicAccessoryPartsElement.TryGetValue(part, out var elements))
        {
            _dicAccessoryPartsElement[part] = elements = [];
        }

        return elements;
    }
}
