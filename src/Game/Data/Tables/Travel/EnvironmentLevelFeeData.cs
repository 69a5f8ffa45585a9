/// <summary>
/// Fee for levelling up by level, a double like the hearts in EnvironmentLevelData, so it can
/// outgrow an int.
/// </summary>
public sealed class EnvironmentLevelFeeData
{
    public int id, level;
    public double level_up_fee;
}
