/// <summary>One entry of the list of languages, written in its own language.</summary>
public class OptionLangueageButton : Component
{
    internal Label languageText = null!;

    /// <summary>Shown at the current language.</summary>
    internal SceneObject selectBgObj = null!;

    private SystemLanguage _language;

    public void Init(SystemLanguage currentLanguage, SystemLanguage language, string displayName)
    {
        _language = language;
        languageText.Text = displayName;
        // The font follows the entry's own language, not the current one, because the name is
        // written in that language. Thai and Japanese have their own fonts; the rest share one.
        languageText.Font = Localization.Instance.GetFont(language switch
        {
            SystemLanguage.Thai => "Thai",
            SystemLanguage.Japanese => "JP",
            _ => "UI_Regular_Subset",
        });
        selectBgObj.Active = language == currentLanguage;
    }

    /// <summary>
    /// Sends a message and leaves the mark alone. OnLanguageChange moves it: the entry whose
    /// language matches lights up, and the others go dark by the same comparison.
    /// </summary>
    public void OnClickBtnLangeage() => MessageSender.Instance.OptionLanguageChange(_language);

    protected override void OnStarted() => MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.OptionLanguageChange, OnLanguageChange);

    protected override void OnDestroyed()
    {
        // Asks for the manager first, since it may be gone before this entry is destroyed.
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.OptionLanguageChange, OnLanguageChange);
        }
    }

    private void OnLanguageChange(IMessage message) => selectBgObj.Active = ((Message.OptionLanguageChange)message).selectLanguage == _language;
}
