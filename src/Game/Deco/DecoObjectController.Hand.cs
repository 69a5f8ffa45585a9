/// <summary>The player's hand: what it holds, where it has it, and how it sets it down.</summary>
public partial class DecoObjectController
{
    private static readonly Vector3 Middle = new(0, 0.5f, 0);

    /// <summary>Shows what the piece in the hand covers.</summary>
    internal FootprintMarker? _decoObjectProjector;

    internal Color _ableColor = Color.White, _disableColor = Color.White;

    /// <summary>Dust, where a piece is set down.</summary>
    internal BaseObject? _buildEffect;

    /// <summary>The piece that was lifted off its place and what stands on it. Empty while it only was tapped.</summary>
    private List<(int Piece, Stand Stand)> _hand = [];
    private DecoObjectElement? _selectDecoObject;

    /// <summary>Where the one was set down before the one in the hand: a row goes on in its direction.</summary>
    private Vector3? _before;

    /// <summary>What the player works on: a piece out of the bag, or one that stands.</summary>
    public DecoObjectElement? SelectDecoElement => _selectDecoObject;

    /// <summary>What was tapped or taken hold of.</summary>
    public void SelectDecoObject(SceneObject selectObject)
    {
        if (selectObject.GetAbove<DecoObject>()?.DecoObjectElement is { } element)
        {
            SelectDecoObject(element);
        }
    }

    public void SelectDecoObject(DecoObjectElement selectElement)
    {
        if (selectElement == _selectDecoObject)
        {
            return;
        }

        var near = _selectDecoObject?.HandPosition ?? _startPosition;
        UnSelectDecoObject(true);
        _before = null;
        _selectDecoObject = selectElement;
        if (!selectElement.IsBuild)
        {
            selectElement.SetDecoObject(TakeOut(selectElement.TableData.id));
            selectElement.SetPosition(_plan.Near(selectElement.Stand with { Place = near }).Place, false);
            selectElement.Object!.SelectObject();
        }

        selectElement.SelectObject();
        CameraManager.Instance.targetViewController.StartTargetView(TargetViewTargetType.DecoObject, selectElement.Object!.Object, Middle, null);
        MessageSender.Instance.SelectDecoObject(selectElement.Idx);
        MessageSender.Instance.DecoCustomMenuSelect(0);
        _decoObjectInventory.EntryOf(selectElement).Select(true);
        UpdateIsDecoBuildAble();
    }

    /// <summary>Lets go. What was not confirmed goes back to where it was: into the bag, or onto its place.</summary>
    /// <param name="bNextSelect">The camera stays for the next one.</param>
    public void UnSelectDecoObject(bool bNextSelect)
    {
        if (_selectDecoObject is not { } element)
        {
            return;
        }

        _selectDecoObject = null;
        element.UnSelectObject();
        if (!element.IsBuild)
        {
            PutAway(element);
        }
        else if (_hand.Count > 0)
        {
            SetDown(element);
        }

        var view = CameraManager.Instance.targetViewController;
        view.CurrentTargetViewCamera?.SetDecoMove(false);
        if (!bNextSelect)
        {
            view.StopTargetView();
        }

        MessageSender.Instance.UnSelectDecoObject(element.Idx);
        _decoObjectInventory.EntryOf(element).Select(false);
        _decoObjectProjector?.Hide();
    }

    /// <summary>The hand is over another point.</summary>
    /// <param name="ray">From the eye through the pointer.</param>
    /// <param name="bStartPosition">The piece has just been taken: it was not moved by hand.</param>
    public void CheckDecoRaycast(Ray ray, bool bStartPosition)
    {
        if (_selectDecoObject is { Object: { } held } element)
        {
            if (_plan.Meet(held.shape, ray) is { } place)
            {
                Lift(element);
                element.SetPosition(IslandPlan.Snap(place), !bStartPosition);
                UpdateIsDecoBuildAble();
            }

            MessageSender.Instance.UpdateDecoCustomUIPosition();
        }
    }

