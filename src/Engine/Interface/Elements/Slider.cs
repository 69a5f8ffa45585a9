namespace Tindra.Engine;

/// <summary>A value between two ends, dragged by the player or only shown.</summary>
public sealed class Slider : Selectable, IBeginDrag, IDrag
{
    private float _value;

    /// <summary>Raised whenever the value changes, also from code; setting the same value raises nothing.</summary>
    public Signal<float> Changed { get; } = new();

    public float Min { get; set; }

    public float Max { get; set; } = 1;

    /// <summary>Grows from the left: its right anchor follows the value. A filled image shows that part of itself instead.</summary>
    public Graphic? Bar { get; set; }

    /// <summary>Moves along the slider.</summary>
    public Rect? Handle { get; set; }

    public float Value
    {
        get => _value;
        set
        {
            var next = Math.Clamp(value, Min, Max);
            if (_value != next && float.IsFinite(next))
            {
                _value = next;
                Show();
                Changed.Raise(next);
            }
        }
    }

    /// <summary>0 to 1, whatever the ends are.</summary>
    public float Share
    {
        get => Max > Min ? (_value - Min) / (Max - Min) : 0;
        set => Value = Min + (Max - Min) * value;
    }

    public override void OnPointerDown(PointerData data)
    {
        base.OnPointerDown(data);
        Follow(data);
    }

    public void OnBeginDrag(PointerData data) { }

    public void OnDrag(PointerData data) => Follow(data);

    protected internal override void OnCreated() => Show();

    private void Follow(PointerData data)
    {
        if (CanBeUsed && Object.Rect is { Width: > 0 } rect)
        {
            Share = (rect.FromScreen(data.Position).X - rect.Low.X) / rect.Width;
        }
    }

    private void Show()
    {
        if (Bar is Image { Kind: ImageKind.FilledAcross or ImageKind.FilledUp or ImageKind.FilledRound } filled)
        {
            filled.Fill = Share;
        }
        else if (Bar is { HasObject: true })
        {
            Bar.Rect.AnchorMax = Bar.Rect.AnchorMax with { X = Share };
        }

        if (Handle is not null)
        {
            var (min, max) = (Handle.AnchorMin, Handle.AnchorMax);
            Handle.Anchor(min with { X = Share }, max with { X = Share });
        }
    }
}
