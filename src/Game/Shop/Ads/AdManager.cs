using Brambleworks;

/// <summary>Advertisements for a reward. None is ever shown: every request ends like one that the player closed.</summary>
public class AdManager : SingletonMB<AdManager>
{
    public bool Initialized { get; private set; }

    /// <summary>The player has a say in personal advertisements.</summary>
    public bool IsGDPRUser => Initialized;

    public bool IsShowingAD => false;

    /// <summary>Somebody who asks can get a reward. Screens without it offer nothing for watching.</summary>
    public bool HasReward => false;

    public void Init() => Initialized = true;

    public void SetUserConsent(bool consent) { }

    public void ShowRewardedVideoAd(AdType adType, Action<AdResult>? result) => result?.Invoke(new AdResult(AdResultType.CANCEL));
}
