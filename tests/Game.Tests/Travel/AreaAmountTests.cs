/*
 * Pins the fees and the pay of areas to numbers, so that a change in the tables or formulas shows
 * up here. The amounts are asked of TravelElement by level, without playing up to it. Only the
 * last test opens the camp and raises what multiplies the pay.
 */
namespace Tindra.Tests;

/// <summary>Prices and production of areas with the shipped tables.</summary>
public sealed class AreaAmountTests : IDisposable
{
    private readonly CampStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(1, 0, new[] { 99, 255, 3065779 }, new[] { 90, 95, 28808 })]
    [InlineData(2, 714, new[] { 136, 349, 4192855 }, new[] { 107, 113, 34311 })]
    [InlineData(4, 28075, new[] { 1101, 2817, 33804116 }, new[] { 412, 437, 132049 })]
    [InlineData(5, 1005798, new[] { 7207, 18438, 221199075 }, new[] { 1177, 1248, 376913 })]
    public void Amounts_follow_the_tables(int area, int price, int[] feesFrom1And10And100, int[] payAt1And2And100)
    {
        var element = _stage.Areas.GetTravelElement(area)!;
        // Without a level the fee is that of the present one, which for a closed area is the price
        // of opening it.
        Assert.Equal(price, element.GetLevelUpgradeFee());
        Assert.Equal(feesFrom1And10And100, Amounts([1, 10, 100], element.GetLevelUpgradeFee));
        Assert.Equal(payAt1And2And100, Amounts([1, 2, 100], element.GetLevelUpgradeProduct));

        // The cast throws if an amount outgrows an int, so larger levels need another type here.
        static int[] Amounts(int[] levels, Func<int, BigInteger> amount) => [.. levels.Select(level => (int)amount(level))];
    }

    [Fact]
    public void Fees_grow_on_where_doubles_end()
    {
        var element = _stage.Areas.GetTravelElement(1)!;
        var fees = Enumerable.Range(6700, 200).Select(element.GetLevelUpgradeFee).ToArray();
        // The levels 6700 to 6899 must straddle the largest double, about 1.8 · 10^308, or the
        // test would prove nothing.
        Assert.True(fees[0] < BigInteger.Pow(10, 308) && fees[^1] > BigInteger.Pow(10, 309));
        for (var i = 1; i < fees.Length; i++)
        {
            // BigInteger division drops the fraction, so the factor 1000 keeps three digits:
            // growth of 1.11 gives 1110.
            Assert.InRange((double)(fees[i] * 1000 / fees[i - 1]), 1100, 1120);
        }
    }

    [Fact]
    public void Travelers_camp_and_talents_make_areas_worth_more()
    {
        _stage.OpenCamp();
        var element = _stage.Areas.GetTravelElement(1)!;
        Assert.Equal((90, 18), ((int)element.GetTotalGold(), (int)_stage.Areas.GetPerSecondGoldProduct()));

        _stage.Wallet.AddHeart(30, true);
        _stage.Camp.LevelUpEnvLevel();
        // A term lasts five seconds: 90 / 5 = 18 before, and 108 / 5 = 21.6 is cut to 21.
        Assert.Equal((108, 21), ((int)element.GetTotalGold(), (int)_stage.Wallet.GetGoldPerSecond()));

        _stage.Camp.TalentLevelUp((int)DefsValue.E_BaseCampTalentType.IncreaseProductGold, 1);
        Assert.Equal(118, element.GetTotalGold());
    }
}
