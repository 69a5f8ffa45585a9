using System.Numerics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>
/// What the sun sees. Things that stand have a picture of their own, drawn anew only when the sun glides, the view moves on or one of them does;
/// whoever moves is drawn over a copy of it, every few frames, for everybody walks slowly here.
/// </summary>
internal sealed class ShadowMap : IDisposable
{
    /// <summary>Frames without a move after which a thing counts as standing.</summary>
    private const int Rest = 20;
    private const float Depth = 100;
    private readonly DrawTarget _standing, _all;
    private readonly ModelPainter _painter = new();
    private long _frame;
    private long _signature;
    private Vector3 _sun, _center;
    private float _reach;

    public ShadowMap(PictureLevel level)
    {
        Level = level;
        (_standing, _all) = (DrawTarget.DepthOnly(level.ShadowSize), DrawTarget.DepthOnly(level.ShadowSize));
    }

    public PictureLevel Level { get; }

    public Matrix4x4 Projection { get; private set; }

    public Texture Texture => _all.Depth;

    public int DrawCalls { get; private set; }

    /// <param name="reach">Half of the width that it covers.</param>
    public void Update(Scenery scenery, int mask, ShaderProgram shader, Vector3 sun, Vector3 center, float reach)
    {
        _frame++;
        DrawCalls = 0;
        // Steps in place and size, so that a gliding camera seldom asks for a new picture.
        reach = MathF.Pow(1.15f, MathF.Ceiling(MathF.Log(reach, 1.15f)));
        var step = reach / 5;
        center = new Vector3(MathF.Round(center.X / step) * step, 0, MathF.Round(center.Z / step) * step);
        var signature = Signature(scenery, mask);
        var moved = center != _center || reach != _reach;
        var glides = Vector3.DistanceSquared(sun, _sun) > 1e-7f || signature != _signature;
        if (moved || glides && _frame % 3 == 0 || _frame == 1)
        {
            (_sun, _center, _reach, _signature) = (sun, center, reach, signature);
            Projection = Matrix4x4.CreateLookAtLeftHanded(center + sun * Depth, center, Vector3.UnitY)
                * Matrix4x4.CreateScale(1 / reach, 1 / reach, 1 / Depth) * Matrix4x4.CreateTranslation(0, 0, -1);
            _standing.Begin();
            Rlgl.ClearScreenBuffers();
            Draw(scenery, mask, shader, standing: true);
        }
        else if (_frame % Level.ShadowFrames != 0)
        {
            return;
        }

        _all.CopyDepth(_standing);
        _all.Begin();
        Draw(scenery, mask, shader, standing: false);
    }

    public void Dispose()
    {
        _standing.Dispose();
        _all.Dispose();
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

    private bool Stands(MeshModel model) => model is not BodyModel && _frame - model.MovedIn >= Rest;

    private void Draw(Scenery scenery, int mask, ShaderProgram shader, bool standing)
    {
        var sight = new Frustum(Projection);
        _painter.Clear();
        foreach (var model in scenery.Models)
        {
            if (Casts(model, mask) && Stands(model) == standing && sight.Sees(model.Bounds))
            {
                _painter.Add(model);
            }
        }

        Rlgl.DisableBackfaceCulling();
        shader.Use();
        shader.Set("viewProjection", Projection);
        _painter.DrawCalls = 0;
        _painter.Draw(shader, 0, 0, luxury: 0);
        DrawCalls += _painter.DrawCalls;
        Rlgl.EnableBackfaceCulling();
    }
}
