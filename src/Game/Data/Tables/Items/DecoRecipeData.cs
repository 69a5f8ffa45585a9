/// <summary>A plan for a decoration, ids 40001 to 50000. It is shown as the decoration that it makes.</summary>
public sealed class DecoRecipeData : BaseItemData
{
    public int linked_making_id;

    /// <summary>A second copy pays this many seconds of gold production.</summary>
    public int duplicate_gold_scale;

    /// <summary>Weights among the treasures found.</summary>
    public int offlinedrop_rate, onlinedrop_rate;

    /// <summary>Weight on the recipe line and in the daily sale. 0 keeps it out of the sale.</summary>
    public int skilldrop_rate;

    public int showing;

    /// <summary>Place on the drop-rate line, filled by the table store.</summary>
    public float boxdrop_rate_min, boxdrop_rate_max;
}
