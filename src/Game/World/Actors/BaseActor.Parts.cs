namespace Brambleworks.Actor;

/// <summary>What a traveler wears and holds. A thing hides what is worn below it.</summary>
public partial class BaseActor
{
    private readonly Dictionary<AttachPivotType, AccessoryPart> _accessoryParts = [];
    private readonly Dictionary<AttachPivotType, AccessoryPart> _instantAccParts = [];
    private readonly Dictionary<AttachPivotType, AttachPart> _actionParts = [];
    private readonly List<AttachObject> _attachments = [];

    /// <summary>Something that it wears has come, gone, or disappeared below something else.</summary>
    internal Action? onDress;

    internal SceneObject? head, neck, back, eye, mouth, leftHand, rightHand;

    /// <summary>Where tools of its own hang.</summary>
    internal AttachPivotType customPivot = AttachPivotType.None;

    public IReadOnlyDictionary<AttachPivotType, AccessoryPart> GetAccessories() => _accessoryParts;

    public AccessoryPart? GetAttachPart(AttachPivotType type) => _accessoryParts.GetValueOrDefault(type);

    public virtual SceneObject? GetAttachPivot(AttachPivotType type) => (type == AttachPivotType.Custom1 ? customPivot : type) switch
    {
        AttachPivotType.Head => head,
        AttachPivotType.Neck => neck,
        AttachPivotType.Back => back,
        AttachPivotType.Eye => eye,
        AttachPivotType.Mouth => mouth,
        AttachPivotType.LeftHand => leftHand,
        AttachPivotType.RightHand => rightHand,
        _ => null,
    };

    /// <summary>What it wore last time.</summary>
    public void InitAccessoryParts(List<int> accessories)
    {
        if (!InventoryController.Instance.Alive())
        {
            return;
        }

        var handler = InventoryController.Instance.AccessoryHandler;
        foreach (var id in accessories)
        {
            if (handler.GetAccessoryItem(id) is { } element)
            {
                handler.InitActorAttachParts(this, element);
            }
        }
    }

    /// <param name="part">What is put on.</param>
    /// <param name="playAnimation">An idle traveler shows it.</param>
    /// <param name="isInstant">Only for a while, over what is worn there.</param>
    public virtual void AttachAccesory(AccessoryPart? part, bool playAnimation, bool isInstant)
    {
        if (part is null)
        {
            return;
        }

        if (isInstant)
        {
            Show(_instantAccParts.GetValueOrDefault(part.pivot), false);
            _instantAccParts[part.pivot] = part;
        }
        else
        {
            DetachAccessory(part.pivot, true);
            _accessoryParts[part.pivot] = part;
            Show(_instantAccParts.GetValueOrDefault(part.pivot), false);
        }

        Hang(part);
        if (IsVisible(part.pivot))
        {
            Hide(part);
        }
        else
        {
            Show(part, false);
        }

        onDress?.Invoke();
        if (playAnimation && _isWandering)
        {
            React(DefsAnimation.trigger_Attachaccessory);
            animationController?.SetInt(DefsAnimation.param_AccessoryType, (int)part.pivot);
        }
    }

    /// <summary>Holds a thing for an action. The one that was there goes back to its pool.</summary>
    public virtual void AttachActionPart(AttachPart? part)
    {
        if (part is null)
        {
            return;
        }

        DetachActionPart(part.pivot, true);
        _actionParts[part.pivot] = part;
        Hang(part);
        Hide(part);
        if (part.overlapedParts.Count > 0)
        {
            onDress?.Invoke();
        }
    }

    /// <param name="type">Where it is worn.</param>
    /// <param name="despawn">Otherwise it is only let go.</param>
    public void DetachAccessory(AttachPivotType type, bool despawn)
    {
        if (_accessoryParts.Remove(type, out var part))
        {
            LetGo(part, despawn);
            onDress?.Invoke();
        }
    }

    public void DetachInstantAccessory(AttachPart part, AttachPivotType type)
    {
        _ReleaseOverlapedAccessory(part);
        if (_instantAccParts.GetValueOrDefault(type) == part)
        {
            _instantAccParts.Remove(type);
        }

        onDress?.Invoke();
    }

