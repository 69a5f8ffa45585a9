/// <summary>Nobody advertises here. It is there at once and never has anything to show, so the game gives its own tips instead.</summary>
public sealed class LocalAdService : AdService
{
    public override bool IsReady => false;

    public override void Initialize() => ReportInitialized(hasConsentRules: BRWSDKManager.CheckGDPRUser() || BRWSDKManager.CheckTermsCountry());

    public override void Load() { }

    public override void Show() { }

    public override void SetConsent(bool consent) { }
}
