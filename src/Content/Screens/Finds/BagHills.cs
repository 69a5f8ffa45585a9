/*
 * Two scenes that share the landscape of Hills and add only their own things, through the two
 * steps it leaves open, Behind and InFront. Within a step, later calls paint over earlier ones.
 */
using Tindra.Content.Icons;
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Screens.Finds;

/// <summary>Somebody has put down a chest, and a cup beside it.</summary>
internal sealed record ChestView : Hills
{
    protected override void Behind(Pen pen) => pen.Put(Things.Cloud, -140, -114, 52);

    protected override void InFront(Pen pen)
    {
        pen.Put(Things.Chest, 46, -74, 84);
        pen.Put(Things.TeaCup, 116, -54, 38);
        pen.Put(Things.Umbrella, -34, -64, 54, -16);
        pen.Put(Things.Flower, 172, -42, 28);
        pen.Put(Things.Flower, -112, -28, 24);
    }
}

/// <summary>A washing line between two poles.</summary>
internal sealed record LineView : Hills
{
    protected override void Behind(Pen pen) => pen.Put(Things.Cloud, -164, -112, 44);

    protected override void InFront(Pen pen)
    {
        pen.Stroke("M-104 -30 L-104 -126 M152 -34 L152 -130", 9, Bark, 2);
        // The curve's lowest part is near the middle: at x = 24 it is at -122/4 - 98/2 - 126/4 =
        // -111. The towel's top edge at -110 therefore just meets the line; bend one and the other
        // must follow.
        pen.Stroke("M-104 -122 Q24 -98 152 -126", 3, Cream.Darker(0.12f));
        pen.Put(Things.Shirt, -54, -84, 58, 4);
        pen.Box(-2, -110, 40, -54, 5, Cream, 3);
        pen.Fill(1, -76, 37, -70, 0, Teal);
        pen.Fill(1, -66, 37, -60, 0, Teal);
        pen.Put(Things.Hat, 88, -92, 52, -6);
        pen.Put(Things.Flower, 186, -38, 26);
    }
}
