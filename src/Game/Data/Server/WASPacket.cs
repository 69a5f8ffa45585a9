/// <param name="was_result">The reply.</param>
public delegate void Rcv_WASPacket(Parsed was_result);

/// <param name="was_result">The reply, or nothing when none came.</param>
/// <returns>Whether the error is dealt with; otherwise the player is told its number.</returns>
public delegate bool Rcv_WASErrorPacket(Parsed? was_result);

/// <summary>A request that waits for its turn.</summary>
internal readonly record struct WASPacketData(string server_api, BaseRequest param_request, Rcv_WASPacket? rcv_callback, Rcv_WASErrorPacket? rcv_error_callback);

/// <summary>A request on its way.</summary>
internal sealed class WASPacket(WASPacketData data)
{
    private const int Attempts = 3;

    /// <summary>Seconds.</summary>
    private const double Patience = 30;

    private int _retryCount = Attempts;
    private WebRequest? _way;

    public WASPacketData Data => data;

    /// <summary>Its session had run out once, and it was sent again with a new one.</summary>
    public bool IsRenewed { get; set; }

    public void Send(Action<WASPacket, WebReply> done)
    {
        var form = new Dictionary<string, string> { ["params"] = Json.Write(data.param_request) };
        _way = Host.Current.Web.Post($"{ServerInfo.Instance.GetWasServerIP()}/{data.server_api}", form, reply => done(this, reply), Patience);
    }

    /// <summary>Whether another attempt is left after one that failed.</summary>
    public bool DecreaseRetryCount() => --_retryCount >= 1;

    /// <summary>Neither callback will be called.</summary>
    public void Drop() => _way?.Cancel();
}
