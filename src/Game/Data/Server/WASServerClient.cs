using Brambleworks;

/// <summary>The connection to the game server. Without one the game runs on the device's own clock and save.</summary>
public partial class WASServerClient : Singleton<WASServerClient>
{
    public bool IsConnectNetwork() => false;

    public bool IsConnectServerAble() => false;

    public void ServerLogout()
    {
    }

    /// <param name="bLoadData">The server's copy replaces the save on this device.</param>
    public IEnumerable<Wait> coServerLogin(Action? onCallback, bool bLoadData)
    {
        GameTimer.Instance.StartLocalTime();
        onCallback?.Invoke();
        yield break;
    }

    /// <summary>Sends the whole save to the server.</summary>
    public void UpdateUserInfo(Action<bool>? onCallback) => onCallback?.Invoke(false);

    /// <summary>Takes the server's copy of the save.</summary>
    public void GetUserInfo(Action<bool>? onCallback) => onCallback?.Invoke(false);
}
