using System.Numerics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>
/// What the sun sees, laid out as it falls on the ground. Things that stand have a picture of their own, drawn anew only when the sun glides, the view moves on or one of them does, and then a part
/// in each frame, so that none takes longer than others. Whoever moves is drawn over a copy of it, every few frames, for everybody walks slowly here.
/// </summary>
internal sealed class ShadowMap : IDisposable
{
    /// <summary>Frames without a move after which a thing counts as standing.</summary>
    private const int Rest = 20;

    /// <summary>Whoever has set off so often only pauses: a picture of what stands would not hold for long.</summary>
    private const int Restless = 3;

    /// <summary>Frames in which a new picture of what stands comes together.</summary>
    private const int Steps = 6;
    private const float Depth = 100;

    /// <summary>Radians. Until the sun has gone so far, even a tree's shadow moves by less than a point of the map.</summary>
    private const float Glide = 0.004f;
    private readonly DrawTarget _all;
    private readonly ModelPainter _painter = new();

    /// <summary>What is still missing in the next picture of those who stand.</summary>
    private readonly List<MeshModel> _missing = [];
    private DrawTarget _standing, _next;

    /// <summary>The one of both that is being drawn.</summary>
    private DrawTarget _into;
    private Aim _aim, _nextAim;
    private bool _isDrawing;

    /// <summary>Points of the map. A tie or a cup that covers fewer adds nothing to the shadow of whoever has it.</summary>
    private const float Smallest = 20;

    /// <summary>Triangles for each frame.</summary>
    private int _share;
    private long _frame;

    /// <param name="level">Decides how fine it is.</param>
    /// <param name="isWide">Twice as wide as high.</param>
    public ShadowMap(PictureLevel level, bool isWide)
    {
        (Level, IsWide) = (level, isWide);
        (_standing, _next, _all) = (Empty(), Empty(), Empty());
        _into = _next;
    }

    public PictureLevel Level { get; }

    public bool IsWide { get; }

    public Matrix4x4 Projection => _aim.Projection;

    /// <summary>How wide a shadow's edge is, as parts of the map's width and height.</summary>
    public Vector2 Softness => new Vector2(Level.ShadowSoftness * MathF.Min(_aim.Half.X, _aim.Half.Y)) / _aim.Half;

    public Texture Texture => _all.Depth;

    public int DrawCalls { get; private set; }

    /// <param name="half">Half of the ground that it covers, along x and z.</param>
    /// <param name="atOnce">For still pictures: nothing may come a few frames later.</param>
    public void Update(Scenery scenery, int mask, ShaderProgram shader, Vector3 sun, Vector3 center, Vector2 half, bool atOnce)
    {
        _frame++;
        DrawCalls = 0;
        // Steps in place and size, so that a gliding camera seldom asks for a new picture.
        half = new Vector2(Step(half.X), Step(half.Y));
        var step = half / 5;
        center = new Vector3(MathF.Round(center.X / step.X) * step.X, 0, MathF.Round(center.Z / step.Y) * step.Y);
        var aim = new Aim(sun, center, half, Signature(scenery, mask));
        // After a cut the old picture shows another place.
        var isCut = Vector3.Distance(center, _aim.Center) > MathF.Min(half.X, half.Y) * 0.5f || half.X > _aim.Half.X * 1.4f || half.Y > _aim.Half.Y * 1.4f;
        if (isCut || !_isDrawing && aim.DiffersFrom(_aim))
        {
            Begin(scenery, mask, aim);
        }

        if (isCut)
        {
            // It is of use at once.
            BeginNear(center);
            Adopt();
        }

        var isNew = _isDrawing && Continue(mask, shader, atOnce);
        if (isNew || isCut || _frame % Level.ShadowFrames == 0)
        {
            _all.CopyDepth(_standing);
            _all.Begin();
            DrawMoving(scenery, mask, shader);
        }
    }

    public void Dispose()
    {
        _standing.Dispose();
        _next.Dispose();
        _all.Dispose();
    }

    private static float Step(float half) => MathF.Pow(1.15f, MathF.Ceiling(MathF.Log(half, 1.15f)));

    private DrawTarget Empty() => DrawTarget.DepthOnly(IsWide ? 2 * Level.ShadowSize : Level.ShadowSize, Level.ShadowSize);

