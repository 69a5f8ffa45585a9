using DefsValue;
using Tindra.Content.Places;
using Tindra.Server;

namespace Tindra.Measure;

/// <summary>The real game of somebody who has played for weeks: all places are open and sixteen travelers about.</summary>
internal sealed class GrownGame : IDisposable
{
    public const int Travelers = 16;
    public static readonly int Places = PlaceMap.Built.Length;

    private const double Frame = 1 / 60.0;
    private readonly GameServer _server;
    private readonly ManualClock _clock;
    private readonly int _open, _travelers;

    /// <param name="open">So many places are open.</param>
    /// <param name="travelers">So many are about.</param>
    /// <param name="folder">Keeps the save for another start.</param>
    public GrownGame(int? open = null, int travelers = Travelers, string? folder = null)
    {
        (_open, _travelers) = (open ?? Places, travelers);
        _clock = new ManualClock(new DateTime(2030, 6, 1, 12, 0, 0, DateTimeKind.Utc));
        _server = new GameServer(new ServerOptions { Clock = _clock, Folder = folder });
        Host = new Host(new HostOptions { Clock = _clock, Seed = 1, DataFolder = folder, Content = [typeof(Content.Root).Assembly] });
        _server.Join(Host, ServerInfo.OwnServer);
        Host.Stores.Protected.Set(ConstantValue.term_agree, true);
    }

    public Host Host { get; }

    /// <summary>From the start of the program to the title, without the story that new players see.</summary>
    public void Boot()
    {
        Load();
        Main.Instance.isTutorialSkip = true;
        Grow(LocalUserInfo.Instance, _open, _travelers);
        Until(static () => UIManager.Instance.IsActivated(E_UIType.TitleUI));
    }

    /// <summary>From the start of the program until the story of a new player begins.</summary>
    public void BeginStory()
    {
        Load();
        Until(() => Host.Stage.Find<IntroCutScene>() is not null);
    }

    /// <summary>From the title until the player can pan.</summary>
    public void Play()
    {
        if (!UIManager.Instance.IsActivated(E_UIType.TitleUI))
        {
            Boot();
            Wait(2);
        }

        UIManager.Instance.GetUI<TitleUI>(E_UIType.TitleUI)!.OnClickStartGame();
        Until(static () => GamePlayManager.Instance.IsGamePlay);
        Wait(3);
    }

    public void Step(double seconds = Frame)
    {
        _clock.Add(seconds);
        Host.Step(seconds);
    }

    public void Wait(double seconds)
    {
        for (var frame = 0; frame < seconds / Frame; frame++)
        {
            Step();
        }
    }

    public void Dispose()
    {
        Host.Dispose();
        _server.Dispose();
    }

    private void Load()
    {
        Content.Root.Start(Host);
        Until(static () => Main.Instance.Alive() && LocalUserInfo.Instance is { IsLoaded: true });
    }

    private static void Grow(LocalUserInfo save, int places, int travelers)
    {
        for (var place = 1; place <= places; place++)
        {
            save.Travel.TravelAreaList.RemoveAll(area => area.id == place);
            save.Travel.TravelAreaList.Add(new DataObject.LocalTravelAreaData { id = place, isOpen = true, level = 20 });
        }

        foreach (var row in CSVDataManager.Instance.TravelerData.Take(travelers))
        {
            save.SaveLocalTravelerData(row.id, row);
        }

        save.SaveAllData();
    }

    private void Until(Func<bool> condition)
    {
        for (var frame = 0; !condition(); frame++)
        {
            if (frame > 60 * 60)
            {
                throw new InvalidOperationException($"The game did not get ready: {string.Join('\n', Host.Journal.Lines.Select(static line => line.Text))}");
            }

            Step();
        }
    }
}
