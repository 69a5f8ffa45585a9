/// <summary>The player's account on the platform that the game runs on.</summary>
public partial class PlatformManager
{
    public static PlatformManager Instance => Host.Current.Own<PlatformManager>();

    public string ID => "";

    public string NickName => "";

    public bool IsLogin() => false;
}
