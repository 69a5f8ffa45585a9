using System.Numerics;

namespace Tindra.Engine;

/// <summary>Ground that can be walked on, as an even grid of points. It never changes, so many runs share one.</summary>
public sealed class WalkData
{
    private WalkData(Vector2 corner, float cell, int columns, int rows, float[] heights, float step) =>
        (Corner, Cell, Columns, Rows, Heights, Step) = (corner, cell, columns, rows, heights, step);

    /// <summary>The smallest x and z.</summary>
    public Vector2 Corner { get; }

    /// <summary>Distance between two points.</summary>
    public float Cell { get; }

    public int Columns { get; }

    public int Rows { get; }

    /// <summary>Row by row; not a number where there is no ground.</summary>
    public float[] Heights { get; }

    /// <summary>What a walker climbs from one point to the next.</summary>
    public float Step { get; }

    /// <summary>Asks for the ground's height (or nothing) at each point.</summary>
    /// <param name="from">Smallest x and z.</param>
    /// <param name="to">Largest x and z.</param>
    /// <param name="ground">The height at x and z; nothing where nobody can stand.</param>
    /// <param name="margin">Points nearer than this to a place without ground are left out, so that bodies keep off edges.</param>
    /// <param name="step">What a walker climbs from one point to the next.</param>
    public static WalkData From(Vector2 from, Vector2 to, float cell, Func<float, float, float?> ground, float margin = 0, float step = 0.5f)
    {
        var (columns, rows) = (Math.Max(1, (int)MathF.Ceiling((to.X - from.X) / cell)), Math.Max(1, (int)MathF.Ceiling((to.Y - from.Y) / cell)));
        var heights = new float[columns * rows];
        for (var i = 0; i < heights.Length; i++)
        {
            heights[i] = ground(from.X + (i % columns + 0.5f) * cell, from.Y + (i / columns + 0.5f) * cell) ?? float.NaN;
        }

        return new WalkData(from, cell, columns, rows, margin > 0 ? KeepOff(heights, columns, rows, margin / cell, step) : heights, step);
    }

    /// <summary>Looks down on a mesh: its upper side is the ground.</summary>
    /// <param name="open">Leaves out what is no ground, such as water.</param>
    public static WalkData From(Mesh ground, float cell, Func<Vector3, bool>? open = null, float margin = 0)
    {
        var tree = TriangleTree.Of(ground);
        var (min, max) = (ground.Bounds.Min, ground.Bounds.Max);
        return From(new Vector2(min.X, min.Z), new Vector2(max.X, max.Z), cell, Height, margin);

        float? Height(float x, float z) => tree.HeightAt(x, z) is { } height && (open is null || open(new Vector3(x, height, z))) ? height : null;
    }

    private static float[] KeepOff(float[] heights, int columns, int rows, float cells, float step)
    {
        var kept = (float[])heights.Clone();
        var reach = (int)MathF.Ceiling(cells);
        for (var i = 0; i < heights.Length; i++)
        {
            for (var z = -reach; z <= reach && !float.IsNaN(kept[i]); z++)
            {
                for (var x = -reach; x <= reach; x++)
                {
                    var (column, row) = (i % columns + x, i / columns + z);
                    var inside = column >= 0 && column < columns && row >= 0 && row < rows;
                    if (x * x + z * z <= cells * cells && (!inside || !(MathF.Abs(heights[row * columns + column] - heights[i]) <= step * (reach + 1))))
                    {
                        kept[i] = float.NaN;
                        break;
                    }
                }
            }
        }

        return kept;
    }
}
