/*
 * Checks talents without their page: what a level needs, how given levels differ from bought ones,
 * and what a level is worth. Bought levels go through LevelUp, which checks camp and price, while
 * TalentLevelUp on the camp gives levels for nothing. Level, BonusLevel and the saved total show
 * which way was taken.
 */
namespace Tindra.Tests;

public sealed class TalentTests : IDisposable
{
    private readonly CampStage _stage = new();

    public void Dispose() => _stage.Dispose();

    private TalentElement Paws => _stage.Camp.GetTalentElement(E_BaseCampTalentType.IncreaseProductGold)!;

    [Fact]
    public void A_level_waits_for_the_camp_and_for_the_ruby()
    {
        var news = _stage.Hear<Message.BaseCampTalentLevelUp>();
        Paws.LevelUp();
        Assert.Equal(0, Paws.Level);

        _stage.Wallet.AddHeart(30, true);
        _stage.Camp.LevelUpEnvLevel();
        Paws.LevelUp();
        Assert.Equal((1, E_MoneyType.Ruby, 15), (Paws.Level, Paws.NeedMoneyType, Paws.NeedMoneyValue));

        _stage.Wallet.AddFreeRuby(14, true);
        Paws.LevelUp();
        _stage.Wallet.AddFreeRuby(1, true);
        Paws.LevelUp();
        // 14 rubies are one short, so that call buys nothing. Refused calls post no message
        // either, which leaves two for two levels.
        Assert.Equal((2, 0, 2), (Paws.Level, _stage.Wallet.GetTotalRuby(), news.Count));
        Assert.Equal((1.21f, 2), (Paws.Value, _stage.Save.BaseCamp.TalentAccumulationLevel));
    }

    [Fact]
    public void Gifts_count_like_levels_and_end_at_the_cap()
    {
        var cap = CSVDataManager.Instance.constantData.talent_max_Level;
        // The id -1 gives to all talents.
        _stage.Camp.TalentLevelUp(-1, cap - 1);
        _stage.Camp.TalentLevelUp(0, 3);
        _stage.Camp.TalentLevelUp(0, 3);
        // The first 3 start one below the cap and are given in full, which ends at cap + 2; the
        // next 3 are refused. The cap is thus checked before a gift and does not cut it.
        Assert.Equal((0, cap + 2), (Paws.Level, Paws.TotalLevel));
        Assert.All(_stage.Camp.GetTalentElementEnumerator(), one => Assert.True(one.BonusLevel >= cap - 1));
        Assert.Equal(0, _stage.Save.BaseCamp.TalentAccumulationLevel);

        // The first guest's warmth is paid for at once.
        Assert.Equal((int)(10 * Math.Pow(1.1, cap - 1)), (int)_stage.Wallet.GetBaseHeartProduct());
    }

    [Theory]
    [InlineData(E_BaseCampTalentType.DiscountAreaUpgradeFee, 0.9604f)]
    [InlineData(E_BaseCampTalentType.IncreaseGoldGiftReward, 0.2f)]
    [InlineData(E_BaseCampTalentType.IncreaseOfflineReward, 180)]
    public void Each_talent_has_a_value_of_its_own(E_BaseCampTalentType type, float value)
    {
        var talent = _stage.Camp.GetTalentElement(type)!;
        // Level 0 is worth 0 for these kinds, also where levels multiply: 0.98 * 0.98 = 0.9604.
        // The other two add up, 2 * 0.1 and 2 * 90 seconds.
        Assert.Equal((0, value), (talent.CalcValue(0), MathF.Round(talent.CalcValue(2), 5)));
    }

    [Fact]
    public void A_level_for_a_tip_counts_for_the_quest_when_the_tip_is_over()
    {
        // The save already holds one level, so the next one is paid for with a tip.
        using var game = new TestGame(Player.AfterFirstChapter with { Places = 4, Quest = 11, CampLevel = 3, Also = static save => save.SaveLocalTalentData(E_BaseCampTalentType.IncreaseGoldGiftReward, 1, 0) }).Play();
        var song = BaseCampController.Instance.GetTalentElement(E_BaseCampTalentType.IncreaseGoldGiftReward)!;
        Assert.Equal(E_MoneyType.Ads, song.NeedMoneyType);
        song.LevelUp();
        game.Wait(CSVDataManager.Instance.constantData.guide_ad_show_time + 3);
        game.Tap("All right");
        game.Wait(1);
        // The quest stands at 2 although one level is bought here, so the saved one counts too.
        Assert.Equal((2, 2), (song.Level, QuestController.Instance.QuestHandler.GetQuest()!.Count));
    }
}
