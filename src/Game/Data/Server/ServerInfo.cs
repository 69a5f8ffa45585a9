using Brambleworks;

/// <summary>Addresses outside the game. All but the server's are empty until there is something to reach.</summary>
public partial class ServerInfo : Singleton<ServerInfo>
{
    /// <summary>The player's own server: a part of the program, or a program beside it.</summary>
    public const string OwnServer = "http://127.0.0.1:19000";

    internal string qaServer = OwnServer, liveServer = OwnServer, marketPage = "";
    internal string supportMail = "", supportPage = "";
    internal string japaneseSupportMail = "", simplifiedChineseSupportMail = "", traditionalChineseSupportMail = "";

    /// <summary>Hexadecimal, 32 digits each; empty while requests travel as they are.</summary>
    internal string cipherKey = "", cipherStart = "";

    public string GetWasServerIP() => Main.Instance.buildType switch
    {
        BuildType.Live => liveServer,
        BuildType.QA => qaServer,
        _ => OwnServer,
    };

    public string GetMarketURL() => marketPage;

    /// <summary>Where players write to, a page for Korean and a mail address for all others. Empty when there is none.</summary>
    public string GetCSEMailAddress(SystemLanguage language) => language switch
    {
        SystemLanguage.Korean => supportPage,
        SystemLanguage.Japanese => japaneseSupportMail,
        SystemLanguage.ChineseSimplified => simplifiedChineseSupportMail,
        SystemLanguage.ChineseTraditional => traditionalChineseSupportMail,
        _ => supportMail,
    };
}
