namespace Brambleworks.Interaction;

/// <summary>A place for one traveler at a time.</summary>
public partial class ActionSpot : BaseSpot;
