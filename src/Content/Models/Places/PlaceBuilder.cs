namespace Tindra.Content.Models;

/// <summary>
/// Composes a place: land, paths, props and greenery in, one merged model with its ground out. Places on the ground are world units from the middle of the land.
/// </summary>
public sealed partial class PlaceBuilder
{
    /// <summary>Props are modeled with the height of a traveler as their unit; the world has two units to it.</summary>
    public const float ModelScale = 2;

    /// <summary>The part that shines in the lamp of a place, as soon as the lamp is lit and for ever after.</summary>
    public const string LampLight = "Lamp light";

    private static readonly Hue Sand = 0xF3DFBC, SandEdge = 0xD9CF98;
    private readonly List<(Vector2 Place, float Radius, bool Blocks)> _taken = [];
    private readonly List<(Vector2 Place, float Radius)> _closed = [];
    private readonly List<Func<float, float, float?>> _floors = [];
    private readonly Dictionary<string, PlacePart> _parts = [];
    private readonly List<(Vector3 Place, float Size)> _mists = [];
    private readonly List<Vector3> _corners = [];
    private readonly List<Func<float, float, bool>> _walls = [];

    public PlaceBuilder(Land land, int seed = 11)
    {
        Land = land;
        Mesh = new MeshBuilder(seed) { Detail = 0.5f };
    }

    public Land Land { get; }

    /// <summary>So little ground that its meadow is the same at all qualities: parts that can be left out are drawn on their own.</summary>
    public bool IsSmall { get; init; }

    public MeshBuilder Mesh { get; }

    /// <summary>A prop by itself, as large as the world shows it.</summary>
    public static Mesh Prop(Action<MeshBuilder> build, float detail = 0.5f)
    {
        var mesh = new MeshBuilder { Detail = detail };
        using var _ = mesh.At(Vector3.Zero, scale: ModelScale);
        build(mesh);
        return mesh.Build();
    }

    /// <summary>Stands a thing on the ground and keeps greenery off it.</summary>
    /// <param name="build">Builds it in traveler heights, facing +z.</param>
    /// <param name="turn">Degrees; towards the player is 180.</param>
    /// <param name="room">World units around it that stay free.</param>
    /// <param name="blocks">Nobody walks through it.</param>
    public void Put(float x, float z, Action<MeshBuilder> build, float turn = 0, float scale = 1, float room = 0.9f, float lift = 0, bool blocks = true)
    {
        using var _ = Put(x, z, turn, scale, room, lift, blocks);
        build(Mesh);
    }

    /// <summary>Opens a frame on the ground for a thing of several parts.</summary>
    /// <inheritdoc cref="Put(float, float, Action{MeshBuilder}, float, float, float, float, bool)"/>
    public MeshBuilder.Scope Put(float x, float z, float turn = 0, float scale = 1, float room = 0.9f, float lift = 0, bool blocks = true)
    {
        _taken.Add((new Vector2(x, z), room, blocks));
        return Mesh.At(Land.At(x, z) + new Vector3(0, lift, 0), turn, scale * ModelScale);
    }

    /// <summary>Something that moves or wakes by itself: a mesh of its own around the point where it stands, shown by its name.</summary>
    /// <param name="shades">It stands for long and darkens the ground around it.</param>
    /// <inheritdoc cref="Put(float, float, Action{MeshBuilder}, float, float, float, float, bool)"/>
    public void Part(string name, float x, float z, Action<MeshBuilder> build, float turn = 0, float scale = 1, float room = 0.9f, float lift = 0, bool blocks = true, bool shades = true)
    {
        if (room > 0)
        {
            _taken.Add((new Vector2(x, z), room, blocks));
        }

        var mesh = new MeshBuilder(_parts.Count + 3) { Detail = Mesh.Detail };
        using (mesh.At(Vector3.Zero, scale: scale * ModelScale))
        {
            build(mesh);
        }

        Part(name, x, z, mesh.Build(), turn, lift, shades);
    }

    /// <summary>The same with a mesh that others have, too: equal ones are drawn together.</summary>
    /// <inheritdoc cref="Part(string, float, float, Action{MeshBuilder}, float, float, float, float, bool, bool)"/>
    public void Part(string name, float x, float z, Mesh mesh, float turn = 0, float lift = 0, bool shades = false) =>
        _parts.Add(name, new PlacePart(mesh, Land.At(x, z) + new Vector3(0, lift, 0), turn, shades));

