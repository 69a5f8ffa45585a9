public enum TabButtonStateType
{
    /// <summary>The current tab.</summary>
    Normal = 0,
    Pressed = 1,

    /// <summary>Another tab is the current one.</summary>
    Disabled = 2,
}

/// <summary>How a part of a tab looks in one state.</summary>
public sealed class TabButtonStateInfo
{
    public Color color = Color.White;

    /// <summary>Without one it keeps the picture of the current tab.</summary>
    public Sprite? sprite;
}

/// <summary>A part of a tab that looks different when the tab is the current one.</summary>
public class TabButtonState : Component
{
    internal TabButtonStateInfo selectedState = new();
    internal TabButtonStateInfo pressedState = new();
    internal TabButtonStateInfo normalState = new();

    /// <inheritdoc cref="ButtonState._targetGraphic"/>
    internal Graphic? _targetGraphic;

    private bool _initialized;

    /// <summary>At once: tabs do not fade.</summary>
    public void DoStateTransition(TabButtonStateType state)
    {
        InitNormalState();
        Paint(_GetButtonState(state));
    }

    public TabButtonStateInfo _GetButtonState(TabButtonStateType state) => state switch
    {
        TabButtonStateType.Disabled => normalState,
        TabButtonStateType.Pressed => pressedState,
        _ => selectedState,
    };

    public void SetSpriteToAllState(Sprite? sprite) => selectedState.sprite = pressedState.sprite = normalState.sprite = sprite;

    /// <summary>The part looks now as it shall look in the current tab.</summary>
    public void InitSelectedState()
    {
        InitNormalState();
        selectedState = new TabButtonStateInfo { color = _targetGraphic!.Color, sprite = (_targetGraphic as Image)?.Sprite };
    }

    protected override void OnCreated() => InitNormalState();

    private void InitNormalState()
    {
        if (!_initialized)
        {
            _initialized = true;
            _targetGraphic ??= Get<Graphic>() ?? throw new InvalidOperationException($"{Object.Path} has nothing to paint");
            Paint(normalState);
        }
    }

    private void Paint(TabButtonStateInfo info)
    {
        _targetGraphic!.Color = info.color;
        if (_targetGraphic is Image image && (info.sprite ?? selectedState.sprite) is { } sprite)
        {
            image.Sprite = sprite;
        }
    }
}
