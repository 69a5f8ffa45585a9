namespace Tindra.Engine;

/// <summary>Sprites by sheet and name, whatever the case of the letters.</summary>
public sealed class Sheets
{
    private readonly Catalog[] _catalogs;
    private readonly HashSet<string> _missed = new(StringComparer.OrdinalIgnoreCase);

    internal Sheets(Catalog[] catalogs) => _catalogs = catalogs;

    public IEnumerable<string> Names => _catalogs.SelectMany(static catalog => catalog.Sheets).Distinct(StringComparer.OrdinalIgnoreCase);

    /// <summary>Missing gives null, and one line in the log.</summary>
    public Sprite? Find(string sheet, string name)
    {
        foreach (var catalog in _catalogs)
        {
            if (catalog.Sprite(sheet, name) is { } found)
            {
                return found;
            }
        }

        if (_missed.Add($"{sheet}/{name}"))
        {
            Log.Warn($"There is no sprite {name} in the sheet {sheet}");
        }

        return null;
    }

    /// <summary>All sprites of a sheet that have fixed names.</summary>
    public IEnumerable<Sprite> All(string sheet) => _catalogs.SelectMany(catalog => catalog.Sprites(sheet));
}
