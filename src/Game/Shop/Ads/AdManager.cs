using Brambleworks;
using Message;
using UI;

/// <summary>
/// The one way to whatever is given for watching something. Every accepted request is answered once. Whoever has a ticket watches nothing;
/// while no advertisement is ready, the player hears a tip instead, which pays the same.
/// </summary>
public class AdManager : SingletonMB<AdManager>
{
    // Failures in a row after which the pause before the next try no longer doubles.
    private const int LongestPause = 6;

    private Action<AdResult>? _result;
    private Routine? _retry;
    private int _retryAttempt;
    private AdService _service = new LocalAdService();

    internal AdService Service
    {
        get => _service;
        set
        {
            Forget();
            _service = value;
            Listen();
        }
    }

    public bool Initialized { get; private set; }

    /// <summary>The player has a say in personal advertisements.</summary>
    public bool IsGDPRUser { get; private set; }

    /// <summary>An advertisement is on the screen; tips are none.</summary>
    public bool IsShowingAD { get; private set; }

    /// <summary>Somebody is watching or listening, and will be paid for it: what was promised has to stay.</summary>
    public bool IsAsked => _result is not null;

    /// <summary>At every start of the game, also after a restart, which drops all subscriptions. Whoever asked before has gone.</summary>
    public void Init()
    {
        _result = null;
        MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ServerStateChange, _OnServerStateChange);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ServerStateChange, _OnServerStateChange);
        if (_service.IsInitialized)
        {
            LoadIfNone();
        }
        else
        {
            _service.Initialize();
        }
    }

    public void SetUserConsent(bool consent) => _service.SetConsent(consent);

    /// <summary>On a button that pays for a tip: the sign of the tip, or of the tickets that skip it, with how many are left.</summary>
    public static void ShowWay(SceneObject tip, SceneObject ticket, Label left)
    {
        var tickets = InventoryController.Instance.GetShopItem(ShopManager.Instance.subscribeItemId)?.Count ?? 0;
        (tip.Active, ticket.Active, left.Text) = (tickets == 0, tickets > 0, $"{tickets}");
    }

    /// <param name="adType">Where it is offered.</param>
    /// <param name="result">Called once, maybe before this returns. While another request is open, this one is dropped and nobody is called.</param>
    public void ShowRewardedVideoAd(AdType adType, Action<AdResult>? result)
    {
        if (_result is not null)
        {
            return;
        }

        _result = result ?? (static _ => { });
        var (bag, ticket) = (InventoryController.Instance, ShopManager.Instance.subscribeItemId);
        if (bag.IsHaveItem(ticket))
        {
            LogManager.SimpleEvent(AttributionLogToken.USED_ADS_TICKET, AnalyticsLogToken.USED_ADS_TICKET);
            bag.RemoveItem(ticket, 1);
            _SendResult(AdResultType.SUCCESS_REWARD);
        }
        else if (!WASServerClient.Instance.IsConnectNetwork())
        {
            _SendResult(AdResultType.FAIL_NETWORK);
        }
        else if (!Initialized || !_service.IsReady)
        {
            _ShowReplaceAd();
        }
        else
        {
            UIManager.Instance.Show(E_UIType.LoadingUI);
            Mute(true);
            _service.Show();
        }
    }

    protected override void OnCreated() => Listen();

    protected override void OnDestroyed()
    {
        Forget();
        base.OnDestroyed();
    }

    private void Listen()
    {
        _service.Initialized += OnInitialized;
        _service.Loaded += OnLoaded;
        _service.LoadFailed += OnLoadFailed;
        _service.DisplayFailed += OnDisplayFailed;
        _service.Rewarded += OnRewarded;
        _service.Hidden += OnHidden;
    }

    private void Forget()
    {
        _service.Initialized -= OnInitialized;
        _service.Loaded -= OnLoaded;
        _service.LoadFailed -= OnLoadFailed;
        _service.DisplayFailed -= OnDisplayFailed;
        _service.Rewarded -= OnRewarded;
        _service.Hidden -= OnHidden;
    }

    private void _SendResult(AdResultType type)
    {
        if (UIManager.Instance.IsOpen(E_UIType.LoadingUI))
        {
            UIManager.Instance.Close(E_UIType.LoadingUI);
        }

        if (_result is not { } answer)
        {
            return;
        }

        try
        {
            if (type == AdResultType.SUCCESS_REWARD)
            {
                LocalUserInfo.Instance.AddPoint(CSVDataManager.Instance.constantData.point_reward_added_point_by_ads);
            }

            answer(new AdResult(type));
        }
        finally
        {
            // Also when the one who asked has failed: others want to ask again.
            _result = null;
        }
    }

    private void _ShowReplaceAd()
    {
        LogManager.SimpleEvent(AttributionLogToken.ADS_GUIDE_TRY, AnalyticsLogToken.ADS_GUIDE_TRY);
        UIManager.Instance.Show(E_UIType.GuidePopUpUI, new UIParamGuideData(() =>
        {
            LogManager.SimpleEvent(AttributionLogToken.ADS_GUIDE_SUCCESS, AnalyticsLogToken.ADS_GUIDE_SUCCESS);
            _SendResult(AdResultType.SUCCESS_REWARD);
        }));
    }

    private void Mute(bool mute)
    {
        IsShowingAD = mute;
        SoundManager.Instance.MuteAllSamples(mute);
    }

    private void LoadIfNone()
    {
        if (!_service.IsReady)
        {
            _service.Load();
        }
    }

    private void End(AdResultType type)
    {
        try
        {
            _SendResult(type);
        }
        finally
        {
            Mute(false);
        }
    }

    private void OnInitialized(bool hasConsentRules)
    {
        (Initialized, IsGDPRUser) = (true, hasConsentRules);
        _service.Load();
    }

    private void OnLoaded()
    {
        _retryAttempt = 0;
        _retry?.Stop();
    }

    private void OnLoadFailed()
    {
        LogManager.AnalyticsSimpleEvent("Failed_Load_Ad");
        _retryAttempt++;
        _retry?.Stop();
        _retry = After(1 << Math.Min(LongestPause, _retryAttempt), _service.Load);
    }

    private void OnDisplayFailed()
    {
        LogManager.AnalyticsSimpleEvent("Failed_Display_Ad");
        _service.Load();
        End(AdResultType.CANCEL);
    }

    private void OnHidden()
    {
        _service.Load();
        End(AdResultType.CANCEL);
    }

    private void OnRewarded() => End(AdResultType.SUCCESS_REWARD);

    private void _OnServerStateChange(IMessage message)
    {
        if (Initialized && message is ServerStateChange { bConnectNetwork: true })
        {
            LoadIfNone();
        }
    }
}
