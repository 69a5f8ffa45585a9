/// <summary>One area as it stands in the world.</summary>
public partial class TravelArea : Component;
