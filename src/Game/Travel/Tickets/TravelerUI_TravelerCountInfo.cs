/// <summary>How many travelers are here and how many may come.</summary>
public partial class TravelerUI_TravelerCountInfo : Component
{
    public void DoShowInfo() { }

    public void DoHideInfo() { }
}
