/*
 * Draws the scene of one view into its targets, then hands it to the pass chain, which Finish
 * later calls to bring the result to a framebuffer. Draw fills the maps of ground, shade and lamps
 * first, because UseWorld gives them to the shaders of the models. Models come next, then sky,
 * clouds and particles, which all test against the depth of the models. Begin and End bracket the
 * work, since the state of Rlgl is shared with the painter of the interface. The lists and
 * painters are kept between pictures and emptied in DrawModels.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>Draws one view: shadows, sky, models, clouds, particles. <see cref="PassChain"/> finishes it.</summary>
internal sealed partial class PictureMaker(ShaderSet shaders)
{
    private const int CullFront = 0, CullBack = 1;

    // World units without haze, however close the view is.
    private const float ClearAir = 34;
    private readonly ModelPainter _models = new();

    /// <summary>What is half gone, or has things that are.</summary>
    private readonly List<MeshModel> _fading = [];
    /// <summary>
    /// Serves twice in a picture: for one fading model at a time, then for the water among them.
    /// </summary>
    private readonly ModelPainter _faded = new();
    /// <summary>
    /// Room for 256 shares, four to a vector. A model with more would make CopyTo throw in
    /// DrawFading.
    /// </summary>
    private readonly Vector4[] _things = new Vector4[64];
    private readonly FarMeshes _far = new();
    private readonly PassChain _passes = new(shaders);
    private bool _knowsSkies;

    /// <summary>Of the last picture.</summary>
    public int DrawCalls { get; private set; }

    /// <inheritdoc cref="ModelPainter.Corners"/>
    public int Corners => _models.Corners + _faded.Corners;

    /// <summary>Draws the scene into the targets, without finishing it.</summary>
    public void Draw(View view, PictureTargets targets, bool atOnce = false)
    {
        Begin();
        var maps = view.Maps;
        var focus = view.Focus;
        var half = view.ShadeHalf;
        maps.Prepare(view.Level, view.Lens.Aspect);
        maps.Ground.Update(view.Scenery, atOnce);
        DrawCalls = 0;
        // Only a sun that is there and casts nothing skips this; with no sun at all the shade is
        // still drawn. UseWorld makes the same test for "sunShadows", and the two must agree.
        if (view.Scenery.Sun is not { CastsShadows: false })
        {
            DrawCalls += DrawShade(view, focus, half, atOnce);
        }

        // Moved by 0.3 and widened by 1.3, the area keeps its edge on one side and grows on the
        // other: with half.Y = 6 it reaches from -6 to 9.6 around the focus. DrawShade does the
        // same for feet.
        maps.Lamps.Begin(focus + new Vector3(0, 0, half.Y * 0.3f), half * 1.3f);
        Pools.OfLamps(maps.Lamps, view.Scenery, view.Mask, view.Light.Lamps);
        maps.Lamps.Draw(shaders.Pool);
        DrawCalls += maps.Lamps.IsEmpty ? 0 : 1;
        targets.Scene.Begin();
        // Clear, so that a cut-out picture, which gets neither sky nor clouds, stays transparent
        // around its models.
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        DrawModels(view, targets, isPhoto: atOnce || !view.Style.Passes);
        if (!view.Style.CutOut)
        {
            // Last, because most of it is hidden.
            DrawSky(view, targets);
        }

        if (!view.Style.CutOut && maps.Clouds.Update(view.Scenery, view.Lens, view.Level.Puffs))
        {
            DrawClouds(view, targets);
        }

        if (maps.Particles.Update(view.Scenery, view.Mask, view.Lens, view.Subject))
        {
            DrawParticles(view, targets);
        }

        // Comes after everything that belongs to the scene, because the passes work on the whole
        // picture.
        DrawCalls += _passes.Run(view, targets);
        End();
    }

    /// <summary>Finishes the last scene of these targets into whatever is drawn into now.</summary>
    public void Finish(View view, PictureTargets targets, uint framebuffer, int x, int y, int width, int height)
    {
        // Needs a Draw into the same targets before it. The call counted here is added to those of
        // the last Draw, which starts again from 0.
        Begin();
        _passes.Finish(view, targets, framebuffer, x, y, width, height);
        DrawCalls++;
        End();
    }

    /// <summary>What the sun does not reach.</summary>
    private int DrawShade(View view, Vector3 focus, Vector2 half, bool atOnce)
    {
        var maps = view.Maps;
        // Either a shadow map or the blobs under feet, never both. UseWorld chooses by the same
        // test which of them the shader gets.
        if (maps.Shadow is { } shadow)
        {
            shadow.Update(view.Scenery, view.Mask, shaders.Shadow, view.Light.SunFrom, view.ShadeCenter, half, atOnce);
            return shadow.DrawCalls;
        }

        maps.Feet.Begin(focus + new Vector3(0, 0, half.Y * 0.3f), half * 1.3f);
        Pools.OfFeet(maps.Feet, view.Scenery, view.Mask);
        maps.Feet.Draw(shaders.Pool);
        return 1;
    }

    private static void Begin()
    {
        // Sends off what Raylib has collected so far. Otherwise those shapes would be drawn later,
        // under the state set below.
        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
        Rlgl.DisableScissorTest();
        // The painter of the interface leaves it off. Thin cloth would show its other side.
        Rlgl.EnableBackfaceCulling();
    }

    /// <summary>Back to what the painter of the interface expects.</summary>
    private static void End()
    {
        // These were bound past Raylib's own batch, so they are released before it draws again.
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.DisableDepthTest();
        // DrawModels culls front faces and leaves it so; this is where that is undone.
        Rlgl.SetCullFace(CullBack);
        Rlgl.EnableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    /// <summary>
    /// The shader must be in use already, as its values go to the current program. The target is
    /// the one being drawn into: clouds have a smaller one than the scene, and "pictureSize" has to
    /// match it.
    /// </summary>
    private static void SetAir(ShaderProgram shader, View view, DrawTarget target)
    {
        var hour = view.Light.Hour;
        // At most 0.18, so a full rainbow tints the middle and the low sky by 18 percent towards
        // pink and cream. The top keeps its colour.
        var rainbow = Math.Clamp(view.Scenery.Sky.Float("_RainbowLerpRate"), 0, 1) * 0.18f;
        shader.Set("skyTop", hour.SkyTop.Vector);
        shader.Set("skyMiddle", Vector3.Lerp(hour.SkyMiddle.Vector, new Vector3(0.98f, 0.85f, 0.88f), rainbow));
        shader.Set("skyLow", Vector3.Lerp(hour.SkyLow.Vector, new Vector3(1, 0.94f, 0.85f), rainbow));
        shader.Set("pictureSize", new Vector2(target.Width, target.Height));
        // Haze begins a little behind the middle and has nearly swallowed everything at twice the distance.
        var haze = view.Style.Hazy && view.Scenery.Fog ? MathF.Max(ClearAir, Vector3.Distance(view.Lens.Eye, view.Focus)) * new Vector2(1.2f, 2.35f) : new Vector2(1e5f, 1e6f);
        // Begin and end of the haze. An eye 50 away from the focus gives 60 and 117.5; one 20 away
        // counts as 34 and gives 40.8 and 79.9. Without haze both lie so far out that nothing in a
        // usual scene reaches them.
        shader.Set("haze", haze);
    }

    private void DrawSky(View view, PictureTargets targets)
    {
        // The depth test stays on, so the sky fills only what the models left free, and it writes
        // no depth that clouds or particles would then meet.
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        var stars = view.Light.Hour.Stars;
        if (!_knowsSkies)
        {
            // Drivers translate a shader when it first draws: the other sky does so below this one.
            _knowsSkies = true;
            Draw(stars > 0 ? shaders.Sky : shaders.StarrySky);
        }

        Draw(stars > 0 ? shaders.StarrySky : shaders.Sky);
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
        DrawCalls++;

        void Draw(ShaderProgram shader)
        {
            shader.Use();
            SetAir(shader, view, targets.Scene);
            shader.Set("stars", stars);
            shaders.DrawScreen();
        }
    }

    /// <summary>
    /// Sorts what can be seen into whole and fading models, then draws whole ones, fading ones and
    /// water, in that order. Lamps must be drawn before, because whether their map is empty chooses
    /// the shader.
    /// </summary>
    private void DrawModels(View view, PictureTargets targets, bool isPhoto)
    {
        var sight = new Frustum(view.Lens.ViewProjection);
        _models.Clear();
        _faded.Clear();
        _fading.Clear();
        foreach (var model in view.Scenery.Models)
        {
            // The shift binds before the &, so this tests one bit: layer 3 gives 8 and passes a
            // mask that contains 8. The check for a mesh comes first because the lines below read
            // its bounds.
            if (model.Mesh is not null && model.Chosen && (1 << model.Object.Layer & view.Mask) != 0 && sight.Sees(model.Bounds))
            {
                // Shares in Gone are enough to get here, even if all of them are 0.
                if (model.Faded > 0 || !model.Gone.IsEmpty)
                {
                    _fading.Add(model);
                }
                else
                {
                    // Bones move the vertices of a body, so the bounds of its mesh do not tell
                    // what is hidden, and it is not asked. Other models are tested from where the
                    // eye is.
                    var whole = model is BodyModel || !BackSide.IsHidden(model.Mesh.Bounds, model.Object.World, view.Lens.Eye);
                    // Photos get the full mesh at any distance. Otherwise the choice depends on
                    // the lens and on the height of the finished picture.
                    _models.Add(model, isPhoto ? model.Mesh : _far.Seen(model, view.Lens, targets.Height), whole);
                }
            }
        }

        Rlgl.SetCullFace(CullFront);
        var (values, level, lit) = (view.Scenery.Values, view.Level, !view.Maps.Lamps.IsEmpty);
        // A value of the scenery itself goes before the time of day in the sky.
        var night = values.Has("_NightFade") ? values.Float("_NightFade") : view.Scenery.Sky.Float("_DayTime");
        (_models.DrawCalls, _models.Corners, _faded.DrawCalls, _faded.Corners) = (0, 0, 0, 0);
        _models.Draw(UseWorld(view, targets, shaders.World(level, lit)), view.Light.Lamps, night, level.Luxury);
        // At most one program is rehearsed in a picture, and none for a style without passes.
        if (view.Style.Passes && shaders.NextToRehearse(level) is { } late)
        {
            _models.Rehearse(UseWorld(view, targets, late));
        }

        // The targets outlive a picture, so the value of the last one must go even when nothing
        // fades now.
        targets.Dotted = 0;
        if (_fading.Count > 0)
        {
            targets.Dotted = Dots();
            DrawFading(UseWorld(view, targets, shaders.World(level, lit, fades: true)), view, night);
        }

        // The single bar is needed: with two, water among the whole models would skip the call for
        // the fading ones, and _faded would be drawn below without it.
        if (_models.KeepWater() | _faded.KeepWater())
        {
            var water = UseWorld(view, targets, shaders.World(level, lit, water: true));
            _models.Draw(water, view.Light.Lamps, night, level.Luxury, water: true);
            _faded.Draw(water, view.Light.Lamps, night, level.Luxury, water: true);
        }

        DrawCalls += _models.DrawCalls + _faded.DrawCalls;
    }

    /// <summary>Of whatever is half gone: 0 when it begins and ends.</summary>
    private float Dots()
    {
        // The largest value of all shares counts. A share of 0.05 gives 0.05 * 0.95 * 8 = 0.38,
        // and one of 0.5 gives 2, which is cut to 1. From about 0.15 to 0.85 the result is 1, and
        // it falls to 0 at both ends.
        var dots = 0f;
        foreach (var model in _fading)
        {
            Add(model.Faded);
            foreach (var share in model.Gone)
            {
                Add(share);
            }
        }

        return MathF.Min(1, dots);

        void Add(float share) => dots = MathF.Max(dots, share * (1 - share) * 8);
    }

    /// <summary>One after the other. Afterwards those are listed whose water is still there: it belongs to the ground.</summary>
    private void DrawFading(ShaderProgram shader, View view, float night)
    {
        // Each model needs its own "things" and "gone", which hold for a whole draw, so they
        // cannot share one.
        foreach (var model in _fading)
        {
            var gone = model.Gone;
            var isMany = gone.Length > 1;
            // Otherwise a model with fewer shares would keep the rest of the one before it.
            Array.Clear(_things);
            if (isMany)
            {
                // Shares lie one after the other, four to a vector: number 5 becomes Y of the
                // second vector.
                gone.CopyTo(MemoryMarshal.Cast<Vector4, float>(_things.AsSpan()));
            }

            shader.Set("things", _things);
            // A single share joins Faded here, while several go through "things" only. Faded 0.2
            // with a Gone of 0.7 gives 0.7; with 0.7 and 0 it gives 0.2.
            shader.Set("gone", MathF.Max(model.Faded, isMany || gone.IsEmpty ? 0 : gone[0]));
            _faded.Clear();
            _faded.Add(model);
            _faded.Draw(shader, view.Light.Lamps, night, view.Level.Luxury);
        }

        _faded.Clear();
        foreach (var model in _fading)
        {
            // Models that fade as a whole, or have a single share, are left out, so DrawModels
            // draws no water for them.
            if (model.Faded <= 0 && model.Gone.Length > 1)
            {
                _faded.Add(model);
            }
        }
    }

    /// <summary>
    /// Binds the program and gives it everything that is the same for all models. Values belong to
    /// one program, so each variant needs this call before it draws. The shader is returned so that
    /// the call can stand as an argument.
    /// </summary>
    private static ShaderProgram UseWorld(View view, PictureTargets targets, ShaderProgram shader)
    {
        var (light, maps, wind) = (view.Light, view.Maps, view.Scenery.Values.Vector("_Wind"));
        shader.Use();
        SetAir(shader, view, targets.Scene);
        shader.Set("viewProjection", view.Lens.ViewProjection);
        shader.Set("time", view.Time);
        shader.Set("wind", new Vector2(wind.X, wind.Z));
        shader.Set("eye", view.Lens.Eye);
        shader.Set("sun", light.SunFrom);
        shader.Set("sunLight", light.Sun);
        shader.Set("shade", light.Shade);
        shader.Set("bounce", light.Bounce);
        shader.Set("lampLight", DayLight.Lamp);
        shader.Set("fog", light.Fog);
        shader.Set("groundArea", maps.Ground.Area);
        shader.Set("lampArea", maps.Lamps.Area);
        shader.Set("shallowWater", light.ShallowWater);
        shader.Set("deepWater", light.DeepWater);
        shader.Set("rain", light.Rain);
        // 0 in just the case where Draw left out the shade, so that the map bound below was not
        // renewed for this picture.
        shader.Set("sunShadows", view.Scenery.Sun is { CastsShadows: false } ? 0f : 1);
        if (maps.Shadow is { } shadow)
        {
            shader.Set("sunProjection", shadow.Projection);
            shader.Set("shadowSoftness", shadow.Softness);
            shader.Set("shadowMap", shadow.Texture);
        }
        else
        {
            shader.Set("feetArea", maps.Feet.Area);
            shader.Set("feetMap", maps.Feet.Texture);
        }

        shader.Set("groundMap", maps.Ground.Texture);
        shader.Set("lampMap", maps.Lamps.Texture);
        return shader;
    }
}
