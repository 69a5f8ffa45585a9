namespace Tindra.Engine;

/// <summary>A text that ships with the game.</summary>
public sealed record TextFile(string Name, string Text);

/// <summary>Texts that ship with the game, by their path below its folder. Paths ignore case.</summary>
public static class TextFiles
{
    private static readonly EnumerationOptions AnyCase = new() { MatchCasing = MatchCasing.CaseInsensitive };

    /// <summary>All files of a folder. The order is that of their names, the same on every system.</summary>
    public static IReadOnlyList<TextFile> Folder(string folder) =>
        Find(folder, directory: true) is not { } found ? []
        : [.. Directory.GetFiles(found).Order(StringComparer.Ordinal).Select(file => new TextFile(Path.GetFileNameWithoutExtension(file), File.ReadAllText(file)))];

    /// <summary>Nothing when there is no such file.</summary>
    public static string? Read(string path) => Find(path, directory: false) is { } found ? File.ReadAllText(found) : null;

    internal static string? Find(string path, bool directory)
    {
        var at = Host.Current.Options.ContentFolder;
        var names = path.Split('/', StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < names.Length; i++)
        {
            if (names[i] is "." or ".." || names[i].AsSpan().ContainsAny(Path.GetInvalidFileNameChars()) || names[i].AsSpan().ContainsAny('*', '?') || !Directory.Exists(at))
            {
                return null;
            }

            var found = i < names.Length - 1 || directory ? Directory.EnumerateDirectories(at, names[i], AnyCase) : Directory.EnumerateFiles(at, names[i], AnyCase);
            if (found.FirstOrDefault() is not { } next)
            {
                return null;
            }

            at = next;
        }

        return at;
    }
}
