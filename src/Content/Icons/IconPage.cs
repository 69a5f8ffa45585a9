/*
 * Shows the sprites of the asset sheets as named cards on three gallery pages. Each template
 * passes its number to Page, which reads the sheets of that row and fills one grid with them.
 */
namespace Tindra.Content.Icons;

/// <summary>All icons by sheet, on paper tiles with their names: for the gallery.</summary>
internal static class IconPage
{
    /// <summary>
    /// One row for each template below. A sheet has to be named here to be shown, and a fourth row
    /// needs its own template.
    /// </summary>
    private static readonly string[][] Pages = [["lobby", "DecoIcon", "talent", "landmark"], ["quest", "skill", "item"], ["material", "shop", "Event_1", "Event_2"]];

    [Template("gallery/icons")]
    private static SceneObject First() => Page(0);

    [Template("gallery/icons2")]
    private static SceneObject Second() => Page(1);

    [Template("gallery/icons3")]
    private static SceneObject Third() => Page(2);

    private static SceneObject Page(int page)
    {
        var grid = Grid(7, 92, 112, 6);
        foreach (var sheet in Pages[page])
        {
            foreach (var sprite in Host.Current.Assets.Sheets.All(sheet))
            {
                var name = Text(sprite.Name, Font.Label, 12, Theme.InkSoft);
                grid.Add(Card(0, 0, Theme.Paper).Add(Icon(sprite, 64), name));
            }
        }

        // The plain paper is added before the grid, so it lies behind the cards.
        return Screen(new Group(), Element(new Image { Sprite = new PlainPaper(Color.Hex("ECE1D6")) }).Filling(), grid.Sized(690, 0).Pinned(Align.UpperCenter, 0, 20));
    }
}
