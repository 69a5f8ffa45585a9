using Message;
using static WorldIcon;

/// <summary>The layer of things in the world that wait to be picked up: hearts over travelers, and the whale's box.</summary>
public class WorldIconUI : BaseWorldPositionUI
{
    internal WorldIconSlot _goldboxWorldIcon = null!;

    /// <summary>The heart that this traveler has left; any heart for null.</summary>
    public WorldIconHeartSlot? HeartOf(SceneObject? traveler)
    {
        foreach (var icon in _graphicPool!.GetActiveList)
        {
            if (icon is WorldIconHeartSlot heart && heart.Alive() && (traveler is null || heart.Target == traveler))
            {
                return heart;
            }
        }

        return null;
    }

    public override void Execute(float fElapsed)
    {
        base.Execute(fElapsed);
        _goldboxWorldIcon.Execute(fElapsed);
    }

    protected override void _InitEvent()
    {
        Listen(MessageManager.Instance.AddMessageEvent);

        // A box that was due before this layer was made.
        if (MoneyDataController.Instance.giftGold is { RewardState: MoneyTimeReward.E_RewardState.RewardAble } gift)
        {
            gift.SendAddWorldIconSlot();
        }
    }

    protected override void _RemoveEvent()
    {
        if (MessageManager.CheckInstance)
        {
            Listen(MessageManager.Instance.RemoveMessageEvent);
        }
    }

    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.TravelHeartAppear, _OnHeartAppear);
        how(eMESSAGE_CODE.TravelHeartDisappear, _OnHeartDisappear);
        how(eMESSAGE_CODE.AddWorldIconSlot, _OnAddWorldIcon);
        how(eMESSAGE_CODE.RemoveWorldIconSlot, _OnRemoveWorldIcon);
    }

    private void _OnHeartAppear(IMessage message)
    {
        var heart = (TravelHeartAppear)message;
        _GetGraphicSlot<WorldIconSlot>().Init(new HeartIconInfo(heart.traveler, _ReturnGraphicSlot, heart.productId, heart.scale, heart.autoCollect));
    }

    private void _OnHeartDisappear(IMessage message)
    {
        var productId = ((TravelHeartDisappear)message).productId;
        foreach (var icon in _graphicPool!.GetActiveList)
        {
            // When the game ends the hearts go one after the other, and their icons may have gone before.
            if (icon is WorldIconHeartSlot heart && heart.ProductId == productId && heart.Alive())
            {
                _ReturnGraphicSlot(icon);
                return;
            }
        }
    }

    private void _OnAddWorldIcon(IMessage message)
    {
        var box = (AddWorldIconSlot)message;
        if (box.IconType == E_IconType.GoldBox)
        {
            _goldboxWorldIcon.Init(new WorldIconInfo(box.IconType, box.Target, box.OnReturnIconUI));
        }
    }

    private void _OnRemoveWorldIcon(IMessage message)
    {
        if (((RemoveWorldIconSlot)message).IconType == E_IconType.GoldBox)
        {
            _goldboxWorldIcon.Remove();
        }
    }
}
