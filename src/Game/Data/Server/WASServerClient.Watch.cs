public partial class WASServerClient
{
    // Seconds.
    private const float CheckTime = 0.2f;
    private const double LongestPause = 30;

    /// <summary>
    /// Network state as last announced through ServerStateChange or set by LoginAgain; OnUpdate
    /// compares against it to notice a change.
    /// </summary>
    private bool _connectNetwork;
    private float _fCheckTimer;
    private double _loginPause;
    private double _nextLogin;

    /// <summary>
    /// Also needs a login, so a device that has a network but no login starts out as false.
    /// </summary>
    protected override void OnStarted() => _connectNetwork = IsConnectNetwork();

    /// <summary>While the game is played: notices when the network comes or goes, and logs in when that is missing.</summary>
    protected override void OnUpdate()
    {
        if (GamePlayManager.Instance is not { IsGamePlay: true })
        {
            return;
        }

        _fCheckTimer += (float)Time.Delta;
        if (_fCheckTimer <= CheckTime)
        {
            return;
        }

        _fCheckTimer = 0;
        var reachable = IsConnectNetworkHardWear();
        // No attempt starts while a request is under way or before the pause set by the last
        // attempt is over.
        if (reachable && !_bLogin && !sendWasPacket && Time.Real >= _nextLogin)
        {
            LoginAgain();
        }

        if (reachable != _connectNetwork)
        {
            _connectNetwork = reachable;
            (_loginPause, _nextLogin) = (0, 0);
            MessageSender.Instance.ServerStateChange(reachable);
        }
    }

    /// <summary>The first attempts follow quickly, later ones wait longer and longer.</summary>
    private void LoginAgain()
    {
        // Takes the pause left by the attempt before, so successive gaps are at least 0, 1, 2, 4,
        // 8, 16 and then 30 seconds.
        _nextLogin = Time.Real + _loginPause;
        _loginPause = Math.Clamp(_loginPause * 2, 1, LongestPause);
        // Set here so that the comparison in OnUpdate finds no change right afterwards, which
        // would wipe the pause and announce the state twice.
        _connectNetwork = true;
        ServerLogin(OnLoginInPlay);
        MessageSender.Instance.ServerStateChange(true);
    }

    private void OnLoginInPlay()
    {
        (_loginPause, _nextLogin) = (0, 0);
        ShopManager.Instance.SubscriptionInfoInit();
        MessageSender.Instance.ServerStateChange(_connectNetwork);
        AttendanceController.Instance.InitAttendanceData();
    }
}
