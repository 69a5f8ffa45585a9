using System.Runtime.InteropServices;

namespace Tindra.Engine;

/// <summary>The language and country that the system is set to. The runtime's own cultures are switched off, so numbers look alike everywhere.</summary>
internal static partial class Locale
{
    public static (string Language, string Country) OfSystem() => Split(OperatingSystem.IsWindows() ? OfWindows() : OfEnvironment());

    /// <summary>From "ko_KR.UTF-8", "de-CH" or "zh-Hant-TW". Nothing known is English.</summary>
    internal static (string Language, string Country) Split(string name)
    {
        var parts = name.Split('.', '@')[0].Split('_', '-');
        var language = parts[0].ToLowerInvariant();
        if (language.Length is < 2 or > 3)
        {
            return ("en", "US");
        }

        var country = parts.Length > 1 && parts[^1].Length == 2 ? parts[^1].ToUpperInvariant() : "";
        if (language == "zh")
        {
            language = name.Contains("Hant", StringComparison.OrdinalIgnoreCase) || country is "TW" or "HK" or "MO" ? "zh-Hant" : "zh-Hans";
        }

        return (language, country);
    }

    private static string OfEnvironment()
    {
        foreach (var name in (ReadOnlySpan<string>)["LC_ALL", "LC_MESSAGES", "LANG"])
        {
            if (Environment.GetEnvironmentVariable(name) is { Length: > 0 } value)
            {
                return value;
            }
        }

        return "";
    }

    private static unsafe string OfWindows()
    {
        var name = stackalloc char[85];
        var length = GetUserDefaultLocaleName(name, 85);
        return length > 1 ? new string(name, 0, length - 1) : "";
    }

    [LibraryImport("kernel32.dll")]
    private static unsafe partial int GetUserDefaultLocaleName(char* name, int length);
}
