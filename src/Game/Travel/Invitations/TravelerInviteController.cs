using Brambleworks;
using Brambleworks.Actor;

/// <summary>Travelers invited to the island. The island is closed: nobody is.</summary>
public class TravelerInviteController : SingletonMB<TravelerInviteController>
{
    public readonly Dictionary<int, BaseActor> travelerDic = [];

    public bool IsInviteTraveler(int travelerId) => false;
}
