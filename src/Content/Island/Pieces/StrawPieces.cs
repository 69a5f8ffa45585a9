/*
 * Describes the straw figures and how they move. Simple ones give a looping clip through Goes,
 * while Carpenter and Gate give state machines that change on named triggers. Clips find their
 * target by the names that Pieces.Show hands out: "Model" for the main body, and the names in
 * Parts for the rest. Whoever renames a part must rename it in the clips too.
 */
using Brambleworks.Interaction;
using DefsValue;
using Tindra.Content.Models;
using Tindra.Content.Places;
using static Tindra.Engine.MachineWords;

namespace Tindra.Content.Island;

/// <summary>Straw folk: kind, and each has something to do.</summary>
internal static class StrawPieces
{
    /// <summary>
    /// Where a clip builds on Sways, the added keys should end at the same second. The Gardener
    /// sways for 9 seconds, leaning 2 degrees one way at 2.43 and the other way at 6.66, and his
    /// can is level again at 9.
    /// </summary>
    public static readonly Piece[] All =
    [
        new(1, "Carpenter", new(2.2f, 1.7f, 0.3f), StrawFolk.Carpenter)
        {
            Middle = new(0, 0.24f),
            Parts = [("Hammer", StrawFolk.HammerHand, StrawFolk.Hammer), ("Work", new(-0.05f, 0.40f, 0.52f), StrawFolk.Work)],
            Works = Carpenter,
        },
        new(2, "Gatekeeper", new(4.1f, 0.8f, 0.2f), StrawFolk.Gatekeeper)
        {
            Middle = new(-0.04f, 0),
            Parts = [("Gate", StrawFolk.Hinge, StrawFolk.Gate), ("Bell", StrawFolk.BellHook, StrawFolk.Bell)],
            IsTakenWhole = true,
            Works = Gate,
            Use = Entrance,
        },
        new(12, "LittleStraw", Footprint.Round(0.5f), StrawFolk.LittleStraw) { Goes = static () => Sways(5.3, 4) },
        new(13, "Fiddler", Footprint.Round(0.75f), StrawFolk.Fiddler)
        {
            Parts = [("Bow", StrawFolk.BowHand, StrawFolk.Bow)],
            Sound = PieceSounds.Fiddle,
            Goes = static () => Sways(4.4, 3).Move("Bow", Channel.LocalPosition, Strokes(4.4)),
        },
        new(14, "Gardener", Footprint.Round(0.75f), StrawFolk.Gardener)
        {
            Parts = [("Can", StrawFolk.CanHand, StrawFolk.Can)],
            Goes = static () => Sways(9, 2).Move("Can", Channel.LocalEuler, (0, 0), (3, 0), (4, (28f, 0f, 0f)), (6.5, (28f, 0f, 0f)), (7.5, 0), (9, 0)),
        },
        new(15, "Sleeper", new(2.4f, 1.9f, 0.6f), StrawFolk.Sleeper)
        {
            Middle = new(0, -0.28f),
            Goes = static () => new NodeClip(5, loops: true).Move("Model", Channel.LocalScale, (0, 1), (2.2, (1.006f, 1.03f, 1.012f)), (5, 1)),
        },
    ];

    /// <summary>Guests come to the island here. Nobody leaves by it on foot: there is nothing behind.</summary>
    private static GateSpotController Entrance() =>
        Crossings.StepAcross(new Vector3(0.94f, 0, -0.5f), new Vector3(0.94f, 0, 1.6f), ConstantValue.DECO_ISLAND_GROUP_ID, ConstantValue.DECO_ISLAND_GROUP_ID).Get<GateSpotController>()!;

    /// <summary>On one leg in the wind.</summary>
    private static NodeClip Sways(double seconds, float degrees) => new NodeClip(seconds, loops: true)
        .Move("Model", Channel.LocalEuler, (0, 0), (seconds * 0.27, (degrees * 0.3f, 0f, degrees)), (seconds * 0.74, (-degrees * 0.3f, 0f, -degrees)), (seconds, 0));

    /// <summary>Two long strokes, then three quick ones.</summary>
    private static (double, Amount)[] Strokes(double seconds)
    {
        // Normalizing makes a full stroke 0.32 long, however long BowWay is. The bow turns at 0.22
        // and 0.45 of the bar, about where the two long notes of the tune end, and is back at 0
        // for the loop.
        var along = Vector3.Normalize(StrawFolk.BowWay) * 0.32f;
        return [(0, 0), (seconds * 0.22, along), (seconds * 0.45, 0), (seconds * 0.55, along), (seconds * 0.65, 0), (seconds * 0.75, along * 0.8f), (seconds * 0.85, 0), (seconds, 0)];
    }

