/// <summary>Where advertisements come from: what <see cref="AdManager"/> asks of it, and what it reports. A reward is reported before the end.</summary>
public abstract class AdService
{
    /// <summary>It is ready to be asked; with whether the player has a say in personal advertisements.</summary>
    public event Action<bool>? Initialized;

    public event Action? Loaded;
    public event Action? LoadFailed;
    public event Action? DisplayFailed;
    public event Action? Rewarded;
    public event Action? Hidden;

    public bool IsInitialized { get; private set; }

    /// <summary>One is loaded and can be shown at once.</summary>
    public abstract bool IsReady { get; }

    /// <summary>Ends with <see cref="ReportInitialized"/>, now or later.</summary>
    public abstract void Initialize();

    public abstract void Load();

    public abstract void Show();

    public abstract void SetConsent(bool consent);

    protected void ReportInitialized(bool hasConsentRules)
    {
        IsInitialized = true;
        Initialized?.Invoke(hasConsentRules);
    }

    protected void ReportLoaded() => Loaded?.Invoke();

    protected void ReportLoadFailed() => LoadFailed?.Invoke();

    protected void ReportDisplayFailed() => DisplayFailed?.Invoke();

    protected void ReportRewarded() => Rewarded?.Invoke();

    protected void ReportHidden() => Hidden?.Invoke();
}
