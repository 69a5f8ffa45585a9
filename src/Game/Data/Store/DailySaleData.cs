/// <summary>Something that today's sale may offer. It owns the stretch from Min (included) to Max of its drop-rate line.</summary>
public sealed class DailySaleData
{
    public int Id;
    public float BoxDropRateMin;
    public float BoxDropRateMax;

    /// <summary>The length of the stretch.</summary>
    public float BoxDropRate;
}
