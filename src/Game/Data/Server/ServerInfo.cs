using Brambleworks;

/// <summary>Addresses outside the game.</summary>
public partial class ServerInfo : Singleton<ServerInfo>
{
    internal string supportMail = "", supportPage = "";

    /// <summary>Where players write to, a page for Korean and a mail address for all others. Empty when there is none.</summary>
    public string GetCSEMailAddress(SystemLanguage language) => language == SystemLanguage.Korean ? supportPage : supportMail;
}
