using UI;

/// <summary>The world could not be built from the save. The player may leave, or try the server's copy; the save itself stays either way.</summary>
internal static class FailedStart
{
    /// <summary>Set while a copy has taken the place of a save that would not start. The save lies in the backup.</summary>
    private const string HasTakenCopy = "copyTaken";

    private static SettingsStore Notes => Host.Current.Stores.Plain;

    public static void Tell()
    {
        var isCopy = Notes.Get(HasTakenCopy, 0) != 0;
        if (isCopy)
        {
            // The save was not to blame: it comes back, and a later version finds all of it.
            LocalUserInfo.Instance.TakeBackup();
            Forget();
        }

        if (isCopy || !WASServerClient.Instance.IsConnectServerAble() || LocalUserInfo.Instance.User.lastSaveServerTime <= 0)
        {
            UIManager.Instance.Tell("local_start_failed_title", "local_start_failed_desc", App.Quit);
            return;
        }

        var texts = Localization.Instance;
        var question = $"{texts.GetLocalText("local_start_failed_copy")}\n{OptionUI.LastSaved()}";
        UIManager.Instance.Show(E_UIType.CommonPopUpUI, new UIParamCommonData(
            texts.GetLocalText("local_start_failed_title"), question, false, texts.GetLocalText("local_option_load_title"), texts.GetLocalText("local_game_exit_title"), TakeCopy, App.Quit));
    }

    /// <summary>The game has started, or the save is back.</summary>
    public static void Forget()
    {
        if (Notes.Get(HasTakenCopy, 0) != 0)
        {
            Notes.Set(HasTakenCopy, 0);
        }
    }

    private static void TakeCopy() => WASServerClient.Instance.GetUserInfo(static success =>
    {
        if (!success)
        {
            UIManager.Instance.Tell("local_option_load_title", "local_option_load_fail", App.Quit);
            return;
        }

        var save = LocalUserInfo.Instance;
        save.KeepBackup();
        Notes.Set(HasTakenCopy, 1);
        save.IsHeld = false;
        UIManager.Instance.Tell("local_option_load_title", "local_option_load_success", Main.Instance.RestartGame);
    });
}
