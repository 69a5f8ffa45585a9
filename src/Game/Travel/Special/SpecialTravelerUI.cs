using Brambleworks.Actor;

/// <summary>Buttons over travelers with a trade of their own, one each.</summary>
public class SpecialTravelerUI : BaseWorldPositionUI
{
    private readonly Dictionary<BaseActor, SpecialTravelerUI_Slot> _slotDic = [];

    /// <summary>Null while no scene holds the layer.</summary>
    public static SpecialTravelerUI? Instance => Host.Current.Stage.Find<SpecialTravelerUI>();

    public void ShowSpecialTravelerUI(BaseActor traveler)
    {
        if (!_slotDic.ContainsKey(traveler))
        {
            var slot = _GetGraphicSlot<SpecialTravelerUI_CraftSlot>();
            _slotDic[traveler] = slot;
            slot.Init(traveler);
        }
    }

    public SpecialTravelerUI_Slot? GetSpecialTravelerSlotUI(BaseActor traveler) => _slotDic.GetValueOrDefault(traveler);

    /// <summary>Whoever has a trade may have come while the layer was hidden, as it is during films and lessons.</summary>
    protected override void OnEnabled()
    {
        if (GamePlayManager.CheckInstance && GamePlayManager.Instance.IsGamePlay)
        {
            TravelerController.Instance.CheckSpecialTravelers();
        }
    }

    protected override void _Remove() => _slotDic.Clear();

    protected override void _InitEvent() => MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.TravelOpen, _OnTravelOpen);

    protected override void _RemoveEvent()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.TravelOpen, _OnTravelOpen);
        }
    }

    /// <summary>With a place, room on the bench may open.</summary>
    private void _OnTravelOpen(IMessage message) => LocalUserInfo.Instance.SetCraftData();
}
