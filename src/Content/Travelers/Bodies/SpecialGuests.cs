/*
 * Gives certain ids a VIPActor of their own and adds the extras that belong to two of them.
 * TravelerBuilder.Build asks Of first and takes a plain BaseActor when the answer is null. It
 * calls Complete later, once head and pathFollower are set, because both are used there without a
 * check for null. RainDress and Deeds.Own pick out some of these travelers by the same constants.
 */
using Brambleworks.Actor;
using Tindra.Content.Places;
using static UpperBodyAction;

namespace Tindra.Content.Travelers;

/// <summary>Who walks rounds of its own, and how each of them receives visitors.</summary>
internal static class SpecialGuests
{
    public const int Tibor = 5001, Alrik = 10001, Kaldo = 10002, Zelma = 10003, Corri = 10004, Pluvo = 10005, Dusko = 10006;

    /// <summary>Letters do not carry themselves.</summary>
    private const float Runs = 2.1f;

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

    /// <summary>What belongs to somebody and is neither worn nor held.</summary>
    public static void Complete(int id, BaseActor actor)
    {
        switch (id)
        {
            case Kaldo:
                // As a child of the head, the snow goes where the head goes. A rate of 5.5 and the
                // longest life of 2.8 make about 15.4 flakes at once, just under the 16 given
                // here, so raising either one passes that number.
                actor.head!.Add(new SceneObject("Snow", new Particles(16)
                {
                    Rate = 5.5f, Life = (2, 2.8f), Size = (0.05f, 0.09f), Area = new(0.34f, 0.03f, 0.28f), Direction = new(0, -1, 0), Speed = (0.5f, 0.75f), Spread = 0.12f, Shape = ParticleShape.Disc,
                    Colors = new([new(0, Color.Hex("FFFFFF"))], [new(0, 0), new(0.1f, 1), new(0.8f, 1), new(1, 0)]), Glow = 0.7f, HeadStart = 2,
                }) { LocalPosition = new Vector3(0, 0.5f, 0) });
                break;
            case Corri:
                actor.pathFollower!.pace = Runs;
                break;
        }
    }

    /// <summary>
    /// The first list is what the traveler does, the second what its visitor does, so swapping them
    /// swaps the roles. Only Corri passes an order; the others get RandomNoRepeat.
    /// </summary>
    private static VIPActor Receives(List<ActionCommand> guest, List<ActionCommand> visitor, VIPWanderingOrder order = VIPWanderingOrder.RandomNoRepeat) =>
        new() { orderType = order, isEnableActorInteraction = true, casterCommands = guest, targetCommands = visitor };
}
