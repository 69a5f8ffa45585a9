using System.Numerics;

namespace Tindra.Engine;

/// <summary>Sizes that follow the content, and being placed by a group.</summary>
public sealed partial class Rect
{
    private LayoutGroup? _arranger;
    private long _turn;
    private bool _waits;
    private bool _fitsWidth;
    private bool _fitsHeight;
    private bool _free;

    /// <summary>As wide as the content asks for, and at least as wide as it was made.</summary>
    public bool FitsWidth
    {
        get => _fitsWidth;
        set => Set(ref _fitsWidth, value);
    }

    public bool FitsHeight
    {
        get => _fitsHeight;
        set => Set(ref _fitsHeight, value);
    }

    /// <summary>A group above leaves this element alone.</summary>
    public bool Free
    {
        get => _free;
        set => Set(ref _free, value);
    }

    /// <summary>The size that somebody asked for. 0 in a group means: whatever room is left.</summary>
    internal Vector2 Wish { get; private set; }

    internal LayoutGroup? Arranger
    {
        get => Alive(ref _arranger);
        set => _arranger = value;
    }

    /// <summary>What a group has worked out for this element while it lays out.</summary>
    internal Vector2 Given { get; set; }

    /// <summary>Shown, and placed by a group.</summary>
    internal bool Placed => !_free && Parent?.Arranger is { Enabled: true };

    /// <summary>Brings this element and everything below it up to date inside the call.</summary>
    public void LayOutNow()
    {
        if (!Placed)
        {
            Refresh();
            if (_fitsWidth || _fitsHeight)
            {
                var wanted = Wanted(_fitsWidth ? 0 : _size.X);
                Resize(new Vector2(_fitsWidth ? wanted.X : _size.X, _fitsHeight ? wanted.Y : _size.Y));
            }
        }

        LayOutChildren();
    }

    /// <summary>Something changed on which the layout depends. It is done at the end of the frame.</summary>
    internal void ChangedLayout()
    {
        if (!_waits && Host.Find() is { } host)
        {
            _waits = true;
            host.Layout.Later(this);
        }
    }

    /// <summary>Lays out the outermost one that depends on this one. Asked now, not earlier: while a tree is built, parts have no parents yet.</summary>
    internal void LayOutChanged(long turn)
    {
        _waits = false;
        var top = this;
        while (top.Parent is { } parent && (parent.Arranger is { Enabled: true } || parent._fitsWidth || parent._fitsHeight))
        {
            top = parent;
        }

        if (!top.Object.Dead && top._turn != turn)
        {
            top._turn = turn;
            top.LayOutNow();
        }
    }

    /// <summary>The size that the element asks for when it may be that wide; 0: as wide as it likes.</summary>
    internal Vector2 Wanted(float width)
    {
        if (!_fitsWidth && !_fitsHeight)
        {
            return Wish;
        }

        var room = _fitsWidth || Wish.X <= 0 ? width : Wish.X;
        var content = Arranger switch
        {
            { Enabled: true } arranger => arranger.Measure(new Vector2(room, 0)),
            // Switched off, a group leaves everything as it was.
            { } => _size,
            _ => Graphic?.Measure(room) ?? default,
        };
        var wide = _fitsWidth ? Math.Max(Wish.X, width > 0 ? Math.Min(content.X, width) : content.X) : Wish.X;
        return new Vector2(wide, _fitsHeight ? Math.Max(Wish.Y, content.Y) : Wish.Y);
    }

    /// <summary>A group puts the element here: the upper left corner, counted from its own upper left corner, y down.</summary>
    internal void Put(Vector2 corner, Vector2 size)
    {
        (_anchorMin, _anchorMax) = (new Vector2(0, 1), new Vector2(0, 1));
        Resize(size);
        _reference = Reference;
        AnchoredPosition = new Vector2(corner.X + _pivot.X * size.X, -corner.Y - (1 - _pivot.Y) * size.Y);
    }

    internal void LayOutChildren()
    {
        if (Arranger is { Enabled: true } arranger)
        {
            arranger.Arrange();
        }

        foreach (var kid in Object.Kids)
        {
            if (kid is { Active: true, Rect: { } rect })
            {
                if (rect.Placed)
                {
                    rect.LayOutChildren();
                }
                else
                {
                    rect.LayOutNow();
                }
            }
        }
    }

    private void Set(ref bool field, bool value)
    {
        if (field != value)
        {
            field = value;
            ChangedLayout();
        }
    }
}
