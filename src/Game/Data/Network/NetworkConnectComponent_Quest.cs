/// <summary>Stays hidden until a quest is done, whatever the connection.</summary>
public class NetworkConnectComponent_Quest : NetworkConnectComponent
{
    internal int _clearQuestId;
    private readonly QuestGate _gate;

    /// <summary>
    /// The quest id is read when the gate asks, not here, so it can be set after construction but
    /// must be there before OnStarted.
    /// </summary>
    public NetworkConnectComponent_Quest() => _gate = new QuestGate(() => LocalUserInfo.Instance.IsClearedQuest(_clearQuestId), _ChangeNetworkState);

    protected override void OnStarted()
    {
        // Must come first: a gate not yet started counts as open, and base.OnStarted draws at
        // once.
        _gate.Start();
        base.OnStarted();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _gate.Stop();
    }

    protected override void _ChangeNetworkState() =>
        DefsFunc.SetObjectActive(Object, _gate.IsOpen && WASServerClient.Instance.IsConnectNetwork() != _isNetworkActiveObjectOff);
}
