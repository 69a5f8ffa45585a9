using Microsoft.Data.Sqlite;

namespace Tindra.Tests;

/// <summary>What disks and clocks do between two starts. Never more than one file at a time.</summary>
internal sealed class Accidents(string folder, Random random)
{
    private static readonly string[] Files = ["settings.db", "settings.good.db", "profile", "server.db"];

    /// <summary>What has happened, for whoever looks for the cause of something.</summary>
    public string Last { get; private set; } = "";

    /// <summary>An older save may be the newest one that is whole.</summary>
    public bool HitsSave => Last.Contains("settings.db", StringComparison.Ordinal);

    public void Clear() => Last = "";

    /// <summary>The power went in the middle of a write: half of it is in the file, and a journal knows what was there before.</summary>
    public void CutWrite()
    {
        Last = "the save was being written";
        var files = (string[])[Path.Combine(folder, "settings.db"), Path.Combine(folder, "settings.db-journal")];
        using (var open = new SqliteConnection($"Data Source={files[0]};Pooling=False"))
        {
            open.Open();
            using var command = open.CreateCommand();
            // With room for one page, the others have to go to the disk before the end.
            command.CommandText = "PRAGMA cache_size = 1; BEGIN; UPDATE settings SET value = randomblob(length(value))";
            command.ExecuteNonQuery();
            Array.ForEach(files, static file => File.Copy(file, file + ".cut"));
        }

        Array.ForEach(files, static file => File.Move(file + ".cut", file, overwrite: true));
    }

    public void DamageFile()
    {
        var name = Files[random.Next(Files.Length)];
        var path = Path.Combine(folder, name);
        if (!File.Exists(path))
        {
            return;
        }

        var bytes = File.ReadAllBytes(path);
        switch (random.Next(4))
        {
            case 0:
                Last = $"{name} is gone";
                File.Delete(path);
                break;
            case 1:
                Last = $"{name} is empty";
                File.WriteAllText(path, "");
                break;
            case 2:
                var length = random.Next(bytes.Length);
                Last = $"{name} ends after {length} of {bytes.Length} bytes";
                File.WriteAllBytes(path, bytes[..length]);
                break;
            default:
                // A sector.
                var at = random.Next(Math.Max(1, bytes.Length / 512)) * 512;
                Last = $"{name} has rubbish from {at} on";
                random.NextBytes(bytes.AsSpan(at, Math.Min(512, bytes.Length - at)));
                File.WriteAllBytes(path, bytes);
                break;
        }
    }
}
