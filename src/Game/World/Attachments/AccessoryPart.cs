/// <summary>An accessory on a traveler.</summary>
public partial class AccessoryPart : AttachPart;
