using System.Numerics;

namespace Tindra.Engine;

/// <summary>Transparency, color and touch for an element and everything below it.</summary>
public sealed class Group : Component
{
    private bool _interactable = true;

    /// <summary>Multiplied down the tree.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Multiplied down the tree, as light falls on everything in a room.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>Buttons below can be used.</summary>
    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (_interactable != value)
            {
                _interactable = value;
                foreach (var below in Object.AllBelow<Selectable>())
                {
                    below.ShowState(instant: false);
                }
            }
        }
    }

    /// <summary>Off: pointers pass through everything below, to what lies behind.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>Where pointers pass through, in pixels of the screen.</summary>
    public Func<Vector2, bool>? Gap { get; set; }

    /// <summary>Do all groups above allow an element to be used?</summary>
    internal static bool Allows(SceneObject one)
    {
        for (var above = one; above is not null; above = above.Parent)
        {
            if (above.Rect?.Group is { Enabled: true, Interactable: false })
            {
                return false;
            }
        }

        return true;
    }

    protected internal override void OnAttached() => Rect.On(Object).Group = this;
}
