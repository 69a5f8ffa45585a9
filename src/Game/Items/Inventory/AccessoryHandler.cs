using Brambleworks.Actor;

/// <summary>All things to wear. Travelers have what they came in; there are no others yet.</summary>
public class AccessoryHandler
{
    public AccessoryElement? GetAccessoryItem(int id) => CSVDataManager.Instance.GetAccessoryData(id) is { } row ? new AccessoryElement(row) : null;

    /// <summary>Puts on what a traveler wore last time.</summary>
    public void InitActorAttachParts(BaseActor actor, AccessoryElement element)
    {
        var row = element.TableData();
        if (ResourceManager.Instance.LoadAsset<AccessoryPart>(row.parts_asset_bundle, row.prefab) is { } template)
        {
            InstancePoolManager.Instance.BaseRegistPool(template, 1, 1).Spawn<AccessoryPart>()?.AttachActor(actor, false, false);
        }
    }

    /// <summary>The traveler could wear something that is in the bag.</summary>
    public bool IsEquippedToWearAccesrroy(AttachPivotType type, int actorId) => false;
}
