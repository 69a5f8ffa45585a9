/*
 * Finds out which language and country the user has set, and brings the answer into one short
 * form. OfSystem picks the source: two calls on Windows, the list of preferred languages on macOS,
 * and environment variables elsewhere or when macOS gives nothing. The readers return an empty
 * text on failure, which Split turns into English and US. Device asks once, in its constructor.
 */
using System.Runtime.InteropServices;

namespace Tindra.Engine;

/// <summary>The language and country that the system is set to. The runtime's own cultures are switched off, so numbers look alike everywhere.</summary>
internal static partial class Locale
{
    /// <summary>
    /// Size of the buffers and also the limit told to the system, closing zero included. It counts
    /// chars on Windows and bytes on macOS.
    /// </summary>
    private const int LongestName = 85;
    private const string MacFoundation = "/System/Library/Frameworks/CoreFoundation.framework/CoreFoundation";
    private const uint Utf8 = 0x08000100;

    public static (string Language, string Country) OfSystem()
    {
        if (OperatingSystem.IsWindows())
        {
            // Somebody in Switzerland may well use English menus.
            return (Split(MenusOfWindows()).Language, Split(RegionOfWindows()).Country);
        }

        // A program that is started by its icon has no environment there.
        return Split(OperatingSystem.IsMacOS() && OfMac() is { Length: > 0 } name ? name : OfEnvironment());
    }

    /// <summary>From "ko_KR.UTF-8", "de-CH" or "zh-Hant-TW". Nothing known is English.</summary>
    internal static (string Language, string Country) Split(string name)
    {
        // Cuts off encoding and variant first: "de_DE.UTF-8@euro" becomes "de_DE", then "de" and
        // "DE".
        var parts = name.Split('.', '@')[0].Split('_', '-');
        var language = parts[0].ToLowerInvariant();
        // Catches the empty text as well as "C" and "POSIX", which name no language.
        if (language.Length is < 2 or > 3)
        {
            return ("en", "US");
        }

        // The last part, since a script may stand in between: "zh-Hant-TW" gives "TW". In
        // "zh-Hant" the last part has four letters, so the country stays empty, as it does for a
        // plain "de".
        var country = parts.Length > 1 && parts[^1].Length == 2 ? parts[^1].ToUpperInvariant() : "";
        if (language == "zh")
        {
            // Names such as "zh_TW" carry no script, so the country decides; a bare "zh" becomes
            // "zh-Hans".
            language = name.Contains("Hant", StringComparison.OrdinalIgnoreCase) || country is "TW" or "HK" or "MO" ? "zh-Hant" : "zh-Hans";
        }

        return (language, country);
    }

    private static string OfEnvironment()
    {
        // The order is the one POSIX systems use: LC_ALL overrules the others and LANG is the
        // fallback. A variable that is set but empty counts as not set.
        foreach (var name in (ReadOnlySpan<string>)["LC_ALL", "LC_MESSAGES", "LANG"])
        {
            if (Environment.GetEnvironmentVariable(name) is { Length: > 0 } value)
            {
                return value;
            }
        }

        return "";
    }

    private static unsafe string MenusOfWindows()
    {
        var name = stackalloc char[LongestName];
        // The language id fits where a locale id is expected: widened to 32 bits, its upper half
        // is zero, which means the default sort order.
        return Written(name, LCIDToLocaleName(GetUserDefaultUILanguage(), name, LongestName, 0));
    }

    private static unsafe string RegionOfWindows()
    {
        var name = stackalloc char[LongestName];
        return Written(name, GetUserDefaultLocaleName(name, LongestName));
    }

    /// <param name="length">With the zero at its end; 0 for a failure.</param>
    private static unsafe string Written(char* name, int length) => length > 1 ? new string(name, 0, length - 1) : "";

    /// <summary>The first of the languages that the user has put in order.</summary>
    private static unsafe string OfMac()
    {
        // A "Copy" function hands over ownership, so each path that got an array must release it.
        var languages = CFLocaleCopyPreferredLanguages();
        if (languages == 0)
        {
            return "";
        }

        var name = stackalloc byte[LongestName];
        // The count is checked first because an empty array has no index 0. The element still
        // belongs to the array, so its text is copied into the buffer before the release.
        var found = CFArrayGetCount(languages) > 0 && CFStringGetCString(CFArrayGetValueAtIndex(languages, 0), name, LongestName, Utf8) != 0;
        CFRelease(languages);
        return found ? Marshal.PtrToStringUTF8((nint)name) ?? "" : "";
    }

    [LibraryImport("kernel32.dll")]
    private static partial ushort GetUserDefaultUILanguage();

    [LibraryImport("kernel32.dll")]
    private static unsafe partial int LCIDToLocaleName(uint language, char* name, int length, uint flags);

    [LibraryImport("kernel32.dll")]
    private static unsafe partial int GetUserDefaultLocaleName(char* name, int length);

    [LibraryImport(MacFoundation)]
    private static partial nint CFLocaleCopyPreferredLanguages();

    [LibraryImport(MacFoundation)]
    private static partial nint CFArrayGetCount(nint array);

    [LibraryImport(MacFoundation)]
    private static partial nint CFArrayGetValueAtIndex(nint array, nint index);

    /// <summary>
    /// The native Boolean is a single byte, hence the comparison with 0 in OfMac. It is also 0 when
    /// the text does not fit the buffer.
    /// </summary>
    [LibraryImport(MacFoundation)]
    private static unsafe partial byte CFStringGetCString(nint text, byte* buffer, nint length, uint encoding);

    [LibraryImport(MacFoundation)]
    private static partial void CFRelease(nint thing);
}
