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
    /// <summary>Why a request has no good answer.</summary>
    public enum ErrorType
    {
        /// <summary>No connection, or none in time.</summary>
        NetworkError = 0,

        /// <summary>The server refused the address.</summary>
        HttpError = 1,

        /// <summary>The server answered with a number, which the callback has heard already.</summary>
        WasError = 2,
    }

    private const int Attempts = 3;

    /// <summary>Seconds.</summary>
    private const double Patience = 30;

    private int _retryCount = Attempts;
    private WebRequest? _way;

    public WASPacketData Data => data;

    public string GetServerAPI() => data.server_api;

    /// <summary>Its session had run out once, and it was sent again with a new one.</summary>
    public bool IsRenewed { get; set; }

    public void Send(Action<WASPacket, WebReply> done)
    {
        var address = $"{ServerInfo.Instance.GetWasServerIP()}/{GetServerAPI()}";
        _way = Host.Current.Web.Post(address, () => new Dictionary<string, string> { ["params"] = GetEncryptedPacket() }, reply => done(this, reply), Patience);
    }

    /// <summary>Whether another attempt is left after one that failed.</summary>
    public bool DecreaseRetryCount() => --_retryCount >= 1;

    public void SetCallBack(Rcv_WASPacket? rcv_callback, Rcv_WASErrorPacket? rcv_error_callback) =>
        data = data with { rcv_callback = rcv_callback, rcv_error_callback = rcv_error_callback };

    /// <summary>The request as it travels: plain text.</summary>
    public string GetEncryptedPacket() => Json.Write(data.param_request);

    /// <summary>The server has answered.</summary>
    public void Rcv(Parsed was_result)
    {
        switch ((WAS_ERROR_CODE)was_result["err"].Int())
        {
            case WAS_ERROR_CODE.SUCCEED:
                if (was_result["server_time"].Exists)
                {
                    GameTimer.Instance.StartServerTime(was_result["server_time"].Text());
                }

                data.rcv_callback?.Invoke(was_result);
                break;
            case WAS_ERROR_CODE.SESSION_EXPIRED:
                WASServerClient.Instance.Renew(this);
                break;
            case WAS_ERROR_CODE.DUPLICATE_LOGIN:
                UIManager.Instance.ShowLoadingIndicator(false);
                UIManager.Instance.Tell("local_server_error_title", "local_server_error_duplicate", App.Quit);
                break;
            default:
                if (data.rcv_error_callback?.Invoke(was_result.IsObject ? was_result : null) != true)
                {
                    UIManager.Instance.Tell("local_server_error_title", "local_server_error_desc", null, was_result["err"].Int());
                }

                break;
        }
    }

    /// <summary>Tells the sender that no answer will come.</summary>
    public void Error(ErrorType error_type)
    {
        if (error_type != ErrorType.WasError)
        {
            data.rcv_error_callback?.Invoke(null);
        }
    }

    /// <summary>Neither callback will be called.</summary>
    public void ClearPacket()
    {
        _way?.Cancel();
        SetCallBack(null, null);
    }
}
