/// <summary>
/// One level of happiness, with the experience that leads to the next and its icon.
/// </summary>
public sealed class HappyLevelData
{
    public int id, level;
    public int exp_for_next_level;
    public string icon_path = "", icon_name = "";
}
