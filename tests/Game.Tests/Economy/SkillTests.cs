/*
 * Checks how skill effects add up and how an active skill pays and rests. Both tests set a skill's
 * effect through the stage's Skill helper and read the result from the controller, the skill or
 * the messages it posts.
 */
namespace Tindra.Tests;

public sealed class SkillTests : IDisposable
{
    private readonly CampStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(E_SkillEffectType.DecreaseInviteTravelerFee, 0.72f)]
    [InlineData(E_SkillEffectType.IncreaseOfflineReward, 1.32f)]
    public void Skills_of_one_kind_multiply(E_SkillEffectType type, float together)
    {
        var (first, second) = (_stage.Skill(type, 0.1f), _stage.Skill(type, 0.5f));
        second.SetLevelData(0.2f);
        second.Update();
        // Adding a skill that is already there must not count twice. A decrease gives 0.9 * 0.8 =
        // 0.72, an increase 1.1 * 1.2 = 1.32.
        _stage.Skills.AddSkillEffect(first);
        Assert.Equal(together, _stage.Skills.GetSkillEffectValue(type), 5);
        _stage.Skills.RemoveSkillElement(first);
        _stage.Skills.RemoveSkillElement(second);
        Assert.Equal(1, _stage.Skills.GetSkillEffectValue(type));
    }

    [Fact]
    public void A_used_skill_gives_once_and_rests()
    {
        var skill = (SkillElement_Active)_stage.Skills.GetSkillElement(1)!;
        Assert.Equal((E_SkillEffectType.GetGold, 1800), (skill.effectType, skill.cooltime));
        skill.effectType = E_SkillEffectType.GetRuby;
        var paid = _stage.Hear<Message.MoneyAcquireIconEffect>();
        // Last used 1799 seconds ago, so one of the 1800 is still missing.
        skill.Init(GameTimer.Instance.CurrentTime - 1799);
        _stage.Skill(E_SkillEffectType.GetRuby, 30.9f, skill);
        skill.UseSkill(default);
        Assert.False(skill.IsUseSkill);

        _stage.Wait(1.1);
        Assert.True(skill.IsUseSkill);
        skill.UseSkill(default);
        skill.UseSkill(default);
        // The second use meets the new rest, and 30.9 is paid as 30.
        Assert.Equal(30, Assert.Single(paid).value);
        Assert.Equal(1800, skill.RemainTime, 3);
    }
}
