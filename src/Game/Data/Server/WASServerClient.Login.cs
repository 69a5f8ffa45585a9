public partial class WASServerClient
{
    private const int TakeServerCopy = 1;
    private const int Banned = 2;

    private bool _toldOutage;

    public void ServerLogin(Action? onCallback) => Run(coServerLogin(onCallback, false));

    /// <summary>Logs in when that is still to be done. Without the network the game goes on with the device's clock and save.</summary>
    /// <param name="onCallback">Called when the player may go on: after a login, or without the network. Never after a login that failed.</param>
    /// <param name="bLoadData">The server's copy replaces the save on this device.</param>
    public IEnumerable<Wait> coServerLogin(Action? onCallback, bool bLoadData)
    {
        if (_bLogin)
        {
            onCallback?.Invoke();
            yield break;
        }

        if (IsConnectNetworkHardWear())
        {
            foreach (var wait in _ConnectServer(bLoadData, onCallback))
            {
                yield return wait;
            }

            yield break;
        }

        if (LocalUserInfo.Instance.User.server_state == Banned)
        {
            ShowBan();
            yield return Next.While(static () => true);
        }

        GameTimer.Instance.StartLocalTime();
        onCallback?.Invoke();
    }

    private static void ShowBan() => UIManager.Instance.Tell("local_server_banuser_title", "local_server_banuser_desc", App.Quit);

    private IEnumerable<Wait> _ConnectServer(bool bLoadData, Action? onCallback)
    {
        var save = LocalUserInfo.Instance;
        var platform = PlatformManager.Instance;
        save.ActiveAttendance = false;
        var request = new LoginRequest
        {
            platformuserid = save.User.platformuserid,
            legacyid = platform.LegacyID,
            guestyn = platform.IsLogin() ? 0 : 1,
            country = BRWSDKManager.GetDeviceISO() ?? "",
            change_platformId = platform.changePlatformId ? 1u : 0,
        };
        platform.changePlatformId = false;

        var (answered, state, gotTime) = (false, 0, false);
        SendWasPacket(ServerAPI.Login, request, OnLogin, OnError);
        yield return Next.While(() => !answered && sendWasPacket);
        if (state == Banned)
        {
            yield return Next.While(static () => true);
        }

        if (!gotTime)
        {
            GameTimer.Instance.StartLocalTime();
        }

        void OnLogin(Parsed reply)
        {
            answered = true;
            gotTime = reply["server_time"].Exists;
            state = reply["user"]["state"].Int();
            LoggedIn(reply, state, bLoadData, onCallback);
        }

        bool OnError(Parsed? reply)
        {
            answered = true;
            // Told once for each outage, not at every attempt.
            var told = _toldOutage;
            _toldOutage = reply is not null || told;
            return told;
        }
    }

    private void LoggedIn(Parsed reply, int state, bool bLoadData, Action? onCallback)
    {
        var save = LocalUserInfo.Instance;
        if (!reply["account"].TryRead<Account_Respone>(out var account) || account!.guid.Length == 0 || !reply["user"].IsObject)
        {
            Log.Error("The answer to the login names no account");
            return;
        }

        save.ActiveAttendance = reply["attendance_event"].Bool(save.ActiveAttendance);
        LogManager.SimpleEvent(AttributionLogToken.LOGIN, AnalyticsLogToken.LOGIN);
        if (state == Banned)
        {
            save.SetAccountData(account, state);
            ShowBan();
            return;
        }

        var copy = reply["user"]["udata"].Text();
        var takeCopy = (state == TakeServerCopy || bLoadData || account.guid != save.User.guid) && copy is not ("" or "{}");
        var playing = GamePlayManager.Instance is { IsGamePlay: true };
        if (takeCopy && playing)
        {
            // The controllers hold the old records and the wallet the old money: they must not be written over the copy.
            GamePlayManager.Instance.EndGame();
        }

        // The account is stored after its save: otherwise a copy that failed would not be tried again, and the wrong save would take its place on the server.
        if (takeCopy && !save.SetLocalStringData(copy))
        {
            if (playing)
            {
                GamePlayManager.Instance.StartGame();
            }

            return;
        }

        save.SetAccountData(account, state);
        _sessionId = reply["session_id"].Text(_sessionId);
        if (takeCopy && playing)
        {
            UIManager.Instance.Show(E_UIType.LoadingUI, onOpenEnd: static _ => Main.Instance.RestartGame());
            return;
        }

        if (GameTimer.Instance.IsSyncTimeServer)
        {
            save.FollowClock(GameTimer.Instance.CurrentTime);
        }

        if (save.User.firstLoginTime == 0)
        {
            save.User.firstLoginTime = GameTimer.Instance.CurrentTime;
        }

        GameTimer.Instance.CheckNewDay();
        _bLogin = true;
        _toldOutage = false;
        onCallback?.Invoke();
    }
}
