namespace Tindra.Engine;

/// <summary>On or off.</summary>
public sealed class Toggle : Selectable, IPointerClick
{
    private bool _value;

    /// <summary>Raised whenever the value changes, also from code; setting the same value raises nothing.</summary>
    public Signal<bool> Changed { get; } = new();

    /// <summary>Shown while it is on.</summary>
    public SceneObject? Mark { get; set; }

    public bool Value
    {
        get => _value;
        set
        {
            if (_value != value)
            {
                _value = value;
                ShowMark();
                Changed.Raise(value);
            }
        }
    }

    public void OnPointerClick(PointerData data)
    {
        if (CanBeUsed)
        {
            Value = !Value;
        }
    }

    protected internal override void OnCreated() => ShowMark();

    private void ShowMark()
    {
        if (Mark is not null)
        {
            Mark.Active = _value;
        }
    }
}
