using System.Numerics;

namespace Tindra.Engine;

/// <summary>While it is shown, the ground below it is no ground. It turns and grows with its object and outlives a change of the ground.</summary>
public sealed class WalkCut : Component
{
    // Ground farther above or below the object than half of it stays.
    private const float Height = 2;
    internal int SeenMoves = -1;

    /// <summary>Width (x) and depth (z).</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>What it covers, in the object's own space.</summary>
    internal Bounds Shape => Bounds.Around(default, new Vector3(Size.X, Height, Size.Y));

    protected internal override void OnEnabled() => Host.Current.Walk.Add(this);

    protected internal override void OnDisabled() => Host.Current.Walk.Remove(this);

    internal bool Covers(Vector3 point) => Shape.Contains(Object.ToLocal(point));
}
