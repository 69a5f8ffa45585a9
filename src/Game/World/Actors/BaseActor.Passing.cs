using Brambleworks.Interaction;

namespace Brambleworks.Actor;

/// <summary>Two who meet on their way pass beside each other. Only what is seen steps aside: the way stays the same.</summary>
public partial class BaseActor
{
    /// <summary>World units between the middles of two who pass, or rest beside each other.</summary>
    internal const float Shoulders = 0.95f;

    // World units: how near they are when they begin to pass, and the widest step.
    private const float Near = 1.5f, Widest = 0.5f;

    /// <summary>World units a second.</summary>
    private const float StepsAside = 0.9f;

    /// <summary>Seconds between two looks around.</summary>
    private const double Looks = 0.25;

    private BaseActor? _passes;
    private double _nextLook;
    private float _aside;

    /// <summary>1 to the right, -1 to the left.</summary>
    private int _side;

    private void StepAside(float delta)
    {
        // Whoever does something on its feet, such as going through a door, is led by that.
        var isWalking = _curLowerState == LowerBodyState.Moving && !_isPausing && _actionCommandQueue.Count == 0;
        if (!isWalking && _aside == 0)
        {
            return;
        }

        var goal = 0f;
        if (isWalking && pathFollower is { } legs)
        {
            if (TimeManager.Instance.time >= _nextLook)
            {
                _nextLook = TimeManager.Instance.time + Looks;
                _passes = InteractiveObjectManager.Instance.GetNearestActor(this, Near);
                _side = _passes is null ? 0 : SideFor(_passes);
            }

            // At the end of the way it stands where it is wanted.
            goal = Room() * Math.Clamp(CalcDistance(Object.Position, legs.endPosition) - Widest, 0, 1);
        }

        _aside = Maths.MoveTowards(_aside, goal, StepsAside * delta);
    }

    /// <summary>How far to step aside so that both have room.</summary>
    private float Room()
    {
        var place = _passes.Alive() ? Beside(_passes) : 0;
        return _side switch { > 0 => Math.Clamp(place + Shoulders, 0, Widest), < 0 => Math.Clamp(place - Shoulders, -Widest, 0), _ => 0 };
    }

    /// <summary>Where the other one will be seen when they meet, if both go straight on: so far to the right of this one's way.</summary>
    private float Beside(BaseActor other)
    {
        var between = other.RestingPoint - Object.Position;
        var nears = (other._curLowerState == LowerBodyState.Moving ? other.Object.Forward : default) - Object.Forward;
        var until = Math.Clamp(-Vector3.Dot(between, nears) / Math.Max(nears.LengthSquared(), 0.01f), 0, Near);
        return Vector3.Dot(between + nears * until, Object.Right);
    }

    /// <summary>Away from the other one. Who is right in the way is passed on the right; of two who go the same way one takes the left.</summary>
    private int SideFor(BaseActor other)
    {
        const float middle = 0.12f;
        var x = Beside(other) - _aside;
        return MathF.Abs(x) > middle ? -MathF.Sign(x) : Vector3.Dot(Object.Forward, other.Object.Forward) < 0 || actorId > other.actorId ? 1 : -1;
    }
}
