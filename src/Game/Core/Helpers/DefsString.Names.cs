public static partial class DefsString
{
    // Letters; tiles have room for no more.
    private const int LongestName = 5;

    /// <summary>A name as lists of things show it.</summary>
    public static string ShortName(string name) => name.Length > LongestName ? $"{name[..LongestName]}..." : name;
}
