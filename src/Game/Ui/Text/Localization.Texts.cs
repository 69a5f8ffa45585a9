using System.Globalization;

/// <summary>Reading the tables, and looking texts up.</summary>
public partial class Localization
{
    private const string Folder = "Texts";
    private const int KeyColumn = 1;

    /// <summary>Said once each.</summary>
    private readonly HashSet<string> _missed = [];

    /// <summary>Thai signs find their places above each other when the text is drawn.</summary>
    public string GetLocalText(string? _localKey) => GetLocalTextLocalString(_localKey);

    /// <summary>What is missing shows on the screen and in the log, so that somebody notices.</summary>
    public string GetLocalTextLocalString(string? _localKey)
    {
        if (string.IsNullOrEmpty(_localKey))
        {
            return "LocalKey Empty";
        }

        var key = _localKey.Trim();
        if (languageMap.TryGetValue(key, out var text))
        {
            return text;
        }

        if (_isInitialized && _missed.Add(key))
        {
            Log.Warn($"There is no text {key}");
        }

        return $"[{key}] key Not Found";
    }

    /// <summary>Null when the text does not fit the arguments.</summary>
    public string? GetLocalTextFormat(string? _localKey, params object[] args)
    {
        try
        {
            return string.Format(CultureInfo.InvariantCulture, GetLocalText(_localKey), args);
        }
        catch (FormatException)
        {
            return null;
        }
    }

    private static int TextColumn(SystemLanguage language) => language switch
    {
        SystemLanguage.Korean => 2,
        SystemLanguage.Japanese => 4,
        SystemLanguage.ChineseTraditional => 5,
        SystemLanguage.ChineseSimplified => 6,
        SystemLanguage.Thai => 7,
        SystemLanguage.Vietnamese => 8,
        SystemLanguage.Indonesian => 9,
        SystemLanguage.French => 10,
        SystemLanguage.German => 11,
        SystemLanguage.Spanish => 12,
        SystemLanguage.Russian => 13,
        SystemLanguage.Portuguese => 14,
        _ => 3,
    };

    private void LoadLocalizedLanguage()
    {
        languageMap.Clear();
        var column = TextColumn(currentLanguage);
        foreach (var table in TextFiles.Folder(Folder))
        {
            foreach (var row in CSVSerializer.ParseCSV(table.Text, ',').Skip(1))
            {
                // The first text of a key holds.
                if (row.Length > Math.Max(KeyColumn, column))
                {
                    languageMap.TryAdd(row[KeyColumn].Trim(), row[column].Trim().Replace("\\n", "\n"));
                }
            }
        }
    }
}
