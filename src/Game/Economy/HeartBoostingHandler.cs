/// <summary>A time in which hearts come faster and a rainbow stands over the world.</summary>
public partial class HeartBoostingHandler
{
    public bool bBoosting { get; private set; }

    /// <summary>Seconds; 0 or less when none runs.</summary>
    public double RemainBoostingTime => 0;

    /// <summary>Starts a boost or makes the running one longer.</summary>
    public void StartBoosting(float seconds) { }
}
