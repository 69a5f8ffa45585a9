/// <summary>
/// Keeps a thing turning between drawn angles: a routine started once puts a new goal into _to
/// after each wait, and OnUpdate brings the local rotation nearer to it at a limited speed. The
/// flags choose which axes are drawn; the others keep the angle they have at that moment.
/// </summary>
[Flags]
public enum RotationType
{
    X = 2,
    Y = 4,
    Z = 8,
}

/// <summary>Turns now and then, each time to another angle.</summary>
public class RandRotationMovement : Component
{
    // Seconds of game time.
    internal float startDelay = 30, rotateInterval = 30;

    internal float maxDeltaAngle = 180;

    /// <summary>Degrees a second.</summary>
    internal float maxAngulerSpeed = 45;

    /// <summary>The axes that turn.</summary>
    internal RotationType type;

    /// <summary>Least and largest angle of each axis.</summary>
    internal Vector2 angleXLimit = new(0, 180), angleYLimit = new(0, 180), angleZLimit = new(0, 180);

    private Quaternion _to = Quaternion.Identity;

    public bool NeedXLimit => type.HasFlag(RotationType.X);

    public bool NeedYLimit => type.HasFlag(RotationType.Y);

    public bool NeedZLimit => type.HasFlag(RotationType.Z);

    protected override void OnStarted() => Run(TurnNowAndThen());

    protected override void OnUpdate() =>
        Object.LocalRotation = Turn.Towards(Object.LocalRotation, _to, maxAngulerSpeed * TimeManager.Instance.deltaTime);

    private IEnumerable<Wait> TurnNowAndThen()
    {
        // Rotation and goal are set together, so it stands still at its first angle until
        // startDelay is over.
        Object.LocalRotation = _to = RandomTurn();
        yield return new WaitForIngameSecond(startDelay);
        while (true)
        {
            _to = RandomTurn();
            yield return new WaitForIngameSecond(rotateInterval);
        }
    }

    private Quaternion RandomTurn()
    {
        var now = Object.LocalEuler;
        return Turn.Euler(Draw(NeedXLimit, angleXLimit, now.X), Draw(NeedYLimit, angleYLimit, now.Y), Draw(NeedZLimit, angleZLimit, now.Z));
    }

    /// <summary>
    /// The draw is an angle in itself, not a change from now: with limits 30 and 60, a draw of 10
    /// gives 30 and one of 100 gives 60.
    /// </summary>
    private float Draw(bool turns, Vector2 limit, float now) => turns ? Math.Clamp(Chance.Range(0, maxDeltaAngle), limit.X, limit.Y) : now;
}
