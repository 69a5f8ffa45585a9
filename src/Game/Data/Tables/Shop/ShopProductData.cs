/// <summary>One thing inside a package.</summary>
public sealed class ShopProductData
{
    public int id, group_id;
    public E_ShopProductType product_type;

    /// <summary>Listed, but not given by buying the package.</summary>
    public bool only_show;

    public int product_id;

    /// <summary>For a skill its group of levels.</summary>
    public int amount;

    public string local_name = "", local_desc = "";
    public string icon_path = "", icon_name = "";
}
