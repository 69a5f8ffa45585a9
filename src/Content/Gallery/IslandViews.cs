/*
 * Offers one template per look of the island and one with all the pieces laid out in a grid. The
 * list holds functions, so a scene is built only when its function is called. Both kinds start
 * from View, which returns the root with a camera in it, and add their models to that.
 */
using Tindra.Content.Island;
using Tindra.Content.Models;

namespace Tindra.Content.Gallery;

/// <summary>The island without a game: each look as decorating shows it, and what every piece covers.</summary>
internal static class IslandViews
{
    [Templates("gallery/")]
    private static IEnumerable<(string, Func<SceneObject>)> All() =>
    [
        .. Look.All.Select<Look, (string, Func<SceneObject>)>(static look => ($"island {look.Name}", () => Ground(look))),
        ("island pieces", Covered),
    ];

    private static SceneObject Ground(Look look)
    {
        var view = View(new Vector3(-31, 34, -40));
        foreach (var part in IslandMap.Parts)
        {
            var land = IslandGround.Model(part, look).Show(part.Name);
            land.LocalPosition = part.Middle;
            view.Add(land);
        }

        return view;
    }

    /// <summary>Every piece in its own footprint.</summary>
    private static SceneObject Covered()
    {
        var view = View(new Vector3(0, 42, -50));
        foreach (var (piece, i) in Pieces.All.Select(static (piece, i) => (piece, i)))
        {
            // Six to a row, 5.4 apart and centred, with rows 5 apart coming nearer. Piece 7 is in
            // column 1 of row 1: x is -8.1 and z is 4. The division must stay one of whole
            // numbers, or the rows would slant.
            var shown = Pieces.Show(piece);
            shown.Add(new SceneObject("Line", new MeshModel(FootprintLine.Draw(piece.Base))) { LocalPosition = new Vector3(0, 0.05f, 0) });
            (shown.LocalPosition, shown.LocalEuler) = (new Vector3((i % 6 - 2.5f) * 5.4f, 0, 9 - i / 6 * 5f), new Vector3(0, 180, 0));
            view.Add(shown);
        }

        return view.Add(new SceneObject("Meadow", new MeshModel(PlaceBuilder.Prop(static mesh => mesh.Block(new(0, -0.5f, 0), 24, 0.9f, 24, 0xA5D68C, 0.1f)))));
    }

    private static SceneObject View(Vector3 eye) => new SceneObject("Island").Add(new SceneObject("Camera", new Camera { FieldOfView = 33 }) { Tag = Camera.MainTag, LocalPosition = eye, LocalEuler = new Vector3(31, 0, 0) });
}
