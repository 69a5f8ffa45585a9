namespace Brambleworks.Interaction;

/// <summary>A place of one special guest alone. Guests still walk about like everybody.</summary>
public class VIPWanderingSpot : ActionSpot
{
    internal int targetVipID;
}
