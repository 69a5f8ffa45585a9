/*
 * Checks what camp levels cost and bring, and when their shortcut shows, on a CampStage with camp,
 * wallet and save. Hear comes before the deed, and its list is read afterwards.
 */
namespace Tindra.Tests;

public sealed class CampLevelTests : IDisposable
{
    private readonly CampStage _stage = new();

    private BaseCampController Camp => _stage.Camp;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_level_costs_hearts_that_have_arrived_and_makes_everything_worth_more()
    {
        var news = _stage.Hear<Message.BaseCampEnvLevelUp>();
        // Hearts added with false cannot be spent until ForceUpdateRealMoney, so the first try
        // fails.
        _stage.Wallet.AddHeart(30, false);
        Assert.False(Camp.LevelUpEnvLevel());
        _stage.Wallet.ForceUpdateRealMoney();
        Assert.True(Camp.LevelUpEnvLevel());

        Assert.Single(news);
        // All 30 hearts are spent, and the next level costs 200. The bonus grows by a factor: 1.2
        // now, then 1.2 * 1.2 = 1.44.
        Assert.Equal((1, 0, 200), (Camp.EnvLevel, (int)_stage.Wallet.GetTotalHeart(), (int)Camp.NeedHeart));
        Assert.Equal((1.2, 1.44), (Math.Round(Camp.ProductBonusGold, 5), Math.Round(Camp.NextProductBonusGold, 5)));
        Assert.Equal(1, _stage.Save.BaseCamp.envLevel);
    }

    [Fact]
    public void The_shortcut_shows_when_hearts_and_area_are_there()
    {
        var shown = _stage.Hear<Message.QuickMenuAdd>();
        _stage.Wallet.AddHeart(30, true);
        Assert.DoesNotContain(shown, one => one.QuickMenuType == E_QuickMenuType.BaseCampLevelUp);
        _stage.OpenCamp();
        Assert.Contains(shown, one => one.QuickMenuType == E_QuickMenuType.BaseCampLevelUp);
    }

    [Fact]
    public void Beyond_the_last_row_its_price_goes_on()
    {
        var last = CSVDataManager.Instance.EnvironmentLevelData[^1];
        // Written before Init, which takes the level from the save. Past the table's end the last
        // row's area stays the condition, and the next bonus is 0.
        _stage.Save.BaseCamp.envLevel = last.level + 3;
        Camp.Init();
        Assert.True(Camp.IsMaxEnvLevel());
        Assert.Equal((last.area_id, 0), (Camp.OpenConditionTraveId, Camp.NextProductBonusGold));
    }
}
