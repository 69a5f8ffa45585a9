public enum TabButtonStateType
{
    /// <summary>The current tab.</summary>
    Normal = 0,
    Pressed = 1,

    /// <summary>Another tab is the current one.</summary>
    Disabled = 2,
}

/// <summary>A part of a tab that looks different when the tab is the current one.</summary>
public class TabButtonState : Component
{
    internal ButtonStateInfo selectedState = new();
    internal ButtonStateInfo pressedState = new();
    internal ButtonStateInfo normalState = new();

    /// <inheritdoc cref="ButtonState._targetGraphic"/>
    internal Graphic? _targetGraphic;

    private bool _initialized;

    /// <summary>At once: tabs do not fade.</summary>
    public void DoStateTransition(TabButtonStateType state)
    {
        InitNormalState();
        Paint(_GetButtonState(state));
    }

    public ButtonStateInfo _GetButtonState(TabButtonStateType state) => state switch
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
        selectedState = new ButtonStateInfo { color = _targetGraphic!.Color, sprite = (_targetGraphic as Image)?.Sprite };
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

    private void Paint(ButtonStateInfo info)
    {
        _targetGraphic!.Color = info.color;
        if (_targetGraphic is Image image && (info.sprite ?? selectedState.sprite) is { } sprite)
        {
            image.Sprite = sprite;
        }
    }
}
