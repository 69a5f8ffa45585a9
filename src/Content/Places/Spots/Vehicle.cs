using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Something to ride in. It waits where travelers get in, goes with them, and comes back by itself.</summary>
internal sealed class Vehicle : TargetActionBehavior
{
    /// <summary>Names of a crossing with its vehicle, and of the vehicle in it.</summary>
    public const string Ride = "Ride", Thing = "Vehicle";

    /// <summary>Seconds until it has reached somebody who gets in while it still comes back.</summary>
    private const float Boarding = 0.8f;

    private SceneObject _thing = null!;
    private BezierSpline _track = null!;
    private SceneObject? _rider;
    private Vector3 _from;
    private float _since, _back;

    /// <summary>How it waits on rails: place and turn, in the place like its track.</summary>
    private (Vector3 Place, Vector3 Turn) _parked;

    /// <summary>It looks along its track, on the way back too, instead of hanging straight.</summary>
    internal bool turns;

    /// <summary>Seconds for the way back.</summary>
    internal float returns = 6;

    /// <param name="build">In traveler heights; the rider sits at its ground.</param>
    /// <inheritdoc cref="Crossings.RideAcross"/>
    public static SceneObject Across(Action<MeshBuilder> build, float seconds, int group, int toGroup, params Vector3[] track) => Across(build, seconds, group, toGroup, false, track);

    /// <param name="onRails">It turns with its track.</param>
    /// <inheritdoc cref="Across(Action{MeshBuilder}, float, int, int, Vector3[])"/>
    public static SceneObject Across(Action<MeshBuilder> build, float seconds, int group, int toGroup, bool onRails, params Vector3[] track) =>
        Across(build, UpperBodyAction.Whealing, seconds, group, toGroup, onRails, track);

    /// <summary>Down a run, on something that slides.</summary>
    /// <inheritdoc cref="Across(Action{MeshBuilder}, float, int, int, Vector3[])"/>
    public static SceneObject SlideAcross(Action<MeshBuilder> build, float seconds, int group, int toGroup, params Vector3[] track) =>
        Across(build, UpperBodyAction.Sliding, seconds, group, toGroup, true, track);

    /// <summary>Waits at the beginning of the track of a spot, and goes along with whoever does a deed there.</summary>
    /// <param name="place">As seen from the spot, like its turn.</param>
    public static void Waits(ActionSpot spot, UpperBodyAction deed, Action<MeshBuilder> build, Vector3 place, float turn)
    {
        var thing = new SceneObject(Thing, new MeshModel(PlaceBuilder.Prop(build))) { LocalPosition = place, LocalEuler = new Vector3(0, turn, 0) };
        spot.Object.Add(thing);
        spot.Object.Attach(new Vehicle { targetAction = deed, _thing = thing, _track = spot.Object.GetBelow<BezierSpline>()!, turns = true, _parked = (thing.LocalPosition, thing.LocalEuler) });
    }

    private static SceneObject Across(Action<MeshBuilder> build, UpperBodyAction deed, float seconds, int group, int toGroup, bool onRails, Vector3[] track)
    {
        var gate = Crossings.RideAcross(deed, seconds, group, toGroup, track);
        var leaving = gate.Get<GateSpotController>()!.destinations[0].Object;
        var thing = new SceneObject(Thing, new MeshModel(PlaceBuilder.Prop(build))) { LocalPosition = track[onRails ? 1 : 0], LocalEuler = new Vector3(0, onRails ? Spots.Facing(track[1], track[2]) : Spots.Facing(track[0], track[^1]), 0) };
        leaving.Attach(new Vehicle { targetAction = deed, _thing = thing, _track = leaving.GetBelow<BezierSpline>()!, returns = seconds, turns = onRails, _parked = (thing.LocalPosition, thing.LocalEuler) });
        return new SceneObject(Ride).Add(gate, thing);
    }

    protected override void OnStart(BaseActor target, float duration) => (_rider, _from, _since, _back) = (target.Object, _thing.Position, 0, 0);

    protected override void OnEnd(BaseActor target) => (_rider, _back) = (null, 1);

    protected override void OnAfterUpdate()
    {
        if (_rider is { } rider)
        {
            _since += TimeManager.Instance.deltaTime;
            Move(Vector3.Lerp(_from, rider.Position, MathF.Min(1, _since / Boarding)), 1);
        }
        else if (_back > 0)
        {
            _back = MathF.Max(0, _back - TimeManager.Instance.deltaTime / returns);
            if (_track.GetGroupIndexProgress(_track.GetTotalDistance() * Land.SmoothStep(0, 1, _back), out var piece, out var share))
            {
                // The first piece only leads the rider onto the rails.
                if (turns && piece == 0)
                {
                    (_back, _thing.LocalPosition, _thing.LocalEuler) = (0, _parked.Place, _parked.Turn);
                    return;
                }

                Move(_track.GetSplineGroupPosition(piece, share), -1);
            }
        }
    }

    /// <param name="ahead">-1 on the way back.</param>
    private void Move(Vector3 place, float ahead)
    {
        var way = (place - _thing.Position) * ahead;
        if (turns && way.X * way.X + way.Z * way.Z > 1e-6f)
        {
            _thing.Rotation = Turn.Look(way, _thing.Rotation);
        }

        _thing.Position = place;
    }
}