    /// <summary>The light of the place's lamp. Each place has one, and it is the last thing that its film shows.</summary>
    /// <param name="lift">Its middle above the ground.</param>
    /// <param name="build">The shining shape, in traveler heights; a round flame otherwise.</param>
    public void Light(float x, float z, float lift, float reach = 8, Action<MeshBuilder>? build = null, float turn = 0) => Part(LampLight, x, z, mesh =>
    {
        mesh.Glow = 1.95f;
        if (build is null)
        {
            mesh.Blob(new(0.15f, 0.17f, 0.15f), d => ((Hue)0xFFD98A).Lighter(0.5f - 0.4f * MathF.Abs(d.Y)), null, 14);
        }
        else
        {
            build(mesh);
        }

        mesh.Glow = 0;
        mesh.Lamp(0.7f, reach / ModelScale);
    }, turn, room: 0, lift: lift, shades: false);

    /// <summary>The keeper of the place: its body, and its head as a part of its own.</summary>
    /// <param name="neck">Where the head is joined, in traveler heights.</param>
    public void Keeper(string name, float x, float z, float turn, Action<MeshBuilder> body, Action<MeshBuilder> head, Vector3 neck, float scale = 1.25f, float lift = 0)
    {
        Put(x, z, body, turn, scale, room: 0.7f, lift: lift);
        var joint = Vector3.Transform(neck * scale * ModelScale, Engine.Turn.Euler(0, turn, 0));
        Part(HeadOf(name), x + joint.X, z + joint.Z, head, turn, scale, room: 0, lift: lift + joint.Y + Land.At(x, z).Y - Land.At(x + joint.X, z + joint.Z).Y, shades: false);
    }

    public static string HeadOf(string keeper) => $"{keeper}'s head";

    /// <summary>Boards to walk on, whatever lies below: a jetty, a platform.</summary>
    /// <param name="height">Above the origin of the place.</param>
    /// <param name="turn">Degrees.</param>
    public void Floor(float x, float z, float width, float depth, float height, float turn = 0)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        foreach (var (right, ahead) in ((float, float)[])[(-0.5f, -0.5f), (0.5f, -0.5f), (0.5f, 0.5f), (-0.5f, 0.5f)])
        {
            _corners.Add(new Vector3(x + right * width * cos + ahead * depth * sin, height, z - right * width * sin + ahead * depth * cos));
        }

