using System.Numerics;

namespace Tindra.Engine;

/// <summary>While it is shown, the ground below it is no ground. It turns and grows with its object and outlives a change of the ground.</summary>
public sealed class WalkCut : Component
{
    internal int SeenMoves = -1;

    /// <summary>Width (x) and depth (z).</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>Ground farther above or below the object than half of it stays.</summary>
    public float Height { get; set; } = 2;

    public bool FollowsTurnAndScale { get; set; } = true;

    protected internal override void OnEnabled() => Host.Current.Walk.Add(this);

    protected internal override void OnDisabled() => Host.Current.Walk.Remove(this);

    internal bool Covers(Vector3 point)
    {
        var local = FollowsTurnAndScale ? Object.ToLocal(point) : point - Object.Position;
        return MathF.Abs(local.X) <= Size.X / 2 && MathF.Abs(local.Z) <= Size.Y / 2 && MathF.Abs(local.Y) <= Height / 2;
    }
}
