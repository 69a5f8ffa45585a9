/// <summary>Where a crafting slot stands.</summary>
public enum CraftSlotState
{
    NotOpen = 0,
    ReadyCraft = 1,
    Crafting = 2,
    Complete = 3,
}
