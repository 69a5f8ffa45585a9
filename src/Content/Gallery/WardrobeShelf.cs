/*
 * Builds gallery scenes that show clothes, coats and tools on rows of travelers. The templates
 * choose friends from Cast and pass them to Page or Tools, which decide the look and stance of
 * each cell. Rows calls that choice once for each cell, places the model and sets up a camera that
 * fits the number of rows.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Gallery;

/// <summary>Everything that friends can wear, on every friend: a row for each of them, and in twelve outfits each thing at least once.</summary>
internal static class WardrobeShelf
{
    /// <summary>
    /// Pages 1 to 3 show these same 18 in groups of six, so another number here needs other pages
    /// there.
    /// </summary>
    private const int Friends = 18;

    private static readonly string[] _heads = ["Beret", "Bow", "Acorn", "Knit", "Bake", "Straw", "Trail", "Drip", "Pan", "Bloom", "Hush", "Glow"];
    private static readonly string[] _eyes = ["Round", "Doze", "Shade", "Dive", "Mono", "Prism"];
    private static readonly string[] _backs = ["Roll", "Case", "Pack", "Kite", "Cape", "Wings", "Strum", "Swirl"];
    private static readonly string[] _necks = ["Scarf", "Leaf", "Tie", "Chime", "Ruff", "Key", "Click", "Medal", "Wick"];

    [Template("gallery/wardrobe")]
    private static SceneObject Everybody() => Page([.. Cast.All.Values.Take(Friends)]);

    /// <summary>The same, closer, and those who put on a coat when it rains.</summary>
    [Templates("gallery/wardrobe/")]
    private static IEnumerable<(string, Func<SceneObject>)> Pages() =>
    [
        ("1", static () => Page([.. Cast.All.Values.Take(6)])),
        ("2", static () => Page([.. Cast.All.Values.Skip(6).Take(6)])),
        ("3", static () => Page([.. Cast.All.Values.Skip(12).Take(6)])),
        ("rain", static () => Page([.. new[] { 3, 5, 7, 9, 11, 13 }.Select(Cast.InCoat)])),
        ("tools", Tools),
    ];

    /// <summary>
    /// The heads set the number of columns, and the shorter lists start again by remainder. Outfit
    /// 9 is Bloom, Dive (9 % 6 = 3), Case (9 % 8 = 1) and Scarf (9 % 9 = 0). A list longer than the
    /// heads would not be shown to its end.
    /// </summary>
    private static SceneObject Page(TravelerLook[] friends) => Rows(friends.Length, _heads.Length, (row, outfit) =>
        (friends[row] with { Wears = [_heads[outfit], _eyes[outfit % _eyes.Length], _backs[outfit % _backs.Length], _necks[outfit % _necks.Length]] }, Stance.Stand));

    /// <summary>Six friends have a tool of their own, and take it everywhere.</summary>
    private static SceneObject Tools()
    {
        (int Owner, string Tool)[] tools = [(2, "Can"), (3, "Cup"), (5, "Lens"), (7, "Posy"), (10, "Broom"), (5003, "Net")];
        Stance[] poses = [Stance.Stand, Stance.Walk, Stance.Sit, Stance.Wave, Stance.Hold];
        return Rows(tools.Length, poses.Length, (row, pose) => (Cast.All[tools[row].Owner] with { Wears = [tools[row].Tool] }, poses[pose]));
    }

    private static SceneObject Rows(int rows, int columns, Func<int, int, (TravelerLook Look, Stance Stance)> one)
    {
        const float wide = 1.9f, high = 2.25f, fov = 26;
        var page = new SceneObject("Wardrobe");
        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var (look, stance) = one(row, column);
                var friend = TravelerModels.Show(look, stance);
                // Columns spread evenly around x = 0, and row 0 is the highest: of six rows it
                // stands at 5 * 2.25 = 11.25, the last at 0.
                friend.LocalPosition = new Vector3((column - (columns - 1) / 2f) * wide, (rows - 1 - row) * high, 0);
                friend.LocalEuler = new Vector3(0, 180 + (column % 2 == 0 ? 24 : -24), 0);
                page.Add(friend);
            }
        }

        var height = rows * high;
        // Half the height over the tangent of half the angle: six rows are 13.5 high, so the
        // camera stands about 29.2 away. Columns don't count here.
        var away = height / 2 / MathF.Tan(fov / 2 * MathF.PI / 180);
        return new SceneObject("Gallery").Add(page, new SceneObject("Camera", new Camera { FieldOfView = fov }) { Tag = Camera.MainTag, LocalPosition = new Vector3(0, height / 2 - 0.1f, -away) });
    }
}
