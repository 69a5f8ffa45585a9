namespace Tindra.Content;

/// <summary>Tiles in two grids below each other: what one has, and what is still to find. The names are those of the game's lists.</summary>
public sealed class ShelfParts : Component
{
    public required ScrollView Scroll { get; init; }

    public required LineGroup Root { get; init; }

    public required GridGroup Owned { get; init; }

    public required LineGroup Heading { get; init; }

    public required GridGroup Missing { get; init; }

    /// <summary>Said when one has nothing of it.</summary>
    public required Label Empty { get; init; }
}

/// <summary>What several screens have in common. All of them stand in a <see cref="Page"/> between its head and its foot.</summary>
public static partial class Kit
{
    // What a page keeps free at its sides. Lists that count with the whole column reach over it.
    private const float PageSide = 16;

    private const float PictureHeight = 200;

    /// <summary>Bag, clothes, Carpenter, pieces. The grids are as wide as the column, as the game counts their places.</summary>
    /// <param name="missing">Heading of what is still to find.</param>
    /// <param name="nothing">Said when one has nothing of it.</param>
    /// <param name="picture">Fills the page while there is little.</param>
    public static ShelfParts Shelf(string missing, string nothing, Drawing? picture = null)
    {
        var empty = Body(nothing).Sized(0, 90);
        var (owned, late) = (Tiles(), Tiles());
        var heading = Between(Label(missing)).Named("Still to find");
        heading.Padding = new Edges(PageSide, 0);
        var root = Column(14, empty, owned, heading, late);
        root.Padding = new Edges(0, 8, 0, 12);
        var shelf = new ShelfParts { Root = root, Owned = owned, Heading = heading, Missing = late, Empty = empty, Scroll = Scroll(root) };
        var list = LongList(shelf.Scroll, root).Filling(new Edges(-PageSide, 0));
        return Element(shelf, picture is null ? list : list.OverPicture(shelf.Scroll, picture, PictureHeight, PageSide)).Named("Shelf");

        static GridGroup Tiles()
        {
            var grid = Grid(5, ThingWidth, ThingHeight);
            grid.Align = Align.UpperLeft;
            // Until the game has counted anew.
            grid.Padding = new Edges(31, 0, 0, 0);
            return grid;
        }
    }

    /// <summary>Rows below each other: goals, talents, the bench.</summary>
    public static Group Rows(ScrollView view, out LineGroup rows)
    {
        rows = Column(12);
        rows.Padding = new Edges(4, 4, 4, 10);
        return LongList(Scroll(view, rows), rows);
    }

    /// <summary>People and goods, three side by side.</summary>
    public static Group People(ScrollView view, float height, out GridGroup cards)
    {
        cards = Grid(3, 218, height);
        cards.Padding = new Edges(0, 8, 0, 10);
        return LongList(Scroll(view, cards), cards);
    }

    /// <summary>A sheet that somebody wrote: their paper, their ink. The words stand in a column.</summary>
    public static Image WordSheet(Color paper, float width, params ReadOnlySpan<SceneObject?> words)
    {
        var sheet = Paper(new CardPaper(paper, 22, 7), width, 0, new Edges(48, 56, 48, 44), words).Named("Words");
        sheet.Object.Get<LineGroup>()!.Spacing = new Vector2(20);
        return sheet;
    }
}
