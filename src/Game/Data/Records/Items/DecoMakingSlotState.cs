/// <summary>Where the making of a decoration stands.</summary>
public enum DecoMakingSlotState
{
    NotOpen = 0,
    Ready = 1,
    InProduction = 2,
    Complete = 3,
}
