using System.Reflection;
using System.Text;
using Tindra.Content;
using Tindra.Server;

namespace Tindra.Driver;

/// <summary>
/// The whole game without a window, for tests and tools. It is played as a person would: <c>game.Play(); game.Tap("Shop"); game.Wait(5); game.Text</c>
/// Minutes of play take milliseconds. Settings and saves stay in memory; <see cref="Reopen"/> starts the game again with them.
/// </summary>
public sealed partial class TestGame : IDisposable
{
    private readonly GameServer _server;
    private readonly ServerOptions _serverOptions;
    private Player? _player;
    private bool _isFollowed;
    private bool _isNew = true;

    /// <summary>It is noon, so that no test meets midnight by chance, and the terms are agreed to.</summary>
    /// <param name="player">Who plays; a new player otherwise.</param>
    /// <param name="folder">Keeps settings and saves for the program itself.</param>
    /// <param name="toys">Templates that stand in for the game's own of the same names.</param>
    /// <param name="seed">Of all chances.</param>
    public TestGame(Player? player = null, string? folder = null, Assembly? toys = null, int seed = 1)
        : this(Start(new ManualClock(new DateTime(2026, 5, 1, 12, 0, 0, DateTimeKind.Utc)), folder, toys: toys, seed: seed), player, folder)
    {
    }

    /// <summary>In a run that somebody else has started, perhaps with a window and in real time.</summary>
    public TestGame(Host host, Player? player = null, string? folder = null, string? pages = null)
        : this(host, new ServerOptions { Clock = host.Options.Clock, Folder = folder, Files = pages, Attendance = player is { Mornings: true } })
    {
        _player = player;
        host.Stores.Protected.Set(ConstantValue.term_agree, true);
    }

    private TestGame(Host host, ServerOptions options, GameServer? server = null)
    {
        (Host, _serverOptions, _server) = (host, options, server ?? new GameServer(options));
        // Without a window nobody draws the world, but pictures can be taken.
        host.Photographer ??= static () => Sprite.FromPixels("Picture", 32, 18, new byte[32 * 18 * 4]);
        _server.Join(host, ServerInfo.OwnServer);
    }

    public Host Host { get; }

    public ManualClock Clock => (ManualClock)Host.Options.Clock;

    /// <summary>Seconds of one step. Tests of many minutes take longer ones, at most 0.1.</summary>
    public double Frame { get; set; } = 1 / 60.0;

    /// <summary>After every frame. Whoever throws there ends the play in the middle of whatever goes on.</summary>
    public event Action? Stepped;

    /// <summary>Warnings and errors so far.</summary>
    public IEnumerable<string> Troubles => Host.Journal.Lines.Where(line => line.Kind != LogKind.Info).Select(line => $"{line.Kind}: {line.Text}\n{line.Trace}");

    /// <summary>All that can be read on the screen, a line for each text.</summary>
    public string Text
    {
        get
        {
            var text = new StringBuilder();
            foreach (var label in Visible<Label>())
            {
                text.AppendLine(label.Text);
            }

            // A blank at which no line ends looks like any other.
            return text.Replace('\u00a0', ' ').ToString();
        }
    }

    /// <summary>From the start of the program to the first screen that waits for the player.</summary>
    /// <param name="afterFrame">To watch it.</param>
    public TestGame Boot(Action? afterFrame = null)
    {
        Root.Start(Host);
        UntilBooted(afterFrame);
        return this;
    }

    public void UntilBooted(Action? afterFrame = null) => Until(
        () =>
        {
            afterFrame?.Invoke();
            return GamePlayManager.Instance.Alive() && !UIManager.Instance.IsOpen(E_UIType.BTSLoadingUI);
        },
        "the end of the boot");

    /// <summary>Boots and touches the title. The first film does not play, and whoever is new has been taught already: it would be most of the work of most tests.</summary>
    public TestGame Play()
    {
        _player ??= _isNew ? new Player() : null;
        Boot(static () => Main.Instance.isTutorialSkip = true);
        Main.Instance.isTutorialSkip = false;
        Start();
        return this;
    }

    /// <summary>Touches the title as soon as it takes touches.</summary>
    public void Start()
    {
        Until(() => GamePlayManager.Instance is { IsGamePlay: false } && UIManager.Instance.IsActivated(E_UIType.TitleUI), "the title");
        for (var second = 0; second < 10 && !GamePlayManager.Instance.IsGamePlay; second++)
        {
            Tap(360, 640);
            Wait(1);
        }

        if (!GamePlayManager.Instance.IsGamePlay)
        {
            throw new InvalidOperationException($"The title does not go away:\n{Text}");
        }

        Until(() => UIManager.Instance.blackScreenUI is not { Object.Active: true }, "the first touch that counts");
    }

    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            var clock = Host.Options.Clock as ManualClock;
            clock?.Add(Frame);
            Host.Step(Frame);
            if (_player is not null && LocalUserInfo.Instance is { IsLoaded: true, User.first_login: 1 } save)
            {
                _player.Write(save);
                _player = null;
            }

