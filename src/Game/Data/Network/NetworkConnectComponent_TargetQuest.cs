/// <summary>The other object stays hidden until the tutorial has shown the base camp.</summary>
public class NetworkConnectComponent_TargetQuest : NetworkConnectComponent_Target
{
    private readonly QuestGate _gate;

    public NetworkConnectComponent_TargetQuest() =>
        _gate = new QuestGate(static () => Tutor.IsFirstChapterOver, _ChangeNetworkState);

    protected override void OnStarted()
    {
        _gate.Start();
        base.OnStarted();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _gate.Stop();
    }

    protected override void _SetTargetObject(bool bActive) => base._SetTargetObject(bActive && _gate.IsOpen);
}
