public enum ButtonStateType
{
    Normal = 0,
    Pressed = 1,
    Disabled = 2,
}

/// <summary>How a part looks in one state of its button.</summary>
public sealed class ButtonStateInfo
{
    public Color color = Color.White;

    /// <summary>The usual one when there is none.</summary>
    public Sprite? sprite;
}

/// <summary>A part of a button that looks different when the button is pressed or cannot be used. Its usual look is the one of the layout.</summary>
public class ButtonState : Component
{
    internal ButtonStateInfo pressedState = new();
    internal ButtonStateInfo disabledState = new();

    /// <summary>What is painted; the part's own graphic unless the layout names another.</summary>
    internal Graphic? _targetGraphic;

    private ButtonStateInfo? _normalState;
    private ButtonStateType _currentStateType;
    private Tween? _fade;

    public void DoStateTransition(ButtonStateType state, bool instant, float colorDuration)
    {
        _currentStateType = state;
        var info = _GetButtonState(state);
        _fade?.Kill();
        if (instant || colorDuration <= 0)
        {
            _targetGraphic!.Color = info.color;
        }
        else if (_targetGraphic!.Color != info.color)
        {
            _fade = _targetGraphic.ColorTo(info.color, colorDuration, Ease.Linear).Unscaled();
        }

        if (_targetGraphic is Image image && (info.sprite ?? _normalState!.sprite) is { } sprite)
        {
            image.Sprite = sprite;
        }
    }

    /// <summary>The same picture in every state.</summary>
    public void SetSpriteImage(Sprite? sprite)
    {
        foreach (var state in Enum.GetValues<ButtonStateType>())
        {
            SetSpriteImage(state, sprite);
        }
    }

    public void SetSpriteImage(ButtonStateType state, Sprite? sprite) => _GetButtonState(state).sprite = sprite;

    public ButtonStateInfo _GetButtonState(ButtonStateType state)
    {
        InitNormalState();
        return state switch
        {
            ButtonStateType.Pressed => pressedState,
            ButtonStateType.Disabled => disabledState,
            _ => _normalState!,
        };
    }

    protected override void OnCreated() => InitNormalState();

    protected override void OnEnabled() => DoStateTransition(_currentStateType, true, 0);

    private void InitNormalState()
    {
        _targetGraphic ??= Get<Graphic>() ?? throw new InvalidOperationException($"{Object.Path} has nothing to paint");
        _normalState ??= new ButtonStateInfo { color = _targetGraphic.Color, sprite = (_targetGraphic as Image)?.Sprite };
    }
}
