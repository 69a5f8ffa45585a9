/// <summary>One source of hearts, which runs as soon as enough travelers are there.</summary>
public sealed class HeartProductData
{
    public int id;
    public int unlock_traveler_count;

    /// <summary>Seconds between two hearts.</summary>
    public int product_term;

    /// <summary>Percent.</summary>
    public int product_success_rate;
}
