using System.Numerics;

namespace Tindra.Engine;

/// <summary>
/// One run of the game, with a window or without. Everything that changes while it runs hangs on it, never on a static field, so many can run in one process.
/// </summary>
public sealed partial class Host : IDisposable
{
    /// <summary>One stalled frame counts at most this long.</summary>
    public const double LongestFrame = 0.1;

    // Seconds. What is longer is a break, not a frame: the computer has slept.
    private const double LongestStall = 1;

    [ThreadStatic]
    private static Host? _current;
    private int _content = LiveReload.Version;
    private bool _quit;
    private bool _keepsAwake;
    private double _smooth = 1 / 60.0;

    public Host(HostOptions? options = null)
    {
        Options = options ?? new HostOptions();
        _current = this;
        Journal = new Journal();
        Random = Options.Seed is { } seed ? new Random(seed) : new Random();
        Stage = new Stage(this);
        Routines = new Routines(this);
        Assets = new Assets(Options.Content);
        Stores = new Stores(this);
        Device = new Device(Options.Clock) { Screen = new Vector2(Options.Width, Options.Height) };
        Reminders = new Reminders(this);
        Scenery = new Scenery();
        Pointer = new Pointer(this);
        Layout = new Layout();
        Pictures = new Pictures();
        Quads = new Quads(this);
        Overlay = new Overlay(this);
        Animators = new Animators();
        Films = new Films(this);
        Tweens = new Tweens(this);
        Contacts = new Contacts();
        Walk = new WalkPaths(this);
        Web = new Web(this);
        Voices = new Voices();
    }

    /// <summary>The run that this thread is in.</summary>
    public static Host Current => _current ?? throw new InvalidOperationException("No game runs on this thread");

    public HostOptions Options { get; }

    public Journal Journal { get; }

    public Stage Stage { get; }

    public Scenes Scenes => Stage.Scenes;

    internal Routines Routines { get; }

    public Assets Assets { get; }

    public Random Random { get; set; }

    public Stores Stores { get; }

    public Device Device { get; }

    public Reminders Reminders { get; }

    /// <summary>What texts are written in, as <see cref="Font.Language"/>.</summary>
    public string Language { get; set; } = "";

    /// <summary>What the world looks like.</summary>
    public Scenery Scenery { get; }

    public Pointer Pointer { get; }

    internal Layout Layout { get; }

    internal Pictures Pictures { get; }

    internal Quads Quads { get; }

    internal Overlay Overlay { get; }

    internal Animators Animators { get; }

    internal Films Films { get; }

    internal Tweens Tweens { get; }

    internal Contacts Contacts { get; }

    internal WalkPaths Walk { get; }

    public Web Web { get; }

    public Voices Voices { get; }

    /// <summary>Code was changed while the game runs: templates are built anew, and whoever shows some should ask for them again.</summary>
    public event Action? ContentChanged;

    /// <summary>Called in the drawing phase. Nothing without a window.</summary>
    public Action? Drawing { get; set; }

    /// <summary>Takes a picture of the world as it stands, finer than the window and without the interface. Whoever has a window brings one; it may fail.</summary>
    public Func<Sprite?>? Photographer { get; set; }

    public long Frame { get; private set; }

    public double DeltaTime { get; private set; }

    public double UnscaledDeltaTime { get; private set; }

    /// <summary>Scaled seconds that a stalled frame took beyond what it counts. Motions leave them out; what the player is owed by the second does not.</summary>
    public double StalledTime { get; private set; }

    public double SmoothDeltaTime => _smooth;

    /// <summary>Scaled seconds since the start.</summary>
    public double Time { get; private set; }

    /// <summary>Seconds of the world outside since the start, sleep included.</summary>
    public double RealTime => Options.Clock.Seconds;

    public double TimeScale { get; set; } = 1;

    /// <summary>What the game asks for; the window never shows more than 60.</summary>
    public int TargetFrameRate { get; set; } = 60;

    /// <summary>While paused no phase runs.</summary>
    public bool Paused { get; private set; }

    public bool Focused { get; private set; } = true;

    /// <summary>From the quitting hook on. Nothing may be made on demand any more.</summary>
    public bool IsQuitting { get; private set; }

