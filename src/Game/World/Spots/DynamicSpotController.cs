namespace Brambleworks.Interaction;

/// <summary>Several places together, to which travelers are called.</summary>
public partial class DynamicSpotController : BaseSpot;
