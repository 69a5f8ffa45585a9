/// <summary>The games service of the other phones. The profile of this device stands in for its player, a setting for its cloud.</summary>
public sealed class Platform_IOS : IPlatform
{
    public const string ICLOUD_KEY = "StillwaterDataSaveKey";

    private readonly Platform_AOS _localUser = new();

    private static SettingsStore Cloud => Host.Current.Stores.Plain;

    public string Id() => PlatformManager.NoIds.Contains(_localUser.Id()) ? "" : _localUser.Id();

    public string LegacyId() => Id();

    public string NickName() => _localUser.NickName();

    public void Init() { }

    public bool IsLogin() => _localUser.IsLogin();

    /// <summary>This service does not know guests.</summary>
    public void Login(Action<bool>? onReturnCallback, bool force) => _localUser.Login(onReturnCallback, true);

    /// <summary>Players leave in the settings of their phone.</summary>
    public void Logout(Action<bool>? onReturnCallback) { }

    /// <summary>The cloud does not say when it is done.</summary>
    public void Save(Action<bool>? onReturnCallback) => Cloud.Set(ICLOUD_KEY, LocalUserInfo.Instance.GetLocalStringData());

    /// <param name="onReturnCallback">Whether there was a save.</param>
    public void Load(Action<bool>? onReturnCallback)
    {
        var loaded = LocalUserInfo.Instance.SetLocalStringData(Cloud.Get(ICLOUD_KEY, ""));
        onReturnCallback?.Invoke(loaded);
    }
}