    public void UpdateSelectObjectRotation(float fValue)
    {
        if (_selectDecoObject is { } element)
        {
            Lift(element);
            element.SetRotation(fValue, true);
            UpdateIsDecoBuildAble();
        }
    }

    /// <summary>Sets down a piece out of the bag, and takes the next of its kind.</summary>
    public void UpdateSelectObjectBuild()
    {
        if (_selectDecoObject is not { IsBuild: false, IsBuildAble: true } element)
        {
            return;
        }

        var last = element.Stand;
        element.Build();
        _currentBuildCount++;
        Confirm(element);
        _decoObjectInventory.EntryOf(element).UpdateBuild();
        MessageSender.Instance.BuildDecoObject(element.Idx);
        _SelectNextDecoObject(element, last);
        QuestController.Instance.UpdateQuest(E_QuestTermType.DecoPlacement, 0);
    }

    /// <summary>Sets down a piece that stood already, where the hand has it now.</summary>
    public void ApplySelectObjectData()
    {
        if (_selectDecoObject is { IsBuild: true, IsBuildAble: true, IsChangeData: true } element)
        {
            element.Build();
            Confirm(element);
        }
    }

    /// <summary>Puts a piece into the bag, and with it what stands on it.</summary>
    public void UpdateSelectObjectUnBuild()
    {
        if (_selectDecoObject is not { IsBuild: true } element)
        {
            return;
        }

        Lift(element);
        foreach (var (piece, _) in _hand)
        {
            var one = _decoObjectInventory.GetDecoObjectElement(piece)!;
            one.UnBuild();
            _currentBuildCount--;
            Save.UpdateDecoObjectInfo(one.Idx, one.Position, 0, false);
            _decoObjectInventory.EntryOf(one).UpdateBuild();
            MessageSender.Instance.UnBuildDecoObject(one.Idx);
            if (one != element)
            {
                PutAway(one);
            }
        }

        _hand.Clear();
        UnSelectDecoObject(false);
        QuestController.Instance.UpdateQuest(E_QuestTermType.DecoPlacement, 0);
    }

    /// <summary>Asks the rules about the place under the hand.</summary>
    public void UpdateIsDecoBuildAble()
    {
        if (_selectDecoObject is { Object: not null } element)
        {
            element.SetFit(element.IsBuild && _hand.Count == 0 ? Fit.Fits : _plan.Test(element.Stand));
            _decoObjectProjector?.Show(element.Stand, element.IsBuildAble ? _ableColor : _disableColor);
        }
    }

    /// <summary>The next of its kind is in the hand at once, beside the last.</summary>
    private void _SelectNextDecoObject(DecoObjectElement placed, in Stand last)
    {
        if (IsMaxBuild || _decoObjectInventory.EntryOf(placed).GetFirstDecoObjectElement() is not { } next)
        {
            return;
        }

        var before = _before;
        SelectDecoObject(next);
        var beside = _plan.Beside(last, before);
        next.SetPosition(beside.Place, true);
        next.SetRotation(DecoObjectElement.Rotated(beside.Turn), true);
        _before = last.Place;
        UpdateIsDecoBuildAble();
        MessageSender.Instance.UpdateDecoCustomUIPosition();
    }

    /// <summary>It stands where the hand had it, in a little dust.</summary>
    private void Confirm(DecoObjectElement element)
    {
        Save.UpdateDecoObjectInfo(element.Idx, element.Position, element.Rotation, true);
        SetDown(element);
        MakeWay(element.Stand);
        if (_buildEffect is { } dust && InstancePoolManager.Instance.Spawn<BaseObject>(dust) is { } cloud)
        {
            cloud.Object.SetParent(Object);
            cloud.Object.LocalScale = new Vector3(element.Object!.ProjectSize);
            cloud.Object.Position = element.Position;
        }
    }
}
