using System.Numerics;

namespace Tindra.Engine;

/// <summary>Transparency, color and touch for an element and everything below it.</summary>
public sealed class Group : Component
{
    /// <summary>Multiplied down the tree.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Multiplied down the tree, as light falls on everything in a room.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>Off: pointers pass through everything below, to what lies behind.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>Off: everything below still covers what lies behind, but hears no pointer.</summary>
    public bool HearsPointer { get; set; } = true;

    /// <summary>Where pointers pass through, in pixels of the screen.</summary>
    public Func<Vector2, bool>? Gap { get; set; }

    protected internal override void OnAttached() => Rect.On(Object).Group = this;
}
