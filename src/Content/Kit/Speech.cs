using System.Globalization;

namespace Tindra.Content;

/// <summary>Things that speak: bubbles, tickets, letters.</summary>
public static partial class Kit
{
    /// <summary>Somebody says something. The tail points down to who or what is meant.</summary>
    /// <param name="tail">How far from the left the tail stands, in parts of the width; below 0 for none.</param>
    public static Image Bubble(Image? face, Label text, float width = 640, float tail = 0.5f)
    {
        text.Align = face is null ? Align.MiddleCenter : Align.MiddleLeft;
        var round = face is null ? null : Element(new Image { Sprite = new PlainPaper(Theme.PaperEdge, 60) }, face.Filling(new Edges(4))).Sized(112, 112).Untouched();
        var bubble = Element(new Image { Sprite = new BubblePaper(tail) }, round, text).Sized(width, 0).Named("Bubble").FitHeight();
        return bubble.With(new LineGroup(vertical: false) { Padding = new Edges(18), Spacing = new Vector2(20), Align = Align.MiddleLeft });
    }

    /// <summary>One half of a ticket: torn along its inner side, with a notch at the outer one. Two of them, pushed together, are a whole.</summary>
    public static Image TicketHalf(bool left, params ReadOnlySpan<SceneObject?> print)
    {
        var half = Element(new Image { Sprite = new TicketPaper(left) }, print).Sized(196, 168).Named(left ? "LeftHalf" : "RightHalf");
        return half.With(new LineGroup(vertical: true) { Padding = new Edges(left ? 26 : 16, 20, left ? 8 : 26, 20), Spacing = new Vector2(4), Align = Align.MiddleCenter });
    }

    /// <summary>A fine line between parts of a page.</summary>
    public static Image Divider() => Plain(Theme.PaperEdge, 0, 3, 2).Named("Divider");

    private sealed record BubblePaper(float Tail) : Drawing
    {
        public override float Margin => 42;

        public override void Paint(Pen pen, float width, float height)
        {
            var corner = Math.Min(30, height / 2);
            var x = width * Tail;
            var tail = Tail < 0 ? "" : string.Create(CultureInfo.InvariantCulture, $"L{x + 24} {height} C{x + 22} {height + 10} {x + 16} {height + 22} {x + 6} {height + 30} C{x + 2} {height + 20} {x - 8} {height + 6} {x - 20} {height}");
            var outline = string.Create(CultureInfo.InvariantCulture,
                $"M{corner} 0 L{width - corner} 0 Q{width} 0 {width} {corner} L{width} {height - corner} Q{width} {height} {width - corner} {height}"
                + $" {tail} L{corner} {height} Q0 {height} 0 {height - corner} L0 {corner} Q0 0 {corner} 0Z");
            pen.Sheet(outline, Theme.Paper, 7, 10);
        }
    }

    private sealed record TicketPaper(bool Left) : Drawing
    {
        public override float Margin => 26;

        public override void Paint(Pen pen, float width, float height)
        {
            if (Left)
            {
                // Drawn as the right half, then mirrored.
                pen.Move(width, 0);
                pen.Stretch(-1, 1);
            }

            var middle = height / 2;
            var outline = new System.Text.StringBuilder(string.Create(CultureInfo.InvariantCulture,
                $"M0 0 L{width - 16} 0 Q{width} 0 {width} 16 L{width} {middle - 17} Q{width - 22} {middle - 17} {width - 22} {middle}"
                + $" Q{width - 22} {middle + 17} {width} {middle + 17} L{width} {height - 16} Q{width} {height} {width - 16} {height}"));
            for (var tooth = 0; tooth <= 14; tooth++)
            {
                outline.Append(CultureInfo.InvariantCulture, $" L{(tooth % 2 == 0 ? -2.5f : 3.5f)} {height - tooth * height / 14}");
            }

            var shape = outline.Append('Z').ToString();
            pen.Sheet(shape, Left ? Theme.Paper : Color.Hex("FFE9DC"), 6, 8);
            pen.ClipTo(shape);
            pen.Fill(-10, 0, width, 15, 0, Theme.Ad);
            pen.Fill(-10, height - 15, width, height, 0, Theme.Ad);
        }
    }
}
