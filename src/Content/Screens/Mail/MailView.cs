using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Screens.Mail;

/// <summary>The mailbox on its hill, cut from felt. Above it the paper goes on.</summary>
internal sealed record MailView : Drawing
{
    private static readonly Color Grass = Color.Hex("A6D68C");

    public override void Paint(Pen pen, float width, float height)
    {
        pen.ClipTo(0, 0, width, height, 24);
        pen.Glide(0, 0, width, height, 0, Color.Hex("CDE9F2").WithAlpha(0), Color.Hex("CDE9F2"));
        pen.Move(width / 2, height);
        pen.Scale(width / 420);
        pen.Put(Icons.Things.Cloud, -150, -166, 58);
        pen.Put(Icons.Things.Cloud, 146, -190, 70);
        pen.Oval(-380, -78, 20, 180, Grass.Lighter(0.28f), 4);
        pen.Stroke("M40 -40 L40 -108", 11, Bark, 2);
        pen.Oval(-140, -62, 420, 200, Grass, 5);
        pen.Box(2, -164, 82, -102, 22, Coral, 5);
        pen.Box(12, -150, 50, -112, 10, Coral.Darker(0.25f), 0);
        pen.Stroke("M82 -126 L92 -126 L92 -168 L110 -160 L92 -152", 5, Gold, 1);
        pen.Put(Icons.Menus.Letter, 20, -136, 46, -9);
        pen.Put(Icons.Menus.Letter, -78, -182, 40, 14);
        pen.Stroke("M-52 -170 C-34 -160 -22 -160 -10 -150", 2.6f, Color.White.WithAlpha(0.9f));
        pen.Put(Icons.Things.Flower, -60, -30, 34);
        pen.Put(Icons.Things.Flower, 140, -38, 28);
        pen.Put(Icons.Things.Lantern, -150, -66, 44);
    }
}
