/// <summary>An area behind the clouds, and which one comes before it.</summary>
public class TravelSlot_Lock : TravelSlotPanel
{
    internal LocalFont _tfLockCondition = null!;

    public override void UpdateInfo()
    {
        var before = TravelAreaController.Instance.GetTravelElement(_travelElement!.GetTravelTableData().id - 1);
        _tfLockCondition.SetLocalizedText(before?.GetTravelTableData().local_name ?? "");
    }
}
