/// <summary>How a talent is shown.</summary>
public sealed class BaseCampTalentInfo
{
    public int id;
    /// <summary>
    /// BaseCampTalentData has the same type once for each level; the texts and icon here carry no
    /// level.
    /// </summary>
    public E_BaseCampTalentType talent_type;
    public string talent_name = "", talent_desc = "";
    public string local_talent_name = "", local_talent_desc = "";
    public string icon_asset = "", icon_name = "";
}
