using DefsValue;

namespace Tindra.Content;

/// <summary>Where a part stands. Inside rows, columns and grids only sizes count.</summary>
public static class Placing
{
    /// <summary>0 in a row or column: whatever room is left.</summary>
    public static T Sized<T>(this T part, float width, float height) where T : Component
    {
        Rect.On(part.Object).Size = new Vector2(width, height);
        return part;
    }

    /// <summary>From the middle of the parent to the middle of the part; y up.</summary>
    public static T At<T>(this T part, float x, float y) where T : Component
    {
        Rect.On(part.Object).AnchoredPosition = new Vector2(x, y);
        return part;
    }

    /// <summary>Holds on to an edge or corner of the parent, so far inside it.</summary>
    public static T Pinned<T>(this T part, Align side, float x = 0, float y = 0) where T : Component
    {
        var rect = Rect.On(part.Object);
        var place = new Vector2((int)side % 3 / 2f, 1 - (int)side / 3 / 2f);
        rect.Anchor(place, place);
        rect.Pivot = place;
        rect.AnchoredPosition = new Vector2(place.X > 0.5f ? -x : x, place.Y > 0.5f ? -y : y);
        return part;
    }

    /// <summary>The column of 720 at the right edge, where pages and whatever belongs to them stand.</summary>
    public static T InColumn<T>(this T part, Edges room = default) where T : Component => part.Upright(1, room);

    /// <summary>As wide, in the middle of the window: what speaks to the player or belongs to a close look.</summary>
    public static T InMiddle<T>(this T part) where T : Component => part.Upright(0.5f, default);

    /// <summary>A page in the column. The world makes room for it: aside in a wide window, otherwise up.</summary>
    /// <param name="part">The paper.</param>
    /// <param name="top">Units above it in a narrow window, where the world stays in view there.</param>
    /// <param name="below">Units between its end and the window's lower edge.</param>
    public static T AsPage<T>(this T part, float top, float below = 0) where T : Component => part.With(new Lamplight(), new PageOverWorld { above = top }).ByWidth(
        narrow: page => page.InColumn(new Edges(0, top, 0, below)),
        wide: page => page.InColumn(new Edges(0, Math.Min(top, UIManager.TopRow), 0, below)));

    /// <summary>Stands elsewhere from 1280 units of width on, where the world lies beside pages.</summary>
    public static T ByWidth<T>(this T part, Action<T> narrow, Action<T> wide) where T : Component
    {
        narrow(part);
        return part.With(new PlaceByWidth { narrow = () => narrow(part), wide = () => wide(part) });
    }

    /// <summary>As large as the parent, with some room at the edges.</summary>
    public static T Filling<T>(this T part, Edges room = default) where T : Component
    {
        Rect.On(part.Object).Fill(room);
        return part;
    }

    /// <summary>A row, column or grid above does not place it.</summary>
    public static T Apart<T>(this T part) where T : Component
    {
        Rect.On(part.Object).Free = true;
        return part;
    }

    /// <summary>As high as what is in it.</summary>
    public static T FitHeight<T>(this T part) where T : Component
    {
        Rect.On(part.Object).FitsHeight = true;
        return part;
    }

    public static T FitWidth<T>(this T part) where T : Component
    {
        Rect.On(part.Object).FitsWidth = true;
        return part;
    }

    /// <summary>Not shown until the game switches it on.</summary>
    public static T Hidden<T>(this T part) where T : Component
    {
        part.Object.Active = false;
        return part;
    }

    public static T Named<T>(this T part, string name) where T : Component
    {
        part.Object.Name = name;
        return part;
    }

    /// <summary>By this the tutorial finds what its hand points at.</summary>
    public static T Tagged<T>(this T part, string tag) where T : Component
    {
        part.Object.Tag = tag;
        return part;
    }

    /// <summary>More components on the same object.</summary>
    public static T With<T>(this T part, params ReadOnlySpan<Component> more) where T : Component
    {
        foreach (var one in more)
        {
            part.Object.Attach(one);
        }

        return part;
    }

    /// <summary>Pointers pass through to what lies behind.</summary>
    public static T Untouched<T>(this T graphic) where T : Graphic
    {
        graphic.CatchesPointer = false;
        return graphic;
    }

    private static T Upright<T>(this T part, float side, Edges room) where T : Component
    {
        const float width = ConstantValue.DEFAULT_WIDTH;
        var rect = Rect.On(part.Object);
        rect.Anchor(new Vector2(side, 0), new Vector2(side, 1));
        (rect.OffsetMin, rect.OffsetMax) = (new Vector2(-width * side + room.Left, room.Bottom), new Vector2(width * (1 - side) - room.Right, -room.Top));
        return part;
    }
}
