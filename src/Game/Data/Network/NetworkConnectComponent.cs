/// <summary>Shows its object while the game server can be used, or while it cannot. The object must be active in its template, or it never hears of a change.</summary>
public class NetworkConnectComponent : Component
{
    /// <summary>A cover for times without a connection; otherwise something that needs one.</summary>
    internal bool _isNetworkActiveObjectOff = true;

    protected override void OnStarted()
    {
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ServerStateChange, OnServerStateChange);
        _ChangeNetworkState();
    }

    protected override void OnDestroyed()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ServerStateChange, OnServerStateChange);
        }
    }

    protected virtual void _ChangeNetworkState() => DefsFunc.SetObjectActive(Object, WASServerClient.Instance.IsConnectNetwork() != _isNetworkActiveObjectOff);

    private void OnServerStateChange(IMessage message) => _ChangeNetworkState();
}
