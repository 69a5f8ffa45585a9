/// <summary>The languages, and the pages that belong to them.</summary>
public partial class OptionUI
{
    /// <summary>Every place that names the current language.</summary>
    internal Label[] languageText = [];

    /// <summary>The list, shown on demand.</summary>
    internal SceneObject languageScrollRect = null!;

    internal ScrollView languageScroll = null!;

    /// <summary>Holds the list's entries.</summary>
    internal SceneObject languageContent = null!;
    internal OptionLangueageButton languageButton = null!;
    internal SceneObject facebookButton = null!;
    internal SceneObject twitterButton = null!;
    internal SceneObject instagramButton = null!;
    internal SceneObject? supportButton;

    private static SystemLanguage Current => Localization.Instance.currentLanguage;

    /// <summary>The chosen language is in view.</summary>
    public void OnClickBtnLanguage()
    {
        languageScrollRect.Active = true;
        // The list was hidden until now; its layout has to be up to date before a scroll position
        // is set.
        Object.Rect!.LayOutNow();
        var offered = Localization.Instance.listLanguage.FindAll(static data => data.isUse);
        // Position 1 is the top and 0 the bottom. With five languages offered and the second one
        // chosen, 1 - 1 / 4 gives 0.75. The divisor is at least 1, so a single language does not
        // divide by zero. Languages not in use are left out of the count because they have no
        // button.
        languageScroll.VerticalPosition = 1 - offered.FindIndex(static data => data.language == Current) / Math.Max(1f, offered.Count - 1);
    }

    public void OnClickBtnMailInquiry() => DefsFunc.SendToEmailCS(Localization.Instance.GetLocalText("local_counsume"));

    /// <summary>
    /// Korean has its own page; the other languages get the English one.
    /// </summary>
    public void OnClickTerms() => Pages.Open(Current == SystemLanguage.Korean ? "Pages/terms.ko.html" : "Pages/terms.en.html");

    public void OnClickInstargram() => Pages.Open(ServerInfo.Instance.GetPhotoPage());

    public void OnClickFacebook() => Pages.Open(ServerInfo.Instance.GetCommunityPage(Current));

    public void OnClickTwitter() => Pages.Open(ServerInfo.Instance.GetMessagePage());

    private void CreateLanguageButtons()
    {
        var number = 0;
        foreach (var data in Localization.Instance.listLanguage)
        {
            // Counts skipped languages too, so a name tells the place in the full list: if the
            // second is not in use, the buttons are LanguageButton1 and LanguageButton3.
            number++;
            if (!data.isUse)
            {
                continue;
            }

            var button = languageButton.Copy(languageContent);
            button.Object.Name = $"LanguageButton{number}";
            // The copy is switched on whatever the state of the button it was made from.
            button.Object.Active = true;
            button.Init(Current, data.language, data.displayName);
        }
    }

    private void OnLanguageChange(IMessage message)
    {
        // Comes first, since the labels and the page buttons below read the current language.
        Localization.Instance.ChangeLocalizationLanguage(((Message.OptionLanguageChange)message).selectLanguage);
        UpdateLanguageText();
        languageScrollRect.Active = false;
        UpdateCommunityButton();
        GamePlayManager.Instance?.bannerController.RedownloadBannerImage();
    }

    private void UpdateLanguageText()
    {
        foreach (var text in languageText)
        {
            text.Text = Localization.Instance.GetCurrentLanguageData()?.displayName ?? "";
        }
    }

    private void UpdateCommunityButton()
    {
        // Japanese readers get the Twitter button and others the Facebook one, so these two never
        // show together. Each button also needs an address: without one it stays hidden, even in
        // the right language.
        var (pages, japanese) = (ServerInfo.Instance, Current == SystemLanguage.Japanese);
        twitterButton.Active = japanese && pages.GetMessagePage().Length > 0;
        facebookButton.Active = !japanese && pages.GetCommunityPage(Current).Length > 0;
        DefsFunc.SetObjectActive(supportButton, pages.GetCSEMailAddress(Current).Length > 0);
        instagramButton.Active = pages.GetPhotoPage().Length > 0;
    }
}
