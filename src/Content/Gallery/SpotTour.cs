using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Content.Gallery;

/// <summary>A camera close to somebody who does all that a place offers, one thing after another: first as the player looks, then from the side.</summary>
internal sealed class SpotTour(int place, bool rounds) : Component
{
    /// <summary>Seconds for each thing, half of them for each view.</summary>
    public const double Visit = 3;

    // From afar through a long lens as in the game; from the side close up, or things would stand in between.
    private static readonly (float Away, float Fov) Front = (8.5f, 25), Side = (4.6f, 45);

    private readonly List<(ActionSpot Spot, ActionCommand Deed)> _deeds = [];
    private SceneObject _eye = null!;
    private BaseActor? _guest;
    private int _at = -1;

    /// <summary>Whoever travels on moves on after the camera.</summary>
    protected override int AfterUpdateOrder => 10;

    /// <param name="rounds">Only what special guests do there; otherwise what all others do.</param>
    public static SceneObject Build(int place, bool rounds = false) => new SceneObject("Tour", new SpotTour(place, rounds)).Add(
        new SceneObject("Camera", new Camera { FieldOfView = 25 }) { Tag = Camera.MainTag }, StrollingWorld.Managers(), PlaceViews.World());

    protected override void OnStarted()
    {
        _eye = Object.FindBelow("Camera")!;
        Walk.Replace(WorldGround.UpTo(place));
        foreach (var land in Object.AllBelow<TravelPlace>())
        {
            foreach (var spot in land.Object.AllBelow<ActionSpot>())
            {
                if (land.Object.LocalPosition == PlaceMap.Center(place) && spot is VIPWanderingSpot == rounds)
                {
                    _deeds.AddRange(spot.commands.Where(static deed => deed.action != UpperBodyAction.Idle).Select(deed => (spot, deed)));
                }
            }
        }
    }

    protected override void OnAfterUpdate()
    {
        var (at, since) = ((int)(Time.Now / Visit), Time.Now % Visit);
        if (at != _at && at < _deeds.Count)
        {
            _at = at;
            Show(_deeds[at].Spot, _deeds[at].Deed);
        }

        if (_guest.Alive())
        {
            var middle = _guest.RestingPoint + new Vector3(0, 0.9f, 0);
            var (away, fov) = since < Visit / 2 ? Front : Side;
            _eye.LocalEuler = since < Visit / 2 ? new Vector3(25, 0, 0) : new Vector3(6, _guest.Object.Euler.Y - 80, 0);
            _eye.Position = middle - _eye.Forward * away;
            _eye.Get<Camera>()!.FieldOfView = fov;
        }
    }

    private void Show(ActionSpot spot, ActionCommand deed)
    {
        if (_guest.Alive())
        {
            _guest.Object.DestroyNow();
        }

        spot.ClearInteraction();
        var guests = Cast.All.Keys.ToArray();
        var who = (spot as VIPWanderingSpot)?.targetVipID ?? guests[_at % guests.Length];
        _guest = StrollingWorld.Bring(who, Object);
        _guest.Object.Place(spot.Object.Position, spot.Object.Rotation);
        _guest.UpdateLowerState(spot.state);
        (spot.Object.Active, spot.commands) = (true, [deed]);
        spot.RequestAction(_guest);
        Log.Info($"{_at + 1}: {deed.action} at {spot.Object.Position - PlaceMap.Center(place):0.0}, {who}");
    }
}