    /// <summary>Stands about, hammers, and holds out what is done.</summary>
    private static Machine Carpenter()
    {
        // The work is shrunk to a thousandth, too small to see, until there is something to show.
        // The model is keyed upright, since the other two states lean it.
        var idle = new NodeClip(4, loops: true).Move("Hammer", Channel.LocalEuler, (0, 0), (2, (5f, 0f, 0f)), (4, 0)).Move("Work", Channel.LocalScale, (0, 0.001), (4, 0.001)).Move("Model", Channel.LocalEuler, (0, 0), (4, 0));
        // The hammer falls from -35 to 62 degrees in 0.18 seconds, springs back to 48 and takes
        // 0.8 seconds to rise. The work is flattest at 0.2, just after the blow. First and last
        // keys are equal, so the loop has no jerk.
        var works = new NodeClip(1.1, loops: true)
            .Move("Hammer", Channel.LocalEuler, (0, (-35f, 0f, 0f)), (0.18, (62f, 0f, 0f)), (0.3, (48f, 0f, 0f)), (1.1, (-35f, 0f, 0f)))
            .Move("Model", Channel.LocalEuler, (0, (-1.5f, 0f, 0f)), (0.18, (4f, 0f, 0f)), (1.1, (-1.5f, 0f, 0f)))
            .Move("Work", Channel.LocalScale, (0, 1), (0.2, (1.08f, 0.86f, 1.08f)), (0.5, 1), (1.1, 1));
        // The work rests at zero under its joint, so these positions count from the joint: it
        // floats between 0.5 and 0.75 above it, a quarter larger than while it is hammered.
        var gives = new NodeClip(2.6, loops: true)
            .Move("Work", Channel.LocalPosition, (0, (0f, 0.5f, 0.25f)), (1.3, (0f, 0.75f, 0.3f)), (2.6, (0f, 0.5f, 0.25f)))
            .Move("Work", Channel.LocalScale, (0, 1.25), (2.6, 1.25))
            .Move("Model", Channel.LocalEuler, (0, (7f, 0f, 0f)), (1.3, (4f, 0f, 0f)), (2.6, (7f, 0f, 0f)));
        // "EndLoop", "Working" and "Giving" are triggers that the game sends, so they have to keep
        // their spelling. Each is taken from any state, with a blend of 0.4.
        return new Machine(Layer("Work", State("Idle", idle).FromAny("EndLoop", 0.4), State("Working", works).FromAny("Working", 0.4), State("Giving", gives).FromAny("Giving", 0.4)));
    }

    /// <summary>The gate swings open for as long as somebody is expected.</summary>
    private static Machine Gate()
    {
        // Swings past to 104 degrees, back to 96 and rests at 98. The clip does not loop, so the
        // gate stays there.
        var open = new NodeClip(2).Move("Gate", Channel.LocalEuler, (0, 0), (1.4, (0f, 104f, 0f)), (1.7, (0f, 96f, 0f)), (2, (0f, 98f, 0f)))
            .Move("Bell", Channel.LocalEuler, (0, 0), (0.2, (0f, 0f, 32f)), (0.5, (0f, 0f, -28f)), (0.8, (0f, 0f, 22f)), (1.1, (0f, 0f, -14f)), (1.5, (0f, 0f, 7f)), (2, 0));
        // Begins at 98, where opening ends, or the gate would jump. It waits 1.6 seconds, then
        // swings 5 degrees past shut and settles at 0.
        var close = new NodeClip(3.3).Move("Gate", Channel.LocalEuler, (0, (0f, 98f, 0f)), (1.6, (0f, 98f, 0f)), (2.8, (0f, -5f, 0f)), (3.3, 0)).Move("Bell", Channel.LocalEuler, (0, 0), (2.8, 0), (3, (0f, 0f, 9f)), (3.3, 0));
        var shut = new NodeClip(6, loops: true).Move("Gate", Channel.LocalEuler, (0, 0), (6, 0)).Move("Bell", Channel.LocalEuler, (0, 0), (3, (0f, 0f, 3f)), (6, 0));
        // Close passes to Shut by itself when its clip is over. Open has no such end and waits for
        // the next trigger.
        return new Machine(Layer("Gate", State("Shut", shut), State("Open", open).FromAny("Open", 0.1), State("Close", close).FromAny("Close", 0.1).AtEnd("Shut")));
    }
}
