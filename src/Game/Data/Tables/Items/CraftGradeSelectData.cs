/// <summary>Weight of one accessory grade in a group of crafts.</summary>
public sealed class CraftGradeSelectData
{
    public int select_id;
    public int grade;
    public int rate;
}
