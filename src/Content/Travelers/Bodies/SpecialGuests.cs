using Brambleworks.Actor;
using Tindra.Content.Places;
using static UpperBodyAction;

namespace Tindra.Content.Travelers;

/// <summary>Who walks rounds of its own, and how each of them receives visitors.</summary>
internal static class SpecialGuests
{
    public const int Tibor = 5001, Alrik = 10001, Kaldo = 10002, Zelma = 10003, Corri = 10004, Pluvo = 10005, Dusko = 10006;

    /// <summary>Nothing for a friend like all others.</summary>
    public static VIPActor? Of(int id) => id switch
    {
        Tibor => Receives([Spots.Do(Observing, 4), Spots.Do(Giving)], [Spots.Do(Greeting), Spots.Do(Surprise)]),
        // Every ticket is looked at for a long time.
        Alrik => Receives([Spots.Do(Giving), Spots.Do(Welcoming)], [Spots.Do(Giving), Spots.Do(Cheering)]),
        Kaldo => Receives([Spots.Do(Greeting), Spots.Do(Shaking)], [Spots.Do(Surprise), Spots.Do(WarmingUp, 6)]),
        Zelma => Receives([Spots.Do(Cleaning, 7), Spots.Do(Clapping)], [Spots.Do(Meditating, 7), Spots.Do(Surprise)]),
        Corri => Receives([Spots.Do(Giving)], [Spots.Do(Surprise)], VIPWanderingOrder.Order),
        Pluvo => Receives([Spots.Do(Observing, 5), Spots.Do(Greeting)], [Spots.Do(Greeting), Spots.Do(Observing, 4)]),
        Dusko => Receives([Spots.Do(Greeting)], [Spots.Do(Greeting)]),
        _ => null,
    };

    private static VIPActor Receives(List<ActionCommand> guest, List<ActionCommand> visitor, VIPWanderingOrder order = VIPWanderingOrder.RandomNoRepeat) =>
        new() { orderType = order, isEnableActorInteraction = true, casterCommands = guest, targetCommands = visitor };
}
