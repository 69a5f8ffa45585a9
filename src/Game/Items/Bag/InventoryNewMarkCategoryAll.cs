/// <summary>Marks the bag while anything in it is new.</summary>
public class InventoryNewMarkCategoryAll : InventoryNewMarkCategory
{
    protected override bool IsNew => LocalUserInfo.Instance.IsInventoryNewMarkItem();

    protected override bool Concerns(int category) => true;
}
