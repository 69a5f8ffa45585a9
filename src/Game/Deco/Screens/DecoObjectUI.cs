/// <summary>The pieces, by category.</summary>
public class DecoObjectUI : Component
{
    internal DecoObjectUI_SlotList _decoSlotList = null!;
    internal DecoObjectMenu _decoMenu = null!;

    public void Init() => _decoMenu.Init(_decoSlotList.SetList);

    public void SelectMenu(DecoObjectType type) => _decoMenu.SelectTab(type);

    public void Open() => Object.Active = true;

    public void Close() => Object.Active = false;
}

/// <summary>One tab a category.</summary>
public class DecoObjectMenu : Component
{
    internal DecoObjectMenuTab[] _tabs = [];

    private Action<DecoObjectType>? _onSelectTheme;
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
        Array.ForEach(_tabs, tab => tab.Select(tab.Type == type));
        _onSelectTheme?.Invoke(type);
    }
}

public class DecoObjectMenuTab : Component
{
    internal Image _icon = null!;
    internal SceneObject _objSelect = null!;

    private Action<DecoObjectType>? _onClickTab;

    public DecoObjectType Type { get; private set; }

    public void Init(DecoObjectType type, Action<DecoObjectType> callback)
    {
        (Type, _onClickTab) = (type, callback);
        _icon.Sprite = DefsFunc.GetDecoTypeSprite(type);
        Select(false);
    }

    public void Select(bool isSelect) => _objSelect.Active = isSelect;

    public void OnClickTab() => _onClickTab?.Invoke(Type);
}
