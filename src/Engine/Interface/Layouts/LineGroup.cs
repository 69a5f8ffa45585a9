/*
 * Lays the placed children along one line, a column or a row as chosen at construction. Measuring
 * also stores each child's size in its Given, and arranging measures again with the element's real
 * size before it reads those values, so that call must come first. A child is open in a direction
 * when it has no positive wish and does not fit itself there; open children share what the others
 * leave along the line.
 */
using System.Numerics;

namespace Tindra.Engine;

/// <summary>
/// Children side by side or below each other. A child without a size of its own takes the room that is left: all of it across the line,
/// an even share along the line.
/// </summary>
public sealed class LineGroup(bool vertical) : LayoutGroup
{
    internal override Vector2 Measure(Vector2 room)
    {
        var inner = new Vector2(Math.Max(0, room.X - Padding.Width), Math.Max(0, room.Y - Padding.Height));
        var content = vertical ? MeasureColumn(inner) : MeasureRow(inner);
        return content + new Vector2(Padding.Width, Padding.Height);
    }

    internal override void Arrange()
    {
        var room = Rect.Size;
        var content = Measure(room);
        var free = room - content;
        var at = new Vector2(Padding.Left, Padding.Top) + (vertical ? new Vector2(0, free.Y * Align.Down()) : new Vector2(free.X * Align.Across(), 0));
        foreach (var kid in Object.Kids)
        {
            if (Placed(kid) is not { } rect)
            {
                continue;
            }

            var size = rect.Given;
            var corner = vertical
                ? new Vector2(Padding.Left + (room.X - Padding.Width - size.X) * Align.Across(), at.Y)
                : new Vector2(at.X, Padding.Top + (room.Y - Padding.Height - size.Y) * Align.Down());
            rect.Put(corner, size);
            // Adds both directions, but the corner above reads only the one along the line.
            at += size + Spacing;
        }
    }

    private Vector2 MeasureColumn(Vector2 inner)
    {
        var (wide, high, shown, open) = (0f, 0f, 0, 0);
        foreach (var kid in Object.Kids)
        {
            if (Placed(kid) is not { } rect)
            {
                continue;
            }

            var wanted = rect.Wanted(inner.X);
            if (rect.Wish.X <= 0 && !rect.FitsWidth)
            {
                wanted.X = inner.X;
            }

            open += Open(rect.Wish.Y, rect.FitsHeight);
            rect.Given = wanted;
            wide = Math.Max(wide, wanted.X);
            high += wanted.Y;
            shown++;
        }

        high += Spacing.Y * Math.Max(0, shown - 1);
        if (open > 0 && inner.Y > high)
        {
            foreach (var kid in Object.Kids)
            {
                if (Placed(kid) is { } rect && Open(rect.Wish.Y, rect.FitsHeight) > 0)
                {
                    // With 500 inside, 200 already taken including the spacing, and two open
                    // children, each gets 150.
                    rect.Given = rect.Given with { Y = (inner.Y - high) / open };
                }
            }

            high = inner.Y;
        }

        return new Vector2(wide, high);
    }

    private Vector2 MeasureRow(Vector2 inner)
    {
        var (wide, shown, open) = (0f, 0, 0);
        foreach (var kid in Object.Kids)
        {
            if (Placed(kid) is { } rect)
            {
                var share = Open(rect.Wish.X, rect.FitsWidth);
                // Only widths are settled in this pass, since a child's height is asked for with
                // its final width below.
                rect.Given = share > 0 ? default : new Vector2(rect.Wanted(0).X, 0);
                open += share;
                wide += rect.Given.X;
                shown++;
            }
        }

        wide += Spacing.X * Math.Max(0, shown - 1);
        var left = open > 0 ? Math.Max(0, inner.X - wide) / open : 0;
        // Fitted texts that want more than there is give way together.
        var squeeze = inner.X > 0 && wide > inner.X ? Squeeze(wide - inner.X) : 1;
        var high = 0f;
        foreach (var kid in Object.Kids)
        {
            if (Placed(kid) is { } rect)
            {
                var width = Open(rect.Wish.X, rect.FitsWidth) > 0 ? left : rect.FitsWidth ? rect.Given.X * squeeze : rect.Given.X;
                var wanted = rect.Wanted(width).Y;
                rect.Given = new Vector2(width, Open(rect.Wish.Y, rect.FitsHeight) > 0 ? inner.Y : wanted);
                high = Math.Max(high, rect.Given.Y);
            }
        }

        // A squeezed row is exactly as wide as its room, and open children stretch a shorter one
        // to the full room; otherwise the plain sum counts, even where it exceeds the room.
        return new Vector2(squeeze < 1 ? inner.X : open > 0 ? Math.Max(wide, inner.X) : wide, high);
    }

    private float Squeeze(float excess)
    {
        var soft = 0f;
        foreach (var kid in Object.Kids)
        {
            soft += Placed(kid) is { FitsWidth: true } rect ? rect.Given.X : 0;
        }

        // With 120 of fitted width and 30 too much, the factor is 0.75, so a child of 80 gets 60.
        // When the fitted children cannot absorb the excess, nothing shrinks and the row stays
        // wider than its room.
        return soft > excess ? 1 - excess / soft : 1;
    }

    /// <summary>
    /// A number instead of a bool, so that summing it counts the open children.
    /// </summary>
    private static int Open(float wish, bool fits) => wish <= 0 && !fits ? 1 : 0;
}
