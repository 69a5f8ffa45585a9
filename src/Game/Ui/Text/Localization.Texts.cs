using System.Globalization;

/// <summary>Reading the tables, and looking texts up.</summary>
public partial class Localization
{
    private const string Folder = "Localization";

    /// <summary>From the third on.</summary>
    private static readonly SystemLanguage[] Columns =
    [
        SystemLanguage.Korean, SystemLanguage.English, SystemLanguage.Japanese, SystemLanguage.ChineseTraditional, SystemLanguage.ChineseSimplified, SystemLanguage.Thai, SystemLanguage.Vietnamese,
        SystemLanguage.Indonesian, SystemLanguage.French, SystemLanguage.German, SystemLanguage.Spanish, SystemLanguage.Russian, SystemLanguage.Portuguese,
    ];

    private static readonly IFormatProvider Commas = new NumberFormatInfo { NumberDecimalSeparator = ",", NumberGroupSeparator = "\u00a0" };

    /// <summary>How the language writes numbers: 5.9 or 5,9. Large amounts in letters (1.05A) are the same everywhere.</summary>
    internal IFormatProvider Numbers => currentLanguage is SystemLanguage.German or SystemLanguage.French or SystemLanguage.Spanish or SystemLanguage.Portuguese
        or SystemLanguage.Russian or SystemLanguage.Indonesian or SystemLanguage.Vietnamese ? Commas : CultureInfo.InvariantCulture;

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
            var text = string.Format(Numbers, GetLocalText(_localKey), args);
            _origins.AddOrUpdate(text, new Origin(_localKey ?? "", args));
            return text;
        }
        catch (FormatException)
        {
            return null;
        }
    }

    /// <summary>Texts beside each other, with blanks between them.</summary>
    internal string Join(params object[] texts)
    {
        var text = string.Join(' ', texts);
        if (texts.Length > 1)
        {
            _origins.AddOrUpdate(text, new Origin("", texts));
        }

        return text;
    }

    /// <summary>Whether somebody has written texts in it.</summary>
    public static bool IsWritten(SystemLanguage language) => language == defaultLanguage || FilesOf(language).Count > 0;

    private static IReadOnlyList<TextFile> FilesOf(SystemLanguage language) => TextFiles.Folder($"{Folder}/{Codes.First(code => code.Value == language).Key}");

    /// <summary>A language has a folder of its own, with a key and a text in each line. What that lacks stands in the language's column of the common tables, or is English.</summary>
    private void LoadLocalizedLanguage()
    {
        languageMap.Clear();
        Read(FilesOf(currentLanguage), 0, 1);
        Read(TextFiles.Folder(Folder), 1, Column(currentLanguage), Column(defaultLanguage));
    }

    private static int Column(SystemLanguage language) => 2 + Array.IndexOf(Columns, language);

    /// <summary>The first text of a key holds. An empty cell is none.</summary>
    private void Read(IReadOnlyList<TextFile> tables, int key, params ReadOnlySpan<int> columns)
    {
        foreach (var table in tables)
        {
            foreach (var row in CSVSerializer.ParseCSV(table.Text, ',').Skip(1))
            {
                foreach (var column in columns)
                {
                    if (row.Length > column && row[column].Trim() is { Length: > 0 } written)
                    {
                        languageMap.TryAdd(row[key].Trim(), written.Replace("\\n", "\n"));
                        break;
                    }
                }
            }
        }
    }
}
