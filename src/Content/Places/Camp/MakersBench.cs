/*
 * Keeps Tibor at a workbench while the crafting window is open. OnUpdate watches the window: when
 * it opens, PlaceFor finds room near him, the work spot moves there with the bench below it, and
 * _stay sends him to it. When it closes, he is released and the bench folds up. _maker holds him
 * in between and is null otherwise, which tells OnUpdate whether it has to open, to close or to do
 * nothing.
 */
using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Models;
using Tindra.Content.Travelers;

namespace Tindra.Content.Places;

/// <summary>Tibor carries his bench along. While the player looks at what is on it, it stands before him, and he works there and goes nowhere.</summary>
internal sealed class MakersBench : Component
{
    /// <summary>From his feet to its middle, and to both sides of that. World units.</summary>
    public const float Ahead = 0.95f;

    // World units.
    private const float Aside = 0.95f, OthersRoom = 1.6f, Step = 0.8f, Farthest = 3.2f;
    private const double Opens = 0.6, Folds = 0.4;

    // Longer than anybody looks at it. Seconds.
    private const float AllDay = 7200;

    // Towards the player, or nearly so. Degrees.
    private static readonly float[] Turns = [190, 170, 210, 150, 230, 130];
    /// <summary>
    /// One mesh for all benches, also for those that CampRounds unfolds at a stop.
    /// </summary>
    private static readonly Lazy<Mesh> Shape = new(static () => PlaceBuilder.Prop(Workshop.FoldingBench));

    /// <summary>
    /// Gets its real place in OnUpdate, before he is sent to it.
    /// </summary>
    private readonly ActionSpot _work = Spots.Stand(default, 0, Likes.Work, Spots.Do(UpperBodyAction.Cleaning, AllDay));
    private readonly EventSpotController _stay;
    private readonly SceneObject _bench = Thing();
    private BaseActor? _maker;

    private MakersBench(int group) => _stay = new EventSpotController { navGroupId = group, isTeleport = true, spotList = [_work] };

    /// <summary>
    /// Makes a new object at each call. Its offset is from the feet, so it belongs below a spot.
    /// </summary>
    public static SceneObject Thing() => new("Workbench", new MeshModel(Shape.Value)) { LocalPosition = new Vector3(0, 0, Ahead) };

    public static SceneObject Build(int group)
    {
        var bench = new MakersBench(group);
        (bench._bench.Active, bench._bench.LocalScale) = (false, Unfolding.Folded);
        // The bench hangs below the work spot, so placing the spot moves both.
        return new SceneObject("Maker's bench", bench, bench._stay).Add(bench._work.Object.Add(bench._bench));
    }

    protected override void OnUpdate()
    {
        var isLookedAt = UIManager.CheckInstance && UIManager.Instance.IsOpen(E_UIType.CraftUI);
        // If Tibor is not there, _maker stays null and the search goes on with each update while
        // the window is open.
        if (isLookedAt && _maker is null && TravelerController.Instance.GetActor(SpecialGuests.Tibor) is { } maker)
        {
            _maker = maker;
            _work.Object.Place(PlaceFor(maker, out var turn), turn);
            _bench.Active = true;
            _bench.ScaleTo(1, Opens, Ease.OutBack);
        }
        else if (!isLookedAt && _maker is not null)
        {
            _maker = null;
            // Ends the cleaning, which would otherwise hold him for the whole of AllDay.
            _work.Holder?.ForceNextAction();
            // If the window opens again while the bench still folds, _maker is set once more, and
            // the end of the folding leaves the bench visible.
            _bench.ScaleTo(Unfolding.Folded, Folds, Ease.InBack).Then(() => _bench.Active = _maker is not null);
        }

        // He hands over what is done, and goes on.
        if (_maker.Alive() && _work.Holder is null && !(_maker.MoveCommands.TryPeek(out var next) && next.subject == (IInteractiveElement)_stay))
        {
            // Runs only while nobody holds the spot and his next command is not already for _stay,
            // so the updates until he arrives do not order him again.
            _stay.DoStartEventSpotAction(_maker);
        }
    }

    /// <summary>Where he is, or as near as there is room for both.</summary>
    private static Vector3 PlaceFor(BaseActor maker, out Quaternion turn)
    {
        var here = maker.Object.Position;
        var others = TravelerController.Instance.travelerDic.Values.Where(other => other != maker).Select(static other => other.Object.Position).ToArray();
        // Tries his own place first, then rings of 0.8, 1.6, 2.4 and 3.2 around it. The first fit
        // wins, so he moves as little as possible.
        for (var far = 0f; far <= Farthest; far += Step)
        {
            // At distance 0 all directions are the same point, so one try is enough. Farther out
            // there is one every 45 degrees.
            for (var way = 0; way < (far > 0 ? 8 : 1); way++)
            {
                var feet = Walk.Nearest(here + Vector3.Transform(new Vector3(0, 0, far), Turn.Euler(0, way * 45, 0)));
                foreach (var angle in Turns)
                {
                    turn = Turn.Euler(0, angle, 0);
                    var (ahead, right) = (Vector3.Transform(new Vector3(0, 0, Ahead), turn), Vector3.Transform(new Vector3(Aside, 0, 0), turn));
                    if (IsFree(feet) && IsFree(feet + ahead) && IsFree(feet + ahead + right) && IsFree(feet + ahead - right) && !Array.Exists(others, other => Vector3.Distance(other, feet + ahead / 2) < OthersRoom))
                    {
                        return feet;
                    }
                }
            }
        }

        // Nothing fits: he stays as he stands, and the bench opens before him without a check for
        // room.
        turn = maker.Object.Rotation;
        return here;
    }

    /// <summary>
    /// Free means that the nearest ground to walk on is less than 0.15 away, seen from above.
    /// Height does not count.
    /// </summary>
    private static bool IsFree(Vector3 place) => Walk.Nearest(place) is var ground && Vector2.Distance(new(ground.X, ground.Z), new(place.X, place.Z)) < 0.15f;
}
