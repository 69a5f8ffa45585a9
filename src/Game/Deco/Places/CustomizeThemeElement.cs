/// <summary>A look of the island, and whether the player has it.</summary>
public sealed class CustomizeThemeElement(CustomizeThemeData tableData, bool bHave)
{
    public event Action? onUpdate, onUpdateSelect;

    public int Id => tableData.id;

    public CustomizeThemeData TableData => tableData;

    public string Path => tableData.path;

    public bool IsHave { get; private set; } = bHave;

    /// <summary>The chosen one.</summary>
    public bool IsEquip { get; private set; }

    /// <summary>The one that is seen, chosen or tried on.</summary>
    public bool IsView { get; private set; }

    public void GetTheme()
    {
        IsHave = true;
        onUpdate?.Invoke();
    }

    public void Equip(bool isEquip)
    {
        IsEquip = isEquip;
        onUpdate?.Invoke();
    }

    public void Select(bool isView)
    {
        IsView = isView;
        onUpdateSelect?.Invoke();
    }
}
