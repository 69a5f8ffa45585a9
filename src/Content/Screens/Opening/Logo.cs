namespace Tindra.Content.Screens.Opening;

/// <summary>The game's name as it is written in five scripts, with a small light.</summary>
internal static class Logo
{
    [Sprites("Texture")]
    private static IEnumerable<Sprite> Names() =>
    [
        // The light is the dot of the i, so the letter comes without one.
        new("Img_title_tindra_English", new Written("T\u0131ndra", 160, new Vector2(164, 40))),
        new("Img_title_tindra_Korean", new Written("틴드라", 130, new Vector2(500, 40))),
        new("Img_title_tindra_Japan", new Written("ティンドラ", 104, new Vector2(540, 40))),
        new("Img_title_tindra_Simplified", new Written("亭德拉", 130, new Vector2(500, 40))),
        new("Img_title_tindra_Traditional", new Written("亭德拉", 130, new Vector2(500, 40))),
    ];

    /// <summary>Warm letters on a thick soft rim. Everything is measured on a field of 600 x 220.</summary>
    private sealed record Written(string Name, float Size, Vector2 Light) : Drawing
    {
        private const float RimWidth = 5;
        private static readonly Color Rim = Color.Hex("7A5A6E");
        private static readonly Color Gold = Color.Hex("FFD25E");

        public override float Margin => 40;

        public override void Paint(Pen pen, float width, float height)
        {
            pen.Stretch(width / 600, height / 220);
            pen.Disc(Light.X, Light.Y, 62, Theme.RibbonTitle.WithAlpha(0.25f), 0);
            pen.Disc(Light.X, Light.Y, 46, Theme.RibbonTitle.WithAlpha(0.35f), 0);
            Letters(pen, 0, 17, Theme.Shadow.WithAlpha(0.16f));
            for (var i = 0; i < 12; i++)
            {
                var (y, x) = MathF.SinCos(i * MathF.Tau / 12);
                Letters(pen, x * RimWidth, y * RimWidth + 5, Rim);
            }

            Letters(pen, 0, 0, Theme.Paper, Rim);
            pen.Star(Light.X, Light.Y + 5, 36, Rim, 0);
            pen.Star(Light.X, Light.Y, 34, Rim, 0);
            pen.Star(Light.X, Light.Y, 24, Gold, 3);
        }

        private void Letters(Pen pen, float x, float y, Color color, Color? rim = null)
        {
            pen.Save();
            pen.Move(x, 20 + y);
            new TextDrawing(Name, Font.Title, Size, color, Align.MiddleCenter, false, false, Color.Clear, rim ?? color).Paint(pen, 600, 200);
            pen.Restore();
        }
    }
}