    private void Begin(Scenery scenery, int mask, Aim aim)
    {
        (_isDrawing, _nextAim) = (true, aim);
        _missing.Clear();
        var (sight, triangles) = (new Frustum(aim.Projection), 0);
        foreach (var model in scenery.Models)
        {
            if (Casts(model, mask) && Stands(model) && sight.Sees(model.Bounds))
            {
                _missing.Add(model);
                triangles += model.Mesh!.Triangles;
            }
        }

        _share = triangles / Steps + 1;
        _into = _next;
        _into.Begin();
        Rlgl.ClearScreenBuffers();
    }

    /// <summary>Draws what stands near the middle first. On its own, because a method with such a lambda allocates in every call.</summary>
    private void BeginNear(Vector3 center) =>
        _missing.Sort((one, other) => Vector3.DistanceSquared(other.Bounds.Center, center).CompareTo(Vector3.DistanceSquared(one.Bounds.Center, center)));

    private void Adopt() => (_standing, _next, _aim) = (_next, _standing, _nextAim);

    /// <returns>Whether the picture is complete, and now in use.</returns>
    private bool Continue(int mask, ShaderProgram shader, bool toTheEnd)
    {
        _painter.Clear();
        for (var triangles = 0; _missing.Count > 0 && (toTheEnd || triangles < _share);)
        {
            var model = _missing[^1];
            _missing.RemoveAt(_missing.Count - 1);
            if (model.IsRunning && Casts(model, mask))
            {
                triangles += model.Mesh!.Triangles;
                _painter.Add(model);
            }
        }

        _into.Begin();
        Draw(shader, _nextAim);
        if (_missing.Count > 0)
        {
            return false;
        }

        _isDrawing = false;
        if (_into != _standing)
        {
            Adopt();
        }

        return true;
    }

    private void DrawMoving(Scenery scenery, int mask, ShaderProgram shader)
    {
        var sight = new Frustum(Projection);
        var smallest = Smallest * 2 * _aim.Half.Y / Level.ShadowSize;
        _painter.Clear();
        foreach (var model in scenery.Models)
        {
            if (Casts(model, mask) && !Stands(model) && model.Left < 0.5f && model.Bounds.Size.Length() > smallest && sight.Sees(model.Bounds))
            {
                _painter.Add(model);
            }
        }

        Draw(shader, _aim);
    }

    private void Draw(ShaderProgram shader, in Aim aim)
    {
        Rlgl.DisableBackfaceCulling();
        shader.Use();
        shader.Set("viewProjection", aim.Projection);
        _painter.DrawCalls = 0;
        _painter.Draw(shader, 0, 0, luxury: 0);
        DrawCalls += _painter.DrawCalls;
        Rlgl.EnableBackfaceCulling();
    }

    /// <summary>Differs when a standing thing comes, goes or stops.</summary>
    private long Signature(Scenery scenery, int mask)
    {
        long sum = scenery.Version;
        foreach (var model in scenery.Models)
        {
            if (!Casts(model, mask))
            {
                continue;
            }

            var moves = model.Object.Moves;
            if (model.SeenMoves != moves)
            {
                model.Departures += model.SeenMoves >= 0 && Stands(model) ? 1 : 0;
                // What was there from the first picture on stands.
                model.MovedIn = model.SeenMoves < 0 ? _frame - Rest : _frame;
                model.SeenMoves = moves;
            }

            if (Stands(model))
            {
                sum = sum * 31 + model.Object.Id + moves;
            }
        }

        return sum;
    }

    private static bool Casts(MeshModel model, int mask) => model.CastsShadow && model.Chosen && model.Mesh is not null && (1 << model.Object.Layer & mask) != 0;

    private bool Stands(MeshModel model) => model is not BodyModel && model.Departures < Restless && _frame - model.MovedIn >= Rest;

    /// <summary>What a picture of those who stand depends on.</summary>
    /// <param name="Half">Half of the ground that it covers, along x and z.</param>
    private readonly record struct Aim(Vector3 Sun, Vector3 Center, Vector2 Half, long Signature)
    {
        /// <summary>Every point goes where its shadow falls on level ground, so the map covers exactly what the picture shows.</summary>
        public Matrix4x4 Projection { get; } = Matrix4x4.CreateTranslation(-Center) * new Matrix4x4(
            1 / Half.X, 0, -Sun.X / Depth, 0,
            -Sun.X / Sun.Y / Half.X, -Sun.Z / Sun.Y / Half.Y, -Sun.Y / Depth, 0,
            0, 1 / Half.Y, -Sun.Z / Depth, 0,
            0, 0, 0, 1);

        public bool DiffersFrom(in Aim other) =>
            Center != other.Center || Half != other.Half || Signature != other.Signature || Vector3.Distance(Sun, other.Sun) > Glide;
    }
}
