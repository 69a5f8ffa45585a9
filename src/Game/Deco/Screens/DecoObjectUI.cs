/// <summary>The pieces, by category.</summary>
public class DecoObjectUI : Component
{
    internal DecoObjectUI_SlotList _decoSlotList = null!;
    internal DecoObjectMenu _decoMenu = null!;

    /// <summary>
    /// Choosing a category in the menu fills the list directly; this class takes no part in it
    /// afterwards.
    /// </summary>
    public void Init() => _decoMenu.Init(_decoSlotList.SetList);

    public void SelectMenu(DecoObjectType type)
    {
        // Does nothing if the category is chosen already, and then the list is not filled again
        // either. That is why the sorting below is asked for separately.
        _decoMenu.SelectTab(type);
        // Pieces may have come since.
        _decoSlotList.UpdateSort();
    }

    /// <summary>With a piece in the hand, nothing else serves the main quest.</summary>
    public void MarkForQuest()
    {
        _decoMenu.MarkForQuest();
        _decoSlotList.MarkForQuest();
    }

    public void Open() => Object.Active = true;

    public void Close() => Object.Active = false;
}

/// <summary>One tab a category.</summary>
public class DecoObjectMenu : Component
{
    /// <summary>
    /// Looked up by the number of the category, so there must be a tab for each one below Max, in
    /// the order of the enum.
    /// </summary>
    internal DecoObjectMenuTab[] _tabs = [];

    private Action<DecoObjectType>? _onSelectTheme;
    /// <summary>
    /// Max stands for no choice yet. It equals no tab's category, so the first choice is carried
    /// out.
    /// </summary>
    private DecoObjectType _currentSelect = DecoObjectType.Max;

    public void Init(Action<DecoObjectType> callback)
    {
        _onSelectTheme = callback;
        for (var type = DecoObjectType.Npc; type < DecoObjectType.Max; type++)
        {
            _tabs[(int)type].Init(type, SelectTab);
        }
    }

    public void SelectTab(DecoObjectType type)
    {
        if (type == _currentSelect)
        {
            return;
        }

        _currentSelect = type;
        // Has to come before MarkForQuest, since each tab reads from its own highlight whether it
        // is the chosen one.
        Array.ForEach(_tabs, tab => tab.Select(tab.Type == type));
        MarkForQuest();
        _onSelectTheme?.Invoke(type);
    }

    public void MarkForQuest() => Array.ForEach(_tabs, static tab => tab.MarkForQuest());
}

/// <summary>
/// Knows its category and whether it is lit, but decides nothing: a click goes to the menu, which
/// then lights one tab and darkens the others.
/// </summary>
public class DecoObjectMenuTab : Component
{
    internal Image _icon = null!;
    internal SceneObject _objSelect = null!;

    /// <summary>While another tab is chosen, and this one has pieces that could stand.</summary>
    internal QuestHighlightComponent? _questMark;

    private Action<DecoObjectType>? _onClickTab;

    public DecoObjectType Type { get; private set; }

    public void Init(DecoObjectType type, Action<DecoObjectType> callback)
    {
        (Type, _onClickTab) = (type, callback);
        _icon.Sprite = DefsFunc.GetDecoTypeSprite(type);
        // Starts dark until the menu chooses.
        Select(false);
    }

    public void Select(bool isSelect) => _objSelect.Active = isSelect;

    /// <summary>
    /// Shown only on an unlit tab, with an empty hand, and if at least one kind in the category is
    /// owned and can still be built. A kind with TotalCount 0 does not count, whatever its other
    /// flag says. Without an island the pattern fails and the mark stays off.
    /// </summary>
    public void MarkForQuest() => _questMark?.Object.Active = !_objSelect.Active && DecoObjectController.Instance is { SelectDecoElement: null } island
        && island.DecoObjectInventory.GetDicInventoryToType(Type).Values.Any(static kind => kind is { TotalCount: > 0, IsBuildAbleObject: true });

    public void OnClickTab() => _onClickTab?.Invoke(Type);
}
