/// <summary>Marks spots that are summoned.</summary>
public class SummonSpotBehavior : Component;
