/*
 * Checks how the values of skill effects become numbers and sentences for the player. The value
 * tests need nothing but the static DefsFunc, while the sentences are looked up in the language
 * map of a Localization on the stage.
 */
namespace Tindra.Tests;

public sealed class SkillTextTests : IDisposable
{
    private readonly EmptyStage _stage = new();

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// 0.135 is 13.5 percent: shown it is cut to 13, as a gain it is rounded to 14. Max passes its
    /// value through uncut.
    /// </summary>
    [Theory]
    [InlineData(E_SkillEffectType.IncreaseOfflineReward, 0.125f, 12, "+12%")]
    [InlineData(E_SkillEffectType.IncreaseOfflineReward, 0.135f, 13, "+14%")]
    [InlineData(E_SkillEffectType.GetRuby, 3.9f, 3, "x3")]
    [InlineData(E_SkillEffectType.GetMaterial, 3.9f, 3, "")]
    [InlineData(E_SkillEffectType.Max, 3.9f, 3.9f, "")]
    public void Values_are_cut_and_gains_are_rounded(E_SkillEffectType type, float value, float shown, string next)
    {
        Assert.Equal(shown, DefsFunc.GetSkillEffectValue(type, value));
        Assert.Equal(next, DefsFunc.GetSkillEffectNextValue(type, value));
    }

    /// <summary>
    /// GetGold puts 30 before 600, and the happy points turn 600 into 60000 percent.
    /// </summary>
    [Theory]
    [InlineData(E_SkillEffectType.GetGold, "{0}/{1}", "30/600")]
    [InlineData(E_SkillEffectType.GetMaterial, "{0}/{1}", "30/a find")]
    [InlineData(E_SkillEffectType.Increase_Happy_Point, "{0} %", "60000 %")]
    [InlineData(E_SkillEffectType.Max, "{0}", "")]
    public void Sentences_get_the_arguments_of_their_kind(E_SkillEffectType type, string sentence, string text)
    {
        var texts = _stage.Add(new Localization()).languageMap;
        texts["sentence"] = sentence;
        texts["local_landmark_treasure"] = "a find";
        Assert.Equal(text, DefsFunc.GetSkillEffectDesc(type, "sentence", 600, 30, -1));
    }
}
