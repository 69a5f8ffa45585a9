using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Models;
using Tindra.Content.Whales;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>
/// The whale comes at dusk and rests its chin on the shore. It is climbed only while it is there, and leaves when everybody is down again. There is one whale: while it is
/// somewhere else, the shore is empty.
/// </summary>
internal sealed class RestingWhale : SpotConditionActivator
{
    /// <summary>How much larger than its model, and how it lies.</summary>
    private const float Size = 2.7f, Turned = 15, Pitch = -3;

    /// <summary>With which one leaps up and down again, over the lamp that stands there.</summary>
    private const float Leap = 7;

    /// <summary>Seconds until it has come up or gone down.</summary>
    private const float Rises = 7;

    /// <summary>Its middle while it rests, with the chin on the pillow.</summary>
    private static readonly Vector3 Rest = WhaleShore.Pillow + new Vector3(-1.6f, 1.2f, -6.1f), Deep = new(-5, -15, -9);

    private static readonly Lazy<Mesh> Hide = Shape(static mesh =>
    {
        Whale.Hide(mesh, BigWhale.Undyed);
        using (mesh.At(Whale.TailJoint))
        {
            Whale.Tail(mesh, BigWhale.Undyed);
        }

        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using var _ = mesh.At(Whale.FinJoint(side));
            Whale.Fin(mesh, side, BigWhale.Undyed);
        }
    });

    private static readonly Lazy<Mesh> Others = Shape(static mesh => Whale.Rest(mesh, 0xF6F3F2));

    private readonly Material[] _dyes = BigWhale.Dyes();
    private readonly MeshModel _hide = new(Hide.Value);
    private readonly SceneObject _whale = new("Whale", new MeshModel(Others.Value)) { LocalPosition = Rest + Deep, LocalEuler = new Vector3(Pitch, Turned, 0), Active = false };
    private FilmPlayer _opening = null!;
    private bool _isEvening, _isOpen;
    private float _there;
    private double _breath;

    /// <summary>The whale with the spots on its back.</summary>
    /// <param name="opening">While this film plays it stays away.</param>
    public static SceneObject Build(FilmPlayer opening)
    {
        ActionSpot[] climbs =
        [
            Climb(-1.35f, -6.4f, new Vector3(0.75f, -0.1f, -1.25f), 195, Spots.Do(Lounge, 30)),
            Climb(-2.0f, -5.0f, new Vector3(-0.95f, 0, 0.55f), 315, Spots.Do(Lounge, 24)),
            Climb(-2.65f, -6.4f, new Vector3(-1.15f, -0.1f, -0.75f), 195, Spots.Do(Observing, 9), Spots.Do(Cheering)),
        ];
        foreach (var spot in climbs)
        {
            spot.Object.Active = false;
        }

        var whale = new RestingWhale { condition = ActivateCondition.DayTime, conditionOperator = ConditionOperator.GreatEqual, targetDayTime = 0.5f, targetSpots = climbs, _opening = opening };
        whale._whale.Attach(whale._hide);
        foreach (var spot in climbs)
        {
            spot.Object.Attach(new Enough { targetAction = FlyingEnd, Climbs = climbs });
        }

        var shore = new SceneObject("Resting whale", whale).Add(whale._whale, Spots.In(ShoreLife.Group, climbs));
        foreach (var spot in climbs)
        {
            // What somebody has brought down stays on the jetty when the whale has gone.
            spot.Object.FindBelow("Find")!.SetParent(shore, keepWorld: true);
        }

        return shore;
    }

    /// <summary>It comes as soon as it is late enough; spots follow when it lies still.</summary>
    public override void UpdateDayTime(float time) => _isEvening = IsTime(time);

    protected override void OnUpdate()
    {
        var comes = _isEvening && IsFree;
        if (!comes && _isOpen)
        {
            _isOpen = !Closes();
        }

        if (EnvironmentObjectController.Instance is { } sky && sky.RestsAtShore != (comes || _there > 0))
        {
            sky.RestsAtShore = !sky.RestsAtShore;
        }

        var goal = comes || _isOpen ? 1 : 0;
        if (_there == goal && goal == 0)
        {
            return;
        }

        if (_there == 0)
        {
            // In the skin that the player has chosen.
            _hide.Material = _dyes[GamePlayManager.CheckInstance ? Math.Min(LocalUserInfo.Instance.Shop.whale, _dyes.Length - 1) : 0];
        }

        _there = Maths.MoveTowards(_there, goal, TimeManager.Instance.deltaTime / Rises);
        _breath += TimeManager.Instance.deltaTime;
        _whale.Active = _there > 0;
        var way = Ease.InOutSine.At(_there);
        // It breathes from the tail: the chin lies still.
        _whale.LocalPosition = Rest + Deep * (float)(1 - way);
        _whale.LocalEuler = new Vector3(Pitch + (float)(1 - way) * 16 + 0.7f * MathF.Sin((float)_breath * 0.8f), Turned, 0);
        if (_there == 1 && !_isOpen && comes)
        {
            _isOpen = true;
            ActivateSpots();
        }
    }

    private bool IsFree => !_opening.IsPlaying && EnvironmentObjectController.Instance is not { Whale: WhalePlace.Camp };

    private static Lazy<Mesh> Shape(Action<MeshBuilder> build) => new(() =>
    {
        var mesh = new MeshBuilder { Detail = 0.8f };
        using var _ = mesh.At(Vector3.Zero, scale: Size);
        build(mesh);
        return mesh.Build();
    });

    /// <summary>Whoever is up there climbs down first.</summary>
    private bool Closes()
    {
        var isEmpty = true;
        foreach (var spot in targetSpots)
        {
            if (((ActionSpot)spot).Holder is { } rider)
            {
                isEmpty = false;
                if (rider.CurUpperAction is Lounge or Observing)
                {
                    spot.RecvSpotEvent(SpotEventType.EndLoopAction);
                }
            }
            else
            {
                spot.RecvSpotEvent(SpotEventType.Disable);
            }
        }

        return isEmpty;
    }

    /// <summary>One climb will do for a while, wherever it led.</summary>
    private sealed class Enough : TargetActionBehavior
    {
        public required ActionSpot[] Climbs { get; init; }

        protected override void OnEnd(BaseActor target) => Array.ForEach(Climbs, target.Leave);
    }

    /// <summary>Up over its cheek, and down again with a long jump.</summary>
    /// <param name="seat">On the meadow that it carries, as seen from there.</param>
    /// <param name="deeds">What one does on a whale.</param>
    private static ActionSpot Climb(float x, float z, Vector3 seat, float turn, params ActionCommand[] deeds)
    {
        var feet = WhaleShore.Model.At(x, z);
        var spot = Spots.Stand(feet, 190, Likes.Heights, [Spots.Do(Jumping, 1.8f), .. deeds, Spots.Do(FlyingEnd, 1.4f), Spots.Do(Cheering)]);
        Spots.Jump(spot, Rest + Vector3.Transform(seat + new Vector3(0, 1.03f, 0.55f) * Size, Turn.Euler(Pitch, Turned, 0)), turn, Leap);
        Spots.Land(spot, feet, Leap);
        spot.Finds(Find.Spark, Find.Petal);
        // Not in the air.
        spot.Object.FindBelow("Find")!.LocalPosition = Spots.FromSpot(spot, WhaleShore.Model.At(x, -3.4f));
        return spot;
    }
}
