/// <summary>One line of a guide.</summary>
public sealed class GuidePopUpInfoData
{
    public int info_id;
    public string local_desc = "";
    public string atlas = "", icon = "";
}
