/// <summary>Leads to the decoration island, once it has risen.</summary>
public class MenuDecoButton : Component
{
    /// <summary>Shown without a connection; otherwise with one.</summary>
    internal bool _isNetworkActiveObjectOff = true;

    /// <summary>
    /// Subscribed from start to destruction, not from enabling to disabling: the button switches
    /// its own object off and must still hear the message that brings it back.
    /// </summary>
    protected override void OnStarted()
    {
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ServerStateChange, _OnChange);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.OpenCustomizePlace, _OnChange);
        _ChangeNetworkState();
    }

    protected override void OnDestroyed()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ServerStateChange, _OnChange);
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.OpenCustomizePlace, _OnChange);
        }
    }

    /// <summary>
    /// Both must hold: the island is open and the connection differs from the flag. With the flag
    /// true, connected gives true != true, so it is hidden; offline it is shown.
    /// </summary>
    protected virtual void _ChangeNetworkState() =>
        Object.Active = DecoObjectController.Instance.IsCustomOpen && WASServerClient.Instance.IsConnectNetwork() != _isNetworkActiveObjectOff;

    private void _OnChange(IMessage message) => _ChangeNetworkState();
}
