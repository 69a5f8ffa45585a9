using Microsoft.Data.Sqlite;
using Tindra.Engine;

namespace Tindra.Server;

/// <summary>The server's one file.</summary>
internal sealed class Database : IDisposable
{
    // The last line numbers the daily mails of a file from before they had numbers: by their day, as GetMails does.
    private const string Tables = """
        CREATE TABLE IF NOT EXISTS accounts (user_idx INTEGER PRIMARY KEY AUTOINCREMENT, guid TEXT UNIQUE NOT NULL, platform TEXT UNIQUE,
            state INTEGER NOT NULL DEFAULT 0, session TEXT, session_at REAL, subscriber_day TEXT);
        CREATE TABLE IF NOT EXISTS saves (id INTEGER PRIMARY KEY AUTOINCREMENT, user_idx INTEGER NOT NULL, day TEXT NOT NULL, udata TEXT NOT NULL);
        CREATE INDEX IF NOT EXISTS saves_of ON saves (user_idx, id);
        CREATE TABLE IF NOT EXISTS mails (mail_idx INTEGER PRIMARY KEY AUTOINCREMENT, user_idx INTEGER NOT NULL, global_mail_idx INTEGER NOT NULL,
            text TEXT NOT NULL, reward_type INTEGER NOT NULL, reward_id INTEGER NOT NULL, quantity INTEGER NOT NULL,
            state INTEGER NOT NULL DEFAULT 0, reg_date TEXT NOT NULL, rec_date TEXT NOT NULL DEFAULT '', expire_date INTEGER NOT NULL,
            settled INTEGER NOT NULL DEFAULT 0, deleted INTEGER NOT NULL DEFAULT 0);
        CREATE INDEX IF NOT EXISTS mails_of ON mails (user_idx);
        UPDATE mails SET global_mail_idx = -CAST(julianday(substr(reg_date, 1, 10)) - 2440587.5 AS INTEGER) WHERE global_mail_idx = 0;
        """;

    private const string Memory = ":memory:";

    // What SQLite calls a damaged file, and a file that is none of its own.
    private const int Damaged = 11;
    private const int Foreign = 26;

    // The same for two rows where there may be one.
    private const int Doubled = 19;

    // The same for a page that the disk does not give, and for one that ends early.
    private const int Unreadable = 266;
    private const int CutOff = 522;

    private readonly SqliteConnection _open;

    public Database(string? folder) => _open = folder is null ? Open(Memory) : OpenIn(folder);

    public SqliteTransaction Begin() => _open.BeginTransaction();

    /// <summary>Values take the places of ?1, ?2 and so on. They never become a part of the text.</summary>
    /// <returns>How many rows changed.</returns>
    public int Run(string text, params ReadOnlySpan<object?> values)
    {
        using var command = Command(text, values);
        return command.ExecuteNonQuery();
    }

    public T? Ask<T>(string text, params ReadOnlySpan<object?> values)
    {
        using var command = Command(text, values);
        return command.ExecuteScalar() is T value ? value : default;
    }

    public List<T> All<T>(Func<SqliteDataReader, T> read, string text, params ReadOnlySpan<object?> values)
    {
        using var command = Command(text, values);
        using var rows = command.ExecuteReader();
        var all = new List<T>();
        while (rows.Read())
        {
            all.Add(read(rows));
        }

        return all;
    }

    public void Dispose() => _open.Dispose();

    /// <summary>The player's own save lies elsewhere. Whatever is wrong with the server's file, the game can be played.</summary>
    private static SqliteConnection OpenIn(string folder)
    {
        var path = Path.Combine(folder, "server.db");
        try
        {
            Directory.CreateDirectory(folder);
            try
            {
                return Open(path);
            }
            catch (SqliteException failure) when (failure.SqliteErrorCode is Damaged or Foreign or Doubled || failure.SqliteExtendedErrorCode is Unreadable or CutOff)
            {
                // Accounts grow again from the players' saves.
                var aside = $"{path}.damaged-{DateTime.UtcNow:yyyyMMdd-HHmmss}";
                File.Move(path, aside, overwrite: true);
                File.Delete(path + "-wal");
                File.Delete(path + "-shm");
                Log.Error($"The server's file is damaged. It is kept as {Path.GetFileName(aside)}, a new one begins");
                return Open(path);
            }
        }
        catch (Exception failure) when (failure is SqliteException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"The server's file cannot be used, so the server forgets this run at its end: {failure.Message}");
            return Open(Memory);
        }
    }

    private static SqliteConnection Open(string path)
    {
        if (path != Memory)
        {
            FileRights.Prepare(path);
        }

        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        try
        {
            connection.Open();
            using var command = connection.CreateCommand();

            // With a write-ahead log nothing waits for the disk; when the power goes, the last answers may be lost but the file stays whole.
            command.CommandText = "PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL;" + Tables;
            command.ExecuteNonQuery();
            if (!IsWhole(command))
            {
                // An index that has lost rows would make every login fail. The tables still have them.
                command.CommandText = "REINDEX";
                command.ExecuteNonQuery();
                if (!IsWhole(command))
                {
                    throw new SqliteException("its pages do not fit together", Damaged);
                }
            }

            // Said now when the file takes nothing: later every login would fail.
            command.CommandText = "PRAGMA user_version = 1";
            command.ExecuteNonQuery();

            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    private static bool IsWhole(SqliteCommand command)
    {
        command.CommandText = "PRAGMA integrity_check(1)";
        return command.ExecuteScalar() is "ok";
    }

    private SqliteCommand Command(string text, ReadOnlySpan<object?> values)
    {
        var command = _open.CreateCommand();
        command.CommandText = text;
        for (var i = 0; i < values.Length; i++)
        {
            command.Parameters.AddWithValue($"?{i + 1}", values[i] ?? DBNull.Value);
        }

        return command;
    }
}
