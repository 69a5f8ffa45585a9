using Raylib_cs;

namespace Tindra.Engine;

/// <summary>Draws the world of one run into its window, and the pictures of cameras that have a target. Needs an open window.</summary>
public sealed class WorldRenderer : IDisposable
{
    /// <summary>Points to a pixel of a picture that is drawn again, in width and height, on a quick card.</summary>
    private const float Finer = 1.25f;

    /// <summary>The same in films, on a slow one.</summary>
    private const float InFilms = 0.85f;

    private readonly Host _host;
    private readonly Dictionary<CameraPicture, (PictureTargets Targets, DrawTarget Picture, View View)> _windows = [];
    private readonly PictureMaker _maker;
    private readonly CardTrial _trial = new();
    private PictureTargets? _targets;
    private View? _view;
    private Camera? _last;
    private long _frame;
    private int _sharpFrames;

    /// <summary>What the last pass made of the picture that is kept; null when none is.</summary>
    private (float Veil, float Unsharp)? _kept;
    private bool _warned, _isFilm;

    public WorldRenderer(Host host)
    {
        _host = host;
        Shaders = new ShaderSet();
        _maker = new PictureMaker(Shaders);
        host.Scenery.Renderer = this;
    }

    /// <summary>Of the last picture of the world.</summary>
    public int DrawCalls { get; private set; }

    /// <summary>The same for corners of all models in sight.</summary>
    public int Corners => _maker.Corners;

    internal ShaderSet Shaders { get; }

