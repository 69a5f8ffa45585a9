using Raylib_cs;

namespace Tindra.Engine;

/// <summary>The native window: opens it, feeds what the player does into a run of the game, and draws its layers.</summary>
public sealed partial class GameWindow : IDisposable
{
    private const int MostFrames = 60;

    // Milliseconds between two looks at a minimized window.
    private const int Rest = 100;
    private readonly Host _host;
    private readonly List<IWindowLayer> _layers = [];
    private readonly FramePace _pace = new();
    private readonly QuickClicks? _clicks = QuickClicks.Watch();
    private bool _released;
    private WindowsMessages? _messages;
    private volatile bool _closing;

    private GameWindow(Host host) => _host = host;

    public WindowFrame Frame { get; private set; }

    /// <summary>Off while a script plays.</summary>
    public bool TakesInput { get; set; } = true;

    /// <summary>Called before each frame, with the window's context current: tools and scripts.</summary>
    public Action? BeforeFrame { get; set; }

    /// <summary>Called when the picture is complete and not shown yet.</summary>
    public Action? AfterDrawing { get; set; }

    /// <summary>Opens the window, or says in one sentence what is missing.</summary>
    /// <param name="hidden">Until it is where it belongs: see <see cref="StandWhereItWas"/>.</param>
    public static GameWindow? Open(Host host, string title, int width, int height, out string problem, bool hidden = false)
    {
        if (!WindowTrouble.HasDisplay)
        {
            problem = WindowTrouble.NoDisplay;
            return null;
        }

        try
        {
            // Without "always run" the library would hold up everything while the window is minimized: reminders, and the end of the game, too.
            WindowTrouble.Open(width, height, title, ConfigFlags.ResizableWindow | ConfigFlags.HighDpiWindow | ConfigFlags.AlwaysRunWindow | (hidden ? ConfigFlags.HiddenWindow : 0));
        }
        catch (DllNotFoundException)
        {
            problem = WindowTrouble.OtherMachine;
            return null;
        }

        if (!Raylib.IsWindowReady())
        {
            problem = WindowTrouble.NoDriver;
            return null;
        }

        Raylib.SetExitKey(KeyboardKey.Null);

        // The library scales the mouse by the size that the window had at its very start, which a small monitor may have cut.
        Raylib.SetMouseScale(1, 1);
        Raylib.SetWindowMinSize(180, 320);
        problem = "";
        var window = new GameWindow(host);
        host.Drawing = window.Draw;
        host.Photographer = () => WorldPhoto.OfWindow(host, window.Frame.Width, window.Frame.Height);
        window.Measure();
        return window;
    }

    public void Add(IWindowLayer layer) => _layers.Add(layer);

