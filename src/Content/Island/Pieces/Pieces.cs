/*
 * Joins the four tables of pieces into one list and turns each entry into a template for the
 * world. Show places the model and its moving parts; Build starts from that and adds shade, air, a
 * touch collider, ground to walk around, sound, motion and spots as the entry asks. Meshes are
 * shared through a cache, so a second Show at the same detail builds none anew.
 */
using System.Collections.Concurrent;
using DefsValue;
using Tindra.Content.Models;

namespace Tindra.Content.Island;

/// <summary>Everything that can be put on the island.</summary>
internal static class Pieces
{
    // So near to a piece nobody walks. The grid of the ground has to notice the thinnest fence.
    private const float Elbow = 0.3f;

    // Lamp posts and fences are easier to take hold of than they look.
    private const float Slender = 0.9f;

    public static readonly Piece[] All = [.. StrawPieces.All, .. GreenPieces.All, .. CosyPieces.All, .. ViewPieces.All];

    /// <summary>
    /// The key holds the piece's name and not its number. Two threads that ask at once may both
    /// build a mesh, but one is kept and handed to both.
    /// </summary>
    private static readonly ConcurrentDictionary<(string Piece, string Part, float Detail), Mesh> Meshes = new();

    /// <param name="detail">1 for pictures, a half for the world.</param>
    public static SceneObject Show(Piece piece, float detail = 0.5f)
    {
        // Shifts the model so that the middle of its footprint lies at the origin. Middle.Y is a
        // depth: the Carpenter's 0.24 moves him back by 0.24 times the model scale.
        var model = new SceneObject("Model", Model(piece, "", piece.Model, detail)) { LocalPosition = new Vector3(-piece.Middle.X, 0, -piece.Middle.Y) * PlaceBuilder.ModelScale };
        foreach (var (name, joint, build) in piece.Parts)
        {
            // Motions move the child: at rest it has no placement of its own.
            model.Add(new SceneObject($"{name} joint") { LocalPosition = joint * PlaceBuilder.ModelScale }.Add(new SceneObject(name, Model(piece, name, build, detail))));
        }

        return new SceneObject(piece.Name).Add(model);
    }

    [Templates("Prefabs/Deco/")]
    private static IEnumerable<(string, Func<SceneObject>)> Templates() => All.Select<Piece, (string, Func<SceneObject>)>(static piece => (piece.Template, () => Build(piece)));

    private static SceneObject Build(Piece piece)
    {
        var body = Show(piece);
        // Relies on Show adding the model as the first child.
        var model = body.Children[0];
        // Soft shade follows it wherever it is put.
        model.Get<MeshModel>()!.ShadesGround = true;
        // Made early, because the steps below fill in its walk cut, animator and spot.
        var one = new DecoObject { shape = piece.Shape, body = body };
        model.Add([.. piece.Air.Select(static air => air())]);
        // Takes the shape of the main mesh only, without the parts. It stands beside the model and
        // not under it, so clips that tilt or lift the model leave it in place.
        body.Add(new SceneObject("Touched", TouchShape(piece, model.Get<MeshModel>()!.Mesh!)) { LocalPosition = model.LocalPosition, Layer = Layers.Find("DecoObject"), Tag = "Tag_DecoObjectCollider" });
        var root = new SceneObject(piece.Template, one).Add(body);
        if (piece.Layer != PieceLayer.Flat)
        {
            // Elbow is added on both sides: the Fence of 2 by 0.2 takes 2.6 by 0.8. Flat pieces
            // skip this and can be walked over.
            one._navCut = new WalkCut { Size = new Vector2(piece.Base.Width, piece.Base.Depth) + new Vector2(2 * Elbow) };
            root.Add(new SceneObject("Taken ground", one._navCut));
        }

        if (piece.Sound is not null)
        {
            root.Attach(PieceSounds.Around(piece));
        }

        if (piece.Works is { } works)
        {
            body.Attach(one._animator = new Animator(works));
        }

        // Has to come after the animator is made, as the spot is handed it here; without Works it
        // gets null.
        if (piece.Use?.Invoke() is { } spot)
        {
            (spot.navGroupId, spot.spotAnimator, one._spotController) = (ConstantValue.DECO_ISLAND_GROUP_ID, one._animator, spot);
            // Points of a spot count from the middle of the model, so this holder needs the same
            // shift as the model.
            root.Add(new SceneObject("Use") { LocalPosition = model.LocalPosition }.Add(spot.Object));
        }

        if (piece.Goes is { } goes)
        {
            body.Attach(new FilmPlayer { Film = new Film(new ClipTrack("Goes", body).Play(0, goes())), Loop = true, PlaysOnStart = true });
        }

        return root;
    }

    private static MeshModel Model(Piece piece, string part, Action<MeshBuilder> build, float detail) => new(Meshes.GetOrAdd((piece.Name, part, detail), _ =>
    {
        // The scale holds while the builder runs, so builders count in traveler heights and the
        // finished mesh is in world units.
        var mesh = new MeshBuilder(3) { Detail = detail };
        using var _1 = mesh.At(Vector3.Zero, scale: PlaceBuilder.ModelScale);
        build(mesh);
        return mesh.Build();
    }));

    private static Collider TouchShape(Piece piece, Mesh mesh)
    {
        // Whole-taken and slender pieces get a box at least 0.9 wide and deep: a mesh of 2 by 0.2
        // gets 2 by 0.9. Height stays as it is.
        var size = mesh.Bounds.Size;
        return piece.IsTakenWhole || MathF.Min(size.X, size.Z) < Slender
            ? new BoxCollider { Center = mesh.Bounds.Center, Size = Vector3.Max(size, new Vector3(Slender, 0, Slender)) }
            : new MeshCollider(mesh);
    }
}
