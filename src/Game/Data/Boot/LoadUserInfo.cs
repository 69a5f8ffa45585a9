/// <summary>The boot step that loads the save, ties it to the player's platform account and logs in to the server, whose copy may replace it.</summary>
public class LoadUserInfo : BTSProcessor
{
    private LocalUserInfo _localUserInfo = null!;

    public override void Enter(Action onComplete)
    {
        _localUserInfo ??= LocalUserInfo.Instance;
        base.Enter(onComplete);
    }

    public override IEnumerable<Wait> Execute()
    {
        yield return Next.Frame;
        LogManager.AttributionSimpleEvent(AttributionLogToken.USER_LOAD_START);
        LogManager.AnalyticsSimpleEvent(AnalyticsLogToken.USER_LOAD_START);
        _localUserInfo.LoadUserInfoInit();
        _loadingUI?.UpdateLoading(0.75f);
        var isNew = _localUserInfo.User.first_login == 0;
        // Somebody who left before the first game has lost none.
        _localUserInfo.WasDamaged &= !isNew || _localUserInfo.User.guid.Length == 0;
        TakePlatformId(isNew);
        _loadingUI?.UpdateLoading(0.8f);
        var isOwn = _CheckComparePlatformId();
        _loadingUI?.UpdateLoading(0.82f);
        yield return Run(WASServerClient.Instance.coServerLogin(null, isNew || !isOwn));
        yield return Next.Frame;
        _loadingUI?.UpdateLoading(0.84f);
        if (_localUserInfo.WasDamaged)
        {
            yield return Run(TellDamage());
        }

        if (_localUserInfo.User.first_login == 0)
        {
            _localUserInfo.FirstUserSetting();
        }
        else if (_localUserInfo.User.firstLoginTime == 0)
        {
            _localUserInfo.User.firstLoginTime = GameTimer.Instance.CurrentTime;
            _localUserInfo.SaveLocalUserData();
        }

        LogManager.AttributionSimpleEvent(AttributionLogToken.USER_LOAD_DONE);
        LogManager.AnalyticsSimpleEvent(AnalyticsLogToken.USER_LOAD_DONE);
        Leave();
    }

    public override void Leave()
    {
        _loadingUI?.UpdateLoading(0.9f);
        _OnCompleteProcessor();
    }

    /// <summary>Takes the server's copy of the save, if it has one, and ends when the answer has been handled.</summary>
    public static IEnumerable<Wait> _LoadServerData()
    {
        var isHandled = false;
        WASServerClient.Instance.GetUserInfo(_ => isHandled = true);
        while (!isHandled)
        {
            yield return Next.Frame;
        }
    }

    /// <summary>Whoever finds less than there was wants to know why, before anything new is built on it.</summary>
    private IEnumerable<Wait> TellDamage()
    {
        var (read, played) = (false, _localUserInfo.User.first_login != 0);
        UIManager.Instance.Tell(
            "local_save_damaged_title",
            played ? "local_save_damaged_desc" : "local_save_damaged_new",
            () => read = true,
            played ? GameTimer.Instance.GetLocalTimeText(_localUserInfo.User.lastUpdate) : "");
        yield return Next.While(() => !read);
        _localUserInfo.WasDamaged = false;
    }

    private void TakePlatformId(bool isNew)
    {
        var user = _localUserInfo.User;
        var platform = PlatformManager.Instance;
        if (!isNew)
        {
            // Old saves hold it in place of an id.
            if (PlatformManager.NoIds.Contains(user.platformuserid))
            {
                user.platformuserid = "";
            }
        }
        else if (platform.IsLogin() && user.platformuserid.Length == 0)
        {
            user.platformuserid = platform.ID;
            user.nickName = platform.NickName;
            _localUserInfo.SaveLocalUserData();
        }
    }

    /// <summary>False when the save was somebody else's. A backup of it stays; the player goes on with a new one until the server's copy arrives.</summary>
    private bool _CheckComparePlatformId()
    {
        var platform = PlatformManager.Instance;
        if (!platform.IsLogin() || platform.ID.Length == 0 || _localUserInfo.User.platformuserid == platform.ID)
        {
            return true;
        }

        if (_localUserInfo.User.platformuserid.Length == 0)
        {
            _localUserInfo.User.platformuserid = platform.ID;
            _localUserInfo.SaveLocalUserData();
            return true;
        }

        WASServerClient.Instance.ServerLogout();
        _localUserInfo.KeepBackup();
        _localUserInfo.DeleteAll();
        _localUserInfo.LoadUserInfoInit();
        _localUserInfo.User.platformuserid = platform.ID;
        _localUserInfo.User.nickName = platform.NickName;
        return false;
    }
}
