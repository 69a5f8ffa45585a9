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

    protected override void OnStarted() => (_wearer, _look) = (Object.Get<BaseActor>(), Longest);

    protected override void OnUpdate()
    {
        _look -= (float)Time.Delta;
        if (_look > 0 || _wearer is null)
        {
            return;
        }

        _look = float.Lerp(Shortest, Longest, id * 0.618f % 1);
        var isWet = id is not (ConstantValue.FIRST_ACTOR_ID or SpecialGuests.Kaldo) && Scenery.Current.Sky.Float("_RainLerpRate") > 0.4f;
        // Nobody sleeps under an umbrella that lies down, too.
        var wants = isWet && !(OpensUmbrella && _wearer.CurLowerState == LowerBodyState.Lying);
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

    private AttachPart Thing()
    {
        var color = Cast.RainColor(id);
        var (pivot, name, model) = OpensUmbrella
            ? (AttachPivotType.LeftHand, "Umbrella", HandThings.Umbrella(color, 0xFFF3DC, height / Cast.All[id].Tall))
            : (AttachPivotType.Head, "Rain hat", Hats.RainHat(color));
        var part = new AttachPart { pivot = pivot, overlapedParts = [AttachPivotType.Head] };
        var thing = new SceneObject(name, part, new MeshModel(Things.Mesh($"{name} {(OpensUmbrella ? id : id % 5)}", model))) { LocalScale = new Vector3(0.01f) };
        thing.ScaleTo(1, 0.35, Ease.OutBack);
        return part;
    }
}
