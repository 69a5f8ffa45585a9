/*
 * Paints three backdrops for island pages with plain pen calls in fixed coordinates. The records
 * share one pattern: Behind and InFront override the hooks of Hills, take the pen they are given
 * and keep no state between calls. Smaller y values lie higher, so clouds sit near -120 and feet
 * near -30. Within a method the order of calls matters, because later shapes are meant to cover
 * the joints of earlier ones.
 */
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Screens.Island;

/// <summary>Where the Carpenter works: a plank on two trestles, and what is left of others.</summary>
internal sealed record WorkView : Hills
{
    protected override void Behind(Pen pen)
    {
        pen.Put(Icons.Things.Cloud, 150, -120, 52);
        for (var plank = 0; plank < 4; plank++)
        {
            // Stacks four boards upward, shifting and lengthening them a little for an untidy
            // pile. Board 0 spans -176 to -84 and board 3 spans -167 to -72, 30 higher. Boards are
            // 8 high and the step is 10, which leaves a gap of 2.
            pen.Box(-176 + plank * 3, -74 - plank * 10, -84 + plank * 4, -66 - plank * 10, 3, plank % 2 == 0 ? Wood : Wood.Lighter(0.15f), 2);
        }
    }

    protected override void InFront(Pen pen)
    {
        foreach (var x in (ReadOnlySpan<int>)[-20, 92])
        {
            // Two legs spread 16 to either side from one point: for x = -20 they end at -36 and
            // -4. Their top at -92 falls inside the plank below (-104 to -90), which is drawn
            // afterwards and hides the joint.
            pen.Stroke($"M{x} -92 L{x - 16} -30 M{x} -92 L{x + 16} -30", 8, Bark, 2);
        }

        pen.Box(-62, -104, 136, -90, 4, Wood, 3);
        pen.Put(Icons.Things.Hammer, 76, -124, 50);
        pen.Put(Icons.Things.Flower, 176, -40, 28);
        pen.Put(Icons.Things.Lantern, -92, -44, 40);
    }
}

/// <summary>The garden gate with its bell.</summary>
internal sealed record GateView : Hills
{
    protected override void Behind(Pen pen)
    {
        pen.Put(Icons.Things.Cloud, -120, -126, 56);
        pen.Put(Icons.Things.Cloud, 164, -134, 44);
    }

    protected override void InFront(Pen pen)
    {
        pen.Stroke("M-60 -66 L-4 -66 M-60 -44 L-4 -44 M72 -72 L200 -72 M72 -48 L200 -48", 7, Cream.Darker(0.08f), 2);
        for (var x = -52; x < 210; x += 22)
        {
            // Leaves the gateway free. x runs -52, -30, -8, 14 and so on to 190; 14, 36, 58 and 80
            // are skipped, so three pickets stand on the left and five on the right of the gate
            // posts at 4 and 70.
            if (x is < 0 or > 80)
            {
                pen.Box(x - 5, -86, x + 5, -30, 4, Cream, 2);
            }
        }

        pen.Stroke("M4 -28 L4 -118 M70 -28 L70 -118", 11, Bark, 2);
        pen.Stroke("M-6 -122 Q37 -146 80 -122", 9, Bark, 2);
        // The bell is centred on x = 37, halfway between the posts at 4 and 70. Move the posts,
        // the arch, the bell and its clapper together.
        pen.Cut("M27 -104 Q29 -124 37 -124 Q45 -124 47 -104 L51 -98 L23 -98Z", Gold, 3);
        pen.Disc(37, -95, 4, Amber, 1);
        pen.Put(Icons.Things.Flower, -100, -34, 32);
    }
}

/// <summary>Pieces that wait for their place: a tree, a lamp, a pumpkin.</summary>
internal sealed record PiecesView : Hills
{
    protected override void Behind(Pen pen)
    {
        pen.Put(Icons.Things.Cloud, 160, -122, 50);
        pen.Stroke("M-96 -40 L-96 -92", 9, Bark, 1);
        pen.Disc(-114, -102, 22, Leaf.Darker(0.05f), 3);
        pen.Disc(-78, -104, 21, Leaf, 3);
        pen.Disc(-96, -122, 25, Leaf.Lighter(0.1f), 3);
    }

    protected override void InFront(Pen pen)
    {
        pen.Stroke("M34 -32 L34 -112 L56 -112", 6, Bark, 1);
        pen.Put(Icons.Things.Lantern, 58, -90, 42);
        pen.Oval(92, -72, 132, -28, Amber.Darker(0.06f), 3);
        pen.Oval(128, -72, 168, -28, Amber.Darker(0.06f), 3);
        // The middle oval comes after the two darker ones and covers the strip from 128 to 132
        // where they overlap.
        pen.Oval(106, -76, 154, -26, Amber, 3);
        pen.Stroke("M130 -76 L134 -88", 6, Leaf.Darker(0.2f), 1);
        pen.Put(Icons.Things.Flower, -22, -40, 30);
    }
}
