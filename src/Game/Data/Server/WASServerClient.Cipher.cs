/// <summary>For servers that want scrambled requests. The game's own takes them as they are.</summary>
public partial class WASServerClient
{
    private static readonly DateTime FirstStamp = new(1984, 1, 26, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>Needs the key of <see cref="ServerInfo"/>.</summary>
    public static string EncryptJson(string json) => AESCipher.Encrypt(json, ServerInfo.Instance.cipherKey, ServerInfo.Instance.cipherStart);

    /// <summary>A stamp for a request, in milliseconds.</summary>
    public static long _GetWasPacketTS() => (long)(Host.Current.Options.Clock.UtcNow - FirstStamp).TotalMilliseconds;
}
