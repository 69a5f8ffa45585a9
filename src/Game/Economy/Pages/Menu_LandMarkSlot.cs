/// <summary>The row of one landmark. It shows one of three panels, by how far the player is.</summary>
public class Menu_LandMarkSlot : Component
{
    internal LandMarkAcquireSlot _acquireSlot = null!;
    internal LandMarkUnacquireSlot _UnacquireSlot = null!;
    internal LandMarkDiscoverySlot _DiscoverySlot = null!;

    /// <summary>What people say about it, over the row.</summary>
    internal LandMarkTooltipSlot _TooltipSlotSlot = null!;

    private MainMenuInOutSlot? _inOutSlot;

    public LandmarkElement? LandElement { get; private set; }

    public void SetData(LandmarkElement element)
    {
        LandElement = element;
        _acquireSlot.Object.Active = element.IsAcquire;
        _UnacquireSlot.Object.Active = !element.IsAcquire && element.IsAcquireAble;
        _DiscoverySlot.Object.Active = !element.IsAcquire && !element.IsAcquireAble;
        ActiveToolTip(false);
        if (element.IsAcquire)
        {
            _acquireSlot.SetData(element);
            _TooltipSlotSlot.SetData(element);
        }
        else if (element.IsAcquireAble)
        {
            _UnacquireSlot.SetData(element);
        }
        else
        {
            _DiscoverySlot.SetData(element);
        }
    }

    public void UpdateData() => _acquireSlot.UpdateInfo();

    public void ActiveToolTip(bool bActive) => _TooltipSlotSlot.Object.Active = bActive;

    /// <summary>Others close first.</summary>
    public void OnClickOpenToolTip()
    {
        if (LandElement is { IsAcquire: true } landmark)
        {
            MessageSender.Instance.SelectLandMarkToolTip(landmark.tableData.id, true);
            ActiveToolTip(true);
        }
    }

    /// <summary>How much later than the first row it moves when the page slides.</summary>
    public void SetInOutOffset(float offset) => (_inOutSlot ??= Object.GetBelow<MainMenuInOutSlot>())?.SetOffset(offset);

    protected override void OnDisabled() => ActiveToolTip(false);
}
