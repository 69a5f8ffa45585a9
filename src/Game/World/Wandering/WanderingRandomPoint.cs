/*
 * Free places wait in a list; lending one moves it into a dictionary under its actor, and
 * StopWandering moves it back. An actor holds at most one place.
 */
using Brambleworks.Actor;

/// <summary>Lends one of its places to everybody who asks.</summary>
public class WanderingRandomPoint : Component
{
    private const float Stray = 2;
    private readonly List<Vector3> _wanderingPossiblePoints = [];
    private readonly Dictionary<BaseActor, Vector3> _wanderingImpossiblePoints = [];

    public void AddWanderingPoints(Vector3[] points)
    {
        foreach (var point in points)
        {
            if (!_wanderingPossiblePoints.Contains(point))
            {
                _wanderingPossiblePoints.Add(point);
            }
        }
    }

    public void RemoveWanderingPoints(Vector3[] points)
    {
        foreach (var point in points)
        {
            _wanderingPossiblePoints.Remove(point);
        }
    }

    /// <returns>Somewhere near a free place; where the traveler stands when none is left.</returns>
    public Vector3 GetWanderingPoint(BaseActor actor)
    {
        if (_wanderingPossiblePoints.Count == 0)
        {
            return actor.Object.Position;
        }

        // Drawn before StopWandering gives the old place back, so the one being left is not in the
        // draw.
        var point = _wanderingPossiblePoints[Chance.Range(0, _wanderingPossiblePoints.Count)];
        var stray = Chance.InCircle() * Stray;
        StopWandering(actor);
        _wanderingPossiblePoints.Remove(point);
        // Kept without the stray, so that the same value returns to the list later.
        _wanderingImpossiblePoints[actor] = point;
        return point + new Vector3(stray.X, 0, stray.Y);
    }

    public void StopWandering(BaseActor actor)
    {
        // An actor that holds nothing adds nothing, so a second call does not list a place twice.
        if (_wanderingImpossiblePoints.Remove(actor, out var point))
        {
            _wanderingPossiblePoints.Add(point);
        }
    }
}
