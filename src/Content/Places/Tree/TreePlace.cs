/*
 * Describes the Hollow tree and builds its scene when the Build delegate in Facts is called. Build
 * makes the frame, then gives it the film, the keeper, motion for crown, bells and basket,
 * drifting leaves and the life around the tree. Film hangs camera, crown, clouds, lamp and doors
 * on one timeline, set by the constants from In to Length.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Nine doors, no two alike. None of them is locked.</summary>
internal static class TreePlace
{
    public static readonly PlaceFacts Facts = new(11, "Hollow tree", "Place_11_Tree", new(32, 3, 124), 16, 16, 11)
    {
        CameraReach = new(33, 0, 33, 138),
        Sounds = new(TreeSounds.Always, TreeSounds.Day, TreeSounds.Night),
        Model = static () => HollowTree.Model,
        Build = Build,
    };

    /// <summary>Moments of the film: something breathes in, breathes out, and the doors wake.</summary>
    private const double In = 1.2, Out = 3.6, Wakes = 6, Wide = 10.2, Length = 14.5;

    private static SceneObject Build()
    {
        var tree = new PlaceFrame(Facts);
        tree.Opens(Film(tree));
        tree.Keeper("Tapp", 15);
        tree.Breathes(HollowTree.Crown, 8.5f);
        tree.Swings(HollowTree.Bells, 3.9f, 6);
        // Down from 9 to 13, still until 22, up again by 27. It is at 0 at both ends of the 31, so
        // the loop has no jump.
        tree.Goes(new NodeClip(31, loops: true).Move(HollowTree.Basket, Channel.LocalPosition, (0, 0), (9, 0), (13, (0f, -1.9f, 0f)), (22, (0f, -1.9f, 0f)), (27, 0), (31, 0)));
        var leaves = Air.Petals(new Vector3(7, 2.5f, 4), 26);
        leaves.LocalPosition = new Vector3(0, 5, -1);
        leaves.Get<Particles>()!.Colors = new((0, "9CCF8E"));
        tree.AreaRoot.Add(leaves);
        tree.Lives(TreeLife.Build(NineDoors.Of(tree.Land)));
        return tree.Build();
    }

    /// <summary>Something very large breathes out, and the fog goes sideways. Nine small windows light up, each a little surprised.</summary>
    private static WakingFilm Film(PlaceFrame tree)
    {
        View below = new(new Vector3(-4.5f, 3, -17), new Vector3(0, 5.4f, 1), 38), near = new(new Vector3(-3, 4, -14), new Vector3(0, 4.2f, 1), 38);
        View doors = new(new Vector3(2.2f, 5, -11), new Vector3(0, 3.3f, 0.5f), 36), wide = new(new Vector3(0.4f, 15, -28), new Vector3(0, 3.8f, 0), 33);
        // Each later glide starts from the view the last one ended on, and 6, 4.2 and 4.3 add up
        // to Length, so the camera runs without a cut.
        var film = new WakingFilm(tree, Length)
            .Glide(0, Wakes, below, near)
            .Glide(Wakes, Wide - Wakes, near, doors)
            .Glide(Wide, Length - Wide, doors, wide)
            .Move(HollowTree.Crown, Channel.LocalScale, (0, (0.96f, 0.94f, 0.96f)), (In, (0.96f, 0.94f, 0.96f)), (Out - 0.2, (1.05f, 1.08f, 1.05f)), (Out + 1.4, (0.98f, 0.97f, 0.98f)), (Out + 3, 1))
            .Light(Length - 3.2, HollowTree.Model.Parts[PlaceBuilder.LampLight].Place);
        foreach (var (place, size, after) in ((Vector3, float, double)[])[
            (new(-4.6f, 1.8f, -5), 2.9f, 0), (new(3.8f, 1.6f, -5.4f), 2.9f, 0.15), (new(0, 2.4f, -3.2f), 2.8f, 0.3), (new(-5.4f, 3.6f, -1), 2.8f, 0.35), (new(5.6f, 3.4f, -1), 2.8f, 0.45), (new(-2, 5.4f, -1.6f), 2.6f, 0.55), (new(2.6f, 5.6f, -1.4f), 2.6f, 0.65)])
        {
            film.Cloud(place, size, Out + after, new Vector3(place.X > 0.5f ? 15 : -15, 0.6f, 0), 2.6);
        }

        // Steps of four through nine give the nine doors a slot each, 0.4 apart. Door 1 gets slot
        // 4 and starts at 7.9; door 3 gets 12 % 9 = 3 and starts at 7.5. The last slot starts at
        // 9.5 and is shut by 11, well inside the film.
        for (var door = 0; door < GreatTree.Doors.Length; door++)
        {
            // Each opens a little, looks, and closes again.
            var at = Wakes + 0.3 + door * 4 % 9 * 0.4;
            film.Move(HollowTree.LeafOf(door), Channel.LocalEuler, (0, 0), (at, 0), (at + 0.25, (0f, -46f, 0f)), (at + 1.1, (0f, -38f, 0f)), (at + 1.5, 0));
        }

        return film;
    }
}
