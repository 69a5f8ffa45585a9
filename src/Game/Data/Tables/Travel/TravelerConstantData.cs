/// <summary>One step of the invitation fee's growth.</summary>
public sealed class TravelerConstantData
{
    public int id;

    /// <summary>First number of normal travelers in this step. Ascends down the table.</summary>
    public int invite_count_step_min;

    public float invite_fee_scale;
}
