/// <summary>Says for a moment why it covers what lies below, when it is tapped.</summary>
public class NetworkConnectComponent_Click : NetworkConnectComponent, IPointerClick
{
    internal AutoDisableObj _showObject = null!;

    public void OnPointerClick(PointerData data) => _showObject.Object.Active = true;

    protected override void OnStarted()
    {
        base.OnStarted();
        _showObject.Object.Active = false;
    }
}
