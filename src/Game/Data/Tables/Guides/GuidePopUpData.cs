public sealed class GuidePopUpData
{
    public int id;
    public string local_title = "", local_desc = "";
    public string guide_img_path = "", guide_img = "";

    /// <summary>Lines shown below the picture.</summary>
    public int guide_info_id;

    /// <summary>As a tip it is worth hearing from this main quest on, and up to this one: then the player does it all day. 0 for no end.</summary>
    public int since_quest, until_quest;
}
