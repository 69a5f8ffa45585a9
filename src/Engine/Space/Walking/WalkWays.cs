namespace Tindra.Engine;

/// <summary>
/// The eight ways from a point of the ground to its neighbors: east, north, west, south, then the diagonal after each of them. Several together are bits,
/// the first one the lowest.
/// </summary>
internal static class WalkWays
{
    /// <summary>So many are straight; they come first, because a diagonal needs the two beside it.</summary>
    public const int Straight = 4;

    public const int Count = 8;

    public const int All = 255;

    public static readonly (int X, int Z)[] Steps = [(1, 0), (0, 1), (-1, 0), (0, -1), (1, 1), (-1, 1), (-1, -1), (1, -1)];

    /// <summary>
    /// Where a shortest way goes on from a point with nothing around it, by the way it came: straight on, and from a diagonal also along its two parts.
    /// Past the point, every other neighbor is reached at least as soon.
    /// </summary>
    public static readonly int[] Onward = [.. Enumerable.Range(0, Count).Select(static way => way < Straight ? 1 << way : 1 << way | 1 << Before(way) | 1 << After(way))];

    /// <summary>From a straight neighbor, the ways to the other neighbors of the same point.</summary>
    public static readonly int[] Around = [.. Enumerable.Range(0, Straight).Select(static way =>
        1 << (way + 1) % Straight | 1 << (way + 3) % Straight | 1 << Straight + (way + 1) % Straight | 1 << Straight + (way + 2) % Straight)];

    /// <summary>The straight way on one side of a diagonal.</summary>
    public static int Before(int diagonal) => diagonal - Straight;

    /// <summary>The straight way on its other side.</summary>
    public static int After(int diagonal) => (diagonal - Straight + 1) % Straight;
}
