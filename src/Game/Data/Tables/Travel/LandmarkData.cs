/// <summary>A sight of the world that brings a skill.</summary>
public sealed class LandmarkData
{
    public int id;
    public int unlock_condition_area_id;
    public string name = "", description = "";
    public string local_name = "", local_description = "";
    public int skill_id, skill_group_id;
    public string assets_bundle = "", landmark_prefab = "";
    public string icon_path = "", icon_name = "";

    /// <summary>Drawn when the base camp levels up, not opened with its area.</summary>
    public bool is_gatcha;

    public int showing;
}
