/*
 * Draws a station in two layers around the hills of its base type: Behind puts down clouds and the
 * house, InFront the track with the train. Heights are negative, as y grows downward, and what is
 * drawn later covers what came before.
 */
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Screens.Travel;

/// <summary>The little station between two trains.</summary>
internal sealed record StationView : Hills
{
    private static readonly Color Wall = Color.Hex("FBE9CF");
    private static readonly Color Roof = Color.Hex("E07F6C");

    protected override float Highest => 212;

    protected override void Behind(Pen pen)
    {
        pen.Put(Icons.Things.Cloud, -150, -190, 64);
        pen.Put(Icons.Things.Cloud, 166, -206, 52);
        pen.Box(-6, -132, 132, -40, 5, Wall, 4);
        pen.Box(22, -98, 46, -40, 4, Bark, 2);
        pen.Box(82, -98, 112, -74, 4, Sky.Lighter(0.3f), 2);
        pen.Cut("M-24 -126 L2 -166 L124 -166 L150 -126Z", Roof, 4);
        pen.Disc(63, -147, 15, Wall, 2);
        pen.Stroke("M63 -156 L63 -147 L70 -143", 2.6f, Bark);
    }

    protected override void InFront(Pen pen)
    {
        // Steps of 22 from -352 give 704 / 22 = 32 ties, the last from 330 to 339. They come
        // before the rail, which then runs over their upper edge.
        for (var tie = -352; tie < 352; tie += 22)
        {
            pen.Box(tie, -36, tie + 9, -24, 3, Bark, 1);
        }

        pen.Stroke("M-360 -36 L360 -36", 4, Stone.Darker(0.2f), 1);
        pen.Put(Icons.Things.Train, -112, -80, 104);
        pen.Put(Icons.Things.Umbrella, 66, -62, 32, 24);
        pen.Put(Icons.Things.Flower, 178, -58, 28);
    }
}
