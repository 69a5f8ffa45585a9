using Brambleworks.Actor;
using DefsValue;
using Tindra.Content.Models;

namespace Tindra.Content.Travelers;

/// <summary>Nobody minds rain: half of them open an umbrella, the others put on hat and coat. Fenni came in out of it and never noticed, and Kaldo has a cloud already.</summary>
internal sealed class RainDress(int id, WornClothes clothes, float height) : Component
{
    // Seconds between two looks at the sky, so that not everybody changes at once.
    private const float Shortest = 0.3f, Longest = 1.6f;

    private BaseActor? _wearer;
    private AttachPart? _thing;
    private float _look;

    private bool OpensUmbrella => id % 2 == 0;

    private bool StaysAsItIs => id is ConstantValue.FIRST_ACTOR_ID or SpecialGuests.Kaldo;

    private bool TriesOn => InventoryController.CheckInstance && InventoryController.Instance.AccessoryHandler.SelectActorId == id;

    /// <summary>What is held or worn against the rain, and the name under which its shape is kept.</summary>
    private (AttachPivotType Pivot, string Name, string Shape, Worn Model) Cover => OpensUmbrella
        ? (AttachPivotType.LeftHand, "Umbrella", $"Umbrella {id}", HandThings.Umbrella(Cast.RainColor(id), 0xFFF3DC, height / Cast.All[id].Tall, hand: Socket.LeftHand))
        : (AttachPivotType.Head, "Rain hat", $"Rain hat {id % 5}", Hats.RainHat(Cast.RainColor(id)));

    /// <summary>Builds on other threads what everybody will put on: when the first drops fall, it would hold up the picture.</summary>
    public static void Prepare()
    {
        var all = new List<RainDress>();
        Host.Current.Stage.FindAll(all);
        all.RemoveAll(static dress => dress.StaysAsItIs);
        var bodies = all.ConvertAll(static dress => dress.ForRain());
        Task.Run(() => Parallel.ForEach(bodies, static build => build()));
    }

    protected override void OnStarted() => (_wearer, _look) = (Object.Get<BaseActor>(), Longest);

    protected override void OnUpdate()
    {
        _look -= (float)Time.Delta;
        if (_look > 0 || _wearer is null)
        {
            return;
        }

        _look = float.Lerp(Shortest, Longest, id * 0.618f % 1);
        var isWet = !StaysAsItIs && Scenery.Current.Sky.Float("_RainLerpRate") > 0.4f;
        // Nobody sleeps under an umbrella that lies down, too; and whoever tries on hats shows them.
        var wants = isWet && !(OpensUmbrella && _wearer.CurLowerState == LowerBodyState.Lying) && !TriesOn;
        if (wants == _thing.Alive())
        {
            return;
        }

        if (!OpensUmbrella)
        {
            clothes.InCoat = wants;
        }

        if (wants)
        {
            _wearer.AttachActionPart(_thing = Thing());
        }
        else
        {
            _wearer.DetachActionPart(_thing!.pivot, true);
            _thing = null;
        }
    }

    private Action ForRain()
    {
        var (body, (_, _, shape, model)) = (clothes.ForRain(!OpensUmbrella), Cover);
        return () =>
        {
            body();
            Things.Mesh(shape, model);
        };
    }

    private AttachPart Thing()
    {
        var (pivot, name, shape, model) = Cover;
        var part = new AttachPart { pivot = pivot, overlapedParts = [AttachPivotType.Head] };
        var thing = new SceneObject(name, part, new MeshModel(Things.Mesh(shape, model))) { LocalScale = new Vector3(0.01f) };
        thing.ScaleTo(1, 0.35, Ease.OutBack);
        return part;
    }
}
