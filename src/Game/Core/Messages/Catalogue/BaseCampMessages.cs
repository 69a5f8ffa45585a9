/*
 * Carries base camp events to subscribers. A handler is found by the code alone and receives an
 * IMessage, so it has to cast to the matching record to read the talent type.
 */
namespace Message;

public readonly record struct BaseCampEnvLevelUp : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.BaseCampEnvLevelUp;
}

public readonly record struct BaseCampTalentLevelUp(E_BaseCampTalentType talentType) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.BaseCampTalentLevelUp;
}

public readonly record struct BaseCampTalentSellInfoOpen(E_BaseCampTalentType talentType) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.BaseCampTalentSellInfoOpen;
}

public readonly record struct BaseCampTalentSellInfoClose(E_BaseCampTalentType talentType) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.BaseCampTalentSellInfoClose;
}
