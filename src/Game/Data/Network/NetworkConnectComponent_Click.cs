/// <summary>Says for a moment why it covers what lies below, when it is tapped.</summary>
public class NetworkConnectComponent_Click : NetworkConnectComponent, IPointerClick
{
    /// <summary>Hides itself again.</summary>
    internal SceneObject _showObject = null!;

    public void OnPointerClick(PointerData data) => _showObject.Active = true;

    protected override void OnStarted()
    {
        base.OnStarted();
        _showObject.Active = false;
    }
}
