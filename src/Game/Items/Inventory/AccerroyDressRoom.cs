/*
 * Changes what a traveler wears on screen and tells it apart from what is kept in the traveler's
 * save data. EnterRoom binds a traveler, the attach methods let it try things on, UpdateRoom
 * records a choice, and ExitRoom brings back what was kept. The traveler's id and save data are
 * shared by these calls, and without a bound traveler they change nothing. The model is looked up
 * afresh each time, so it may vanish in between.
 */
using Brambleworks.Actor;
using DataObject;

/// <summary>One traveler at a time stands here, tries things on and keeps some of them.</summary>
public class AccerroyDressRoom(AccessoryHandler clothes)
{
    /// <summary>
    /// Loaded parts by accessory id, so that trying something on again does not load it again.
    /// </summary>
    private readonly Dictionary<int, AccessoryPart> _dicBaseAttachPart = [];
    private LocalTravelerData? _localData;

    /// <summary>0 while nobody is here.</summary>
    public int ActorId { get; private set; }

    /// <summary>
    /// Null when nobody is here or the traveler controller is gone, for instance while the game
    /// shuts down.
    /// </summary>
    private BaseActor? Actor => ActorId != 0 && TravelerController.Instance.Alive() ? TravelerController.Instance.GetActor(ActorId) : null;

    public void EnterRoom(int actorId)
    {
        // Entering again with the same traveler keeps what is being tried on.
        if (actorId != ActorId)
        {
            // Must run before the fields change, as it restores the former traveler through them.
            ExitRoom();
            (ActorId, _localData) = (actorId, LocalUserInfo.Instance.GetLocalTravelerData(actorId));
        }
    }

    /// <summary>What was only tried on comes off again.</summary>
    public void ExitRoom()
    {
        // Without a model there is nothing to restore, and only the fields are cleared.
        if (Actor is not null)
        {
            foreach (var part in (ReadOnlySpan<AttachPivotType>)[AttachPivotType.Back, AttachPivotType.Eye, AttachPivotType.Neck, AttachPivotType.Head, AttachPivotType.Custom1])
            {
                ReturnEquipAcc(part);
            }
        }

        (ActorId, _localData) = (0, null);
    }

    /// <summary>Keeps it, or nothing when it is 0.</summary>
    public void UpdateRoom(AttachPivotType part, int accId)
    {
        // Records the choice first and then changes the look. From here on ReturnEquipAcc brings
        // back this choice.
        _localData?.ChangeAccId(part, accId);
        if (accId == 0)
        {
            DetachAccessory(part);
        }
        else
        {
            AttachAccessory(accId, false);
        }
    }

    public void AttachAccessory(int accId, bool playAnimation)
    {
        if (Actor is { } actor && clothes.GetAccessoryItem(accId) is { } element)
        {
            AttachAccessory(actor, element, playAnimation);
        }
    }

    public void AttachAccessory(BaseActor actor, AccessoryElement element, bool playAnimation)
    {
        // What is already worn at that place is not attached again, so its animation does not
        // replay either. Without a loaded part the traveler stays as it was.
        if (actor.GetAttachPart(element.PartsType)?.AccessoryId == element.Id || Template(element) is not { } template)
        {
            return;
        }

        if (InstancePoolManager.Instance.BaseRegistPool(template, 1, 1).Spawn<AccessoryPart>() is { } part)
        {
            // The part learns its accessory before it is attached to the traveler.
            part.Init(element);
            part.AttachActor(actor, playAnimation, false);
        }
    }

    public void DetachAccessory(AttachPivotType part) => Actor?.DetachAccessory(part, true);

    /// <summary>What the traveler has kept there goes back into the bag.</summary>
    public void UnEquipParts(AttachPivotType part) => clothes.GetAccessoryItem(GetEquipAccessoryId(part))?.UnEquip(ActorId);

    /// <summary>What the traveler has kept there, or nothing, takes the place of what it tries on.</summary>
    public void ReturnEquipAcc(AttachPivotType part)
    {
        // If 101 is kept and 205 is being tried on, 101 is attached again. If nothing is kept the
        // id is 0, and the place is emptied.
        var kept = GetEquipAccessoryId(part);
        if (kept == 0)
        {
            DetachAccessory(part);
        }
        else
        {
            AttachAccessory(kept, false);
        }
    }

    public bool IsOpenParts(AttachPivotType part) => _localData?.IsOpenAcc(part) ?? false;

    /// <summary>
    /// Gives 0, the same as for an empty place, when nobody is here.
    /// </summary>
    public int GetEquipAccessoryId(AttachPivotType part) => _localData?.GetAccId(part) ?? 0;

    private AccessoryPart? Template(AccessoryElement element)
    {
        // A load that fails is not stored, so the next try asks for the asset again.
        if (!_dicBaseAttachPart.TryGetValue(element.Id, out var template)
            && ResourceManager.Instance.LoadAsset<AccessoryPart>(element.TableData().parts_asset_bundle, element.TableData().prefab) is { } loaded)
        {
            _dicBaseAttachPart[element.Id] = template = loaded;
        }

        return template;
    }
}
