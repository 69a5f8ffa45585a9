/// <summary>Drifts about around the place where it was put: a butterfly, a lantern.</summary>
public class RandomRangeMovement : Component
{
    internal float range = 4;

    /// <summary>Seconds until it thinks of another place.</summary>
    internal float repeatRate = 1;

    /// <summary>Up and down.</summary>
    internal float heightRange = 1.5f;

    /// <summary>Share of the way that is left, each second of game time.</summary>
    internal float speed = 1;

    private Vector3 _originPosition, _to;
    private Quaternion _toRotation;

    protected override void OnCreated() => (_originPosition, _to, _toRotation) = (Object.Position, Object.Position, Object.Rotation);

    protected override void OnStarted() => Every(0, repeatRate, Think);

    protected override void OnUpdate()
    {
        var share = speed * TimeManager.Instance.deltaTime;
        Object.Position = Maths.Lerp(Object.Position, _to, share);
        Object.Rotation = Turn.Slerp(Object.Rotation, _toRotation, share);
    }

    private void Think()
    {
        var stray = Chance.InCircle() * range;
        _to = _originPosition + new Vector3(stray.X, Chance.Range(-heightRange, heightRange), stray.Y);
        _toRotation = Turn.Look(_to - Object.Position, _toRotation);
    }
}
