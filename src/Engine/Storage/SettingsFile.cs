using System.Security.Cryptography;
using Microsoft.Data.Sqlite;

namespace Tindra.Engine;

/// <summary>The data folder cannot be used. The message is written for the player.</summary>
public sealed class DataFolderException(string message, Exception? cause = null) : Exception(message, cause)
{
    /// <summary>Another window plays with the folder.</summary>
    public bool IsInUse { get; init; }
}

/// <summary>
/// Both stores on disk. A lock keeps a second game out: two would overwrite each other's save in turn.
/// Beside the file lies a copy that was whole; it takes over when the file is damaged.
/// </summary>
internal sealed class SettingsFile : ISettingsDisk
{
    private const string Tables = """
        CREATE TABLE IF NOT EXISTS settings (store INTEGER, key TEXT, value BLOB, PRIMARY KEY (store, key)) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS seal (key BLOB);
        """;

    /// <summary>What the systems call a file that somebody else has locked: Linux, macOS, Windows.</summary>
    private static readonly int[] Locked = [11, 35, unchecked((int)0x80070020)];

    // What SQLite calls a damaged file, one that is none of its own, and one with other tables.
    private const int Damaged = 11, Foreign = 26, Other = 1;

    // The same for a page that the disk does not give, and for one that ends early.
    private const int Unreadable = 266, CutOff = 522;

    private readonly string _path;
    private readonly string _copy;
    private readonly FileStream _lock;
    private readonly Action<LogLine> _log;
    private SqliteConnection? _open;
    private Seal? _seal;

