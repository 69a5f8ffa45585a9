using Brambleworks.Interaction;
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Turns the wheel once in four minutes. Its cups stay upright, and so does whoever sits in them.</summary>
internal sealed class GreatWheel : Component
{
    /// <summary>Holds back or hurries the wheel by its own turn: the film gives it the first push.</summary>
    public const string Push = "Push";

    private const float Round = 240;

    // Where a cup lets its rider out, where it takes somebody in, and where it is too high for that. 270 is the lowest point.
    private const float LetsOut = 247, Opens = 255, Closes = 277;

    private readonly SplineTracker _tracker = new() { duraion = Round, path = Crossings.Track([.. Enumerable.Range(0, 13).Select(static i => SlowWheel.OnRim(i * 30))]) };
    private readonly CupSpot[] _spots = new CupSpot[SlowWheel.Cups];
    private SceneObject[] _cups = [];
    private SceneObject _rim = null!, _push = null!;

    /// <summary>Adds the turning wheel to a place, with a spot for each cup and a queue.</summary>
    /// <param name="land">Holds the parts of the model.</param>
    public static SceneObject Turn(SceneObject land)
    {
        var wheel = new GreatWheel { _rim = land.FindBelow(SlowWheel.Rim)!, _push = new SceneObject(Push), _cups = [.. Enumerable.Range(0, SlowWheel.Cups).Select(cup => land.FindBelow(SlowWheel.CupOf(cup))!)] };
        var queue = WheelQueue.Build(wheel._spots);
        var events = new SplineSpotEventSender { tracker = wheel._tracker };
        for (var cup = 0; cup < SlowWheel.Cups; cup++)
        {
            var spot = wheel._spots[cup] = CupSpot.Build(queue);
            foreach (var (degrees, type) in ((float, SpotEventType)[])[(LetsOut, SpotEventType.EndLoopAction), (Opens, SpotEventType.Enable), (Closes, SpotEventType.Disable)])
            {
                events.events.Add(new SplineSpotEvent { splinePosition = (degrees - cup * 45 + 360) % 360 / 360, targetSpots = [spot], type = type });
            }
        }

        land.Add(wheel._push);
        var turning = new SceneObject("Great wheel", wheel, events).Add(new SceneObject("Track", wheel._tracker.path!), new SceneObject("First cup", wheel._tracker));
        return turning.Add(queue.Object).Add([.. wheel._spots.Select(static spot => spot.Object)]);
    }

    protected override void OnAfterUpdate()
    {
        var turned = _tracker.Ratio * 360 + _push.LocalEuler.Z;
        _rim.LocalEuler = new Vector3(0, 0, turned);
        for (var cup = 0; cup < _cups.Length; cup++)
        {
            var place = Object.ToWorld(SlowWheel.OnRim(cup * 45 + turned));
            _cups[cup].Position = place;
            _spots[cup].seat.Position = place - new Vector3(0, Fair.SeatBelow * PlaceBuilder.ModelScale, 0);
        }
    }
}
