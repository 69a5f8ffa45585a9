/// <summary>Weight of one grade in a random box.</summary>
public sealed class RandomBoxGradeSelectData
{
    public int id, box_grade;
    public E_RandomBoxRewardType reward_type;
    public int grade;
    public int rate;
}

public enum E_RandomBoxRewardType
{
    Material = 0,
    Accessory = 1,
}
