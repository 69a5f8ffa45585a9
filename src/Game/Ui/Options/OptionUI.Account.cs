/*
 * Ties the local save to a platform account and unties it again. Signing in goes from the platform
 * to the server, and OnPlatformUser decides by the reply whether this save is linked at once or
 * the player must choose between two games; both ways end in _SyncPlatform, which saves and
 * restarts. Signing out uploads the save first, then BeginAnew wipes the local data and restarts.
 * The loading indicator covers the waiting, so each way out of a callback has to take it down.
 */
using DataObject;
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
            // The reply goes to OnPlatformUser. If the request fails, the platform is signed out
            // again, so that nobody stays signed in without the server having said whose account
            // it is; the indicator goes when that is done.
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

        Ask("local_link_platform_logout", Text("local_logout_desc"), static () =>
        {
            UIManager.Instance.ShowLoadingIndicator(true);
            // The upload comes before the sign-out because BeginAnew erases the local save. If it
            // fails, the player is told so, stays signed in and keeps everything.
            WASServerClient.Instance.UpdateUserInfo(static saved =>
            {
                UIManager.Instance.ShowLoadingIndicator(false);
                if (saved)
                {
                    PlatformManager.Instance.Logout(static _ => BeginAnew());
                }
                else
                {
                    UIManager.Instance.Tell("local_link_platform_logout", "local_option_save_complete_fail", null);
                }
            });
        });
    }

    /// <summary>
    /// Three cases: the server has no player for this account, it has the one playing here, or it
    /// has another. The first two only inform and then link. The third asks, showing both games,
    /// and a refusal signs the platform out so that this save stays unlinked.
    /// </summary>
    private static void OnPlatformUser(Parsed reply)
    {
        UIManager.Instance.ShowLoadingIndicator(false);
        var known = reply["user"];
        if (!reply["is_user"].Bool())
        {
            UIManager.Instance.Tell("local_link_platform", "local_link_platform_desc2", static () =>
            {
                // Set before _SyncPlatform, which ends in a restart.
                PlatformManager.Instance.changePlatformId = true;
                _SyncPlatform();
            });
        }
        else if (known["guid"].Text() == LocalUserInfo.Instance.User.guid)
        {
            // The profile's player plays here already: no copy may take the place of this game.
            UIManager.Instance.Tell("local_link_platform", "local_link_platform_desc2", _SyncPlatform);
        }
        else
        {
            // The service knows another player: the next login brings that one here.
            Ask("local_link_platform", Text("local_link_platform_desc") + BothGames(known["udata"].Text()), static () =>
            {
                LocalUserInfo.Instance.User.guid = "";
                _SyncPlatform();
            }, static () => PlatformManager.Instance.Logout(null));
        }
    }

    /// <summary>Which is which, for whoever is about to lose one of them.</summary>
    private static string BothGames(string copy)
    {
        var here = LocalUserInfo.Instance;
        // A copy that cannot be read gives no lines at all, and the question is then asked without
        // the comparison.
        return Json.TryRead<CloudDataHelper>(copy, out var there) ? Line("local_link_platform_there", there.BaseCamp, there.User) + Line("local_link_platform_here", here.BaseCamp, here.User) : "";

        // A missing camp counts as level 0 and a missing user as time 0, so a half-filled copy
        // still gets its line.
        static string Line(string key, LocalBaseCampData? camp, User? user) =>
            "\n" + Localization.Instance.GetLocalTextFormat(key, camp?.envLevel ?? 0, GameTimer.Instance.GetLocalTimeText(user?.lastUpdate ?? 0));
    }

    /// <summary>This save belongs to the platform's player from now on.</summary>
    private static void _SyncPlatform()
    {
        Host.Current.Stores.Plain.Delete(DefsString.guestGPGSKey);
        var save = LocalUserInfo.Instance;
        (save.User.platformuserid, save.User.nickName) = (PlatformManager.Instance.ID, PlatformManager.Instance.NickName);
        // The new id and name must be written before the restart.
        save.SaveLocalUserData();
        Main.Instance.RestartGame();
    }

    private static void BeginAnew()
    {
        // The language is set after the wipe, which would otherwise take it along. Then the
        // player's data is deleted and set up afresh, and the restart comes last, when nothing old
        // is left to load.
        Host.Current.Stores.Protected.DeleteAll();
        // Another player, perhaps, but the same reader.
        Host.Current.Stores.Protected.Set(Localization.SAVE_LOCAL_NAME, (int)Current);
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
        // Exactly one of the two buttons shows. It is asked anew on opening, on OnUpdateUI and
        // when the server state changes.
        var signedIn = PlatformManager.Instance.IsLogin();
        logOutButton.Object.Active = signedIn;
        logInButton.Object.Active = !signedIn;
    }
}
