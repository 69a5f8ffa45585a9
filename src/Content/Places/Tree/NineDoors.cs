using Brambleworks.Actor;

namespace Tindra.Content.Places;

/// <summary>They open for whoever goes in or comes out. Now and then one opens by itself, thinks, and closes.</summary>
internal sealed class NineDoors : Component
{
    private const float Wide = -98, Ajar = -34;
    private const double Swing = 0.45, Thinks = 2.2, Pause = 7;

    private SceneObject[] _leaves = [];
    private double[] _closes = [];
    private double _next = Pause;
    private int _last;

    /// <param name="land">Holds the doors.</param>
    public static NineDoors Of(SceneObject land)
    {
        var leaves = Enumerable.Range(0, Models.GreatTree.Doors.Length).Select(door => land.FindBelow(HollowTree.LeafOf(door))!).ToArray();
        return new NineDoors { _leaves = leaves, _closes = new double[leaves.Length] };
    }

    /// <param name="seconds">Until it closes again.</param>
    public void Open(int door, double seconds) => Turn(door, Wide, seconds);

    protected override void OnUpdate()
    {
        var now = Time.Now;
        for (var door = 0; door < _leaves.Length; door++)
        {
            if (_closes[door] > 0 && now >= _closes[door])
            {
                _closes[door] = 0;
                _leaves[door].TurnTo(Vector3.Zero, Swing, Ease.InOutSine);
            }
        }

        if (now >= _next)
        {
            // By fours through nine: neighbors never follow each other.
            _last = (_last + 4) % _leaves.Length;
            _next = now + Pause;
            if (_closes[_last] == 0)
            {
                Turn(_last, Ajar, Thinks);
            }
        }
    }

    private void Turn(int door, float degrees, double seconds)
    {
        _closes[door] = Math.Max(_closes[door], Time.Now + seconds);
        _leaves[door].TurnTo(new Vector3(0, degrees, 0), Swing, Ease.OutBack);
    }

    /// <summary>Opens one of them as soon as somebody at a spot sets off.</summary>
    internal sealed class Opens : TargetActionBehavior
    {
        public required NineDoors Doors { get; init; }

        public required int Door { get; init; }

        protected override void OnStart(BaseActor target, float duration) => Doors.Open(Door, duration);
    }
}
