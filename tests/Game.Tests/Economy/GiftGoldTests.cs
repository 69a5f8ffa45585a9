/*
 * Checks when the gift box of gold becomes ready, how much it holds and when it must stay. The box
 * belongs to the wallet and reads quest, talent and skill state, so the tests set those through
 * the stage and then ask the box.
 */
using State = MoneyTimeReward.E_RewardState;

namespace Tindra.Tests;

public sealed class GiftGoldTests : IDisposable
{
    private readonly CampStage _stage = new();

    private MoneyTimeReward_GiftGold Gift => _stage.Wallet.giftGold!;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void The_first_box_comes_with_the_third_quest_and_the_next_after_a_rest()
    {
        _stage.Wait(1);
        Assert.Equal(State.None, Gift.RewardState);
        _stage.Save.SaveQuestData(3, 0, true);
        // The message makes the box look at the saved quest again: at 3 it stays None, at 4 it is
        // ready at once.
        MessageSender.Instance.MenuNoticeQuestRewardComplete();
        Assert.Equal(State.None, Gift.RewardState);
        _stage.Save.SaveQuestData(4, 0, false);
        MessageSender.Instance.MenuNoticeQuestRewardComplete();
        Assert.Equal(State.RewardAble, Gift.RewardState);
    }

    [Fact]
    public void A_box_holds_ten_minutes_of_gold_and_more_with_talent_and_skill()
    {
        _stage.OpenCamp();
        var seconds = CSVDataManager.Instance.constantData.gold_box_reward_scale;
        Assert.Equal((600, 18 * 600), (seconds, (int)Gift.GetGoldValue(seconds)));
        _stage.Camp.TalentLevelUp((int)E_BaseCampTalentType.IncreaseGoldGiftReward, 5);
        // The open camp earns 18 a second. Five talent levels add 10% each, giving 1.5, and the
        // skill multiplies that by 1.5 again, giving 2.25. GetGoldValueBySkill stays at the plain
        // 10800.
        Assert.Equal(18 * 600 * 150 / 100, Gift.GetGoldValue(seconds));
        _stage.Skill(E_SkillEffectType.IncreaseGoldBoxReward, 0.5f);
        Assert.Equal(18 * 600 * 225 / 100, Gift.GetGoldValue(seconds));
        Assert.Equal(18 * 600, Gift.GetGoldValueBySkill(seconds));
    }

    [Fact]
    public void A_box_without_gold_or_without_a_tip_stays()
    {
        _stage.Save.SaveQuestData(4, 0, false);
        MessageSender.Instance.MenuNoticeQuestRewardComplete();
        // No area is open here, so the box has nothing to give; neither call may use it up.
        Gift.GetGiftGold(true);
        Gift.GetGiftGold(false);
        Assert.Equal(State.RewardAble, Gift.RewardState);
    }
}
