/*
 * Checks the hearts paid for time spent away from the game. The constructor sets up the camp and
 * collects the icon messages sent from then on in _paid, and Hearts adds up those that carry
 * hearts. Return moves the saved lastUpdate back and has the wallet look at it, which leaves
 * seconds waiting in the save; a test then opens the reward and claims it.
 */
using State = MoneyTimeReward.E_RewardState;

namespace Tindra.Tests;

/// <summary>A camp of level 1 whose hearts are worth 10.</summary>
public sealed class TimeAwayTests : IDisposable
{
    private readonly CampStage _stage = new();
    private readonly List<Message.MoneyAcquireIconEffect> _paid;

    public TimeAwayTests()
    {
        _stage.Wallet.AddHeart(1000, true);
        _stage.Camp.LevelUpEnvLevel();
        _stage.Wallet.CalcBaseHeartProduct();
        _stage.Frames();
        // Listening starts after the set-up, so the 1000 hearts given above are not counted as
        // paid.
        _paid = _stage.Hear<Message.MoneyAcquireIconEffect>();
    }

    private MoneyTimeReward_Offline Reward => _stage.Wallet.offlineReward!;

    /// <summary>
    /// Summed as BigInteger; the cast to int throws if the sum does not fit.
    /// </summary>
    private int Hearts => (int)_paid.Where(one => one.moneyType == E_MoneyType.Heart).Aggregate(BigInteger.Zero, (sum, one) => sum + one.value);

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(59, State.None)]
    [InlineData(60, State.RewardAble)]
    [InlineData(100_000, State.RewardAble)]
    public void Time_away_is_paid_up_to_a_limit(int seconds, State state)
    {
        Return(seconds);
        Assert.Equal(state, Reward.RewardState);
        Reward.OpenUI();
        Reward.GetOfflineReward(false);
        // The second claim must add nothing: 60 seconds pay 600 once, not 1,200.
        Reward.GetOfflineReward(false);
        // One heart product of 10 per second, for the time away or the limit of the table,
        // whichever is smaller; 59 seconds are below the minimum of 60 and pay 0.
        Assert.Equal(state == State.None ? 0 : 10 * Math.Min(seconds, CSVDataManager.Instance.constantData.offline_reward_max_time), Hearts);
    }

    [Fact]
    public void A_game_that_was_killed_does_not_pay_again()
    {
        Return(800);
        Reward.OpenUI();
        // True doubles the pay: 800 seconds × 10 × 2 = 16,000.
        Reward.GetOfflineReward(true);
        Assert.Equal(16_000, Hearts);

        // Nothing is written any more, and the next start reads what was.
        _stage.Wallet.Init();
        _stage.Wallet.InitTimeReward();
        Assert.Equal((State.None, 0), (Reward.RewardState, _stage.Save.User.offlineReward));

        // Time of play is no time away, however the play ends.
        _stage.Wait(400);
        _stage.Wallet.Init();
        _stage.Wallet.InitTimeReward();
        Assert.Equal(0, _stage.Save.User.offlineReward);
    }

    [Fact]
    public void Short_times_away_add_up_until_they_are_paid()
    {
        // 40 and 20 make 60, just enough to be paid. The -500 puts lastUpdate in the future, as a
        // clock set back would, and must neither add nor take away.
        Return(40);
        Return(-500);
        Return(20);
        Assert.Equal(60, _stage.Save.User.offlineReward);
        Assert.Equal(State.RewardAble, Reward.RewardState);
    }

    [Fact]
    public void A_computer_that_slept_was_away()
    {
        _stage.Away(50);
        _stage.Frames();
        Assert.Equal(0, _stage.Save.User.offlineReward);
        // The result is 3600 and not 3650: the gap of 50 seconds before it counted as play and is
        // not made up for later.
        _stage.Away(3600);
        _stage.Frames(2);
        Assert.Equal((State.RewardAble, 3600), (Reward.RewardState, _stage.Save.User.offlineReward));
    }

    [Fact]
    public void Time_away_with_the_popup_open_is_paid_too()
    {
        Return(800);
        Reward.OpenUI();
        Return(600);
        Reward.GetOfflineReward(false);
        // The claim pays the 800 seconds the popup was opened with. The 600 that came meanwhile
        // stay in the save and need an OpenUI and a claim of their own, which bring 8,000 to
        // 14,000.
        Assert.Equal((8_000, 600, State.RewardAble), (Hearts, _stage.Save.User.offlineReward, Reward.RewardState));
        Reward.OpenUI();
        Reward.GetOfflineReward(false);
        Assert.Equal((14_000, 0), (Hearts, _stage.Save.User.offlineReward));
    }

    private void Return(int seconds)
    {
        _stage.Save.User.lastUpdate = GameTimerNow - seconds;
        _stage.Wallet.CheckOfflineReward();
    }

    private static double GameTimerNow => GameTimer.Instance.CurrentTime;
}
