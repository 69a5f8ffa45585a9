using System.Numerics;
using System.Runtime.InteropServices;

namespace Tindra.Engine;

/// <summary>
/// Collects triangles for one mesh. Every shape ends up in <see cref="Grid"/>: rows of points, joined row by row.
/// The world is left-handed (x right, y up, z away), so outward faces turn clockwise on the screen.
/// </summary>
public sealed class MeshBuilder(int seed = 1)
{
    /// <summary>World units. What is no higher hides nobody.</summary>
    private const float Low = 0.9f;

    private readonly Random _random = new(seed);

    /// <summary>Whatever is built in one outermost frame is a thing: its first corner, and the one after its last.</summary>
    private readonly List<(int First, int End)> _things = [];
    private int _frames;
    private Matrix4x4 _frame = Matrix4x4.Identity;
    private Matrix4x4 _normalFrame = Matrix4x4.Identity;

    public List<Vertex> Vertices { get; } = [];

    public List<LampLight> Lamps { get; } = [];

    /// <summary>Wind: sway per unit of height above the current frame's ground.</summary>
    public float Sway { get; set; }

    /// <inheritdoc cref="Vertex" path="/param[@name='Glow']"/>
    public float Glow { get; set; }

    public Flow Flow { get; set; }

    /// <inheritdoc cref="Vertex" path="/param[@name='Luxury']"/>
    public int Luxury { get; set; }

    /// <summary>The rigid part of a body that is being built.</summary>
    public int Bone { get; set; }

    /// <summary>1 for things seen close; about a half for a traveler that is seventy pixels tall. Only round, smooth shapes change.</summary>
    public float Detail { get; set; } = 1;

    /// <summary>How far each flat face may differ in brightness; gives big surfaces a hand-made look.</summary>
    public float Jitter { get; set; }

    public float Random(float from, float to) => from + (float)_random.NextDouble() * (to - from);

    public T Pick<T>(params T[] choices) => choices[_random.Next(choices.Length)];

    /// <summary>Moves what is built until the returned scope is disposed. Scopes nest. Angles are degrees.</summary>
    public Scope At(float x, float y, float z, float turn = 0, float scale = 1, float pitch = 0, float roll = 0) =>
        At(new Vector3(x, y, z), turn, scale, pitch, roll);

    public Scope At(Vector3 place, float turn = 0, float scale = 1, float pitch = 0, float roll = 0)
    {
        const float degree = MathF.PI / 180;
        var scope = new Scope(this, _frame, _frames++);
        SetFrame(Matrix4x4.CreateScale(scale)
            * Matrix4x4.CreateRotationZ(roll * degree)
            * Matrix4x4.CreateRotationX(pitch * degree)
            * Matrix4x4.CreateRotationY(turn * degree)
            * Matrix4x4.CreateTranslation(place)
            * _frame);
        return scope;
    }

    /// <summary>Lights the ground around the frame's origin.</summary>
    public void Lamp(float strength, float reach) => Lamps.Add(new LampLight(_frame.Translation, strength, reach * Vector3.TransformNormal(Vector3.UnitY, _frame).Length()));

    public Scope Stretch(float x, float y, float z)
    {
        var scope = new Scope(this, _frame, _frames++);
        SetFrame(Matrix4x4.CreateScale(x, y, z) * _frame);
        return scope;
    }

    public Mesh Build() => new(Vertices, Lamps);

    /// <summary>Splits a large mesh by where its triangles stand, so that a camera may leave out what it does not see. Each thing stays whole.</summary>
    /// <param name="size">Width of a part at most.</param>
    /// <param name="ground">The first corner of the ground, which comes last.</param>
    public Mesh[] BuildParts(float size, int ground)
    {
        var parts = new SortedDictionary<(int Z, int X), MeshPart>();
        _things.RemoveAll(thing => thing.First >= ground);
        var next = 0;
        foreach (var (first, end) in _things)
        {
            Spread(next, first);
            next = end;
            var (min, max) = (Vertices[first].Position, Vertices[first].Position);
            for (var i = first; i < end; i++)
            {
                (min, max) = (Vector3.Min(min, Vertices[i].Position), Vector3.Max(max, Vertices[i].Position));
            }

            if (max.Y - min.Y > Low)
            {
                Part((min + max) / 2).Add(CollectionsMarshal.AsSpan(Vertices)[first..end], isThing: true);
            }
            else
            {
                Spread(first, end);
            }
        }

        Spread(next, Vertices.Count);
        foreach (var lamp in Lamps)
        {
            Part(lamp.Place).Lamps.Add(lamp);
        }

        // A few triangles beyond a border are not worth a call of their own.
        const int fewest = 1800;
        foreach (var (place, part) in parts.Where(static part => part.Value.Corners.Count < fewest).ToArray())
        {
            var near = parts.Where(other => other.Value.Corners.Count >= fewest && Math.Abs(other.Key.Z - place.Z) + Math.Abs(other.Key.X - place.X) == 1).Select(static other => other.Value).ToArray();
            if (near.Length > 0)
            {
                near[0].Add(part);
                parts.Remove(place);
            }
        }

        return [.. parts.Values.Select(static part => part.Build())];

        // What is no thing lies wherever its triangles do.
        void Spread(int from, int to)
        {
            for (var i = from; i + 2 < to; i += 3)
            {
                Part(Vertices[i].Position).Add(CollectionsMarshal.AsSpan(Vertices)[i..(i + 3)], isThing: false);
            }
        }

        MeshPart Part(Vector3 place)
        {
            var key = ((int)MathF.Round(place.Z / size), (int)MathF.Round(place.X / size));
            return parts.TryGetValue(key, out var part) ? part : parts[key] = new MeshPart();
        }
    }