    public bool Ended { get; private set; }

    /// <summary>Animators, films and tweens are taking their step: what is started now first moves in the next frame.</summary>
    internal bool IsMoving { get; private set; }

    public static Host? Find() => _current;

    /// <summary>The picture gets the shape of a window of this size: the device's screen and what there is room for beside it.</summary>
    public void Resize(int width, int height)
    {
        Enter();
        if (width <= 0 || height <= 0)
        {
            return;
        }

        // One side is exactly the screen's.
        var screen = Device.Screen;
        var view = width * screen.Y < height * screen.X ? screen with { Y = screen.X * height / width } : screen with { X = screen.Y * width / height };
        if (Device.View == view)
        {
            return;
        }

        Device.View = view;
        foreach (var canvas in Layout.Canvases)
        {
            canvas.Fit();
        }
    }

    /// <summary>Makes this the run of the calling thread.</summary>
    public void Enter() => _current = this;

    public void Quit() => _quit = true;

    /// <summary>One frame, in the order that docs/architecture.md lists.</summary>
    public void Step(double elapsed)
    {
        Enter();
        if (Paused || Ended)
        {
            return;
        }

        if (_content != LiveReload.Version)
        {
            _content = LiveReload.Version;
            Assets.Forget();
            ContentChanged?.Invoke();
        }

        Frame++;
        UnscaledDeltaTime = Math.Clamp(elapsed, 0, LongestFrame);
        DeltaTime = UnscaledDeltaTime * TimeScale;
        StalledTime = Math.Clamp(elapsed - LongestFrame, 0, LongestStall) * TimeScale;
        Time += DeltaTime;
        _smooth += (UnscaledDeltaTime - _smooth) * 0.1;

        Pointer.Deliver();
        Scenes.Step();
        Stage.RunStarts();
        Stage.RunUpdates();
        Routines.Resume(endOfFrame: false);
        Web.Answer();
        Walk.Answer();
        IsMoving = true;
        Animators.Step(DeltaTime);
        Films.Step(DeltaTime);
        Tweens.Step(DeltaTime, UnscaledDeltaTime);
        IsMoving = false;
        Contacts.Step();
        Stage.RunStarts();
        Stage.RunAfterUpdates();
        Layout.Run();
        Web.Ask();
        Drawing?.Invoke();
        Web.WaitForWork();
        Routines.Resume(endOfFrame: true);
        Stage.RunRemovals();
        Voices.Step(UnscaledDeltaTime);
        Stores.Step();
        if (_quit)
        {
            End();
        }
    }

    /// <summary>A minimized window pauses. What the hooks stored goes to disk at once.</summary>
    public void SetPaused(bool paused)
    {
        Enter();
        if (Paused == paused || Ended)
        {
            return;
        }

        Paused = paused;
        Voices.Hold(paused);
        Stage.Tell(paused ? Stage.Hook.Pause : Stage.Hook.Resume);
        if (paused)
        {
            Stores.Flush();
        }
    }

    public void SetFocused(bool focused)
    {
        Enter();
        if (Focused == focused || Ended)
        {
            return;
        }

        Focused = focused;
        Stage.Tell(focused ? Stage.Hook.Focus : Stage.Hook.LoseFocus);
        KeepAwake(_keepsAwake);
    }

    /// <summary>The screen stays on, and the computer unlocked, while the player looks at the game and not at something else.</summary>
    public void KeepAwake(bool on)
    {
        _keepsAwake = on;
        Device.Doors.KeepAwake(on && Focused);
    }

    public void Dispose()
    {
        Enter();
        End();
        Voices.Dispose();
        Web.Dispose();
        Stores.Dispose();
        _current = null;
    }

    /// <summary>Ends as after a power cut: nothing in the run hears of it, and what is not on the disk is lost.</summary>
    public void Kill()
    {
        Enter();
        Ended = true;
        Stores.Lose();
    }

    private void End()
    {
        if (Ended)
        {
            return;
        }

        IsQuitting = true;
        Stage.Tell(Stage.Hook.Quit);
        Stores.Flush();
        Ended = true;
        Scenes.Clear();
        Stores.Flush();
    }
}
