/// <summary>The game's button. It tells the marked parts below it how it stands, and the second tap of a double tap does not click.</summary>
public partial class ButtonEX : Button
{
    private readonly List<ButtonState> _buttonStates = [];
    private readonly List<TabButtonState> _tabButtonStates = [];

    /// <summary>The last tap came before the button could be used: whoever goes on tapping is heard.</summary>
    private bool _wasEarly;

    public ButtonEX() { }

    public ButtonEX(Action click) : base(click) { }

    public void SetInteractable(bool enable) => Interactable = enable;

    public override void OnPointerClick(PointerData data)
    {
        if (data.Clicks <= 1 || _wasEarly)
        {
            base.OnPointerClick(data);
        }

        _wasEarly = !CanBeUsed;
    }

    protected override void OnCreated()
    {
        Object.AllBelow(_buttonStates);
        Object.AllBelow(_tabButtonStates);
    }

    protected override void OnStateChanged(PressState state, bool instant)
    {
        base.OnStateChanged(state, instant);
        if (_tabButtonStates.Count > 0)
        {
            // The current tab is the one that cannot be pressed.
            var tab = state switch
            {
                PressState.Pressed => TabButtonStateType.Pressed,
                PressState.Disabled => TabButtonStateType.Normal,
                _ => TabButtonStateType.Disabled,
            };
            foreach (var part in _tabButtonStates)
            {
                part.DoStateTransition(tab);
            }

            return;
        }

        var own = state switch
        {
            PressState.Pressed => ButtonStateType.Pressed,
            PressState.Disabled => ButtonStateType.Disabled,
            _ => ButtonStateType.Normal,
        };
        foreach (var part in _buttonStates)
        {
            part.DoStateTransition(own, false, Colors.Fade);
        }
    }
}
