namespace Tindra.Content.Icons;

/// <summary>Pluvo's raincoat in five pieces: hood, left, right, back, hem. All are cut from one drawing, so they fit.</summary>
internal static class Coat
{
    public const int Pieces = 5;

    /// <summary>Of the whole coat, in its own units.</summary>
    public static readonly Vector2 Size = new(320, 400);

    public static readonly Color Cloth = Color.Hex("F8CF5C");
    private static readonly Color Trim = Color.Hex("FFF3C4");
    private static readonly Color Lining = Color.Hex("D9A23F");
    private static readonly Color Thread = Color.Hex("FFFFFF");

    /// <summary>Outlines, and the boxes around them: left, top, right, bottom.</summary>
    private static readonly (string Outline, Vector4 Box)[] Cuts =
    [
        ("M104 128 C84 46 118 10 160 10 C202 10 236 46 216 128 Q160 152 104 128Z", new(92, 10, 228, 142)),
        ("M98 132 C68 142 54 166 46 196 L10 272 Q30 296 62 300 L96 226Z", new(10, 132, 98, 300)),
        ("M222 132 C252 142 266 166 274 196 L310 272 Q290 296 258 300 L224 226Z", new(222, 132, 310, 300)),
        ("M102 134 Q160 158 218 134 L223 224 L229 290 L91 290 L97 224Z", new(91, 134, 229, 290)),
        ("M90 296 L230 296 L248 384 Q160 404 72 384Z", new(72, 296, 248, 396)),
    ];

    public static readonly Sprite Whole = new("Coat", static pen =>
    {
        var scale = 60 / Size.Y;
        pen.Move((Sprite.IconField - Size.X * scale) / 2, 2);
        pen.Scale(scale);
        for (var piece = Pieces; piece > 0; piece--)
        {
            Paint(pen, piece, 16);
        }
    });

    /// <summary>The middle of a piece on the coat, from the coat's middle; y up.</summary>
    public static Vector2 PlaceOf(int piece)
    {
        var box = Cuts[piece - 1].Box;
        return new Vector2((box.X + box.Z - Size.X) / 2, (Size.Y - box.Y - box.W) / 2);
    }

    /// <summary>How large the piece's sprite has to be to lie on a coat of its own size.</summary>
    public static float SizeOf(int piece) => Sprite.IconField / Scale(piece);

    public static Sprite Piece(int piece) => new($"piece_{piece:00}", pen =>
    {
        Lay(pen, piece);
        Paint(pen, piece, 9);
    });

    /// <summary>The thread that holds a piece.</summary>
    public static Sprite Seam(int piece) => new($"seam_{piece:00}", pen =>
    {
        Lay(pen, piece);
        var box = Cuts[piece - 1].Box;
        var middle = new Vector2(box.X + box.Z, box.Y + box.W) / 2;
        pen.Move(middle.X, middle.Y);
        pen.Scale(0.87f);
        pen.Move(-middle.X, -middle.Y);
        pen.Outline(Cuts[piece - 1].Outline, Thread, 4, 10, 9);
    });

    private static float Scale(int piece)
    {
        var box = Cuts[piece - 1].Box;
        return (Sprite.IconField - 6) / Math.Max(box.Z - box.X, box.W - box.Y);
    }

    private static void Lay(Pen pen, int piece)
    {
        var (box, scale) = (Cuts[piece - 1].Box, Scale(piece));
        pen.Move(Sprite.IconField / 2, Sprite.IconField / 2);
        pen.Scale(scale);
        pen.Move(-(box.X + box.Z) / 2, -(box.Y + box.W) / 2);
    }

    /// <param name="depth">Of the felt, in units of the coat.</param>
    private static void Paint(Pen pen, int piece, float depth)
    {
        pen.Cut(Cuts[piece - 1].Outline, piece is 2 or 3 ? Cloth.Darker(0.05f) : Cloth, 5, depth);
        switch (piece)
        {
            case 1:
                pen.Cut("M126 112 C112 60 134 36 160 36 C186 36 208 60 194 112 Q160 126 126 112Z", Trim, 6, 0);
                pen.Cut("M134 108 C122 64 140 46 160 46 C180 46 198 64 186 108 Q160 118 134 108Z", Lining, 3, 0);
                break;
            case 2:
                pen.Stroke("M17 262 Q34 282 62 286", 13, Trim);
                break;
            case 3:
                pen.Stroke("M303 262 Q286 282 258 286", 13, Trim);
                break;
            case 4:
                for (var y = 178; y < 290; y += 44)
                {
                    pen.Disc(160, y, 9, Trim, 3);
                }

                break;
            case 5:
                pen.Stroke("M80 372 Q160 390 240 372", 14, Trim);
                break;
        }
    }

    /// <summary>The coat as it will be: pale, with a place for each piece.</summary>
    internal sealed record Pattern : Drawing
    {
        public override void Paint(Pen pen, float width, float height)
        {
            pen.Stretch(width / Size.X, height / Size.Y);
            foreach (var (outline, _) in Cuts)
            {
                pen.Cut(outline, Cloth.Lighter(0.45f).WithAlpha(0.4f), 6, 0);
            }

            foreach (var (outline, _) in Cuts)
            {
                pen.Outline(outline, Color.White.WithAlpha(0.9f), 3, 10, 9);
            }
        }
    }
}
