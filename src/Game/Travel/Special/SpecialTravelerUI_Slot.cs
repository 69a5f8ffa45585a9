/*
 * Keeps a button over a traveler and shows it while the server can be reached. Init takes the
 * traveler's object as target and subscribes to ServerStateChange, whose handler asks
 * _ChangeNetworkState again; OnDestroyed ends the subscription. A derived class may override
 * _ChangeNetworkState, and adds its clicks after the base Init.
 */
using Brambleworks.Actor;

/// <summary>The button over one traveler. What it leads to needs the server, and so does it.</summary>
public class SpecialTravelerUI_Slot : WorldPositionFollow
{
    internal Button slotBtn = null!;

    private TweenPart[]? _openTween;
    private SceneObject? _target;

    public virtual void Init(BaseActor traveler)
    {
        (Object.Active, _target) = (true, traveler.Object);
        _UpdatePosition();
        (_openTween ??= Object.FindTweens("Open")).Restart();
        // A handler from an earlier Init would otherwise run beside the new one.
        slotBtn.Clicked.Clear();
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.ServerStateChange, _OnServerStateChange);
        _ChangeNetworkState();
    }

    /// <summary>Looks whether the server can be reached.</summary>
    public void CheckNetworkState()
    {
        slotBtn.Interactable = true;
        Object.LocalScale = Vector3.One;
        _ChangeNetworkState();
    }

    protected virtual void _ChangeNetworkState() => Object.Active = WASServerClient.Instance.IsConnectNetwork();

    protected override void _UpdatePosition()
    {
        // When the target is no longer alive, no new position is set and the base goes on with the
        // last one.
        if (_target.Alive())
        {
            SetTargetPosition(_target.Position + _positionOffset);
        }

        base._UpdatePosition();
    }

    protected override void OnDestroyed()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.ServerStateChange, _OnServerStateChange);
        }
    }

    private void _OnServerStateChange(IMessage message) => _ChangeNetworkState();
}
