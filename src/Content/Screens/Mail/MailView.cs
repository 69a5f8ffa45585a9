/*
 * Draws the pictures for the mailbox screen and for a letter as records on top of Hills. Each
 * gives its height and adds its own things in two layers, Behind and InFront. Heights are negative
 * y, so -190 is far up and -28 near the ground.
 */
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Screens.Mail;

/// <summary>The mailbox on its hill.</summary>
internal sealed record MailView : Hills
{
    protected override float Highest => 212;

    protected override void Behind(Pen pen)
    {
        pen.Put(Icons.Things.Cloud, -150, -166, 58);
        pen.Put(Icons.Things.Cloud, 146, -190, 70);
        // The post ends at -108, six above the box's lower edge at -102, so the box covers the
        // joint. Move one and the other has to follow.
        pen.Stroke("M40 -40 L40 -108", 11, Bark, 2);
    }

    protected override void InFront(Pen pen)
    {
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

/// <summary>A letter that has just come down.</summary>
internal sealed record LetterView : Hills
{
    /// <summary>
    /// A hundred lower than the mailbox's picture; nothing here is placed above -92.
    /// </summary>
    protected override float Highest => 112;

    protected override void Behind(Pen pen) => pen.Put(Icons.Things.Cloud, -146, -92, 40);

    protected override void InFront(Pen pen)
    {
        pen.Put(Icons.Menus.Letter, 48, -66, 62, -10);
        pen.Put(Icons.Things.Lantern, 112, -60, 38);
        pen.Put(Icons.Things.Flower, -8, -44, 24);
        pen.Put(Icons.Things.Flower, 176, -40, 26);
        pen.Put(Icons.Things.Flower, -104, -28, 22);
    }
}
