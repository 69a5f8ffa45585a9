/// <summary>The player's account on the platform that the game runs on.</summary>
public partial class PlatformManager
{
    /// <summary>What a platform says when it does not know the player.</summary>
    internal static readonly string[] NoIds = ["Unavailable Player Identification", "UnknownID"];

    private IPlatform? _currentPlatform;

    public static PlatformManager Instance => Host.Current.Own<PlatformManager>();

    /// <summary>The next login moves the platform account to this player. Said once.</summary>
    public bool changePlatformId { get; set; }

    public IPlatform Platform
    {
        get => _currentPlatform ??= new Platform_AOS();
        internal set => _currentPlatform = value;
    }

    public string ID => Platform.Id();

    public string LegacyID => Platform.LegacyId();

    public string NickName => Platform.NickName();

    public void Init() => Platform.Init();

    public bool IsLogin() => Platform.IsLogin();

    public void Login(Action<bool>? onReturnCallback, bool force) => Platform.Login(onReturnCallback, force);

    public void Logout(Action<bool>? onReturnCallback) => Platform.Logout(onReturnCallback);

    public void Save(Action<bool>? onReturnCallback) => Platform.Save(onReturnCallback);

    public void Load(Action<bool>? onReturnCallback) => Platform.Load(onReturnCallback);

    /// <summary>The game keeps no boards.</summary>
    public void ShowLeaderBoard() { }

    /// <inheritdoc cref="ShowLeaderBoard"/>
    public void ShowAchivement() { }
}
