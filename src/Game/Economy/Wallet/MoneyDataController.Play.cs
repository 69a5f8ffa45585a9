/*
 * Loads the balances from the save and starts, runs and stops the helpers that earn money over
 * time. Init reads the balances and creates the two time rewards, which InitTimeReward starts
 * later; SyncData builds the heart factory. Once registered as a routine, Execute passes time to
 * whichever of them exist. Release takes the factory down and drops the listeners for production
 * changes.
 */
using System.Globalization;

/// <summary>The wallet as a part of the game: what it takes from the save, and what it drives.</summary>
public partial class MoneyDataController
{
    /// <summary>Null before the game is set up.</summary>
    public MoneyTimeReward_Offline? offlineReward { get; private set; }

    /// <inheritdoc cref="offlineReward"/>
    public MoneyTimeReward_GiftGold? giftGold { get; private set; }

    /// <inheritdoc cref="offlineReward"/>
    public HeartProductFactory? HeartFactory { get; private set; }

    /// <summary>
    /// Lives as long as the wallet; SyncData only initializes it, again after each Release.
    /// </summary>
    public HeartBoostingHandler HeartBoosting { get; } = new();

    public void Init()
    {
        // The texts must be whole numbers, or parsing throws. Displayed balances start equal to
        // the real ones, so the counters have nothing to catch up on.
        var user = LocalUserInfo.Instance.User;
        (_gold, _heart) = (BigInteger.Parse(user.gold, CultureInfo.InvariantCulture), BigInteger.Parse(user.heart, CultureInfo.InvariantCulture));
        (_displayGold, _displayHeart) = (_gold, _heart);
        (_freeRuby, _inappRuby, _ticket) = (Number(user.freeCash), Number(user.inappCash), Number(user.ticket));
        offlineReward = new MoneyTimeReward_Offline();
        giftGold = new MoneyTimeReward_GiftGold();

        static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
    }

    public void SyncData()
    {
        // A second call does nothing until Release has set the factory back to null.
        if (HeartFactory is null)
        {
            HeartFactory = new HeartProductFactory();
            HeartFactory.Init();
            HeartBoosting.Init();
        }
    }

    public void Release()
    {
        HeartFactory?.Remove();
        HeartFactory = null;
        giftGold?.Remove();
        (onUpdateGold, onUpdateHeart) = (null, null);
    }

    public SceneObject GetGameObject() => Object;

    /// <summary>When play begins.</summary>
    public void InitTimeReward()
    {
        offlineReward?.Init();
        giftGold?.Init();
    }

    /// <summary>When the game comes back from a pause.</summary>
    public void CheckOfflineReward() => offlineReward?.CheckOfflineReward();

    public void Execute(float fElapsed)
    {
        offlineReward?.Execute(fElapsed);
        giftGold?.Execute(fElapsed);
        // Hearts also get the stalled time on top of the frame's time; the two rewards above get
        // the frame's time alone.
        HeartFactory?.Execute(fElapsed + TimeManager.Instance.stalledTime);
        HeartBoosting.Execute();
    }

    /// <summary>One heart after another, for the lesson about them.</summary>
    public void SetTutorialOn()
    {
        // The lesson mode is set before the first heart is asked for, so that heart is already
        // made under it.
        HeartFactory?.SetTutorial(true);
        HeartFactory?.ProductHeartTutorial();
    }

    public void SetTutorialOff() => HeartFactory?.SetTutorial(false);

    protected override void OnStarted() => GamePlayManager.Instance.AddRegistRoutine(this);

    protected override void OnDestroyed()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        base.OnDestroyed();
    }
}
