/*
 * Carries the newly selected language to the subscribers of OptionLanguageChange.
 */
namespace Message;

public readonly record struct OptionLanguageChange(SystemLanguage selectLanguage) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.OptionLanguageChange;
}
