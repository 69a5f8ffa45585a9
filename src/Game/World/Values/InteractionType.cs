/// <summary>Who takes part. The higher number is noticed first.</summary>
public enum InteractionType
{
    Spot = 0,
    Actor = 1,
    VIPActor = 2,
}