        Floor((px, pz) => MathF.Abs((px - x) * cos - (pz - z) * sin) <= width / 2 && MathF.Abs((px - x) * sin + (pz - z) * cos) <= depth / 2 ? height : null);
    }

    /// <summary>Ground that is built and not grown, such as a stair: its height at x and z, or nothing where it is not.</summary>
    public void Floor(Func<float, float, float?> height) => _floors.Add(height);

    /// <summary>No greenery grows in this round.</summary>
    public void Keep(float x, float z, float radius) => _taken.Add((new Vector2(x, z), radius, false));

    /// <summary>Nobody walks in this round: water, or a wall of many.</summary>
    public void Close(float x, float z, float radius) => _closed.Add((new Vector2(x, z), radius));

    /// <summary>A small cloud that stays.</summary>
    public void Mist(Vector3 place, float size) => _mists.Add((place, size));

    /// <summary>Nobody walks where this says so: over steep slopes.</summary>
    public void Close(Func<float, float, bool> where) => _walls.Add(where);

    /// <summary>A frame for things that reach from one place to another: lines, waterfalls, fences. Give it points in world units by <see cref="Model"/>.</summary>
    public MeshBuilder.Scope Wide() => Mesh.At(Vector3.Zero, scale: ModelScale);

    /// <summary>A point of the place inside a <see cref="Wide"/> frame.</summary>
    public static Vector3 Model(Vector3 world) => world / ModelScale;

    /// <summary>Water that runs over the edge of the land and ends in a mist of its own.</summary>
    /// <param name="depth">So far it falls, in world units like all the others.</param>
    public void Waterfall(Vector3 spring, Vector3 edge, float width, float depth = 10.1f)
    {
        using var _ = Wide();
        var end = Garden.Waterfall(Mesh, Model(spring), Model(edge), width / ModelScale, depth / ModelScale) * ModelScale;
        // A little before and above the end, which nobody shall see.
        _mists.Add((end + new Vector3(0, 0.9f, -0.9f), 0.9f + width * 0.85f));
    }

    /// <summary>A strip of sand with a soft worn edge and a few flat stones.</summary>
    public void Path(float width, params ReadOnlySpan<Vector2> through)
    {
        var knots = new Vector3[through.Length];
        for (var i = 0; i < knots.Length; i++)
        {
            knots[i] = new Vector3(through[i].X, 0, through[i].Y);
        }

        var line = Shapes.Curve(knots.Length * 9, knots);
        Vector3[,] left = new Vector3[line.Length, 2], sand = new Vector3[line.Length, 2], right = new Vector3[line.Length, 2];
        var walked = 0f;
        for (var i = 0; i < line.Length; i++)
        {
            walked += i == 0 ? 0 : Vector3.Distance(line[i], line[i - 1]);
            _taken.Add((new Vector2(line[i].X, line[i].Z), width * 0.75f, false));
            var along = Vector3.Normalize(line[Math.Min(i + 1, line.Length - 1)] - line[Math.Max(i - 1, 0)]);
            var aside = new Vector3(along.Z, 0, -along.X);
            // Both ends run out to a point.
            var end = MathF.Min(1, MathF.Min(i, line.Length - 1 - i) / 3f + 0.35f);
            // Long waves: films see the path from its end, where short ones would look torn.
            var half = width / 2 * end * (1 + 0.1f * MathF.Sin(walked * 2.4f));
            (left[i, 0], left[i, 1]) = (Border(-1.14f, 0.024f), Border(-1, 0.068f));
            (sand[i, 0], sand[i, 1]) = (left[i, 1], Border(1, 0.068f));
            (right[i, 0], right[i, 1]) = (sand[i, 1], Border(1.14f, 0.024f));

            Vector3 Border(float reach, float lift) => Land.At(line[i].X + aside.X * reach * half, line[i].Z + aside.Z * reach * half) + new Vector3(0, lift, 0);
        }

        Mesh.Grid(left, static (_, _) => SandEdge, closed: false, smooth: true);
        Mesh.Grid(sand, static (_, _) => Sand, closed: false, smooth: true);
        Mesh.Grid(right, static (_, _) => SandEdge, closed: false, smooth: true);
        for (var i = 7; i < line.Length - 4; i += 18)
        {
            _dips.Add(Land.At(line[i].X + width * 0.15f, line[i].Z));
        }

        for (var i = 2; i < line.Length - 2; i += 2)
        {
            var place = line[i] + new Vector3(Mesh.Random(-0.2f, 0.2f), 0, Mesh.Random(-0.2f, 0.2f)) * width;
            using var _ = Mesh.At(Land.At(place.X, place.Z) + new Vector3(0, 0.06f, 0), turn: Mesh.Random(0, 360));
            var size = Mesh.Random(0.14f, 0.26f);
            Mesh.Turned(7, false, 0.12f, new(size, 0, 0xD9C6A8), new(size * 0.9f, 0.044f, 0xFBEFD6), new(0, 0.052f, 0xFBEFD6));
        }
    }

    /// <summary>A fence along the edge, between two directions.</summary>
    public void Fence(float fromDegrees, float toDegrees, int pickets, Hue paint, float part = 0.93f)
    {
        Vector3 Along(float share) => Land.Edge(float.Lerp(fromDegrees, toDegrees, share), part);
        for (var picket = 0; picket <= pickets; picket++)
        {
            var place = Along(picket / (float)pickets);
            _taken.Add((new Vector2(place.X, place.Z), 0.3f, true));
        }

        using var _ = Wide();
        Garden.Fence(Mesh, share => Model(Along(share)), pickets, paint);
    }

    public bool IsFree(Vector3 place, float room)
    {
        var here = new Vector2(place.X, place.Z);
        return _taken.TrueForAll(taken => Vector2.Distance(taken.Place, here) > taken.Radius + room) && _floors.TrueForAll(floor => floor(here.X, here.Y) is null);
    }

    /// <summary>The ground comes last: what stands on it is drawn by then, and hidden grass costs nothing.</summary>
    public PlaceModel Build()
    {
        Puddles();
        var ground = Mesh.Vertices.Count;
        Land.Build(Mesh);
        return new PlaceModel(Land, Mesh.BuildParts(20, ground), _parts, [.. _taken.Where(taken => taken.Blocks).Select(taken => (taken.Place, taken.Radius * 0.7f + 0.2f)), .. _closed], [.. _floors]) { Mists = [.. _mists], Corners = [.. _corners], Walls = [.. _walls] };
    }
}
