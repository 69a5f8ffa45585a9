/*
 * Opens a way to reach support, chosen by the current language. SendToEmailCS is the entry:
 * without an address it shows a popup with facts to copy, for Korean it opens the address itself
 * with a query, and otherwise it starts a mail with subject and body filled in. Only this entry
 * tests for a missing address, so the other two methods expect one to exist.
 */
using UI;

/// <summary>Letters to the people who make the game.</summary>
public static partial class DefsFunc
{
    public static void SendToEmailCS(string title)
    {
        var language = Localization.Instance.currentLanguage;
        if (ServerInfo.Instance.GetCSEMailAddress(language).Length == 0)
        {
            ShowContact(title);
        }
        else if (language == SystemLanguage.Korean)
        {
            SendToEmailKR();
        }
        else
        {
            SendToEmail(title, language);
        }
    }

    /// <summary>
    /// The configured address is opened as it stands, with the query added after a question mark,
    /// so it must be complete and carry no query of its own.
    /// </summary>
    public static void SendToEmailKR() => App.Open(
        $"{ServerInfo.Instance.GetCSEMailAddress(SystemLanguage.Korean)}?user_app_id={EscapeURL(UserId)}&device_info={EscapeURL(App.Device.Model)}");

    /// <summary>
    /// Three line breaks leave the player room to write above the facts.
    /// </summary>
    public static void SendToEmail(string title, SystemLanguage language) => App.Open(
        $"mailto:{ServerInfo.Instance.GetCSEMailAddress(language)}?subject={EscapeURL($"[tindra]{title}")}&body={EscapeURL("\n\n\n" + Facts)}");

    /// <summary>
    /// Escapes separators such as &amp; and ? too, so it is meant for single values and would break
    /// a whole address.
    /// </summary>
    public static string EscapeURL(string url) => Uri.EscapeDataString(url);

    /// <summary>What the country of the device suggests.</summary>
    public static SystemLanguage GetDeviceISOLanguage() => App.Device.Country switch
    {
        "" => Localization.Instance.currentLanguage,
        "KR" => SystemLanguage.Korean,
        "JP" => SystemLanguage.Japanese,
        "CN" => SystemLanguage.ChineseSimplified,
        "TW" => SystemLanguage.ChineseTraditional,
        _ => SystemLanguage.English,
    };

    private static string UserId => LocalUserInfo.Instance.User.guid;

    private static string Facts =>
        $"User ID : ?user_app_id={UserId}\nDevice : {App.Device.Model}\nOS : {App.Device.System}\nGame Ver : {App.Device.Version}";

    /// <summary>Without an address to write to, the player can at least copy what we would ask for.</summary>
    private static void ShowContact(string title)
    {
        // One string serves both the popup and the copy button, so the player copies exactly what
        // is shown.
        var facts = Localization.Instance.GetLocalTextFormat("local_contact_facts", UserId, App.Device.System, App.Device.Version) ?? "";
        UIManager.Instance.Show(E_UIType.CommonPopUpUI, new UIParamCommonData(
            title, facts, false, Text("local_common_copy"), Text("local_common_close"), () => App.Copy(facts), null));
    }
}
