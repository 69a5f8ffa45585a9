/// <summary>The looks of the island.</summary>
public class CustomizeThemeUI : Component
{
    internal CustomizeThemeUI_Slot _originSlot = null!;

    /// <summary>Shelves with goods on them, from above.</summary>
    internal SceneObject[] _transContainer = [];

    /// <summary>So many stand on one shelf.</summary>
    internal int _perShelf = 3;

    public void Init()
    {
        var count = 0;
        foreach (var row in CSVDataManager.Instance.CustomizeThemeData)
        {
            Add().SetTheme(row.id);
        }

        // A shelf is never half empty: what is still to come has its place.
        while (count < _transContainer.Length * _perShelf)
        {
            Add().Ready();
        }

        CustomizeThemeUI_Slot Add() => _originSlot.Copy(_transContainer[Math.Min(count++ / _perShelf, _transContainer.Length - 1)]);
    }

    public void Open() => Object.Active = true;

    public void Close() => Object.Active = false;
}
