/// <summary>Places where players meet. A button without an address is not shown.</summary>
public partial class ServerInfo
{
    internal string photoPage = "", messagePage = "";
    internal string communityPage = "", koreanCommunityPage = "", chineseCommunityPage = "";

    public string GetPhotoPage() => photoPage;

    /// <summary>Only Japanese players have this one.</summary>
    public string GetMessagePage() => messagePage;

    public string GetCommunityPage(SystemLanguage language) => language switch
    {
        SystemLanguage.Korean => koreanCommunityPage,
        SystemLanguage.ChineseTraditional => chineseCommunityPage,
        _ => communityPage,
    };
}
