/*
 * Paints sky, whale and camp as one sprite that fills its parent. Paint lays the sky in the
 * window's own measure, then moves to the center and scales, and draws the rest from back to front
 * in units of a 720 by 1280 picture. Aside continues the clouds to the left and right in wide
 * windows. Cloud, Whale, Camp and Tree each save the pen, set their own origin and scale, and
 * restore it, so none shifts what is painted after it.
 */
using static Tindra.Content.Icons.Hues;

namespace Tindra.Content.Screens.Boot;

/// <summary>The first thing that anybody sees of Tindra: the camp before anybody is up, cut from felt.</summary>
internal static class MorningSky
{
    public static SceneObject Build() => Element(new Image { Sprite = new Paper() }).Named("Morning sky").Filling().Object;

    private sealed record Paper : Drawing
    {
        private static readonly Color High = Color.Hex("8CC8E9");
        private static readonly Color Middle = Color.Hex("D3EEF4");
        private static readonly Color Low = Color.Hex("FFF3E0");
        private static readonly Color Grass = Color.Hex("A6D68C");

        public override void Paint(Pen pen, float width, float height)
        {
            pen.Glide(0, 0, width, height * 0.55f, 0, High, Middle);
            // Begins one unit above the end of the upper part, so no seam shows between them. Both
            // have the color Middle there.
            pen.Glide(0, height * 0.55f - 1, width, height, 0, Middle, Low);
            pen.Move(width / 2, height / 2);
            // The smaller ratio keeps the whole picture in view. A window of 1440 by 1280 gives
            // min(2, 1) = 1, and half below becomes 720: 360 units more on each side than the
            // picture has.
            var scale = MathF.Min(width / 720, height / 1280);
            pen.Scale(scale);
            var half = width / scale / 2;
            // The remainders scatter the clouds without chance, so each repaint looks the same.
            // Turn 2 gives y = -530 + 1 * 95 = -435, size 0.8 + 2 * 0.2 = 1.2 and nearness 0.35 +
            // 4 * 0.07 = 0.63.
            Aside(pen, half, 350, static (pen, x, turn) => Cloud(pen, x, -530 + turn * 3 % 5 * 95, 0.8f + turn % 3 * 0.2f, 0.35f + turn * 2 % 5 * 0.07f));
            Glow(pen, 170, -250);
            Cloud(pen, -250, -420, 1.1f, 0.45f);
            Cloud(pen, 290, -520, 0.8f, 0.35f);
            Cloud(pen, 255, -60, 0.9f, 0.6f);
            Whale(pen);
            Cloud(pen, -300, 70, 1.2f, 0.7f);
            Camp(pen);
            Aside(pen, half, 410, static (pen, x, turn) => Cloud(pen, x, 470 + turn * 2 % 3 * 45, 1.7f + turn % 3 * 0.25f, 0.76f));
            Cloud(pen, 250, 400, 1.6f, 0.72f);
            Cloud(pen, -230, 450, 1.9f, 0.8f);
            Cloud(pen, 130, 560, 2.4f, 0.9f);
            Cloud(pen, -280, 630, 2.2f, 0.97f);
            Cloud(pen, 330, 680, 2, 1);
            Cloud(pen, 40, 720, 1.7f, 1);
            Aside(pen, half, 330, static (pen, x, turn) => Cloud(pen, x, 640 + turn % 3 * 30, 2 + turn * 2 % 3 * 0.2f, 0.97f));
            // Fills what a tall window shows below the clouds: at 720 by 2560 its lower edge lies
            // at 1280. The color is that of a cloud with nearness 1, so the two run together.
            pen.Box(-half - 100, 725, half + 100, 2000, 0, Color.Hex("FFFDF8"), 0);
        }

        /// <summary>Beside the middle the sky goes on for as far as the window shows, nowhere quite the same.</summary>
        private static void Aside(Pen pen, float half, float step, Action<Pen, float, int> paint)
        {
            // Half is never below 360, so at least one pair is painted. With half 720 and step 350
            // the limit is 1120, which gives pairs at 560 and 910. Left takes the even turns and
            // right the odd ones, so the sides differ.
            for (var i = 0; 560 + i * step < half + 400; i++)
            {
                paint(pen, -560 - i * step, 2 * i);
                paint(pen, 560 + i * step, 2 * i + 1);
            }
        }

        private static void Glow(Pen pen, float x, float y)
        {
            pen.Halo(x, y, 280, Color.Hex("FFF7E6").WithAlpha(0.8f));
            pen.Disc(x, y, 54, Color.Hex("FFF3CF"), 0);
        }

        /// <param name="near">Far ones take the color of the sky.</param>
        private static void Cloud(Pen pen, float x, float y, float size, float near)
        {
            var light = Color.Lerp(Color.Hex("CDE8F3"), Color.Hex("FFFDF8"), near);
            // The darker copy goes first and lies lower, so it shows only as a shaded rim below
            // the light one.
            Puffs(7, Color.Lerp(light, High, 0.28f));
            Puffs(0, light);

            void Puffs(float down, Color color)
            {
                pen.Save();
                // The move comes before the scale, so the drop must be multiplied here: a cloud of
                // size 2 has its shade 14 units lower.
                pen.Move(x, y + down * size);
                pen.Scale(size);
                pen.Box(-112, -8, 112, 44, 26, color, 0);
                pen.Disc(-62, -10, 40, color, 0);
                pen.Disc(4, -34, 56, color, 0);
                pen.Disc(66, -8, 42, color, 0);
                pen.Restore();
            }
        }