    private void SetFrame(Matrix4x4 frame)
    {
        _frame = frame;
        // A stretched frame bends normals unless they go through the inverse transpose.
        _normalFrame = Matrix4x4.Invert(frame, out var inverse) ? Matrix4x4.Transpose(inverse) : frame;
    }

    public void Triangle(Vector3 a, Vector3 b, Vector3 c, Hue hue) => Triangle(a, b, c, hue, hue, hue);

    public void Triangle(Vector3 a, Vector3 b, Vector3 c, Hue hueA, Hue hueB, Hue hueC)
    {
        var cross = Vector3.Cross(b - a, c - a);
        if (cross.LengthSquared() < 1e-14f)
        {
            return;
        }

        var light = Jitter > 0 ? 1 + Random(-Jitter, Jitter) : 1;
        Add(a, cross, hueA, light);
        Add(b, cross, hueB, light);
        Add(c, cross, hueC, light);
    }

    /// <summary>
    /// Joins rows of points to a skin. Seen from outside, points run to the right while rows run up (for a shape that stands).
    /// Closed: the last column joins the first. Smooth: shared normals and blended colors, for fur, ground and water.
    /// Flat: one normal a face and a sharp change of color from column to column, for wood, stone and striped cloth.
    /// </summary>
    public void Grid(Vector3[,] points, Func<int, int, Hue> hue, bool closed, bool smooth)
    {
        int rows = points.GetLength(0), columns = points.GetLength(1);
        var normals = smooth ? Normals(points, closed) : null;
        for (var row = 0; row + 1 < rows; row++)
        {
            for (var column = 0; column < (closed ? columns : columns - 1); column++)
            {
                var next = (column + 1) % columns;
                Join((row, column), (row + 1, column), (row + 1, next));
                Join((row, column), (row + 1, next), (row, next));
            }
        }

        void Join((int Row, int Column) a, (int Row, int Column) b, (int Row, int Column) c)
        {
            Vector3 pa = points[a.Row, a.Column], pb = points[b.Row, b.Column], pc = points[c.Row, c.Column];
            if (normals is null)
            {
                Triangle(pa, pb, pc, hue(a.Row, a.Column), hue(b.Row, a.Column), hue(c.Row, a.Column));
            }
            else if (Vector3.Cross(pb - pa, pc - pa).LengthSquared() > 1e-14f)
            {
                Add(pa, normals[a.Row, a.Column], hue(a.Row, a.Column), 1);
                Add(pb, normals[b.Row, b.Column], hue(b.Row, b.Column), 1);
                Add(pc, normals[c.Row, c.Column], hue(c.Row, c.Column), 1);
            }
        }
    }

    private void Add(Vector3 position, Vector3 normal, Hue hue, float light)
    {
        var placed = Vector3.Transform(position, _frame);
        var turned = Vector3.TransformNormal(normal, _normalFrame);
        var height = Sway > 0 ? Math.Max(0, placed.Y - _frame.M42) : 0;
        // Two faces back to back leave no direction; up is as good as any and keeps the light finite.
        turned = turned.LengthSquared() > 1e-20f ? Vector3.Normalize(turned) : Vector3.UnitY;
        Vertices.Add(new Vertex(placed, turned, new Hue(hue.R * light, hue.G * light, hue.B * light), Sway * height, Glow, Flow, (byte)Bone, (byte)Luxury));
    }

    /// <summary>The mean of the faces around each point, large faces counting more.</summary>
    private static Vector3[,] Normals(Vector3[,] points, bool closed)
    {
        int rows = points.GetLength(0), columns = points.GetLength(1);
        var normals = new Vector3[rows, columns];
        for (var row = 0; row + 1 < rows; row++)
        {
            for (var column = 0; column < (closed ? columns : columns - 1); column++)
            {
                var next = (column + 1) % columns;
                var face = Vector3.Cross(points[row + 1, next] - points[row, column], points[row, next] - points[row + 1, column]);
                normals[row, column] += face;
                normals[row, next] += face;
                normals[row + 1, column] += face;
                normals[row + 1, next] += face;
            }
        }

        // A pole is one point repeated: all its corners look the same way.
        foreach (var row in (ReadOnlySpan<int>)[0, rows - 1])
        {
            if (closed && (points[row, 0] - points[row, columns / 2]).LengthSquared() < 1e-10f)
            {
                var sum = Vector3.Zero;
                for (var column = 0; column < columns; column++)
                {
                    sum += normals[row, column];
                }

                for (var column = 0; column < columns; column++)
                {
                    normals[row, column] = sum;
                }
            }
        }

        return normals;
    }

    public readonly struct Scope(MeshBuilder builder, Matrix4x4 previous, int depth) : IDisposable
    {
        private readonly int _first = builder.Vertices.Count;

        public void Dispose()
        {
            builder.SetFrame(previous);
            builder._frames = depth;
            if (depth == 0 && builder.Vertices.Count > _first)
            {
                builder._things.Add((_first, builder.Vertices.Count));
            }
        }
    }
}
