using UI;

/// <summary>Signing in and out of the games service, which keeps the player across devices.</summary>
public partial class OptionUI
{
    internal Button logInButton = null!;
    internal Button logOutButton = null!;

    public void OnClickLoginGPGS()
    {
        if (!UIManager.Instance.CheckNetwork())
        {
            return;
        }

        UIManager.Instance.ShowLoadingIndicator(true);
        PlatformManager.Instance.Login(static signedIn =>
        {
            if (!signedIn)
            {
                UIManager.Instance.ShowLoadingIndicator(false);
                return;
            }

            var request = new BaseRequest { platformuserid = PlatformManager.Instance.ID, legacyid = PlatformManager.Instance.LegacyID };
            WASServerClient.Instance.SendWasPacket(ServerAPI.USER_GET_PLATFORM, request, OnPlatformUser, static _ =>
            {
                PlatformManager.Instance.Logout(static _ => UIManager.Instance.ShowLoadingIndicator(false));
                return false;
            });
        }, true);
    }

    public void OnClickLogOutGPGS()
    {
        if (!UIManager.Instance.CheckNetwork())
        {
            return;
        }

        UIManager.Instance.ShowLoadingIndicator(true);
        WASServerClient.Instance.UpdateUserInfo(static saved =>
        {
            UIManager.Instance.ShowLoadingIndicator(false);
            if (saved)
            {
                PlatformManager.Instance.Logout(static _ => Ask("local_link_platform_logout", Text("local_logout_desc"), BeginAnew));
            }
        });
    }

    private static void OnPlatformUser(Parsed reply)
    {
        UIManager.Instance.ShowLoadingIndicator(false);
        if (reply["is_user"].Bool())
        {
            // The service knows a player already: the next login brings that one here.
            Ask("local_link_platform", Text("local_link_platform_desc"), static () =>
            {
                LocalUserInfo.Instance.User.guid = "";
                _SyncPlatform();
            }, static () => PlatformManager.Instance.Logout(null));
            return;
        }

        UIManager.Instance.Tell("local_link_platform", "local_link_platform_desc2", static () =>
        {
            PlatformManager.Instance.changePlatformId = true;
            _SyncPlatform();
        });
    }

    /// <summary>This save belongs to the platform's player from now on.</summary>
    private static void _SyncPlatform()
    {
        Host.Current.Stores.Plain.Delete(DefsString.guestGPGSKey);
        var save = LocalUserInfo.Instance;
        (save.User.platformuserid, save.User.nickName) = (PlatformManager.Instance.ID, PlatformManager.Instance.NickName);
        save.SaveLocalUserData();
        Main.Instance.RestartGame();
    }

    private static void BeginAnew()
    {
        Host.Current.Stores.Protected.DeleteAll();
        LocalUserInfo.Instance.DeleteAll();
        LocalUserInfo.Instance.LoadUserInfoInit();
        Main.Instance.RestartGame();
    }

    private static string Text(string key) => Localization.Instance.GetLocalText(key);

    private static void Ask(string titleKey, string text, Action confirmed, Action? canceled = null) => UIManager.Instance.Show(
        E_UIType.CommonPopUpUI, new UIParamCommonData(Text(titleKey), text, false, Text("local_common_confirm"), Text("local_common_cancel"), confirmed, canceled));

    private void OnServerStateChange(IMessage message) => _UpdateLogInOutButton();

    private void _UpdateLogInOutButton()
    {
        var signedIn = PlatformManager.Instance.IsLogin();
        logOutButton.Object.Active = signedIn;
        logInButton.Object.Active = !signedIn;
    }
}