        private static void Whale(Pen pen)
        {
            var blue = Color.Hex("7FB9DC");
            pen.Save();
            // The paths count from their own upper left corner, so the pen goes there and not to
            // the whale's middle. At scale 4.1 the outermost point, 71, lies about 291 units
            // along.
            pen.Move(-285, -395);
            pen.Turn(-7, 0, 0);
            pen.Scale(4.1f);
            // Painted before the body, which hides its upper end. Belly, eye and the little tree
            // follow because they lie on the body.
            pen.Cut("M33 44 C29 51 26 56 20 58 C20 52 22 46 27 42Z", blue.Darker(0.12f), 2, 1.2f);
            pen.Cut("M5 33 C7 19 20 13 34 15 C45 17 50 26 58 23 C57 18 59 13 64 10 C65 14 67 16 71 17 C69 21 68 26 64 30 C61 43 46 52 29 51 C13 50 4 43 5 33Z", blue, 2, 1.4f);
            pen.Cut("M6 38 C16 45 32 46 47 43 C41 50 34 52 28 51 C15 50 8 45 6 38Z", Cream, 1, 0);
            pen.Disc(17, 33, 1.9f, Ink, 0);
            pen.Disc(16.4f, 32.3f, 0.6f, White, 0);
            pen.Disc(14, 37.4f, 2.1f, Pink.WithAlpha(0.7f), 0);
            pen.Cut("M26 14 C32 10 41 12 45 17 C39 20 31 18 26 14Z", Grass, 1.5f, 0.8f);
            pen.Stroke("M36 13 L36 7", 1.4f, Bark);
            pen.Disc(36, 4, 4.6f, Pink, 1);
            pen.Restore();
        }

        private static void Camp(Pen pen)
        {
            var rock = Color.Hex("A793A8");
            pen.Save();
            pen.Move(-235, 30);
            pen.Scale(5.6f);
            pen.Cut("M8 38 L76 38 C70 52 60 58 54 69 C50 76 42 78 38 70 C32 58 14 54 8 38Z", rock, 3, 1.6f);
            pen.Cut("M26 46 C30 56 36 60 39 68 M58 44 C56 52 50 56 48 64", rock.Darker(0.1f), 1.2f, 0);
            pen.Cut("M3 33 C3 27 20 25 42 25 C64 25 81 27 81 33 C81 40 74 42 68 42 C64 47 60 42 55 43 C50 48 45 43 40 43 C35 47 30 42 25 43 C18 46 3 42 3 33Z", Grass, 2, 1.4f);

            // After the grass on which they stand and before the tent, which may cover them.
            Tree(pen, 16, 27, 1.15f, Leaf);
            Tree(pen, 68, 28, 0.9f, Pink);
            Tree(pen, 25, 29, 0.75f, Leaf.Lighter(0.25f));

            pen.Cut("M46 9 L62 33 L30 33Z", Cream, 2, 1.1f);
            // Three stripes from the same peak lie on the cream cloth. The dark opening must come
            // after them, or the middle stripe would cover it.
            pen.Cut("M46 9 L51.5 33 L40.5 33Z", Coral, 0.6f, 0.8f);
            pen.Cut("M46 9 L62 33 L57 33Z", Coral, 0.6f, 0.8f);
            pen.Cut("M46 9 L35 33 L30 33Z", Coral, 0.6f, 0.8f);
            pen.Cut("M46 19 L50 33 L42 33Z", Ink.Lighter(0.15f), 0.8f, 0);
            pen.Stroke("M46 9 L46 4", 0.9f, Bark);
            pen.Cut("M46.4 3.6 L51 5.4 L46.4 7Z", Gold, 0.8f, 0);

            pen.Stroke("M74 33 L74 23", 1, Bark);
            pen.Disc(74, 21.5f, 4.2f, Gold.WithAlpha(0.25f), 0);
            pen.Disc(74, 21.5f, 2, Gold.Lighter(0.4f), 0.5f);
            pen.Stroke("M66 36.5 L71 36.5", 1.6f, Wood, 0.5f);
            pen.Restore();
        }

        private static void Tree(Pen pen, float x, float y, float size, Color color)
        {
            pen.Save();
            pen.Move(x, y);
            pen.Scale(size);
            // The trunk reaches from 3 below the given point to 6 above it, so x and y mean the
            // foot of the tree. The crown then covers the trunk's top.
            pen.Stroke("M0 3 L0 -6", 2, Bark);
            pen.Disc(-3.4f, -8, 4.6f, color.Darker(0.05f), 0.8f);
            pen.Disc(3.6f, -8.4f, 4.4f, color, 0.8f);
            pen.Disc(0, -12.5f, 5.6f, color.Lighter(0.08f), 0.9f);
            pen.Restore();
        }
    }
}
