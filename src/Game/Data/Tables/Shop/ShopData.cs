/// <summary>Something the shop sells.</summary>
public sealed class ShopData
{
    public int id;
    public ShopCategoryType category;
    public int order;
    public E_MoneyType price_type;

    /// <summary>The store's product id when paid with real money, otherwise the price in digits.</summary>
    public string price_id_aos = "";

    public string price_id_ios = "";

    /// <summary>For an event package its limited event.</summary>
    public int etc_value;

    public ShopProductItemType product_item_type;
    public int product_item_id, product_item_amount;
    public string atlas = "", product_icon = "";

    /// <summary>Contents of a package, or the grades of a random box.</summary>
    public int product_group_id;

    public string local_name = "", local_desc = "";
    public int limit_count;

    /// <summary>Seconds before an entry paid with an ad can be taken again.</summary>
    public int ad_cooltime;

    public int showing;
    public int price_krw_aos, price_krw_ios;

    /// <summary>Lowest version of the game that shows the entry.</summary>
    public string shop_version = "1.0.0";

    private int _price = -1;

    public string price_id => price_id_aos;

    public int price_krw => price_krw_aos;

    /// <summary>-1 for real money. A price that is no number counts as not for sale in game money either.</summary>
    public int Price
    {
        get
        {
            if (_price == -1 && price_type != E_MoneyType.InApp && int.TryParse(price_id_aos, out var price))
            {
                _price = price;
            }

            return _price;
        }
    }
}
