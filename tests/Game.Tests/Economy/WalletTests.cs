/*
 * Checks the sums the wallet keeps for gold, hearts and ruby, and what it writes to the save. Gold
 * has two totals: GetTotalGold is what can be spent, GetTotalLocalGold also holds what is still in
 * flight. Each test runs on a stage of its own, as xUnit builds the class anew for each case.
 */
namespace Tindra.Tests;

public sealed class WalletTests : IDisposable
{
    private readonly CampStage _stage = new();

    private MoneyDataController Wallet => _stage.Wallet;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Gold_in_flight_is_saved_and_cannot_be_spent()
    {
        Assert.Equal(100, Wallet.GetTotalGold());
        // False leaves the 500 in flight: the local total and the save go to 600 at once, while
        // the spendable total stays at 100, so a price of 101 is refused.
        Wallet.AddGold(500, false);
        Assert.Equal(600, Wallet.GetTotalLocalGold());
        Assert.Equal("600", _stage.Save.User.gold);
        Assert.False(DefsFunc.IsMoneyValue(E_MoneyType.Gold, 101));

        Wallet.ForceUpdateRealMoney();
        Assert.Equal(600, Wallet.GetTotalGold());
        Wallet.UseGold(250, true);
        Assert.Equal((350, 350), (Wallet.GetTotalGold(), Wallet.GetTotalLocalGold()));
    }

    [Fact]
    public void Amounts_have_no_end()
    {
        // The 7 at the end would be lost in a double, so it shows that no digit is dropped on the
        // way into the save and back.
        var much = BigInteger.Pow(10, 300) + 7;
        Wallet.AddGold(much, true);
        Wallet.AddHeart(much, true);
        Assert.Equal((much + 100).ToString(), _stage.Save.User.gold);
        // The price is an int and stops at its maximum instead of overflowing.
        Assert.Equal(int.MaxValue, Wallet.GetPrice(E_MoneyType.Gold));

        Wallet.Init();
        Assert.Equal((much + 100, much), (Wallet.GetTotalGold(), Wallet.GetTotalHeart()));
    }

    /// <summary>
    /// A price of 30 takes all 10 earned and 20 of the 50 bought, which leaves 30. A price of 5 is
    /// covered by the earned ruby alone and leaves the bought untouched.
    /// </summary>
    [Theory]
    [InlineData(10, 50, 30, "0", "30")]
    [InlineData(10, 50, 5, "5", "50")]
    public void Earned_ruby_is_spent_first(int earned, int bought, int price, string earnedLeft, string boughtLeft)
    {
        Wallet.AddFreeRuby(earned, true);
        Wallet.AddInappRuby(bought, true);
        Wallet.UseRuby(price, true);
        Assert.Equal((earnedLeft, boughtLeft), (_stage.Save.User.freeCash, _stage.Save.User.inappCash));
    }

    [Fact]
    public void Nobody_grows_poor_by_too_much_ruby()
    {
        Wallet.AddFreeRuby(1000, true);
        // 1000 more than int.MaxValue would wrap to a negative number. The earned ruby stops at
        // the maximum, and so does the total of earned and bought.
        Wallet.AddFreeRuby(int.MaxValue, true);
        Wallet.AddInappRuby(int.MaxValue, true);
        Assert.Equal((int.MaxValue, $"{int.MaxValue}"), (Wallet.GetTotalRuby(), _stage.Save.User.freeCash));
    }

    [Fact]
    public void A_heart_is_worth_its_size_and_every_bonus()
    {
        var guest = _stage.Guest(2).Object;
        var rising = _stage.Hear<Message.MoneyAcquireEffect>();
        Wallet.CalcBaseHeartProduct();
        Wallet.AcquireHeart(1, guest, 1);
        Wallet.AcquireHeart(1, guest, 2);
        // The skill adds half: a heart of size 2 is worth 30 from here on instead of 20.
        _stage.Skill(E_SkillEffectType.IncreaseHeart_2x_Reward, 0.5f);
        Wallet.AcquireHeart(1, guest, 2);
        Wallet.HeartBoosting.StartBoosting(60);
        _stage.Skill(E_SkillEffectType.heart_boosting_base_product_scale_2x, 0.2f);
        Wallet.AcquireHeart(1, guest, 1);

        Assert.Equal([10, 20, 30, 60], rising.Select(one => (int)one.value));
        Assert.Equal([DefsColor.NORMAL_HEART_EFFECT_COLOR, DefsColor.BIG_HEART_EFFECT_COLOR], rising.Take(2).Select(one => one.color));
        // 10 + 20 + 30 + 60: the wallet holds just what the effects showed.
        Assert.Equal(120, Wallet.GetTotalHeart());
    }
}
