public partial class WASServerClient
{
    // What the server answers to "ver/check".
    private const int VersionCurrent = 0;
    private const int NewerVersion = 1;
    private const int MustUpdate = 2;
    private const int ServerClosed = 3;

    /// <summary>Whoever has asked for an upload in this frame.</summary>
    private readonly List<Action<bool>?> _uploads = [];

    // After the game's own work of the frame, before the save is written.
    protected override int AfterUpdateOrder => 250;

    /// <summary>Calls when the start may go on. It never does for a version that the server has given up.</summary>
    public void VersionCheck(Action? onCallback)
    {
        if (!IsConnectNetworkHardWear())
        {
            onCallback?.Invoke();
            return;
        }

        SendWasPacket(ServerAPI.VERSION_CHECK, new VersionCheck { ver = App.Device.Version }, OnReply, OnError);

        void OnReply(Parsed reply)
        {
            switch (reply["status"].Int(-1))
            {
                case VersionCurrent:
                    onCallback?.Invoke();
                    break;
                case NewerVersion:
                    UIManager.Instance.Tell("local_check_version_title", "local_check_version_desc", onCallback);
                    break;
                case MustUpdate:
                    UIManager.Instance.Tell("local_check_version_title", "local_check_version_desc", static () => App.Open(ServerInfo.Instance.GetMarketURL()));
                    break;
                case ServerClosed:
                    UIManager.Instance.Tell("local_check_server_title", "local_check_server_desc", App.Quit);
                    break;
                case var unknown:
                    UIManager.Instance.Tell("local_server_error_title", "local_server_error_desc", App.Quit, unknown);
                    break;
            }
        }

        bool OnError(Parsed? reply)
        {
            onCallback?.Invoke();
            return false;
        }
    }

    /// <summary>Sends the whole save to the server, once and at the end of the frame: a price, what it has paid for and all that follows are in it together.</summary>
    public void UpdateUserInfo(Action<bool>? onCallback)
    {
        if (!IsConnectServerAble())
        {
            onCallback?.Invoke(false);
            return;
        }

        _uploads.Add(onCallback);
    }

    /// <summary>Takes the server's copy of the save. Nothing changes when it is no save.</summary>
    public void GetUserInfo(Action<bool>? onCallback)
    {
        if (!IsConnectServerAble())
        {
            onCallback?.Invoke(false);
            return;
        }

        SendWasPacket(
            ServerAPI.USER_GET_INFO,
            new UserGetInfo(),
            reply => onCallback?.Invoke(LocalUserInfo.Instance.SetLocalStringData(reply["user"]["udata"].Text())),
            reply => Failed(onCallback));
    }

    protected override void OnAfterUpdate()
    {
        if (_uploads.Count > 0)
        {
            Action<bool>?[] waiting = [.. _uploads];
            _uploads.Clear();
            Upload(success => Array.ForEach(waiting, one => one?.Invoke(success)));
        }
    }

    private static bool Failed(Action<bool>? onCallback)
    {
        onCallback?.Invoke(false);
        return false;
    }

    private void Upload(Action<bool> onCallback)
    {
        var save = LocalUserInfo.Instance;
        if (!save.IsLoaded || save.IsHeld)
        {
            // The game begins anew, without a player, or could not begin.
            onCallback(false);
            return;
        }

        save.User.lastUpdate = GameTimer.Instance.CurrentTime;
        save.SaveAllData();
        SendWasPacket(ServerAPI.USER_UPDATE, new UserUpdate { udata = save.GetLocalStringData() }, OnReply, reply => Failed(onCallback));

        void OnReply(Parsed reply)
        {
            save.User.lastSaveServerTime = GameTimer.Instance.CurrentTime;
            save.SaveLocalUserData();
            onCallback(true);
        }
    }
}
