using Brambleworks.Actor;
using Tindra.Content.Models;

namespace Tindra.Content.Travelers;

/// <summary>
/// Keeps a body in tune with its clothes: ears make room for a hat, and the one coarse shape that is seen from far wears what its owner wears now.
/// </summary>
internal sealed class WornClothes(int id, MeshModel body, MeshModel far) : Component
{
    public static readonly AttachPivotType[] SeenFromFar = [AttachPivotType.Head, AttachPivotType.Neck, AttachPivotType.Back, AttachPivotType.Eye];

    private BaseActor? _wearer;
    private bool _hasChanged = true, _lies;

    /// <summary>As the present shapes show it, and as it is now: names of <see cref="Wardrobe"/>.</summary>
    private List<string>? _shown;
    private List<string> _worn = [];

    /// <summary>A raincoat covers what one wears on the body, and its hat what one wears on the head.</summary>
    public bool InCoat
    {
        get;
        set => (field, _hasChanged) = (value, true);
    }

    /// <summary>On any thread: builds what a friend will ask for who comes with these things on.</summary>
    /// <param name="id">Who.</param>
    /// <param name="worn">Names of <see cref="Wardrobe"/>.</param>
    public static void Prepare(int id, IReadOnlyCollection<string> worn) => Meshes(id, false, worn);

    protected override void OnStarted()
    {
        _wearer = Object.Get<BaseActor>();
        _wearer?.onDress = () => _hasChanged = true;
    }

    protected override void OnUpdate()
    {
        // Once for everything that came in one frame.
        if (_hasChanged && _wearer is not null)
        {
            _hasChanged = false;
            Refresh(_wearer);
        }

        // Nobody sleeps with a broom in the hand.
        if (_wearer is not (null or VIPActor) && _wearer.CurLowerState == LowerBodyState.Lying != _lies)
        {
            _lies = !_lies;
            _wearer.GetAttachPart(AttachPivotType.Custom1)?.Object.Active = !_lies;
        }
    }

    /// <returns>Builds the body as it will be in the rain, on any thread.</returns>
    public Action ForRain(bool inCoat)
    {
        List<string> worn = [];
        if (_wearer is not null)
        {
            Collect(_wearer, worn, inCoat, isCovered: true);
        }

        return () => Meshes(id, inCoat, worn);
    }

    private static void Collect(BaseActor wearer, List<string> worn, bool inCoat, bool isCovered)
    {
        foreach (var place in SeenFromFar)
        {
            if (wearer.GetAttachPart(place) is { Object.Active: true, AccessoryId: > 0 and var thing } && !(isCovered && place == AttachPivotType.Head) && CSVDataManager.Instance.GetAccessoryData(thing) is { } row)
            {
                worn.Add(row.prefab);
            }
        }

        if (inCoat)
        {
            worn.Add("Drip");
        }
    }

    private void Refresh(BaseActor wearer)
    {
        _worn.Clear();
        Collect(wearer, _worn, InCoat, isCovered: false);

        // Most of what comes into a hand leaves the clothes as they are.
        if (_shown is null || !_worn.SequenceEqual(_shown))
        {
            (body.Mesh, far.Mesh) = Meshes(id, InCoat, _worn);
            (_shown, _worn) = (_worn, _shown ?? []);
        }
    }

    private static (Mesh Near, Mesh Far) Meshes(int id, bool coat, IReadOnlyCollection<string> worn)
    {
        var hat = worn.Aggregate(HatFit.Open, static (fit, name) => Wardrobe.Find(name).Fit is var own && own > fit ? own : fit);
        return (TravelerModels.Mesh(Cast.Under(id, coat, hat), dressed: false), TravelerModels.Mesh(Cast.In(id, coat, string.Join(',', worn)), TravelerBuilder.FarDetail));
    }
}
