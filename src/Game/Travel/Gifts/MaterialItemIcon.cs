/// <summary>A wish, on a friend's page.</summary>
public class MaterialItemIcon : Component
{
    internal Image icon = null!;

    /// <summary>Where there is room for it.</summary>
    internal Label? nameText;

    public void Init(int id)
    {
        var row = CSVDataManager.Instance.GetMaterialData(id);
        icon.Sprite = row?.GetIcon();
        nameText?.Text = row?.GetLocalName() ?? "";
    }
}
