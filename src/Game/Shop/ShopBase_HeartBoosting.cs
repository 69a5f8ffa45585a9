/// <summary>A heart boost on the shelf. There is none to buy.</summary>
public class ShopBase_HeartBoosting : ShopBase
{
    public override bool IsActive() => false;

    public override void BuyItem() { }
}