    /// <summary>Writes what the window shows to a PNG file. Only while drawing.</summary>
    public unsafe void Save(string path)
    {
        var pixels = Rlgl.ReadScreenPixels(Frame.Width, Frame.Height);
        var image = new Raylib_cs.Image { Data = pixels, Width = Frame.Width, Height = Frame.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
        if (!Raylib.ExportImage(image, path))
        {
            Log.Error($"No picture could be written to {path}");
        }

        Raylib.MemFree(pixels);
    }

    /// <summary>Ends the game soon, as the player does who closes the window. May be called from any thread.</summary>
    /// <returns>False when somebody has asked for that before.</returns>
    public bool Close()
    {
        var first = !_closing;
        _closing = true;
        return first;
    }

    /// <summary>Plays until the game ends.</summary>
    public void Run()
    {
        Action look = Look;
        if (OperatingSystem.IsWindows())
        {
            unsafe
            {
                _messages = new WindowsMessages((nint)Raylib.GetWindowHandle(), () => Turn(_pace.Now()), EndAtOnce);
            }
        }

        while (!_host.Ended)
        {
            Turn(_pace.Wait(Frames, look));
        }
    }

    private int Frames => Math.Clamp(_host.TargetFrameRate, 1, MostFrames);

    private void Turn(double elapsed)
    {
        Measure();
        RememberPlace();
        _host.Reminders.Step();
        if (_host.Paused)
        {
            Thread.Sleep(Rest);
            _pace.Skip(Frames);
        }
        else
        {
            BeforeFrame?.Invoke();
            _host.Step(elapsed);
        }

        if (_closing && !_host.Ended)
        {
            _host.Quit();
        }
    }

    private void EndAtOnce()
    {
        _host.SetPaused(false);
        _host.Quit();
        _host.Step(0);
    }

    public void Dispose()
    {
        foreach (var layer in _layers)
        {
            layer.Dispose();
        }

        (_host.Drawing, _host.Photographer) = (null, null);
        _clicks?.Dispose();
        Raylib.CloseWindow();
        GC.KeepAlive(_messages);
    }

    private void Measure()
    {
        var (width, height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        // A minimized window may have no size.
        if (width > 0 && height > 0)
        {
            _host.Resize(width, height);
            Frame = new WindowFrame(width, height, height / _host.Device.View.Y);
        }
    }

    /// <summary>Takes over what happened since the last look: the next look forgets it.</summary>
    private void Look()
    {
        var clicks = _clicks?.Take() ?? 0;
        Raylib.PollInputEvents();
        _closing |= Raylib.WindowShouldClose();
        // A paused game runs no frame that could end it.
        _host.SetPaused(Raylib.IsWindowMinimized() && !_closing);
        _host.SetFocused(Raylib.IsWindowFocused());
        if (TakesInput)
        {
            Feed(_host.Pointer, clicks);
        }
    }

    private void Feed(Pointer pointer, int clicks)
    {
        // Only a Mac counts in points that have several pixels.
        var pixel = Raylib.GetMousePosition() * (OperatingSystem.IsMacOS() ? Raylib.GetWindowScaleDPI() : System.Numerics.Vector2.One);
        var at = Frame.ToScreen(pixel);
        pointer.Move(at.X, at.Y);
        var (pressed, released, inside) = (Raylib.IsMouseButtonPressed(MouseButton.Left), Raylib.IsMouseButtonReleased(MouseButton.Left), Frame.Contains(pixel));
        if (pressed && inside)
        {
            pointer.Press();
        }

        if (released)
        {
            pointer.Release();
        }

        // A release that came between the two questions is counted one look late.
        var counted = pressed || released || _released;
        _released = released;
        for (; clicks > 0 && !counted && inside && Raylib.IsCursorOnScreen(); clicks--)
        {
            pointer.Press();
            pointer.Release();
        }

        if (Raylib.GetMouseWheelMove() is not 0 and var notches)
        {
            pointer.Turn(notches);
        }

        // Keys wait in a list, so none is too short.
        for (var key = Raylib.GetKeyPressed(); key != 0; key = Raylib.GetKeyPressed())
        {
            if (key == (int)KeyboardKey.Escape)
            {
                pointer.PressBack();
            }
        }
    }

    private void Draw()
    {
        Raylib.BeginDrawing();
        if (_layers is not [{ Covers: true }, ..])
        {
            Raylib.ClearBackground(Raylib_cs.Color.Black);
        }

        foreach (var layer in _layers)
        {
            Aim(Frame);
            layer.Draw(Frame);
        }

        Rlgl.DrawRenderBatchActive();
        AfterDrawing?.Invoke();
        Raylib.SwapScreenBuffer();
    }

    /// <summary>Layers draw in pixels of the picture, from its upper left corner.</summary>
    private static void Aim(WindowFrame frame)
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.Viewport(0, 0, frame.Width, frame.Height);
        Rlgl.MatrixMode(MatrixMode.Projection);
        Rlgl.LoadIdentity();
        Rlgl.Ortho(0, frame.Width, frame.Height, 0, 0, 1);
        Rlgl.MatrixMode(MatrixMode.ModelView);
        Rlgl.LoadIdentity();
    }
}
