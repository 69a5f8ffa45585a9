using Brambleworks.Actor;
using Brambleworks.Interaction;

/// <summary>Pieces as a part of the world: their bodies, the ground that they take, and guests who are in the way.</summary>
public partial class DecoObjectController
{
    // Seconds and world units of a guest's hop to the side.
    private const double HopTime = 0.45;
    private const float HopHeight = 0.8f;

    // Whoever stands nearer to a piece would have an arm in it.
    private const float Elbow = 0.35f;

    private readonly IslandPlan _plan = new();
    private readonly Dictionary<int, SceneObject> _dicDecoObjectPrefab = [];
    private readonly Dictionary<int, Stack<DecoObject>> _dicDeactiveDecoObject = [];

    /// <summary>What stands where.</summary>
    internal IslandPlan Plan => _plan;

    /// <summary>A body for a piece of that kind.</summary>
    private DecoObject TakeOut(int id)
    {
        if (_dicDeactiveDecoObject.TryGetValue(id, out var idle) && idle.TryPop(out var waiting))
        {
            waiting.Object.Active = true;
            return waiting;
        }

        if (!_dicDecoObjectPrefab.TryGetValue(id, out var template))
        {
            var row = CSVDataManager.Instance.GetDecoObjectData(id)!;
            _dicDecoObjectPrefab.Add(id, template = ResourceManager.Instance.LoadAsset(row.assets_bundle, row.prefab)!);
        }

        var made = template.Copy(Object).Get<DecoObject>()!;
        made.UpdateDynamicComponent(false);
        return made;
    }

    private void PutAway(DecoObjectElement element)
    {
        if (element.Object is not { } body)
        {
            return;
        }

        element.RemoveDecoObject();
        body.UpdateDynamicComponent(false);
        body.UnSelectObject();
        body.Object.SetParent(Object);
        body.Object.Active = false;
        if (!_dicDeactiveDecoObject.TryGetValue(element.TableData.id, out var idle))
        {
            _dicDeactiveDecoObject.Add(element.TableData.id, idle = []);
        }

        idle.Push(body);
    }

    /// <summary>A piece that stands in the save stands in the world.</summary>
    private void Appear(DecoObjectElement element)
    {
        element.SetDecoObject(TakeOut(element.TableData.id));
        element.Object!.UpdateDynamicComponent(true);
        _plan.Put(element.Idx, element.Stand);
        _currentBuildCount++;
    }

    /// <summary>Takes a standing piece off its place, with all that stands on it.</summary>
    private void Lift(DecoObjectElement element)
    {
        if (!element.IsBuild || _hand.Count > 0)
        {
            return;
        }

        _hand = _plan.Lift(element.Idx);
        foreach (var (piece, _) in _hand)
        {
            var one = _decoObjectInventory.GetDecoObjectElement(piece)!.Object!;
            one.UpdateDynamicComponent(false);
            if (one != element.Object)
            {
                one.Object.SetParent(element.Object!.body ?? element.Object.Object, keepWorld: true);
            }
        }

        element.Object!.SelectObject();
        RefreshGround();
    }

    /// <summary>The piece stands where it is now, and its riders with it.</summary>
    private void SetDown(DecoObjectElement element)
    {
        if (_hand.Count == 0)
        {
            _plan.Put(element.Idx, element.Stand);
        }
        else
        {
            _plan.SetDown(_hand, element.Stand);
        }

        for (var i = 1; i < _hand.Count; i++)
        {
            var rider = _decoObjectInventory.GetDecoObjectElement(_hand[i].Piece)!;
            var stand = _plan.Pieces[rider.Idx];
            rider.Object!.Object.SetParent(Object);
            rider.SetPosition(stand.Place, false);
            rider.SetRotation(DecoObjectElement.Rotated(stand.Turn), false);
            rider.Build();
            rider.Object.UpdateDynamicComponent(true);
            Save.UpdateDecoObjectInfo(rider.Idx, rider.Position, rider.Rotation, true);
        }

        _hand.Clear();
        element.Object!.UpdateDynamicComponent(true);
        element.Object.UnSelectObject();
        RefreshGround();
    }

    /// <summary>Guests stop only where nothing stands, and where nobody comes to use a piece.</summary>
    private void RefreshGround()
    {
        var used = Object.AllBelow<ActionSpot>(withInactive: false).ConvertAll(static spot => spot.Object.Position);
        foreach (var area in InteractiveObjectManager.Instance.GetWanderingAreaList(ConstantValue.DECO_ISLAND_GROUP_ID))
        {
            area.CheckUnavailableWanderingPoint(IsTaken);
            area.ActiveUnabailableWanderingPoint(point => !IsTaken(point));
        }

        bool IsTaken(Vector3 point) => _plan.IsTaken(point, Elbow) || used.Exists(spot => BaseActor.CalcDistance(spot, point) < BaseActor.Shoulders);
    }

    /// <summary>Whoever stands where something was set down hops aside.</summary>
    private void MakeWay(Stand placed)
    {
        if (placed.Shape.Layer == PieceLayer.Flat)
        {
            return;
        }

        var room = new Patch(placed.Shape.Base.Grown(Elbow), placed.Middle, placed.Turn);
        foreach (var guest in InteractiveObjectManager.Instance.GetActors(ConstantValue.DECO_ISLAND_GROUP_ID))
        {
            var from = guest.Object.Position;
            if (room.Covers(new Vector2(from.X, from.Z)))
            {
                HopAside(guest, from, Walk.Nearest(from));
            }
        }
    }

    private void HopAside(BaseActor guest, Vector3 from, Vector3 to)
    {
        guest.Reset();
        this.Sequence()
            .Append(this.Glide(0, 1, HopTime, share => guest.Object.Position = Vector3.Lerp(from, to, share) + new Vector3(0, 4 * HopHeight * share * (1 - share), 0)))
            .Call(guest.PlayWandering);
    }
}
