namespace DataObject;

/// <summary>The decoration island: its level, looks and everything on it.</summary>
public sealed class LocalDecoObjectInventory
{
    /// <summary>The next free index.</summary>
    public int lastIdx;

    public int level;
    public int theme;

    /// <summary>The island has made its entrance.</summary>
    public bool isOpenAnim;

    public List<LocalDecoObjectData> listObject = [];

    /// <summary>Each owned theme once.</summary>
    public List<int> listTheme = [];

    public LocalDecoQuestList Quest = new();
}

public sealed class LocalDecoQuestList
{
    public int curId, cnt;
    public bool reward, allReward;
}
