using System.Numerics;
using Raylib_cs;

namespace Tindra.Engine;

/// <summary>The steps over the whole picture: outline, depth of field, the soft copies for glow and backdrop, and the last pass into the window.</summary>
internal sealed class PassChain(ShaderSet shaders)
{
    // Half the height of the picture's sharp band, which needs no look into the soft copy.
    private const float SharpBand = 0.34f;

    /// <summary>Of a film, from the lower edge of the picture to the upper one.</summary>
    private const float Grains = 860;

    /// <summary>Pixels of a picture whose drawn lines are one wide.</summary>
    private const float LineHeight = 1080;

    /// <summary>Pictures of the world until the game has set how edges are smoothed: other kinds would be rehearsed before.</summary>
    private const int SettingUp = 12;

    /// <summary>The kinds of the last pass that have drawn once: the driver needs a while for each, which must not hold up the first drops or the first narration.</summary>
    private int _rehearsed = -SettingUp;

    /// <returns>The number of draw calls.</returns>
    public int Run(View view, PictureTargets targets)
    {
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Blending.Off();
        targets.Passed = targets.Scene.Color;
        var calls = 0;
        if (view.Style.Passes && view.Scenery.Pass<Outline>() is { Active: true } outline && outline.Material.Int("_OutlineException") == 0)
        {
            outline.Prepare(targets.Like.Width, targets.Like.Height);
            DrawOutline(view, targets, outline.Material.Vector(Material.Tint));
            calls++;
        }

        Soften(targets.Passed, targets.SoftOther, targets.Soft, 1);
        Soften(targets.Soft.Color, targets.GlowOther, targets.Glow, 1.2f);
        var bokeh = view.Style.Passes ? view.Scenery.Pass<Bokeh>() : null;
        targets.IsUnsharp = bokeh is not null && view.Unsharp > 0;
        if (bokeh is not null && (targets.IsUnsharp || _rehearsed == 0))
        {
            bokeh.Prepare(targets.Like.Width, targets.Like.Height);
            KeepSharp(view, bokeh.Active);
            DrawBokeh(view, targets);
            calls += 2;
        }

        if (view.Veil > 0)
        {
            Soften(targets.Glow.Color, targets.VeilOther, targets.Veil, 1.5f);
        }

        return calls + (view.Veil > 0 ? 6 : 4);
    }

    public void Finish(View view, PictureTargets targets, uint framebuffer, int x, int y, int width, int height)
    {
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        if (framebuffer == 0)
        {
            Rlgl.DisableFramebuffer();
        }
        else
        {
            Rlgl.EnableFramebuffer(framebuffer);
        }

        Rlgl.Viewport(x, y, width, height);
        if (view.Style.Passes && _rehearsed < 4 && view.Scenery.Pass<Bokeh>() is not null)
        {
            if (_rehearsed >= 0)
            {
                ComposeBands(rain: _rehearsed % 2, _rehearsed / 2 == 1);
            }

            _rehearsed++;
        }

        ComposeBands(view.Light.Rain, targets.IsUnsharp);

        void ComposeBands(float rain, bool isUnsharp)
        {
            if (view.Style.LensBlur <= 0)
            {
                Compose(view, targets, width, height, rain, isUnsharp, soft: false);
                return;
            }

            var focus = Focus(view);
            int low = Row(focus - SharpBand), high = Row(focus + SharpBand);
            Rlgl.EnableScissorTest();
            Rlgl.Scissor(x, y + low, width, high - low);
            Compose(view, targets, width, height, rain, isUnsharp, soft: false);
            if (high - low < height)
            {
                Rlgl.Scissor(x, y, width, low);
                Compose(view, targets, width, height, rain, isUnsharp, soft: true);
                Rlgl.Scissor(x, y + high, width, height - high);
                shaders.DrawScreen();
            }

            Rlgl.DisableScissorTest();
        }

        int Row(float at) => (int)Math.Clamp(at * height, 0, height);
    }

    /// <summary>Whether the last pass changes by itself, without anything new in the world.</summary>
    public static bool Flickers(View view) => view.Style.Passes && (view.Light.Rain > 0 || view.Profile?.Find<FilmGrain>() is { Active: true } || view.Scenery.Pass<RainOnLens>() is { Active: true });

    private static float Focus(View view) => view.Style.Focus + view.Lens.Shift * 0.5f;

