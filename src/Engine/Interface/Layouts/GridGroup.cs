/*
 * Lays out the placed children in equal cells, filling each row before the next, with measuring
 * and arranging deriving the column count from the same width and child count, so that the block
 * aligned is the block measured.
 */
using System.Numerics;

namespace Tindra.Engine;

/// <summary>Cells of one size, row by row.</summary>
public sealed class GridGroup : LayoutGroup
{
    private Vector2 _cell = new(100);
    private int _columns;

    public Vector2 Cell
    {
        get => _cell;
        set => Set(ref _cell, value);
    }

    /// <summary>0: as many as there is room for.</summary>
    public int Columns
    {
        get => _columns;
        set => Set(ref _columns, value);
    }

    internal override Vector2 Measure(Vector2 room)
    {
        var shown = Count();
        var columns = ColumnsIn(room.X, shown);
        // Rounds up: 7 children in 3 columns give (7 + 2) / 3 = 3 rows, and no children give 0.
        var rows = (shown + columns - 1) / columns;
        return new Vector2(Length(Math.Min(columns, shown), _cell.X, Spacing.X) + Padding.Width, Length(rows, _cell.Y, Spacing.Y) + Padding.Height);
    }

    internal override void Arrange()
    {
        var room = Rect.Size;
        var columns = ColumnsIn(room.X, Count());
        var free = room - Measure(room);
        var start = new Vector2(Padding.Left + free.X * Align.Across(), Padding.Top + free.Y * Align.Down());
        var place = 0;
        foreach (var kid in Object.Kids)
        {
            if (Placed(kid) is { } rect)
            {
                // Only placed children advance the count, so a hidden one leaves no empty cell.
                rect.Put(start + (_cell + Spacing) * new Vector2(place % columns, place / columns), _cell);
                place++;
            }
        }
    }

    private static float Length(int count, float size, float spacing) => count * size + Math.Max(0, count - 1) * spacing;

    private int ColumnsIn(float width, int shown)
    {
        if (_columns > 0)
        {
            return _columns;
        }

        // One spacing is added because n cells have only n - 1 gaps: width 320 without padding,
        // cells of 100 and spacing 10 give 330.01 / 110, so 3 columns.
        return width <= 0 ? Math.Max(1, shown) : Math.Max(1, (int)((width - Padding.Width + Spacing.X + 0.01f) / (_cell.X + Spacing.X)));
    }

    private int Count()
    {
        var shown = 0;
        foreach (var kid in Object.Kids)
        {
            shown += Placed(kid) is null ? 0 : 1;
        }

        return shown;
    }
}
