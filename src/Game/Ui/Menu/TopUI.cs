/// <summary>The bar at the top with the counters of all currencies.</summary>
public partial class TopUI : UIBase
{
    public override void Init() { }

    public override void Remove() { }

    public void ShowTravelerCountInfo() { }

    public void HideTravelerCountInfo() { }
}
