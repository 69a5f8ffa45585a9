/// <summary>The save's copy on the server: putting it there, and taking it back.</summary>
public partial class OptionUI
{
    public void OnClickSave()
    {
        if (UIManager.Instance.CheckNetwork())
        {
            Ask("local_option_save_title", Text("local_option_save_desc"), () =>
            {
                // The options close before the upload starts, and its result comes as a message of
                // its own. The callback is static and needs nothing from this screen.
                UIManager.Instance.Close(uiType, true);
                WASServerClient.Instance.UpdateUserInfo(static success =>
                    UIManager.Instance.Tell("local_option_save_title", success ? "local_option_save_complete_success" : "local_option_save_complete_fail", null));
            });
        }
    }

    public void OnClickLoad()
    {
        if (!UIManager.Instance.CheckNetwork())
        {
            return;
        }

        // The question carries the time of the last copy, so the player can judge how old the save
        // is that will replace this one.
        Ask("local_option_load_title", $"{Text("local_option_load_desc")}\n{LastSaved()}", () =>
        {
            // Nothing may change while the save is replaced.
            GamePlayManager.Instance.EndGame();
            UIManager.Instance.Close(uiType, true);
            WASServerClient.Instance.GetUserInfo(static success =>
            {
                if (success)
                {
                    // The restart is handed to the message as its action, not called here.
                    UIManager.Instance.Tell("local_option_load_title", "local_option_load_success", Main.Instance.RestartGame);
                    return;
                }

                // EndGame has already stopped the game, so a failed download must start it again
                // before the player is told.
                GamePlayManager.Instance.StartGame();
                UIManager.Instance.Tell("local_option_load_title", "local_option_load_fail", null);
            });
        });
    }

    /// <summary>Nothing when this save was never copied.</summary>
    internal static string LastSaved()
    {
        var time = LocalUserInfo.Instance.User.lastSaveServerTime;
        // A time of 0 gives an empty text, and the question is then just its description.
        return time > 0 ? $"({Text("local_option_lastsave_time")} : {GameTimer.Instance.GetLocalTimeText(time)})\n" : "";
    }
}
