/// <summary>Shows another object exactly while its own is hidden.</summary>
public class NetworkConnectComponent_Target : NetworkConnectComponent
{
    internal SceneObject? _targetObj;

    protected override void _ChangeNetworkState()
    {
        base._ChangeNetworkState();
        _SetTargetObject(!Object.Active);
    }

    protected virtual void _SetTargetObject(bool bActive) => DefsFunc.SetObjectActive(_targetObj, bActive);
}
