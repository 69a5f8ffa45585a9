/*
 * Carries landmark and skill events to the subscribers of the matching code. The landmark records
 * name their subject by id, while the skill records carry a SkillElement instead of an id.
 */
namespace Message;

public readonly record struct LandMarkOpen(int LandMarkId, E_SkillEffectType SkillEffectType) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.LandMarkOpen;
}

public readonly record struct LandMarkLevelUp(int LandMarkId, E_SkillEffectType SkillEffectType) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.LandMarkLevelUp;
}

public readonly record struct ActiveUseSkill(SkillElement SkillElement) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.ActiveUseSkill;
}

public readonly record struct DeactiveUseSkill(SkillElement SkillElement) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.DeactiveUseSkill;
}

public readonly record struct LandMarkLevelUpOpen(int LandMarkId) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.LandMarkLevelUpOpen;
}

public readonly record struct LandMarkLevelUpClose(int LandMarkId) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.LandMarkLevelUpClose;
}

/// <summary>
/// One code serves both directions, so a handler must read Active; ActiveUseSkill and
/// DeactiveUseSkill instead split the two cases over separate codes.
/// </summary>
public readonly record struct SelectLandMarkToolTip(int LandMarkId, bool Active) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.SelectLandMarkToolTip;
}

public readonly record struct CreateUseSkill(SkillElement SkillElement) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.CreateUseSkill;
}