    /// <inheritdoc cref="DetachAccessory"/>
    public void DetachActionPart(AttachPivotType type, bool despawn)
    {
        if (_actionParts.Remove(type, out var part))
        {
            LetGo(part, despawn);
            if (part.overlapedParts.Count > 0)
            {
                onDress?.Invoke();
            }
        }
    }

    public void DetachActionPartAll()
    {
        for (var type = AttachPivotType.Head; type < AttachPivotType.Max; type++)
        {
            DetachActionPart(type, true);
        }
    }

    /// <summary>The thing has gone by itself.</summary>
    public void DespawnActionPart(AttachPart part) => _ReleaseOverlapedAccessory(part);

    /// <summary>Hangs something on the body that goes by itself.</summary>
    public void AttachObject(AttachObject attachment, AttachPivotType type)
    {
        if (GetAttachPivot(type) is { } pivot)
        {
            attachment.Attach(pivot);
        }

        _attachments.Add(attachment);
        _attachments.RemoveAll(static one => !one.Alive() || !one.Object.IsLive);
    }

    public void DespawnAttachedAll()
    {
        foreach (var attachment in _attachments)
        {
            if (attachment.Alive() && attachment.Object.IsLive)
            {
                attachment.Despawn();
            }
        }

        _attachments.Clear();
    }

    /// <summary>Puts a copy of something to the spot that it is at.</summary>
    public void AttachSpotObject(AttachObject template)
    {
        if (_interactedSpot.Alive() && InstancePoolManager.Instance.Spawn<AttachObject>(template) is { } made)
        {
            made.Attach(_interactedSpot.Object);
        }
    }

    /// <summary>Puts a find down at the spot that it is at. Without one there is nowhere to look for it.</summary>
    public void AttachTreasureObject(TreasureElement treasure)
    {
        if (_interactedSpot.Alive())
        {
            TreasureFindEventBehavior.PutBeside(_interactedSpot.Object, treasure);
        }
        else
        {
            treasure.Despawn();
        }
    }

    public void TriggerSpotAnimator(string trigger)
    {
        if (_interactedSpot.Alive())
        {
            _interactedSpot.TriggerSpotAnimator(trigger);
        }
    }

    public void PlayAttachmentAnimation(AttachPivotType type, int triggerHash) => _actionParts.GetValueOrDefault(type)?.SetTrigger(triggerHash);

    protected static AttachPart? _InstatiatePart(string folder, string name) => PluginUtil.Instantiate(ResourceManager.Instance.LoadAsset<AttachPart>(folder, name));

    private static void Show(AttachPart? part, bool shown)
    {
        if (part.Alive())
        {
            part.Object.Active = shown;
        }
    }

    private void Hang(AttachPart part)
    {
        if (GetAttachPivot(part.pivot) is { } pivot)
        {
            part.Attach(pivot);
        }
    }

    private void LetGo(AttachPart part, bool despawn)
    {
        if (despawn)
        {
            part.Despawn();
        }
        else
        {
            part.Detach();
        }

        _ReleaseOverlapedAccessory(part);
    }

    private void Hide(AttachPart over)
    {
        foreach (var pivot in over.overlapedParts)
        {
            Show(GetAttachPart(pivot), false);
            Show(Brief(pivot, over), false);
        }
    }

    private void _ReleaseOverlapedAccessory(AttachPart part)
    {
        foreach (var pivot in part.overlapedParts)
        {
            if (IsVisible(pivot))
            {
                Show(Brief(pivot, part) ?? GetAttachPart(pivot), true);
            }
        }
    }

    /// <summary>What is worn there only for a while, unless it is this.</summary>
    private AccessoryPart? Brief(AttachPivotType pivot, AttachPart but) => _instantAccParts.GetValueOrDefault(pivot) is { } part && part != but ? part : null;

    /// <summary>Nothing that is worn or held lies over that place.</summary>
    private bool IsVisible(AttachPivotType pivot)
    {
        foreach (var part in _actionParts.Values)
        {
            if (part.overlapedParts.Contains(pivot))
            {
                return false;
            }
        }

        foreach (var part in _accessoryParts.Values)
        {
            if (part.overlapedParts.Contains(pivot))
            {
                return false;
            }
        }

        return true;
    }
}
