namespace Message;

/// <summary>The network came or went, or a login has just succeeded.</summary>
public readonly record struct ServerStateChange(bool bConnectNetwork) : IMessage
{
    public eMESSAGE_CODE GetCode() => eMESSAGE_CODE.ServerStateChange;
}
