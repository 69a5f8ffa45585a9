/// <summary>Asks the server whether this version may play, then signs in to the platform. The start waits ten seconds for that at most.</summary>
public class PlatformLogin : BTSProcessor
{
    // Seconds.
    private const double PushTime = 0.3;
    private const double PlatformTime = 0.5;

    private bool _bCheckLoginTimer;
    private double _fLoginTimer = 10;
    private bool _bLeavePlatform;
    private bool _timeOutLeave;

    public override IEnumerable<Wait> Execute()
    {
        var versionFits = false;
        WASServerClient.Instance.VersionCheck(() => versionFits = true);
        _loadingUI?.UpdateLoading(0.52f);
        while (!versionFits)
        {
            yield return Next.Frame;
        }

        _loadingUI?.UpdateLoading(0.55f);
        PushNotiManager.Instance?.Init();
        yield return Seconds(PushTime);
        LogManager.SimpleEvent(AttributionLogToken.PF_LOGIN_START, AnalyticsLogToken.PF_LOGIN_START);
        _loadingUI?.UpdateLoading(0.6f);
        PlatformManager.Instance.Init();
        yield return Seconds(PlatformTime);
        yield return Next.Frame;
        _bCheckLoginTimer = true;
        PlatformManager.Instance.Login(_AuthenticateCallback, false);
    }

    public override void Leave()
    {
        _loadingUI?.UpdateLoading(0.7f);
        if (!_bLeavePlatform)
        {
            _bCheckLoginTimer = false;
            _bLeavePlatform = true;
            _OnCompleteProcessor();
        }
    }

    protected override void OnAfterUpdate()
    {
        // Only the platform has to hurry. A question to the player waits for the answer: with it the old game comes back, without it a new one begins.
        if (!_bCheckLoginTimer || UIManager.Instance.IsOpen(E_UIType.CommonPopUpUI))
        {
            return;
        }

        _fLoginTimer -= Time.Delta;
        if (_fLoginTimer <= 0)
        {
            _bCheckLoginTimer = false;
            _timeOutLeave = true;
            Leave();
        }
    }

    /// <summary>Whoever signs in after the game went on without it starts anew, with that account.</summary>
    private void _AuthenticateCallback(bool success)
    {
        if (_timeOutLeave && success)
        {
            UIManager.Instance.Show(E_UIType.LoadingUI, onOpenEnd: static _ =>
            {
                LocalUserInfo.Instance.User.platformuserid = PlatformManager.Instance.ID;
                Main.Instance.RestartGame();
            });
            return;
        }

        LogManager.SimpleEvent(AttributionLogToken.PF_LOGIN_DONE, AnalyticsLogToken.PF_LOGIN_DONE);
        if (UIManager.Instance.IsOpen(E_UIType.CommonPopUpUI))
        {
            UIManager.Instance.Close(E_UIType.CommonPopUpUI);
        }

        Leave();
    }
}
