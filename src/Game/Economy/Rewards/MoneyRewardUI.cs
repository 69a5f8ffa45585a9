/// <summary>A popup that pays a reward of the wallet. Whoever has a ticket for it needs not watch anything.</summary>
public abstract partial class MoneyRewardUI : UIBase
{
    internal Label _adItemAmountText = null!;

    /// <summary>Shown with a ticket.</summary>
    internal SceneObject _adItemObj = null!;

    /// <summary>Shown without one.</summary>
    internal SceneObject _adFreeObj = null!;

    public override void Init() { }

    public override void Remove() { }

    protected void ShowTicket() => AdManager.ShowWay(_adFreeObj, _adItemObj, _adItemAmountText);

    /// <summary>Watches something for the reward.</summary>
    /// <param name="adType">Where it was offered.</param>
    /// <param name="tried">Its milestone, in both services.</param>
    /// <param name="succeeded">The same for the end.</param>
    /// <param name="result">Whether it was watched to the end.</param>
    protected static void Watch(AdType adType, (string Token, string Name) tried, (string Token, string Name) succeeded, Action<bool> result)
    {
        LogManager.SimpleEvent(tried.Token, tried.Name);
        AdManager.Instance.ShowRewardedVideoAd(adType, end =>
        {
            var watched = end.resultType == AdResultType.SUCCESS_REWARD;
            if (watched)
            {
                LogManager.SimpleEvent(succeeded.Token, succeeded.Name);
            }

            result(watched);
        });
    }
}
