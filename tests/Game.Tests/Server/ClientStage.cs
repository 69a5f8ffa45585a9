using System.Net;
using System.Net.Sockets;
using Tindra.Server;
using UI;

namespace Tindra.Tests;

/// <summary>A player with the connection to a game server, and screens that only write down what they were told.</summary>
public sealed class ClientStage : IDisposable
{
    private readonly SaveStage _stage;

    /// <param name="disk">Where an earlier run has left the player's game.</param>
    public ClientStage(MemoryDisk? disk = null)
    {
        _stage = new SaveStage(disk: disk);
        Client = WASServerClient.Instance;
        _stage.Add(new Main());
        _stage.Add(new ServerInfo());
        _stage.Add(new Localization());
        _stage.Add(new UIManager { uiCanvas = _stage.Add(new Canvas()).Object });
        Host.Scenes.Add(new SceneObject("sky", new AttendanceController(), new ShopManager(), new MoneyDataController()));
        foreach (var screen in (E_UIType[])[E_UIType.CommonPopUpUI, E_UIType.LoadingUI])
        {
            UIManager.Instance._uiPath[screen] = new UIPath("plain/{0}", "note");
        }

        _stage.Begin();
    }

    public WASServerClient Client { get; }

    /// <summary>Nobody else on this computer uses it now.</summary>
    public static int FreePort()
    {
        using var any = new TcpListener(IPAddress.Loopback, 0);
        any.Start();
        return ((IPEndPoint)any.LocalEndpoint).Port;
    }

    public Host Host => _stage.Host;

    public LocalUserInfo Save => _stage.Save;

    public GamePlayManager Play => _stage.Play;

    /// <summary>What the player was told in questions and notes.</summary>
    public List<string> Told => Host.Own<List<string>>();

    /// <summary>Answers by hand; nothing answers with an error of the server.</summary>
    public void Answer(Func<string, Parsed, string?> server) => Host.Web.Route(ServerInfo.OwnServer, request =>
        server(request.Path, Json.Parse(request.Form?.GetValueOrDefault("params"))) is { } reply ? RoutedReply.Text(reply) : new RoutedReply(500, []));

    public GameServer Join(GameServer server)
    {
        server.Join(Host, ServerInfo.OwnServer);
        return server;
    }

    public bool Login(bool loadData = false)
    {
        var done = false;
        Client.Run(Client.coServerLogin(() => done = true, loadData));
        Step(5);
        return done;
    }

    public T Add<T>(T part) where T : Component => _stage.Add(part);

    public void Step(int frames = 1, double seconds = 1 / 60.0) => _stage.Step(frames, seconds);

    public void Dispose() => _stage.Dispose();

    [Template("plain/note")]
    private static SceneObject Note() => new("Note", new NoteScreen());

    private sealed class NoteScreen : UIBase
    {
        public override void Init() { }

        public override void Remove() { }

        public override void OnOpenStart(UIParam? data)
        {
            if (data is UIParamCommonData question)
            {
                Host.Current.Own<List<string>>().Add(question.Desc);
            }

            base.OnOpenStart(data);
        }
    }
}
