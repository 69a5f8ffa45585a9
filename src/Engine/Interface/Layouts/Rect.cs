using System.Numerics;

namespace Tindra.Engine;

/// <summary>
/// The place of an element on the screen: units of the 720 x 1280 screen, y up. The object's own position is the pivot, so its world position is a pixel
/// of that screen, and local position 0 is the parent's pivot. Anchors and sizes act at once; groups and fitted sizes at the end of the frame, or in <see cref="LayOutNow"/>.
/// </summary>
public sealed partial class Rect
{
    private Vector2 _anchorMin = new(0.5f);
    private Vector2 _anchorMax = new(0.5f);
    private Vector2 _pivot = new(0.5f);
    private Vector2 _size;
    private Graphic? _graphic;
    private Group? _group;
    private ClipArea? _clip;

    /// <summary>Where the anchors put the pivot, in the parent's units. The anchored position counts from here.</summary>
    private Vector2 _reference;

    private Rect(SceneObject one) => Object = one;

    /// <summary>Somebody wants to know about a new size (a picture, a scroll view).</summary>
    public event Action? Resized;

    public SceneObject Object { get; }

    public Rect? Parent => Object.Parent?.Rect;

    /// <summary>Lower left anchor, in parts of the parent: 0 to 1.</summary>
    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Anchor(value, _anchorMax);
    }

    /// <summary>Upper right anchor. Anchors that lie apart stretch the element.</summary>
    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Anchor(_anchorMin, value);
    }

    /// <summary>The point that is placed, turned around and scaled from: 0 to 1 of the element.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set
        {
            if (_pivot != value)
            {
                _pivot = value;
                Refresh();
                RefreshChildren();
            }
        }
    }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => Local - _reference;
        set => Local = _reference + value;
    }

    /// <summary>What the element is larger than its anchors lie apart; with anchors in one point, its size.</summary>
    public Vector2 SizeDelta
    {
        get => _size - Stretch;
        set
        {
            if (Wish != value || SizeDelta != value)
            {
                Wish = value;
                Resize(Stretch + value);
                ChangedLayout();
            }
        }
    }

    /// <summary>The real size, whatever the anchors do. Setting it leaves them alone.</summary>
    public Vector2 Size
    {
        get => _size;
        set => SizeDelta = value - Stretch;
    }

    public float Width
    {
        get => _size.X;
        set => Size = new Vector2(value, _size.Y);
    }

    public float Height
    {
        get => _size.Y;
        set => Size = new Vector2(_size.X, value);
    }

    /// <summary>From the lower left anchor to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => AnchoredPosition - SizeDelta * _pivot;
        set
        {
            var far = OffsetMax;
            SizeDelta = far - value;
            AnchoredPosition = value + SizeDelta * _pivot;
        }
    }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + SizeDelta * (Vector2.One - _pivot);
        set
        {
            var near = OffsetMin;
            SizeDelta = value - near;
            AnchoredPosition = near + SizeDelta * _pivot;
        }
    }

    /// <summary>Lower left corner, from the pivot.</summary>
    public Vector2 Low => -_pivot * _size;

    /// <summary>Upper right corner, from the pivot.</summary>
    public Vector2 High => (Vector2.One - _pivot) * _size;

    /// <summary>In pixels of the screen.</summary>
    public Vector2 Middle => ToScreen((Low + High) / 2);

    internal Graphic? Graphic
    {
        get => Alive(ref _graphic);
        set => _graphic = value;
    }

    internal Group? Group
    {
        get => Alive(ref _group);
        set => _group = value;
    }

    internal ClipArea? Clip
    {
        get => Alive(ref _clip);
        set => _clip = value;
    }

    private Vector2 Local
    {
        get => new(Object.LocalPosition.X, Object.LocalPosition.Y);
        set => Object.LocalPosition = new Vector3(value, Object.LocalPosition.Z);
    }

    private Vector2 Stretch => _anchorMin == _anchorMax || Parent is not { } parent ? default : parent._size * (_anchorMax - _anchorMin);

    /// <summary>The rectangle of an object; it gets one if it has none yet.</summary>
    public static Rect On(SceneObject one) => one.Rect ??= new Rect(one);

    /// <summary>Fills the parent, with some room at the edges.</summary>
    public Rect Fill(Edges room = default)
    {
        Anchor(Vector2.Zero, Vector2.One);
        SizeDelta = -new Vector2(room.Width, room.Height);
        AnchoredPosition = new Vector2(room.Left, room.Bottom) + SizeDelta * _pivot;
        return this;
    }

    public void Anchor(Vector2 min, Vector2 max)
    {
        if (_anchorMin == min && _anchorMax == max)
        {
            return;
        }

        var delta = SizeDelta;
        (_anchorMin, _anchorMax) = (min, max);
        Resize(Stretch + delta);
        Refresh();
    }

    /// <summary>The corners on the screen: lower left, upper left, upper right, lower right.</summary>
    public void WorldCorners(Span<Vector3> corners)
    {
        var (low, high) = (Low, High);
        corners[0] = Object.ToWorld(new Vector3(low, 0));
        corners[1] = Object.ToWorld(new Vector3(low.X, high.Y, 0));
        corners[2] = Object.ToWorld(new Vector3(high, 0));
        corners[3] = Object.ToWorld(new Vector3(high.X, low.Y, 0));
    }

    /// <summary>From a pixel of the screen to the element's own units, counted from its pivot.</summary>
    public Vector2 FromScreen(Vector2 pixel)
    {
        var local = Object.ToLocal(new Vector3(pixel, 0));
        return new Vector2(local.X, local.Y);
    }

    public Vector2 ToScreen(Vector2 local)
    {
        var world = Object.ToWorld(new Vector3(local, 0));
        return new Vector2(world.X, world.Y);
    }

    /// <summary>Does a pixel of the screen lie inside? An element of scale 0 holds none.</summary>
    public bool Contains(Vector2 pixel)
    {
        var world = Object.World;
        var area = world.M11 * world.M22 - world.M12 * world.M21;
        if (MathF.Abs(area) < 1e-9f)
        {
            return false;
        }

        var (x, y) = (pixel.X - world.M41, pixel.Y - world.M42);
        var across = (x * world.M22 - y * world.M21) / area;
        var up = (y * world.M11 - x * world.M12) / area;
        var (low, high) = (Low, High);
        return across >= low.X && across < high.X && up >= low.Y && up < high.Y;
    }

    /// <summary>The parent is another one: keep the anchored position, or, when it stays where it is seen, count it anew.</summary>
    internal void ParentChanged(bool kept)
    {
        if (kept)
        {
            _reference = Reference;
        }
        else
        {
            Refresh();
        }

        ChangedLayout();
    }

    /// <summary>Parts may have been removed since.</summary>
    private static T? Alive<T>(ref T? part) where T : Component
    {
        if (part is { Dead: true })
        {
            part = null;
        }

        return part;
    }

    /// <summary>Follows the parent's size and pivot.</summary>
    private void Refresh()
    {
        var reference = Reference;
        if (reference != _reference)
        {
            Local += reference - _reference;
            _reference = reference;
        }

        if (!Placed && _anchorMin != _anchorMax)
        {
            // What fits its content keeps that size: taking the parent's for a moment would lay everything out again in every frame.
            var size = Stretch + Wish;
            Resize(new Vector2(_fitsWidth ? _size.X : size.X, _fitsHeight ? _size.Y : size.Y));
        }
    }

    private Vector2 Reference => Parent is { } parent ? (_anchorMin + (_anchorMax - _anchorMin) * _pivot - parent._pivot) * parent._size : default;

    private void Resize(Vector2 size)
    {
        if (_size == size)
        {
            return;
        }

        _size = size;
        Graphic?.Resized();
        RefreshChildren();
        Resized?.Invoke();
        if (Arranger is not null)
        {
            ChangedLayout();
        }
    }

    private void RefreshChildren()
    {
        foreach (var kid in Object.Kids)
        {
            kid.Rect?.Refresh();
        }
    }
}
