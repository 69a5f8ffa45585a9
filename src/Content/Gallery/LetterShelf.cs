/*
 * Lays out one card for each member of the cast, with the stationery that belongs to its key, so a
 * new member appears here without a change.
 */
using Tindra.Content.Models;
using Tindra.Content.Screens.Friends;

namespace Tindra.Content.Gallery;

/// <summary>Paper, ink and mark of everybody who writes letters.</summary>
internal static class LetterShelf
{
    [Template("gallery/letters")]
    private static SceneObject Build()
    {
        var sheets = Grid(4, 168, 190, 10);
        sheets.Object.Add([.. Cast.All.Select(static one =>
        {
            var own = Stationery.Of(one.Key);
            var (name, mark) = (Heading(one.Value.Name, Align.MiddleCenter), Element(new Image { Sprite = new Stationery.Doodle(own.Mark, own.Ink) }).Sized(92, 92));
            // Name and doodle share the ink, so one card shows whether it can be read on that
            // paper.
            name.Color = own.Ink;
            return Element(new Image { Sprite = new Stationery.LetterPaper(own.Paper, own.Trim, own.Edge) }, mark.At(0, 16), name.Sized(160, 0).At(0, -54)).Object;
        })]);
        return Element(new Image { Sprite = new PlainPaper(Theme.PaperShade) }, sheets.Filling(new Edges(8, 10))).Filling().Object;
    }
}
