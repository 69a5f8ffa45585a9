using System.Security.Cryptography;

/// <summary>
/// A profile on this device stands in for the account of a games service. It signs in by itself; only after a log-out the player is asked once,
/// or the game that was just left would be back at the next start.
/// </summary>
public sealed class Platform_AOS : IPlatform
{
    private const string ProfileKey = "ProfileId";
    private const string LeftKey = "ProfileLeft";
    private const int _guestValue = 1;
    private const string Name = "Lamp";
    private const int IdLength = 32;

    private bool _signedIn;
    private string? _id;

    private static SettingsStore Settings => Host.Current.Stores.Plain;

    /// <summary>Notices every wrong character: one of them would make the player somebody else.</summary>
    private static SettingsStore Sealed => Host.Current.Stores.Protected;

    public string Id() => _signedIn ? _id ?? "" : "";

    public string LegacyId() => "";

    public string NickName() => _signedIn ? Name : "";

    public bool IsLogin() => _signedIn;

    /// <summary>The profile's id lies in a file of its own, too: should the settings ever be lost, the game server still knows the player by it and has a copy of the save.</summary>
    public void Init()
    {
        var file = Host.Current.Options.DataFolder is { } folder ? Path.Combine(folder, "profile") : null;
        var written = "";
        Try(() => written = File.Exists(file) ? File.ReadAllText(file).Trim() : "");
        // Early games kept it among the plain settings.
        _id ??= Sound(Sealed.Get(ProfileKey, "")) ?? Sound(Settings.Get(ProfileKey, "")) ?? Sound(written) ?? RandomNumberGenerator.GetHexString(IdLength, lowercase: true);
        Sealed.Set(ProfileKey, _id);
        Settings.Delete(ProfileKey);
        if (file is not null && written != _id)
        {
            Try(() =>
            {
                FileRights.Prepare(file);
                File.WriteAllText(file, _id);
            });
        }

        static void Try(Action work)
        {
            try
            {
                work();
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
            {
                Log.Warn($"The profile has no file of its own: {failure.Message}");
            }
        }
    }

    public void Login(Action<bool>? onReturnCallback, bool force)
    {
        if (!force && Settings.Get(DefsString.guestGPGSKey, -1) == _guestValue)
        {
            onReturnCallback?.Invoke(false);
        }
        else if (_signedIn || force || !Settings.Get(LeftKey, false))
        {
            SignIn(onReturnCallback);
        }
        else
        {
            Ask(onReturnCallback);
        }
    }

    public void Logout(Action<bool>? onReturnCallback)
    {
        _signedIn = false;
        Settings.Delete(DefsString.guestGPGSKey);
        Settings.Set(LeftKey, true);
        onReturnCallback?.Invoke(true);
    }

    /// <summary>The profile has no storage beside this device: the game server keeps the copies.</summary>
    public void Save(Action<bool>? onReturnCallback) => onReturnCallback?.Invoke(false);

    /// <inheritdoc cref="Save"/>
    public void Load(Action<bool>? onReturnCallback) => onReturnCallback?.Invoke(false);

    private static string? Sound(string id) => id.Length == IdLength && id.All(char.IsAsciiHexDigitLower) ? id : null;

    private void SignIn(Action<bool>? onReturnCallback)
    {
        Init();
        _signedIn = true;
        Settings.Delete(LeftKey);
        onReturnCallback?.Invoke(true);
    }

    private void Ask(Action<bool>? onReturnCallback)
    {
        var texts = Localization.Instance;
        UIManager.Instance.Show(E_UIType.CommonPopUpUI, new UI.UIParamCommonData(
            texts.GetLocalText("local_profile_title"),
            texts.GetLocalText("local_profile_desc"),
            false,
            texts.GetLocalText("local_profile_continue"),
            texts.GetLocalText("local_profile_guest"),
            () => SignIn(onReturnCallback),
            () =>
            {
                Settings.Set(DefsString.guestGPGSKey, _guestValue);
                Host.Current.Stores.Flush();
                onReturnCallback?.Invoke(false);
            }));
    }
}
