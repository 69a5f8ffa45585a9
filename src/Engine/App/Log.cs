/*
 * Turns messages and caught exceptions into log lines and keeps the latest ones for each host. The
 * static methods all end in one private write, which looks up the host at that moment and hands
 * the line to its journal, or prints to standard error if there is none. The journal filters,
 * trims, stores and then notifies.
 */
namespace Tindra.Engine;

public enum LogKind { Info, Warning, Error }

public readonly record struct LogLine(LogKind Kind, string Text, string Trace);

/// <summary>What happened, for developers. Each host keeps its own lines.</summary>
public static class Log
{
    public static void Info(string text) => Write(LogKind.Info, text);

    public static void Warn(string text) => Write(LogKind.Warning, text);

    public static void Error(string text) => Write(LogKind.Error, text);

    public static void Failure(SceneObject? where, string what, Exception failure) =>
        Failure(where is null ? what : $"{where.Path} {what}", failure);

    /// <summary>For what belongs to no object.</summary>
    internal static void Failure(string what, Exception failure) =>
        Write(LogKind.Error, $"{what}: {failure.GetType().Name}: {failure.Message}", failure.StackTrace ?? "");

    internal static void Failure(Component part, string hook, Exception failure) =>
        Failure(part.Object, $"{part.GetType().Name}.{hook}", failure);

    private static void Write(LogKind kind, string text, string trace = "")
    {
        if (Host.Find() is { } host)
        {
            host.Journal.Add(new LogLine(kind, text, trace));
        }
        else
        {
            // The stack trace is dropped here; only kind and text are printed.
            Console.Error.WriteLine($"{kind}: {text}");
        }
    }
}

/// <summary>The latest lines of one run, and a notification for each.</summary>
public sealed class Journal
{
    private const int Most = 1000;
    private readonly List<LogLine> _lines = [];

    public event Action<LogLine>? Written;

    /// <summary>Errors are always written down.</summary>
    public bool On { get; set; } = true;

    /// <summary>
    /// A live view: adding a line while somebody enumerates it makes the enumeration throw.
    /// </summary>
    public IReadOnlyList<LogLine> Lines => _lines;

    public void Add(LogLine line)
    {
        if (!On && line.Kind != LogKind.Error)
        {
            return;
        }

        // At 1000 lines the oldest 500 go in one step, leaving 501 after this add, so the costly
        // shift is rare.
        if (_lines.Count == Most)
        {
            _lines.RemoveRange(0, Most / 2);
        }

        _lines.Add(line);
        // Handlers run on the caller's thread; one that logs unconditionally would recurse without
        // end.
        Written?.Invoke(line);
    }

    public void Clear() => _lines.Clear();
}
