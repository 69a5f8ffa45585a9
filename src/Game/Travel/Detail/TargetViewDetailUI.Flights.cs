/// <summary>What flies over the close look.</summary>
public partial class TargetViewDetailUI
{
    /// <summary>Gifts rise so far where no camera can tell where the traveler is.</summary>
    private static readonly Vector3 _rise = new(0, 150, 0);

    /// <summary>Of <see cref="MaterialFlyIcon"/>.</summary>
    internal UIObjectPool objectPool = null!;

    private MaterialFlyIcon Icon => objectPool.GetObject<MaterialFlyIcon>(objectPool.Object);

    /// <summary>A gift, from its place on the sheet to whoever gets it.</summary>
    public void FlyMaterialItem(MaterialItemSlot slot)
    {
        var start = slot.Object.Position;
        Icon.MaterialAniStart(FlyItemType.Material, slot.materialData?.GetIcon(), start, OnScreen(_baseActor!.Object.Position + _baseActor.targetViewOffset) ?? start + _rise, _ReturnIconSlot, null);
    }

    /// <summary>A new letter goes to the button of the traveler's page.</summary>
    public void FlyItemByLetter(Vector3 startPos, Action endAction) =>
        Icon.LetterAniStart(FlyItemType.Letter, ResourceManager.Instance.LoadSpriteFromAtlas(DefsPath.lobby_atlas, DefsIcon.ICON_SHORT_LETTER), startPos, travelerDetailButtonTr?.Position ?? startPos + _rise, _ReturnIconSlot, endAction);

    /// <summary>Fluff comes off the traveler's head.</summary>
    public void FlyHairBallItem(int amount, Action endAction)
    {
        var head = _baseActor!.GetAttachPivot(AttachPivotType.Head) ?? _baseActor.Object;
        Icon.HairBallAniStart(FlyItemType.HairBall, amount, Picture(CSVDataManager.Instance.constantData.hairball_drop_material_id), OnScreen(head.Position) ?? default, _ReturnIconSlot, endAction);
    }

    /// <summary>Something goes into the bag.</summary>
    public void FlyInvenItem(int itemId, Vector3 startPos, Action? endAction) =>
        Icon.InvenAniStart(FlyItemType.Material, Picture(itemId), startPos, inventoryBtnTr?.Position ?? startPos, _ReturnIconSlot, endAction);

    private static Sprite? Picture(int materialId) => CSVDataManager.Instance.GetMaterialData(materialId)?.GetIcon();

    private static Vector3? OnScreen(Vector3 place) => Camera.Main?.WorldToScreen(place) is { Z: > 0 } at ? at with { Z = 0 } : null;

    private void _ReturnIconSlot(IPoolObject icon) => objectPool.ReturnObject(icon);
}
