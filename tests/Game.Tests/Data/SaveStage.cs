namespace Tindra.Tests;

/// <summary>A run with the shipped tables and a player's save, and nothing else of the game.</summary>
public sealed class SaveStage : IDisposable
{
    private readonly EmptyStage _stage;

    public SaveStage(string? folder = null, MemoryDisk? disk = null)
    {
        _stage = new EmptyStage(data: folder, disk: disk);
        _stage.Add(new CSVDataManager());
        _stage.Add(new MessageManager());
        _stage.Add(new WASServerClient());
        Timer = _stage.Add(new GameTimer());
        Play = _stage.Add(new GamePlayManager());
        Save = _stage.Add(new LocalUserInfo());
    }

    public LocalUserInfo Save { get; }

    public GameTimer Timer { get; }

    public GamePlayManager Play { get; }

    public Host Host => _stage.Host;

    public SettingsStore Store => Host.Stores.Protected;

    public string this[string section] => Store.Get(LocalUserInfo.HEAD_TYPE + section, "");

    /// <summary>A new player, as after the first start, unless the disk knows one.</summary>
    public SaveStage Begin()
    {
        Save.LoadUserInfoInit();
        if (Save.IsFirstLoginUser())
        {
            Save.FirstUserSetting();
        }

        Save.SaveAllData();
        return this;
    }

    public T Add<T>(T part) where T : Component => _stage.Add(part);

    public void Step(int frames = 1, double seconds = 1 / 60.0) => _stage.Step(frames, seconds);

    public void Dispose() => _stage.Dispose();
}
