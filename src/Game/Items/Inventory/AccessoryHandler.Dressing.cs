using Brambleworks.Actor;

/// <summary>Dressing one traveler: what is tried on is only seen, what is put on is kept.</summary>
public partial class AccessoryHandler
{
    private AccerroyDressRoom? _accerroyDressRoom;

    /// <summary>Who is being dressed, 0 for nobody.</summary>
    public int SelectActorId => DressRoom.ActorId;

    private AccerroyDressRoom DressRoom => _accerroyDressRoom ??= new AccerroyDressRoom(this);

    public void SetActor(int actorId) => DressRoom.EnterRoom(actorId);

    public void ReleaseActor() => DressRoom.ExitRoom();

    public void PreviewEquipAccessory(int accId) => DressRoom.AttachAccessory(accId, true);

    /// <summary>Puts it on for good. Without a free copy, or where there is no place for it, it is only tried on.</summary>
    public void EquipAccessory(int accId)
    {
        if (GetAccessoryItem(accId) is not { } element)
        {
            return;
        }

        var part = element.PartsType;
        if (element.Count <= 0 || !DressRoom.IsOpenParts(part))
        {
            DressRoom.AttachAccessory(accId, false);
            return;
        }

        DressRoom.UnEquipParts(part);
        DressRoom.UpdateRoom(part, accId);
        element.Equip(SelectActorId);
        MessageSender.Instance.AccessoryItemEquip(SelectActorId, accId, true);
    }

    public void UnEquipAccessory(int accId)
    {
        if (SelectActorId != 0 && GetAccessoryItem(accId) is { } element)
        {
            element.UnEquip(SelectActorId);
            DressRoom.UpdateRoom(element.PartsType, 0);
            MessageSender.Instance.AccessoryItemEquip(SelectActorId, accId, false);
        }
    }

    /// <summary>What is tried on there comes off again.</summary>
    public void ReturnEquipAcc(AttachPivotType part) => DressRoom.ReturnEquipAcc(part);

    public AccessoryElement? GetEquipAccessoryItem(AttachPivotType part) => GetAccessoryItem(DressRoom.GetEquipAccessoryId(part));

    /// <summary>Puts on what a traveler wore last time.</summary>
    public void InitActorAttachParts(BaseActor actor, AccessoryElement element)
    {
        element.Wears(actor.actorId);
        DressRoom.AttachAccessory(actor, element, false);
    }

    /// <summary>Whoever leaves gives everything back, also who has left while the game was closed.</summary>
    public void Undress(int actorId)
    {
        if (LocalUserInfo.Instance.GetLocalTravelerData(actorId) is not { } saved)
        {
            return;
        }

        foreach (var part in saved.accParts)
        {
            if (GetAccessoryItem(part.id) is { } element)
            {
                element.Wears(actorId);
                element.UnEquip(actorId);
                part.id = 0;
                LocalUserInfo.Instance.SaveTravelerData();
            }
        }
    }
}
