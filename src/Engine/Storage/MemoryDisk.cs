namespace Tindra.Engine;

/// <summary>Where settings outlive a run.</summary>
internal interface ISettingsDisk : IDisposable
{
    void Load(SettingsStore plain, SettingsStore sealedStore);

    /// <summary>All changes or none. What was written leaves the list; otherwise the list stays and the reason comes back.</summary>
    string? Write(List<Change> changes, bool copy);

    /// <summary>The same while the game goes on.</summary>
    Task<string?> WriteLater(List<Change> changes, bool copy);
}

/// <summary>Takes what a folder would take, and at the same moments, but lasts no longer than the process: a test starts the game again with it, or kills the game.</summary>
public sealed class MemoryDisk : ISettingsDisk
{
    private readonly Task<string?> _done = Task.FromResult<string?>(null);
    private readonly Dictionary<string, StoredText>[] _stores = [[], []];

    void ISettingsDisk.Load(SettingsStore plain, SettingsStore sealedStore)
    {
        foreach (var (store, saved) in ((SettingsStore, Dictionary<string, StoredText>)[])[(plain, _stores[0]), (sealedStore, _stores[1])])
        {
            foreach (var (key, value) in saved)
            {
                store.Load(key, value.Signs);
            }
        }
    }

    string? ISettingsDisk.Write(List<Change> changes, bool copy) => Write(changes);

    Task<string?> ISettingsDisk.WriteLater(List<Change> changes, bool copy)
    {
        Write(changes);
        return _done;
    }

    void IDisposable.Dispose() { }

    private string? Write(List<Change> changes)
    {
        foreach (var (number, key, value) in changes)
        {
            if (key is null)
            {
                _stores[number].Clear();
            }
            else if (value is null)
            {
                _stores[number].Remove(key);
            }
            else
            {
                if (!_stores[number].TryGetValue(key, out var kept))
                {
                    _stores[number][key] = kept = new StoredText();
                }

                kept.Write(value.Signs);
            }
        }

        Change.Forget(changes);
        return null;
    }
}
