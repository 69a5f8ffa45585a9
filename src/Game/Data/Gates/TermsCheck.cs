/// <summary>Brings the texts and the ads to life, and shows the terms to whoever has to agree and has not yet.</summary>
public class TermsCheck : BTSProcessor
{
    /// <summary>Seconds that the start waits for the ads.</summary>
    private const double AdsTime = 5;

    public override IEnumerable<Wait> Execute()
    {
        Localization.Instance.Init();
        _loadingUI?.UpdateLoading(0.2f);
        LogManager.SimpleEvent(AttributionLogToken.ADS_INIT_START, AnalyticsLogToken.ADS_INIT_START);
        var ads = AdManager.Instance;
        ads?.Init();
        yield return Next.Frame;

        var end = Time.Real + AdsTime;
        // Without an ad manager the loop ends at once. Otherwise it runs until the ads are ready
        // or the time is up.
        while (ads is { Initialized: false } && Time.Real < end)
        {
            yield return Next.Frame;
        }

        bool asksForConsent;
        if (ads is { Initialized: true })
        {
            LogManager.SimpleEvent(AttributionLogToken.ADS_INIT_DONE, AnalyticsLogToken.ADS_INIT_DONE);
            asksForConsent = ads.IsGDPRUser;
        }
        else
        {
            // Without ready ads the device decides: either the consent region or a country on the
            // terms list is enough to ask.
            asksForConsent = BRWSDKManager.CheckGDPRUser() || BRWSDKManager.CheckTermsCountry();
        }

        if (LocalUserInfo.Instance.isTerms || !asksForConsent)
        {
            Leave();
            yield break;
        }

        LogManager.SimpleEvent(AttributionLogToken.TERM_START, AnalyticsLogToken.TERM_START);
        // Execute ends here without Leave. The boot goes on only when the window starts to close
        // and Agreed runs.
        UIManager.Instance.Show(E_UIType.TermsPopupUI, onCloseStart: _ => Agreed());
    }

    public override void Leave()
    {
        _loadingUI?.UpdateLoading(0.3f);
        _OnCompleteProcessor();
    }

    private void Agreed()
    {
        // Asked again here, because the ads may have become ready while the terms were open.
        // Consent is passed on only for users whom the ads place under GDPR.
        if (AdManager.Instance is { Initialized: true, IsGDPRUser: true } ads)
        {
            ads.SetUserConsent(true);
        }

        LogManager.SimpleEvent(AttributionLogToken.TERM_DONE, AnalyticsLogToken.TERM_DONE);
        Leave();
    }
}
