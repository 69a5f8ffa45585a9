using Brambleworks;
using Brambleworks.Actor;
using Brambleworks.Interaction;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>Ways from one group of ground to another. Each leads one way: two make a crossing. Points are on the ground of what they are added to.</summary>
internal static class Crossings
{
    /// <summary>Waiting places stand so far apart, behind each other.</summary>
    private const float QueueStep = 1.6f;

    private const int Waiting = 2;

    /// <summary>A few steps, to where no way over the ground leads.</summary>
    /// <param name="from">Where travelers leave.</param>
    /// <param name="to">Where they land.</param>
    /// <param name="group">The group that the gate stands in.</param>
    /// <param name="toGroup">The far side.</param>
    public static SceneObject StepAcross(Vector3 from, Vector3 to, int group, int toGroup)
    {
        var (gate, leaving) = Gate(from, to, group, toGroup, new ActionCommand(Idle, 1.6f));
        leaving.Object.Attach(new ForwardMovementBehavior { targetAction = Idle, destinationPivot = Landing(leaving, to - from), height = 0, easeType = EaseType.Linear });
        return gate.Object;
    }

    /// <summary>Onto something springy, two bounces, and on.</summary>
    /// <param name="cloth">Of the trampoline half way.</param>
    /// <inheritdoc cref="StepAcross"/>
    public static SceneObject BounceAcross(Vector3 from, Vector3 cloth, Vector3 to, int group, int toGroup)
    {
        var (gate, leaving) = Gate(from, to, group, toGroup, Spots.Do(Jumping, 1.7f));
        leaving.commands.AddRange([Spots.Do(Trampoline, 2.2f), Spots.Do(FlyingEnd, 1.4f)]);
        var (half, landing) = (new SceneObject("Cloth"), Landing(leaving, to - from));
        half.LocalPosition = Vector3.Transform(cloth - from, Quaternion.Inverse(gate.Object.LocalRotation));
        leaving.Object.Add(half);
        leaving.Object.Attach(new JumpMovementBehavior { targetAction = Jumping, destinationPivot = half, height = 9, easeType = EaseType.Linear, followDestinationDirection = true });
        leaving.Object.Attach(new BezierMovementBehavior { targetAction = FlyingEnd, destinationPivot = landing, height = 9, easeType = EaseType.Linear });
        return gate.Object;
    }

    /// <summary>Along a track: a rope, a slide, a train.</summary>
    /// <param name="deed">What the traveler does on it.</param>
    /// <param name="seconds">For the whole way.</param>
    /// <param name="track">Its points, the first one where travelers leave, the last one where they arrive.</param>
    /// <inheritdoc cref="StepAcross"/>
    public static SceneObject RideAcross(UpperBodyAction deed, float seconds, int group, int toGroup, params Vector3[] track)
    {
        var (gate, leaving) = Gate(track[0], track[^1], group, toGroup, Spots.Do(deed, seconds));
        // The track is turned with the gate: its points are those of the place.
        var rail = new SceneObject("Track") { LocalEuler = -gate.Object.LocalEuler };
        var path = Track(Array.ConvertAll(track, point => point - track[0]));
        rail.Attach(path);
        leaving.Object.Add(rail);
        leaving.Object.Attach(new SplinePathMovementBehavior { targetAction = deed, path = path, isUpright = deed is LineWalking or Trampoline });
        return gate.Object;
    }

    /// <summary>A soft line through points.</summary>
    public static BezierSpline Track(params Vector3[] through)
    {
        var path = new BezierSpline();
        path._points = [new SplinePoint { pos = through[0], splineType = SplineType.Curve }];
        for (var i = 1; i < through.Length; i++)
        {
            var reach = Vector3.Distance(through[i - 1], through[i]) / 3;
            Handle(through[i - 1] + Way(i - 1) * reach, false);
            Handle(through[i] - Way(i) * reach, false);
            Handle(through[i], true);
        }

        path.ForceGroupUpdate();
        return path;

        void Handle(Vector3 place, bool middle) => path._points.Add(new SplinePoint { pos = place, splineType = SplineType.Curve, middle = middle });

        Vector3 Way(int i) => Vector3.Normalize(through[Math.Min(i + 1, through.Length - 1)] - through[Math.Max(i - 1, 0)]);
    }

    /// <summary>Whoever waits stands in this direction from the gate instead of straight behind it.</summary>
    /// <param name="turn">Degrees in the place.</param>
    public static SceneObject Queue(SceneObject crossing, float turn)
    {
        var gate = crossing.GetBelow<GateSpotController>()!;
        var back = 0;
        foreach (var spot in gate.spots.Except(gate.destinations))
        {
            spot.Object.LocalPosition = Vector3.Transform(new Vector3(0, 0, QueueStep * ++back), Turn.Euler(0, turn - gate.Object.LocalEuler.Y, 0));
        }

        return crossing;
    }

    /// <summary>Whoever waits stands on these points, the first in the queue on the first one.</summary>
    /// <param name="places">Points like those of the crossing.</param>
    public static SceneObject Queue(SceneObject crossing, params ReadOnlySpan<Vector3> places)
    {
        var gate = crossing.GetBelow<GateSpotController>()!;
        var next = 0;
        foreach (var spot in gate.spots.Except(gate.destinations))
        {
            spot.Object.LocalPosition = Vector3.Transform(places[next++] - gate.Object.LocalPosition, Quaternion.Inverse(gate.Object.LocalRotation));
        }

        return crossing;
    }

    private static (GateSpotController Gate, ActionSpot Leaving) Gate(Vector3 from, Vector3 to, int group, int toGroup, ActionCommand deed)
    {
        var turn = Spots.Facing(from, to);
        var gate = new GateSpotController { navGroupId = group, destNavGroupId = toGroup };
        _ = new SceneObject($"Gate {group}-{toGroup}", gate) { LocalPosition = from, LocalEuler = new Vector3(0, turn, 0) };
        var leaving = Place("Leaving", 0, deed);
        gate.destinations = [leaving];
        for (var i = 1; i <= Waiting; i++)
        {
            Place("Waiting", -QueueStep * i, new ActionCommand(Idle, 3));
        }

        return (gate, leaving);

        ActionSpot Place(string name, float ahead, ActionCommand command)
        {
            var spot = new ActionSpot { commands = [command], interactionRange = 0 };
            gate.Object.Add(new SceneObject(name, spot) { LocalPosition = new Vector3(0, 0, ahead) });
            gate.spots.Add(spot);
            return spot;
        }
    }

    private static SceneObject Landing(ActionSpot leaving, Vector3 way)
    {
        var flat = new Vector2(way.X, way.Z).Length();
        var landing = new SceneObject("Landing") { LocalPosition = new Vector3(0, way.Y, flat) };
        leaving.Object.Add(landing);
        return landing;
    }
}
