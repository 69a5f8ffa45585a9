/*
 * Checks that stored values survive restarts, damaged files and a disk that refuses writes. Start
 * opens a host on the folder of the test. Several tests close it at the end of a using block,
 * change the file if needed and start another host on the same folder to see what was kept.
 * Command changes the database past the host.
 */
using Microsoft.Data.Sqlite;

namespace Tindra.Tests;

public sealed class StoresTests : IDisposable
{
    /// <summary>
    /// xunit makes a new instance for each test, so tests never share a folder or its lock.
    /// </summary>
    private readonly string _folder = Path.Combine(Path.GetTempPath(), "tindra-" + Guid.NewGuid().ToString("N"));

    private string File1 => Path.Combine(_folder, "settings.db");

    public void Dispose()
    {
        if (Directory.Exists(_folder))
        {
            Directory.Delete(_folder, true);
        }
    }

    [Fact]
    public void Values_of_all_kinds_come_back_and_a_log_out_leaves_the_plain_store_alone()
    {
        using (var host = Start())
        {
            var (plain, kept) = (host.Stores.Plain, host.Stores.Protected);
            plain.Set("language", "한국어");
            plain.Set("volume", 0.1f);
            plain.Set("muted", true);
            plain.Set("gone", 1);
            plain.Delete("gone");
            kept.Set("old", "1");
            // Deleting and setting must keep their order: old goes, and count, set afterwards,
            // stays.
            kept.DeleteAll();
            // Nothing is flushed here, so closing the host has to write what is pending.
            kept.Set("count", -7);
        }

        using (var host = Start())
        {
            var (plain, kept) = (host.Stores.Plain, host.Stores.Protected);
            Assert.Equal("한국어", plain.Get("language", ""));
            Assert.Equal(0.1f, plain.Get("volume", 0f));
            Assert.True(plain.Get("muted", false));
            Assert.False(plain.Has("gone"));
            // The stored text is no number, so the fallback comes back. 1e99 below is too large
            // for a float and does the same.
            Assert.Equal(5, plain.Get("language", 5));
            Assert.Equal(["count"], kept.Keys);
            Assert.Equal(-7, kept.Get("count", 0));
            kept.Set("endless", "1e99");
            Assert.Equal(5, kept.Get("endless", 5f));
            kept.DeleteAll();
            host.Stores.Flush();
        }

        using (var host = Start())
        {
            Assert.Empty(host.Stores.Protected.Keys);
            Assert.Equal(3, host.Stores.Plain.Keys.Count);
        }
    }

    [Fact]
    public void A_second_start_is_refused_and_the_first_goes_on()
    {
        using var first = Start();
        Assert.False(first.Stores.WereDamaged);
        var refused = Assert.Throws<DataFolderException>(() => Start());
        Assert.True(refused.IsInUse);
        first.Enter();
        first.Stores.Plain.Set("a", 1);
        Assert.True(first.Stores.Flush());
    }

    [Fact]
    public void A_folder_that_takes_nothing_is_not_a_game_that_runs()
    {
        // A folder in the place of the lock makes the start fail for another reason than a running
        // game, and IsInUse has to tell the two apart.
        Directory.CreateDirectory(Path.Combine(_folder, "lock"));
        Assert.False(Assert.Throws<DataFolderException>(() => Start()).IsInUse);
    }

    [Theory]
    [InlineData("text")]
    [InlineData("empty")]
    [InlineData("page")]
    [InlineData("value")]
    [InlineData("missing")]
    public void A_damaged_file_is_kept_aside_and_the_last_good_copy_is_used(string damage)
    {
        using (var host = Start())
        {
            host.Stores.Plain.Set("plain", 12);
            host.Stores.Protected.Set("save", new string('x', 20_000) + "end");
        }

        switch (damage)
        {
            case "text":
                File.WriteAllText(File1, "no database at all");
                break;
            case "empty":
                File.WriteAllText(File1, "");
                break;
            case "missing":
                File.Delete(File1);
                break;
            case "page":
                var bytes = File.ReadAllBytes(File1);
                // The first 4096 bytes with the SQLite header stay, so the file still begins like
                // a database and only what follows is random.
                Random.Shared.NextBytes(bytes.AsSpan(4096));
                File.WriteAllBytes(File1, bytes);
                break;
            case "value":
                // The file stays a sound database; only the values of store 1 turn into 30 random
                // bytes.
                Command("UPDATE settings SET value = randomblob(30) WHERE store = 1");
                break;
        }

        using (var host = Start())
        {
            Assert.True(host.Stores.WereDamaged);
            Assert.Equal(12, host.Stores.Plain.Get("plain", 0));
            Assert.EndsWith("xend", host.Stores.Protected.Get("save", ""));
            Assert.Contains(host.Journal.Lines, line => line.Text.Contains("last good copy"));
            // A deleted file leaves nothing to put aside.
            Assert.Equal(damage == "missing" ? 0 : 1, Directory.GetFiles(_folder, "*.damaged-*").Length);
        }
    }

    [Fact]
    public void What_the_disk_refuses_waits_and_only_the_newest_value_is_written_later()
    {
        using (var host = Start())
        {
            host.Stores.Plain.Set("kept", 1);
            Assert.True(host.Stores.Flush());
            // Without its table each write fails, although the file itself stays in place.
            Command("ALTER TABLE settings RENAME TO away");
            for (var value = 1; value <= 3; value++)
            {
                host.Stores.Plain.Set("value", value);
                host.Stores.Protected.Set("gone", value);
                Assert.False(host.Stores.Flush());
            }

            Assert.True(host.Stores.Fails);
            // This must also clear gone, which is still waiting, so that only save remains once
            // the table is back.
            host.Stores.Protected.DeleteAll();
            Assert.False(host.Stores.Flush());
            host.Stores.Protected.Set("save", "new");
            Command("ALTER TABLE away RENAME TO settings");
            Assert.True(host.Stores.Flush());
            Assert.False(host.Stores.Fails);
        }

        using (var host = Start())
        {
            Assert.Equal((1, 3), (host.Stores.Plain.Get("kept", 0), host.Stores.Plain.Get("value", 0)));
            Assert.Equal(["save"], host.Stores.Protected.Keys);
        }
    }

    [Fact]
    public void Without_room_for_a_copy_everything_is_saved_all_the_same()
    {
        using var host = Start();
        // A folder that is not empty stands where the copy would be written, and a file cannot
        // replace it.
        Directory.CreateDirectory(Path.Combine(_folder, "settings.good.db.new", "in the way"));
        host.Stores.Plain.Set("kept", 1);
        host.Step(0.02);
        Assert.True(host.Stores.Flush());
        Assert.False(host.Stores.Fails);
        // The failed copy gives one journal line, and that line must not claim that values were
        // lost.
        Assert.DoesNotContain("not saved", Assert.Single(host.Journal.Lines).Text);
    }

    private void Command(string text)
    {
        // Without pooling, the file is released on dispose. A pooled connection would keep it
        // open, in the way of the host and of deleting the folder.
        using var file = new SqliteConnection($"Data Source={File1};Pooling=False");
        file.Open();
        using var change = file.CreateCommand();
        change.CommandText = text;
        change.ExecuteNonQuery();
    }

    private Host Start() => new(new HostOptions { DataFolder = _folder });
}