    /// <summary>Draws the world into a part of the window, then whatever other cameras have to draw.</summary>
    /// <param name="x">Pixels of the window from its lower left corner.</param>
    /// <param name="y">Pixels of the window from its lower left corner.</param>
    public void Draw(int x, int y, int width, int height)
    {
        Draw(0, x, y, width, height, atOnce: false);
        Rlgl.Viewport(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }

    /// <param name="framebuffer">0 for the window.</param>
    /// <param name="atOnce">For still pictures: nothing may come a few frames later.</param>
    internal void Draw(uint framebuffer, int x, int y, int width, int height, bool atOnce)
    {
        var scenery = _host.Scenery;
        var camera = Choose(scenery);
        DrawWindows(scenery);
        if (camera is null || width < 8 || height < 8)
        {
            return;
        }

        var fresh = Prepare(scenery, width, height);
        var view = _view!;
        if (camera.Alive())
        {
            view.Lens = camera.Lens;
            view.Mask = camera.Mask;
            view.Subject = camera.Subject;
            var settings = camera.Get<CameraSettings>();
            view.Profile = settings is { PostProcessing: false } ? null : camera.Get<PostVolume>()?.Profile;
            view.SmoothsWell = settings is { AntiAliasing: AntiAliasing.Fast };
        }

        view.Light = LightNow.Of(scenery);
        if (camera.ClearColor is { } behind)
        {
            var hue = new Hue(behind.R, behind.G, behind.B);
            view.Light = view.Light.Before(hue, hue, hue);
        }

        view.Time = (float)(_host.Time % 7200);
        view.Veil = Glide(view.Veil, scenery.Pass<Blur>() is { Active: true }, atOnce);
        view.Unsharp = Glide(view.Unsharp, scenery.Pass<Bokeh>() is { Active: true }, atOnce);
        if (fresh || atOnce || _frame++ % Math.Max(1, scenery.Quality.FrameInterval) == 0)
        {
            foreach (var group in scenery.Details)
            {
                group.Choose(view.Lens);
            }

            _kept = null;
            _trial.Begin(width, height);
            _maker.Draw(view, _targets!, atOnce);
            _trial.End(_targets!.Scene, _targets.Glow, _maker.DrawCalls);
            DrawCalls = _maker.DrawCalls + 1;
        }

        // A resting picture is drawn in every second frame only. In between the window gets a copy.
        if (framebuffer != 0 || scenery.Quality.FrameInterval < 2 || PassChain.Flickers(view))
        {
            _kept = null;
            _maker.Finish(view, _targets!, framebuffer, x, y, width, height);
            return;
        }

        if (_kept != (view.Veil, view.Unsharp))
        {
            _kept = (view.Veil, view.Unsharp);
            _maker.Finish(view, _targets!, _targets!.Finished.Framebuffer, 0, 0, width, height);
        }

        _targets!.Finished.CopyToWindow(x, y);
    }

    /// <summary>What the window shows now, in a picture of another size.</summary>
    internal void DrawAgain(DrawTarget picture)
    {
        if (_view is null || _targets is null)
        {
            return;
        }

        var isQuick = _trial.ScaleFor(picture.Width, picture.Height) > 0;
        using var targets = new PictureTargets(picture.Width, picture.Height, isQuick ? Finer : 1) { Like = _targets };
        using var maps = new SceneryMaps();
        var view = _view.Again(maps);
        _maker.Draw(view, targets, atOnce: true);
        _maker.Finish(view, targets, picture.Framebuffer, 0, 0, picture.Width, picture.Height);
        Rlgl.DisableFramebuffer();
    }

    /// <summary>Whether it will draw.</summary>
    public bool HasPicture => _last is not null || _host.Scenery.WorldCamera is not null;

    public void Dispose()
    {
        _host.Scenery.Renderer = null;
        _targets?.Dispose();
        _view?.Maps.Dispose();
        foreach (var (targets, picture, view) in _windows.Values)
        {
            targets.Dispose();
            picture.Dispose();
            view.Maps.Dispose();
        }

        Shaders.Dispose();
    }

    /// <summary>Blur comes and goes within a quarter of a second.</summary>
    private float Glide(float now, bool on, bool atOnce)
    {
        var most = atOnce ? 1 : 4 * (float)_host.UnscaledDeltaTime;
        return now + Math.Clamp((on ? 1 : 0) - now, -most, most);
    }

    /// <summary>With no camera for the world the last one goes on: a black window would last for ever.</summary>
    private Camera? Choose(Scenery scenery)
    {
        if (scenery.WorldCamera is { } camera)
        {
            (_last, _warned) = (camera, false);
        }
        else if (!_warned && _last is not null)
        {
            _warned = true;
            Log.Warn($"No camera draws the world; {(_last.Alive() ? _last.Object.Path : "the last one")} goes on");
        }

        return _last;
    }

    /// <returns>Whether nothing that was drawn before is of use.</returns>
    private bool Prepare(Scenery scenery, int width, int height)
    {
        var quality = scenery.Quality;
        var level = PictureLevel.Of(quality.Level);
        // Until the picture is sharp again after a film, nobody sees the difference. What makes it unsharp may come a frame later.
        var isUnsharp = _view is { Veil: > 0 } or { Unsharp: > 0 };
        _sharpFrames = quality.IsFilm || isUnsharp ? 0 : _sharpFrames + 1;
        _isFilm = quality.IsFilm || (_isFilm && _sharpFrames < 4);
        var scale = Scale(_isFilm);
        var fresh = _targets?.Width != width || _targets.Height != height;
        if (fresh)
        {
            _targets?.Dispose();
            _targets = new PictureTargets(width, height, scale);
        }
        else if (_targets!.Use(scale))
        {
            fresh = true;
        }
        else
        {
            // To make them anew would hold up the frame in which a film begins, and the one in which it ends.
            _targets.KeepReady(Scale(!_isFilm));
        }

        _view ??= new View { Scenery = scenery, Maps = new SceneryMaps() };
        fresh |= _view.Level != level;
        _view.Level = level;
        return fresh;

        // The game asks for so many points on its own screen. A window with more dots than that gets them from a quick card only, and who asks for little gets little.
        float Scale(bool isFilm)
        {
            var asked = quality.RenderScale * (isFilm ? InFilms : 1) * level.Sampling * MathF.Min(1, _host.Device.Screen.Y / height);
            return Math.Clamp(level == PictureLevel.Low ? asked : MathF.Max(asked, _trial.ScaleFor(width, height)), 0.25f, 2);
        }
    }

    /// <summary>Whose window has closed. One a frame is enough.</summary>
    private void DropWindow(Scenery scenery)
    {
        foreach (var (picture, window) in _windows)
        {
            var shown = false;
            foreach (var camera in scenery.Cameras)
            {
                shown |= camera.Target == picture;
            }

            if (!shown)
            {
                picture.Texture = 0;
                _windows.Remove(picture);
                window.Targets.Dispose();
                window.Picture.Dispose();
                window.View.Maps.Dispose();
                return;
            }
        }
    }

    /// <summary>Cameras with a picture of their own: single models, with nothing behind them.</summary>
    private void DrawWindows(Scenery scenery)
    {
        DropWindow(scenery);
        foreach (var camera in scenery.Cameras)
        {
            if (camera.Target is not { } picture)
            {
                continue;
            }

            if (!_windows.TryGetValue(picture, out var window))
            {
                var target = DrawTarget.ColorOnly(picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8);
                var view = new View { Scenery = scenery, Maps = new SceneryMaps(), Style = PictureStyle.Photo with { CutOut = true } };
                _windows[picture] = window = (new PictureTargets(picture.Width, picture.Height, 1.5f), target, view);
                picture.Texture = target.Color.Id;
            }

            window.View.Lens = camera.Lens;
            window.View.Mask = camera.Mask;
            window.View.Light = LightNow.Of(scenery, isModel: true);
            window.View.Time = (float)(_host.Time % 7200);
            _maker.Draw(window.View, window.Targets);
            _maker.Finish(window.View, window.Targets, window.Picture.Framebuffer, 0, 0, picture.Width, picture.Height);
            Rlgl.DisableFramebuffer();
        }
    }
}
