/*
 * Makes the spots where travelers knock at a ground door and come out somewhere else. All gives
 * each low door three ways out: Out leads through another low door, Up onto a gallery and down
 * again. Knock builds the spot in front, hangs the ways below it and hands them over as branches.
 * Idle is the deed that matters throughout: the behaviors attached by Walks wait for it to move
 * the actor and open the door.
 */
using Brambleworks;
using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Models;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>Somebody knocks, goes in at one door, and comes out of another. Which one is decided inside.</summary>
internal sealed class DoorSpots(NineDoors doors)
{
    /// <summary>Seconds through a doorway.</summary>
    private const float Through = 1.4f;

    // World units from a doorway to whoever knocks, comes out of it, or stands behind it.
    private const float Before = 1.15f, Behind = -1.75f, OnGallery = 0.75f;

    /// <summary>
    /// The knock spots share this very list while it is still being filled, so in the end each of
    /// them knows them all. All appends to it, so call that once per instance.
    /// </summary>
    private readonly List<KnockSpot> _all = [];

    /// <summary>All that one can knock at: five doors on the ground.</summary>
    public BaseSpot[] All()
    {
        var low = Enumerable.Range(0, GreatTree.Doors.Length).Where(static door => !GreatTree.Doors[door].IsHigh).ToArray();
        var high = Enumerable.Range(0, GreatTree.Doors.Length).Except(low).ToArray();
        for (var i = 0; i < low.Length; i++)
        {
            // With five low and four high doors, i = 4 gives low[1], high[0] and high[2]. The step
            // of two keeps a traveler from coming out of the door just knocked at, and keeps the
            // two galleries different.
            ActionSpot[] ways = [Out(low[(i + 2) % low.Length]), Up(high[i % high.Length]), Up(high[(i + 2) % high.Length])];
            _all.Add(Knock(low[i], ways));
        }

        return [.. _all];
    }

    private KnockSpot Knock(int door, ActionSpot[] ways)
    {
        var spot = new KnockSpot
        {
            All = _all, favoriteTag = Likes.Company, interactionRange = 1, interactionInterval = 280, waitingRange = 0,
            commands = [Spots.Do(Greeting), new ActionCommand(Idle, Through)],
            sequenceBranchDatas = [.. ways.Select(static way => new SequenceBranchData { spot = way })],
        };
        var (turn, feet) = (GreatTree.Doors[door].Turn, Ground(door, Before));
        // Place and turn must be set before Below runs, as it works out the branches relative to
        // them.
        _ = new SceneObject($"Knock {door}", spot) { LocalPosition = feet, LocalEuler = new Vector3(0, turn + 180, 0) };
        Walks(spot, door, new Vector3(0, 0, Vector3.Distance(feet, Ground(door, Behind))));
        spot.Object.Add([.. ways.Select(way => Below(spot, way))]);
        return spot;
    }

    private ActionSpot Out(int door)
    {
        var spot = Inside(door, new ActionCommand(Idle, Through), Spots.Do(Surprise), Spots.Do(Welcoming));
        Walks(spot, door, new Vector3(0, 0, Vector3.Distance(Ground(door, Behind), Ground(door, Before))));
        return spot;
    }

    /// <summary>Out onto a gallery, and down again: over a rope where there is one, with a jump where there is none.</summary>
    private ActionSpot Up(int door)
    {
        var spot = Inside(door, new ActionCommand(Idle, Through), Spots.Do(Welcoming));
        var (threshold, up) = (new SceneObject("Threshold"), HollowTree.GalleryHeight + 0.03f);
        threshold.LocalPosition = new Vector3(0, up, 0);
        spot.Object.Add(threshold);
        // Bound to the same Idle as the walk, so the actor is lifted while behind the door and
        // steps out at gallery height. The walk's target uses the same up for that reason.
        spot.Object.Attach(new TeleportMovementBehavior { targetAction = Idle, destinationPivot = threshold });
        Walks(spot, door, new Vector3(0, up, Vector3.Distance(Ground(door, Behind), Ground(door, OnGallery))));
        var (foot, from) = (Ground(door, 3.1f), HollowTree.At(door, OnGallery));
        // Array.Find gives a default tuple when nothing matches, and its Door is 0, so the pattern
        // means "found". Door 0 itself can therefore have no rope walk.
        if (Array.Find(HollowTree.RopeWalks, walk => walk.Door == door) is { Door: > 0 } walk)
        {
            spot.commands.Add(Spots.Do(LineWalking, 6));
            Spots.Walk(spot, LineWalking, [from, .. HollowTree.RopeWalk(door, walk.Mushroom)]);
            foot = HollowTree.Model.At(walk.Mushroom.X * 0.78f, walk.Mushroom.Z - 1.5f);
        }

        spot.commands.AddRange([Spots.Do(FlyingEnd, 1.1f), Spots.Do(Cheering)]);
        Spots.Land(spot, foot);
        return spot;
    }

    private static ActionSpot Inside(int door, params ActionCommand[] deeds)
    {
        var spot = Spots.Stand(Ground(door, Behind), GreatTree.Doors[door].Turn, Likes.Company, deeds);
        spot.Object.Name = $"Door {door}";
        return spot;
    }

    /// <param name="to">As seen from the spot.</param>
    private void Walks(ActionSpot spot, int door, Vector3 to)
    {
        var end = new SceneObject("Step") { LocalPosition = to };
        spot.Object.Add(end);
        spot.Object.Attach(new ForwardMovementBehavior { targetAction = Idle, destinationPivot = end, height = 0, easeType = EaseType.Linear });
        spot.Object.Attach(new NineDoors.Opens { targetAction = Idle, Doors = doors, Door = door });
    }

    private static SceneObject Below(ActionSpot spot, ActionSpot branch)
    {
        branch.Object.LocalPosition = Spots.FromSpot(spot, branch.Object.LocalPosition);
        // The branch now turns with its parent, so the parent's angle is taken off: a knock spot
        // at 220 and a way at 100 leave -120, which adds up to 100 again.
        branch.Object.LocalEuler -= spot.Object.LocalEuler;
        return branch.Object;
    }

    /// <summary>
    /// The pattern "is var" matches whatever it gets; it serves to name the point, so that X and Z
    /// come from one call.
    /// </summary>
    private static Vector3 Ground(int door, float ahead) => HollowTree.At(door, ahead) is var at ? HollowTree.Model.At(at.X, at.Z) : default;

    /// <summary>One way through the tree is enough for a while, whichever door it was.</summary>
    internal sealed class KnockSpot : SequenceSpot
    {
        public required List<KnockSpot> All { get; init; }

        public override void ReleaseActor(BaseActor actor)
        {
            base.ReleaseActor(actor);
            foreach (var door in All)
            {
                actor.Leave(door);
            }
        }
    }
}
