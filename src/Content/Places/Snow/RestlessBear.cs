using Brambleworks.Interaction;

namespace Tindra.Content.Places;

/// <summary>Half a snow bear that is never where it was. Nobody has ever seen it go.</summary>
/// <param name="bear">Stands on the ground of the place.</param>
/// <param name="digs">Whoever works on it, in front of it.</param>
internal sealed class RestlessBear(SceneObject bear, ActionSpot digs) : Component
{
    /// <summary>Seconds between two looks around, and how many looks nobody may be there before it goes.</summary>
    private const double Look = 1;
    private const int Alone = 4;

    private double _next;
    private int _unseen, _place;

    /// <summary>Where somebody stands who works on it there.</summary>
    public static Vector3 Before(Vector2 place) => FirstSnow.Model.At(place.X, place.Y - 1.5f);

    protected override void OnUpdate()
    {
        if (Time.Now < _next)
        {
            return;
        }

        _next = Time.Now + Look;
        _unseen = IsSeen() || digs.Holder is not null || digs.IsAwaited ? 0 : _unseen + 1;
        if (_unseen == Alone)
        {
            _place = (_place + 1) % FirstSnow.BearPlaces.Length;
            var at = FirstSnow.BearPlaces[_place];
            bear.LocalPosition = FirstSnow.Model.Land.At(at.X, at.Y);
            digs.Object.LocalPosition = Before(at);
        }
    }

    private bool IsSeen()
    {
        if (Scenery.Current.WorldCamera is not { } camera)
        {
            return true;
        }

        const float edge = 0.12f;
        var at = camera.Lens.ToPicture(bear.Position);
        return at is { X: > -edge and < 1 + edge, Y: > -edge and < 1 + edge };
    }
}
