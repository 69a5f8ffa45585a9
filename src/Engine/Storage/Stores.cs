namespace Tindra.Engine;

/// <summary>The game's two settings stores. Values live in memory; changes go to disk in the background, at most once a second, all or none of them.</summary>
public sealed class Stores : IDisposable
{
    private const double Pause = 1;
    private const double CopyPause = 60;
    private readonly Host _host;
    private readonly ISettingsDisk? _disk;
    private readonly List<Change> _waiting = [];
    private Task<string?>? _writing;
    private string? _trouble;
    private double _written = -Pause;

    // What a run finds whole is copied with its first change: it may end within the minute.
    private double _copied = double.NegativeInfinity;
    private bool _isClosed;

    internal Stores(Host host)
    {
        _host = host;
        _disk = host.Options.DataFolder is { } folder ? new SettingsFile(folder, line => host.Journal.Add(line)) : host.Options.Disk;
        _disk?.Load(Plain, Protected);
    }

    /// <summary>Choices of the player that outlive a log-out.</summary>
    public SettingsStore Plain { get; } = new(0);

    /// <summary>Saves and accounts; scrambled on disk.</summary>
    public SettingsStore Protected { get; } = new(1);

    /// <summary>What was on the disk could not be read at the start: an older copy is used, or there is nothing.</summary>
    public bool WereDamaged => _disk is SettingsFile { WasDamaged: true };

    /// <summary>The disk refused the last changes. They stay in memory and are tried again every second.</summary>
    public bool Fails { get; private set; }

    /// <summary>Everything is on disk when this returns. False, and a line in the log, when the disk refuses.</summary>
    public bool Flush()
    {
        if (_disk is null)
        {
            return true;
        }

        Finish();
        if (Collect())
        {
            _written = _host.RealTime;
            Report(_disk.Write(_waiting, copy: false));
        }

        return !Fails;
    }

    public void Dispose()
    {
        if (_disk is not null && !_isClosed)
        {
            Flush();
            Report(_disk.Write(_waiting, copy: true));
            _isClosed = true;
            _disk.Dispose();
        }
    }

    /// <summary>What is not on the disk by now never will be.</summary>
    internal void Lose()
    {
        Finish();
        _isClosed = true;
        _disk?.Dispose();
    }

    /// <summary>Waits for what is being written.</summary>
    internal void Finish()
    {
        if (_writing is { } writing)
        {
            _writing = null;
            Report(writing.GetAwaiter().GetResult());
        }
    }

    internal void Step()
    {
        if (_disk is null || _writing is { IsCompleted: false } || _host.RealTime - _written < Pause)
        {
            return;
        }

        Finish();
        if (Collect())
        {
            _written = _host.RealTime;
            var copy = _written - _copied > CopyPause;
            _copied = copy ? _written : _copied;
            _writing = _disk.WriteLater(_waiting, copy);
        }
    }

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

    /// <summary>What could not be written stays in line and is tried again; the log hears of it once.</summary>
    private void Report(string? trouble)
    {
        // With nothing left in line only the copy is missing.
        Fails = trouble is not null && _waiting.Count > 0;
        if (trouble != _trouble && trouble is not null)
        {
            _host.Journal.Add(new LogLine(LogKind.Error, $"{(Fails ? "Settings are not saved" : "Settings are saved, but not copied")}: {trouble}", ""));
        }

        _trouble = trouble;
    }
}
