/// <summary>A level of the base camp.</summary>
public sealed class EnvironmentLevelData
{
    public int id, level;
    public double need_heart_for_next_level;

    /// <summary>This travel area must be open before the next level.</summary>
    public int area_id;
}
