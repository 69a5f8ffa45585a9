public sealed class GuidePopUpData
{
    public int id;
    public string local_title = "", local_desc = "";
    public string guide_img_path = "", guide_img = "";

    /// <summary>Lines shown below the picture.</summary>
    public int guide_info_id;
}
