/// <summary>A look of the whole decoration island.</summary>
public sealed class CustomizeThemeData
{
    public int id;
    public string local_name = "";

    /// <summary>Bundle with one island template for every stage.</summary>
    public string path = "";

    public string icon_path = "", icon_name = "";
    public E_ThemePurchaseType purchase_type;
    public int purchase_value;
    public int showing;
}
