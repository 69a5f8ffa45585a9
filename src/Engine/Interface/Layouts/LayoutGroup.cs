using System.Numerics;

namespace Tindra.Engine;

/// <summary>Places the shown children of its element. Switched off, it leaves them where they are.</summary>
public abstract class LayoutGroup : Component
{
    private Edges _padding;
    private Vector2 _spacing;
    private Align _align = Align.UpperLeft;

    public Edges Padding
    {
        get => _padding;
        set => Set(ref _padding, value);
    }

    /// <summary>Room between the children: across and down.</summary>
    public Vector2 Spacing
    {
        get => _spacing;
        set => Set(ref _spacing, value);
    }

    /// <summary>Where the children lie when there is room left.</summary>
    public Align Align
    {
        get => _align;
        set => Set(ref _align, value);
    }

    internal Rect Rect => Object.Rect!;

    /// <summary>The size that all children together ask for. 0 in the given room means: as much as they like.</summary>
    internal abstract Vector2 Measure(Vector2 room);

    internal abstract void Arrange();

    protected internal override void OnAttached() => Rect.On(Object).Arranger = this;

    protected internal override void OnEnabled() => Rect.ChangedLayout();

    private protected void Set<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            if (HasObject)
            {
                Rect.ChangedLayout();
            }
        }
    }

    private protected static Rect? Placed(SceneObject kid) => kid is { Active: true, Rect: { Free: false } rect } ? rect : null;
}
