namespace Tindra.Engine;

/// <summary>The game's two settings stores. Values live in memory; changes go to disk in the background, at most once a second, all or none of them.</summary>
public sealed class Stores : IDisposable
{
    private const long Pause = 1000;
    private const long CopyPause = 60_000;
    private readonly Host _host;
    private readonly SettingsFile? _file;
    private readonly List<Change> _waiting = [];
    private Task<string?>? _writing;
    private string? _trouble;
    private long _written = -Pause;
    private long _copied;

    internal Stores(Host host)
    {
        _host = host;
        if (host.Options.DataFolder is not { } folder)
        {
            return;
        }

        _file = new SettingsFile(folder, line => host.Journal.Add(line));
        _file.Load(Plain, Protected);
        _copied = Environment.TickCount64;
    }

    /// <summary>Choices of the player that outlive a log-out.</summary>
    public SettingsStore Plain { get; } = new(0);

    /// <summary>Saves and accounts; scrambled on disk.</summary>
    public SettingsStore Protected { get; } = new(1);

    /// <summary>The disk refused the last changes. They stay in memory and are tried again every second.</summary>
    public bool Fails { get; private set; }

    /// <summary>Everything is on disk when this returns. False, and a line in the log, when the disk refuses.</summary>
    public bool Flush()
    {
        if (_file is null)
        {
            return true;
        }

        Finish();
        if (Collect())
        {
            _written = Environment.TickCount64;
            Report(_file.Write(_waiting, copy: false));
        }

        return _trouble is null;
    }

    public void Dispose()
    {
        if (_file is not null)
        {
            Flush();
            Report(_file.Write(_waiting, copy: true));
            _file.Dispose();
        }
    }

    internal void Step()
    {
        if (_file is null || _writing is { IsCompleted: false } || Environment.TickCount64 - _written < Pause)
        {
            return;
        }

        Finish();
        if (Collect())
        {
            _written = Environment.TickCount64;
            var copy = _written - _copied > CopyPause;
            _copied = copy ? _written : _copied;
            _writing = WriteLater(_file, _waiting, copy);
        }
    }

    private static Task<string?> WriteLater(SettingsFile file, List<Change> changes, bool copy) => Task.Run(() => file.Write(changes, copy));

    private bool Collect()
    {
        var refused = _waiting.Count;
        Plain.Collect(_waiting);
        Protected.Collect(_waiting);
        if (refused > 0 && _waiting.Count > refused)
        {
            KeepNewest();
        }

        return _waiting.Count > 0;
    }

    /// <summary>While the disk refuses, the line must not grow for hours: of each value only the latest is still to be written.</summary>
    private void KeepNewest()
    {
        var newer = new HashSet<(int Store, string? Key)>();
        for (var i = _waiting.Count - 1; i >= 0; i--)
        {
            var (store, key, _) = _waiting[i];
            if (newer.Contains((store, null)) || !newer.Add((store, key)))
            {
                _waiting.RemoveAt(i);
            }
        }
    }

    private void Finish()
    {
        if (_writing is { } writing)
        {
            _writing = null;
            Report(writing.GetAwaiter().GetResult());
        }
    }

    /// <summary>What could not be written stays in line and is tried again; the log hears of it once.</summary>
    private void Report(string? trouble)
    {
        if (trouble != _trouble && trouble is not null)
        {
            _host.Journal.Add(new LogLine(LogKind.Error, $"Settings are not saved: {trouble}", ""));
        }

        _trouble = trouble;
        // With nothing left in line only the copy is missing.
        Fails = trouble is not null && _waiting.Count > 0;
    }
}
