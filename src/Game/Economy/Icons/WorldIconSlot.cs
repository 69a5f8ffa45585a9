/// <summary>One icon over the world.</summary>
public partial class WorldIconSlot : Component;
