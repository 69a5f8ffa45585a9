namespace Tindra.Engine;

/// <summary>Where something lies in the room that it has. Numbers go row by row.</summary>
public enum Align { UpperLeft, UpperCenter, UpperRight, MiddleLeft, MiddleCenter, MiddleRight, LowerLeft, LowerCenter, LowerRight }

/// <summary>Room inside the four edges, in units.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public Edges(float all) : this(all, all, all, all) { }

    public Edges(float horizontal, float vertical) : this(horizontal, vertical, horizontal, vertical) { }

    public float Width => Left + Right;

    public float Height => Top + Bottom;

    public static implicit operator Edges(float all) => new(all);
}

internal static class Aligning
{
    /// <summary>0 left, 0.5 middle, 1 right.</summary>
    public static float Across(this Align align) => (int)align % 3 / 2f;

    /// <summary>0 top, 0.5 middle, 1 bottom.</summary>
    public static float Down(this Align align) => (int)align / 3 / 2f;
}