    public SettingsFile(string folder, Action<LogLine> log)
    {
        _path = Path.Combine(folder, "settings.db");
        _copy = Path.Combine(folder, "settings.good.db");
        _log = log;
        try
        {
            Directory.CreateDirectory(folder);
            _lock = new FileStream(Path.Combine(folder, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException failure) when (Locked.Contains(failure.HResult))
        {
            throw new DataFolderException($"Tindra is already running with the data folder {folder}. Close it first, or choose another folder.", failure) { IsInUse = true };
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            throw new DataFolderException($"The data folder {folder} cannot be used: {failure.Message}", failure);
        }
    }

    /// <summary>What was stored could not be read. Something older took its place, or nothing.</summary>
    public bool WasDamaged { get; private set; }

    public void Load(SettingsStore plain, SettingsStore sealedStore)
    {
        try
        {
            if (File.Exists(_path) || !File.Exists(_copy))
            {
                // A first start that was broken off may have left a file without anything in it.
                var isNew = !File.Exists(_copy) && new FileInfo(_path) is not { Exists: true, Length: > 0 };
                if (TryRead(plain, sealedStore, isNew) is not { } damage)
                {
                    return;
                }

                var aside = $"{_path}.damaged-{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}";
                File.Move(_path, aside);
                Say(LogKind.Error, $"The settings file is damaged ({damage}). It is kept as {Path.GetFileName(aside)}");
            }

            WasDamaged = true;

            // What was left of a last write belongs to the file that is gone. Beside another one it would be written into it.
            File.Delete(_path + "-journal");
            if (File.Exists(_copy))
            {
                File.Copy(_copy, _path + ".new", overwrite: true);
                File.Move(_path + ".new", _path);
                if (TryRead(plain, sealedStore, mayBeNew: false) is not { } worse)
                {
                    Say(LogKind.Warning, $"The last good copy of the settings is used, from {File.GetLastWriteTimeUtc(_copy):u}");
                    return;
                }

                Say(LogKind.Error, $"The copy of the settings is damaged too ({worse})");
                File.Delete(_path);
            }

            if (TryRead(plain, sealedStore, mayBeNew: true) is { } last)
            {
                throw new DataFolderException($"The settings in {Path.GetDirectoryName(_path)} cannot be written: {last}");
            }
        }
        catch (Exception failure)
        {
            Dispose();
            if (failure is IOException or UnauthorizedAccessException or SqliteException)
            {
                throw new DataFolderException($"The settings in {Path.GetDirectoryName(_path)} cannot be read: {failure.Message}", failure);
            }

            throw;
        }
    }

    /// <summary>One transaction. What was written leaves the list; otherwise the list stays and the reason comes back.</summary>
    public string? Write(List<Change> changes, bool copy)
    {
        try
        {
            using (var transaction = _open!.BeginTransaction())
            {
                foreach (var (store, key, value) in changes)
                {
                    using var command = _open.CreateCommand();
                    command.CommandText = key is null ? "DELETE FROM settings WHERE store = $store"
                        : value is null ? "DELETE FROM settings WHERE store = $store AND key = $key"
                        : "INSERT OR REPLACE INTO settings VALUES ($store, $key, $value)";
                    command.Parameters.AddWithValue("$store", store);
                    command.Parameters.AddWithValue("$key", (object?)key ?? DBNull.Value);
                    command.Parameters.AddWithValue("$value", value is null ? DBNull.Value : store == 0 ? value.ToString() : _seal!.Close(key!, value.Signs));
                    command.ExecuteNonQuery();
                }

                transaction.Commit();
            }

            Change.Forget(changes);
            if (copy)
            {
                KeepCopy();
            }

            return null;
        }
        catch (Exception failure) when (failure is SqliteException or IOException or UnauthorizedAccessException)
        {
            return failure.Message;
        }
    }

    public Task<string?> WriteLater(List<Change> changes, bool copy) => Task.Run(() => Write(changes, copy));

    public void Dispose()
    {
        _open?.Dispose();
        _open = null;
        _lock.Dispose();
    }

    private static SqliteConnection Open(string path)
    {
        FileRights.Prepare(path);
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        connection.Open();
        return connection;
    }

    private static object? Ask(SqliteConnection connection, string question)
    {
        using var command = connection.CreateCommand();
        command.CommandText = question;
        return command.ExecuteScalar();
    }

    /// <summary>What is wrong with the file, or nothing.</summary>
    private string? TryRead(SettingsStore plain, SettingsStore sealedStore, bool mayBeNew)
    {
        plain.Forget();
        sealedStore.Forget();
        try
        {
            _open = Open(_path);
            if (!mayBeNew && Ask(_open, "SELECT count(*) FROM sqlite_master WHERE name IN ('settings', 'seal')") is not 2L)
            {
                return Closed("it is empty");
            }

            if (Ask(_open, "PRAGMA quick_check(1)") is not "ok")
            {
                return Closed("its pages do not fit together");
            }

            Ask(_open, "BEGIN;" + Tables + "INSERT INTO seal SELECT randomblob(32) WHERE NOT EXISTS (SELECT * FROM seal); COMMIT");
            _seal = new Seal((byte[])Ask(_open, "SELECT key FROM seal")!);
            using var command = _open.CreateCommand();
            command.CommandText = "SELECT store, key, value FROM settings";
            using var rows = command.ExecuteReader();
            while (rows.Read())
            {
                var key = rows.GetString(1);
                if (rows.GetInt32(0) == 0)
                {
                    plain.Load(key, rows.GetString(2));
                }
                else
                {
                    sealedStore.Load(key, _seal.Open(key, (byte[])rows[2]));
                }
            }

            return null;
        }
        catch (Exception failure) when (failure is SqliteException { SqliteErrorCode: Damaged or Foreign or Other } or SqliteException { SqliteExtendedErrorCode: Unreadable or CutOff }
            or CryptographicException or InvalidCastException or ArgumentException or InvalidOperationException)
        {
            return Closed(failure.Message);
        }

        string Closed(string why)
        {
            _open?.Dispose();
            _open = null;
            return why;
        }
    }

    private void KeepCopy()
    {
        var fresh = _copy + ".new";
        File.Delete(fresh);
        using (var target = Open(fresh))
        {
            _open!.BackupDatabase(target);
            if (Ask(target, "PRAGMA quick_check(1)") is not "ok")
            {
                return;
            }
        }

        File.Move(fresh, _copy, overwrite: true);
    }

    private void Say(LogKind kind, string text) => _log(new LogLine(kind, text, ""));
}