            if (clock is not null)
            {
                // Minutes take milliseconds here: no disk would keep up.
                Host.Stores.Finish();
            }

            Stepped?.Invoke();
        }
    }

    public void Wait(double seconds) => Step((int)Math.Round(seconds / Frame));

    /// <param name="condition">Asked after every frame.</param>
    /// <param name="what">Said when it does not come true in time.</param>
    /// <param name="seconds">How long to wait at most.</param>
    public void Until(Func<bool> condition, string what = "it", double seconds = 60)
    {
        for (var time = 0.0; !condition(); time += Frame)
        {
            if (time > seconds)
            {
                throw new TimeoutException($"Waited {seconds} s for {what}.\nOn the screen:\n{Text}\nTroubles:\n{string.Join('\n', Troubles)}");
            }

            Step();
        }
    }

    /// <summary>Clicks an element, found by its name or by what is written on it. Fails when another element covers it.</summary>
    public void Tap(string element) => Tap(Find(element));

    public void Tap(SceneObject element)
    {
        if (!TryTap(element))
        {
            throw new InvalidOperationException($"{element.Path} cannot be tapped: {Host.Pointer.Over?.Path ?? "nothing"} is there");
        }
    }

    /// <returns>False when the element has gone, or another one covers it.</returns>
    public bool TryTap(SceneObject element)
    {
        var at = element.Rect!.Middle;
        Host.Pointer.Move(at.X, at.Y);
        Step();
        if (Host.Pointer.Over is not { } hit || !hit.IsPartOf(element))
        {
            return false;
        }

        Click();
        return true;
    }

    /// <returns>False when there is no such element, or another one covers it.</returns>
    public bool TryTap(string element) => TryFind(element) is { } found && TryTap(found);

    /// <summary>Clicks a place on the screen, in units from the lower left corner.</summary>
    public void Tap(float x, float y)
    {
        Host.Pointer.Move(x, y);
        Step();
        Click();
    }

    public void Drag(Vector2 from, Vector2 to, double seconds = 0.3)
    {
        Host.Pointer.Move(from.X, from.Y);
        Host.Pointer.Press();
        Step();
        var frames = Math.Max(1, (int)(seconds / Frame));
        for (var i = 1; i <= frames; i++)
        {
            var at = Vector2.Lerp(from, to, i / (float)frames);
            Host.Pointer.Move(at.X, at.Y);
            Step();
        }

        Host.Pointer.Release();
        Step();
    }

    /// <summary>The game is minimized for so long.</summary>
    public void Minimize(double seconds)
    {
        Host.SetPaused(true);
        Clock.Add(seconds);
        Host.SetPaused(false);
        Step();
    }

    /// <summary>At the return: travelers may have found something meanwhile.</summary>
    public void TakeFinds()
    {
        Wait(2);
        if (UIManager.Instance.IsOpen(E_UIType.TreasureUI))
        {
            Tap("All right");
            Until(static () => !UIManager.Instance.IsOpen(E_UIType.TreasureUI), "the end of the finds");
            Wait(1);
        }
    }

    /// <summary>A visible element of that name, or with that text.</summary>
    public SceneObject Find(string element) => TryFind(element) ?? throw new InvalidOperationException($"There is no {element} on the screen:\n{Text}");

    public SceneObject? TryFind(string element)
    {
        var found = Visible<Graphic>().FirstOrDefault(graphic => graphic.Object.Name == element) ?? Visible<Label>().FirstOrDefault(label => label.Text == element);
        return (found?.Object.GetAbove<IPointerDown>() as Component)?.Object ?? found?.Object;
    }

    /// <summary>Whether it can be seen, or has gone because somebody else would be hidden.</summary>
    public static bool IsShown(SceneObject somebody) => somebody.AllBelow<MeshModel>().TrueForAll(static model => model.Gone.IsEmpty);

    private static Host Start(Clock clock, string? folder = null, MemoryDisk? disk = null, Assembly? toys = null, int? seed = 1) =>
        new(new HostOptions { Clock = clock, Seed = seed, DataFolder = folder, Disk = disk ?? new MemoryDisk(), Content = toys is null ? [typeof(Root).Assembly] : [toys, typeof(Root).Assembly] });

    private void Click()
    {
        Host.Pointer.Press();
        Host.Pointer.Release();
        Step(2);
    }

    private List<T> Visible<T>() where T : Graphic
    {
        var found = new List<T>();
        Host.Enter();
        Host.Stage.FindAll(found);
        found.RemoveAll(static graphic => !graphic.IsRunning || graphic.Alpha <= 0);
        return found;
    }
}