    /// <summary>The last pass itself.</summary>
    private void Compose(View view, PictureTargets targets, int width, int height, float rain, bool isUnsharp, bool soft)
    {
        const float halo = 0.85f;
        var (style, profile) = (view.Style, view.Profile);
        var color = profile?.Find<ColorAdjustments>() is { Active: true } adjust ? adjust : null;
        var drops = view.Style.Passes && view.Scenery.Pass<RainOnLens>() is { Active: true } wet ? wet : null;
        // Paler in the dark, or rain would outshine the lamps.
        var strokes = style.Hazy ? rain * MathF.Min(0.55f, 0.2f + 0.42f * view.Light.Hour.Shade.Y) : 0;
        var grain = profile?.Find<FilmGrain>() is { Active: true } film ? film.Intensity : 0;
        var shader = shaders.Finish(new FinishKind(strokes > 0, drops is not null, view.SmoothsWell && targets.Scale <= 1.4f, isUnsharp, style.CutOut, grain > 0, soft));
        shader.Use();
        shader.Set("pixel", new Vector2(1f / width, 1f / height));
        shader.Set("smoothEdges", targets.Scale > 1.4f ? 0f : 1);
        shader.Set("dotted", targets.Dotted);
        shader.Set("focus", Focus(view));
        shader.Set("lensBlur", style.LensBlur);
        shader.Set("veil", view.Veil);
        // Lamps always have a halo; the effect adds what makes them dazzle.
        shader.Set("bloom", halo + (profile?.Find<Bloom>() is { Active: true } bloom ? bloom.Intensity : 0));
        shader.Set("rain", strokes);
        shader.Set("time", view.Time);
        shader.Set("vignette", Vector3.Lerp(Vector3.One, view.Light.Hour.Shade, style.Vignette));
        shader.Set("curve", profile?.Find<Tonemapping>() is { Active: false } ? 0f : 0.16f);
        shader.Set("adjust", new Vector4(1 + (color?.Contrast ?? 0) / 100, 1 + (color?.Saturation ?? 0) / 100, grain, 0));
        shader.Set("grains", new Vector2(targets.Like.Width, targets.Like.Height) * MathF.Min(1, Grains / targets.Like.Height));
        shader.Set("tint", color is null ? Vector3.One : new Vector3(color.Filter.R, color.Filter.G, color.Filter.B));
        shader.Set("drops", drops is null ? Vector3.Zero : new Vector3(drops.Size, drops.Speed, drops.Distortion));
        shader.Set("scene", targets.Passed);
        shader.Set("soft", targets.Soft.Color);
        shader.Set("glow", (view.Veil > 0 ? targets.Veil : targets.Glow).Color);
        shader.Set("depth", targets.Scene.Depth);
        if (isUnsharp)
        {
            SetCircles(shader, view);
            shader.Set("unsharpness", view.Unsharp);
            shader.Set("unsharp", targets.Unsharp.Color);
        }

        shaders.DrawScreen();
    }

    private void DrawOutline(View view, PictureTargets targets, Vector4 line)
    {
        targets.Spare.Begin();
        var shader = shaders.Outline;
        shader.Use();
        shader.Set("pixel", new Vector2(1f / targets.Like.Width, 1f / targets.Like.Height) * MathF.Max(1, targets.Like.Height / LineHeight));
        shader.Set("clip", new Vector2(view.Lens.Near, view.Lens.Far));
        shader.Set("line", line);
        shader.Set("scene", targets.Passed);
        shader.Set("depth", targets.Scene.Depth);
        shaders.DrawScreen();
        targets.Passed = targets.Spare.Color;
    }

    /// <summary>While the blur fades away the camera leaves already: what was sharp stays so.</summary>
    private static void KeepSharp(View view, bool aims)
    {
        var (lens, values) = (view.Lens, view.Scenery.Values);
        var circles = values.Vector("_CoCParams");
        if (aims)
        {
            view.SharpPlace = lens.Eye + lens.Forward * circles.X;
        }
        else if (view.Unsharp > 0)
        {
            values.Set("_CoCParams", circles with { X = MathF.Max(0.1f, Vector3.Dot(view.SharpPlace - lens.Eye, lens.Forward)) });
        }
    }

    /// <summary>The scene as the lens blurs it.</summary>
    private void DrawBokeh(View view, PictureTargets targets)
    {
        // The soft copy is small already, so nothing flickers that is smaller than a point of the next one.
        Step(0, targets.UnsharpOther, targets.Soft.Color);
        Step(1, targets.Unsharp, targets.UnsharpOther.Color);

        void Step(int step, DrawTarget into, Texture from)
        {
            var shader = shaders.Bokeh(step);
            into.Begin();
            shader.Use();
            SetCircles(shader, view);
            if (view.Scenery.Values.Vectors("_BokehKernel") is { } kernel)
            {
                shader.Set("_BokehKernel", kernel.AsSpan());
            }

            shader.Set("source", from);
            shader.Set("depth", targets.Scene.Depth);
            shaders.DrawScreen();
        }
    }

    /// <summary>What tells how unsharp a point is.</summary>
    private static void SetCircles(ShaderProgram shader, View view)
    {
        shader.Set("_CoCParams", view.Scenery.Values.Vector("_CoCParams"));
        shader.Set("_BokehShare", view.Scenery.Values.Vector("_BokehShare").X);
        shader.Set("clip", new Vector2(view.Lens.Near, view.Lens.Far));
    }

    /// <summary>Blurs across into the first target, then down into the second.</summary>
    private void Soften(Texture source, DrawTarget first, DrawTarget second, float spread)
    {
        var shader = shaders.Blur;
        first.Begin();
        shader.Use();
        shader.Set("stride", new Vector2(spread / first.Width, 0));
        shader.Set("source", source);
        shaders.DrawScreen();
        second.Begin();
        shader.Use();
        shader.Set("stride", new Vector2(0, spread / first.Height));
        shader.Set("source", first.Color);
        shaders.DrawScreen();
    }
}
