/// <summary>Something to buy.</summary>
public abstract class ShopBase
{
    public abstract bool IsActive();

    public abstract void BuyItem();
}
