/*
 * Paints the camp scene into whatever rectangle it is given. The sky fills that rectangle in its
 * own units; then the pen moves to the middle of the bottom edge and scales, so that the rest is
 * placed in scene units with negative y going up. Shapes are painted from back to front, so the
 * order of calls decides what covers what.
 */
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Screens.Economy;

/// <summary>A picture of the camp, cut from felt. The higher it is, the more there is in the sky.</summary>
internal sealed record CampView : Drawing
{
    private static readonly Color Grass = Color.Hex("A6D68C");

    public override void Paint(Pen pen, float width, float height)
    {
        pen.ClipTo(0, 0, width, height, 20);
        pen.Glide(0, 0, width, height, 0, Color.Hex("A9DCF0"), Color.Hex("FFF0DA"));
        pen.Move(width / 2, height);
        // The smaller ratio wins, so 420 by 200 scene units fit whatever the proportions. A
        // picture of 420 by 400 gives min(2, 1) = 1 and shows the sky up to -400; one of 420 by
        // 200 ends at -200.
        pen.Scale(Math.Min(height / 200, width / 420));
        pen.Put(Icons.Things.Cloud, -190, -158, 66);
        pen.Put(Icons.Things.Cloud, 176, -162, 52);
        pen.Put(Icons.Things.Cloud, 60, -172, 40);
        pen.Put(Icons.Things.Island, 118, -268, 96);
        pen.Put(Icons.Things.Cloud, 62, -226, 58);
        pen.Put(Icons.Menus.Whale, -104, -246, 74);
        pen.Put(Icons.Things.Cloud, -20, -308, 64);
        pen.Put(Icons.Things.Cloud, -168, -318, 44);
        pen.Oval(-420, -74, -20, 160, Grass.Lighter(0.28f), 4);
        pen.Oval(30, -88, 430, 160, Grass.Lighter(0.16f), 4);
        Tree(pen, -206, -60, 1.1f, Leaf);
        Tree(pen, -164, -64, 0.8f, Leaf.Lighter(0.2f));
        Tree(pen, 206, -70, 1.1f, Pink);
        Tree(pen, 166, -76, 0.7f, Leaf);
        pen.Oval(-460, -52, 460, 220, Grass, 5);
        pen.Put(Icons.Menus.Camp, -62, -70, 132);
        pen.Put(Icons.Things.Fire, 40, -42, 58);
        pen.Stroke("M104 -30 L104 -112 L122 -112", 5, Bark, 1);
        pen.Disc(124, -96, 30, Gold.WithAlpha(0.25f), 0);
        pen.Put(Icons.Things.Lantern, 124, -92, 42);
        pen.Put(Icons.Things.Flower, -140, -28, 32);
        pen.Put(Icons.Things.Flower, 176, -26, 28);
    }

    private static void Tree(Pen pen, float x, float y, float size, Color color)
    {
        // Save and Restore keep this tree's move and scale from shifting what is painted after it.
        pen.Save();
        pen.Move(x, y);
        pen.Scale(size);
        pen.Stroke("M0 16 L0 -16", 8, Bark, 1);
        pen.Disc(-14, -28, 19, color.Darker(0.05f), 3);
        pen.Disc(15, -30, 18, color, 3);
        pen.Disc(0, -48, 23, color.Lighter(0.1f), 3);
        pen.Restore();
    }
}
