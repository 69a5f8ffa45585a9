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

    /// <summary>Where pages and the bar stand on a wide screen: 0.5 in the middle, 1 on the right.</summary>
    public static float Dock => UIManager.Dock;

    /// <summary>As high as the parent, and as wide as the narrowest screen.</summary>
    public static T InColumn<T>(this T part, Edges room = default, bool docks = true) where T : Component
    {
        var (rect, dock) = (Rect.On(part.Object), docks ? Dock : 0.5f);
        rect.Anchor(new Vector2(dock, 0), new Vector2(dock, 1));
        (rect.OffsetMin, rect.OffsetMax) = (new Vector2(-720 * dock + room.Left, room.Bottom), new Vector2(720 * (1 - dock) - room.Right, -room.Top));
        return part;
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
}
