using Brambleworks;

/// <summary>
/// The one connection to the game server. One request is under way at a time, the others wait in line.
/// A session that has run out is renewed without anybody noticing.
/// </summary>
public partial class WASServerClient : Singleton<WASServerClient>
{
    private const int PlatformCode = 15;
    private const int OsCode = 20;

    private readonly List<WASPacketData> _packetList = [];
    private WASPacket? _currentPacket;
    private string _sessionId = "";
    private bool _bLogin;

    public string SessionId => _sessionId;

    /// <summary>A request is under way.</summary>
    public bool sendWasPacket => _currentPacket is not null;

    /// <summary>Everything that needs the server asks this before it offers itself.</summary>
    public bool IsConnectNetwork() => _bLogin && IsConnectNetworkHardWear();

    public bool IsConnectServerAble() => IsConnectNetwork();

    /// <summary>The device has a network, whatever the server says.</summary>
    public bool IsConnectNetworkHardWear() => Host.Current.Web.Reachable;

    /// <summary>Results come in later frames.</summary>
    /// <param name="first_queue">Before all others that wait.</param>
    public void SendWasPacket(string server_api, BaseRequest param_request, Rcv_WASPacket? rcv_callback, Rcv_WASErrorPacket? rcv_error_callback, bool first_queue = false)
    {
        _packetList.Insert(first_queue ? 0 : _packetList.Count, new WASPacketData(server_api, param_request, rcv_callback, rcv_error_callback));
        NextPacket();
    }

    /// <summary>Forgets the player's session with all that waits: sent later, it would carry one player's save under another's name.</summary>
    public void ServerLogout()
    {
        _bLogin = false;
        _sessionId = "";
        _packetList.Clear();
        _uploads.Clear();
        Clear();
    }

    /// <summary>Forgets the request that is under way; the next one takes its turn. The player stays logged in.</summary>
    public void Clear()
    {
        StopAll();
        _currentPacket?.ClearPacket();
        _currentPacket = null;
        NextPacket();
    }

    private void NextPacket()
    {
        if (_currentPacket is null && _packetList.Count > 0)
        {
            var next = _packetList[0];
            _packetList.RemoveAt(0);
            SendWasPacket(new WASPacket(next));
        }
    }

    /// <summary>At once, before all that wait.</summary>
    private void SendWasPacket(WASPacket wasPacket)
    {
        _currentPacket = wasPacket;
        FillEnvelope(wasPacket.Data.param_request);
        wasPacket.Send(OnReply);
    }

    private void FillEnvelope(BaseRequest request)
    {
        var user = LocalUserInfo.Instance.User;
        (request.session_id, request.user_idx, request.guid) = (_sessionId, user.user_idx, user.guid);
        if (request.platformuserid.Length == 0)
        {
            (request.platformuserid, request.legacyid) = (user.platformuserid, PlatformManager.Instance.LegacyID);
        }

        (request.platformcode, request.oscode) = (PlatformCode, OsCode);
    }

    private void OnReply(WASPacket packet, WebReply reply)
    {
        if (reply.Result == WebResult.NetworkError && packet.DecreaseRetryCount())
        {
            packet.Send(OnReply);
            return;
        }

        try
        {
            if (reply.Result == WebResult.Success)
            {
                packet.Rcv(Json.Parse(reply.Text));
            }
            else
            {
                Log.Warn($"{packet.GetServerAPI()}: no answer ({reply.Result} {reply.Status} {reply.Reason})");
                Fail(packet, reply.Result == WebResult.NetworkError ? WASPacket.ErrorType.NetworkError : WASPacket.ErrorType.HttpError);
            }
        }
        finally
        {
            // A reply may have sent its predecessor again, or ended the session: then the line is not this packet's any more.
            if (_currentPacket == packet)
            {
                _currentPacket = null;
                NextPacket();
            }
        }
    }

    /// <summary>No answer will come: whoever waits hears it.</summary>
    private static void Fail(WASPacket packet, WASPacket.ErrorType why = WASPacket.ErrorType.NetworkError)
    {
        // Popups that are open stay as they are.
        UIManager.Instance.Close(E_UIType.LoadingUI, bNextPopup: false);
        packet.Error(why);
    }
}
