/*
 * Plays eight independent players at once, each through sixty lives cut off by a kill, against a
 * server whose database is now and then set back or lost. A life builds its server and stage anew;
 * only the memory disk and the temporary folder pass from one life to the next. The last life
 * opens whatever mails are left and compares the ruby with the sum of the gifts, so a lost gift
 * and a doubled one both show.
 */
using Tindra.Server;

namespace Tindra.Tests;

/// <summary>Gifts of mails, while the game ends at any moment and the server forgets.</summary>
public sealed class MailKillTests
{
    private const int Players = 8;
    private const int Kills = 60;
    private const int Gifts = 120;

    [Fact]
    public void Every_gift_arrives_once_however_often_the_game_is_killed()
    {
        // The number is the seed, so a player draws the same random choices in every run, and it
        // is also the slot that this player alone writes.
        var missing = new string?[Players];
        Parallel.For(0, Players, number => missing[number] = Play(new Random(number)));
        Assert.All(missing, Assert.Null);
    }

    /// <summary>What is wrong in the end, or nothing.</summary>
    private static string? Play(Random random)
    {
        using var folder = new TempFolder();
        // Mail 7 brings 7 ruby, mail 120 brings 120: the size of the difference hints at which
        // gift went wrong.
        var options = new ServerOptions { Folder = folder.Path, Mails = [.. Enumerable.Range(1, Gifts).Select(id => new MailForAll(id, $"{id}", Tindra.Server.MailReward.Ruby, id))] };
        var (disk, setBack) = (new MemoryDisk(), 0);
        for (var life = 0; ; life++)
        {
            using var server = new GameServer(options);
            using var stage = new ClientStage(disk);
            stage.Join(server);
            var mails = stage.Add(new MailDataController());
            // In this test the ruby is added by this handler, so it has to be listening before the
            // life opens its first mail.
            MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MoneyAcquireIconEffect, message =>
                MoneyDataController.Instance.AddFreeRuby((int)((Message.MoneyAcquireIconEffect)message).value, true));
            Assert.True(stage.Login());
            MoneyDataController.Instance.Init();
            mails.RequesstMailInfo(true);
            stage.Step(5);
            if (life == Kills)
            {
                while (Open() is { } mail)
                {
                    mails.RequesstMailGetReward(mail.mail_idx);
                    stage.Step(5);
                }

                const int all = Gifts * (Gifts + 1) / 2;
                var ruby = MoneyDataController.Instance.GetTotalRuby();
                // A run in which the server was never set back counts as failed too, since it
                // would have tested only the kills.
                return ruby == all && setBack > 0 ? null : $"{ruby} ruby instead of {all}; the server was set back {setBack} times";
            }

            string? earlier = null;
            for (var left = random.Next(1, 4); left > 0 && Open() is { } mail; left--)
            {
                if (random.Next(8) == 0)
                {
                    // Copied before the request goes out, so the copy knows nothing of the mail
                    // that is opened next.
                    earlier = Copy(folder.Path);
                }

                mails.RequesstMailGetReward(mail.mail_idx);
                // With left at 1 the request gets 0 to 5 steps, so the kill can fall before,
                // during or after the answer. The mails before it get the full five.
                stage.Step(left == 1 ? random.Next(6) : 5);
            }

            stage.Host.Kill();
            // Disposed here, ahead of the using, so that the database is closed before its files
            // are deleted. The using disposes it a second time.
            server.Dispose();
            if (earlier is not null)
            {
                // The power went, and with it the server's last answers; or its file was lost.
                setBack++;
                Array.ForEach(Directory.GetFiles(folder.Path, "server.db*"), File.Delete);
                // In two of three cases the older copy comes back; otherwise the next server
                // starts without a database.
                if (random.Next(3) > 0)
                {
                    Array.ForEach(Directory.GetFiles(earlier), file => File.Copy(file, Path.Combine(folder.Path, Path.GetFileName(file))));
                }
            }

            // Reads the list as it is at each call, so an opened mail is passed over; null ends
            // the loops.
            ServerMailInfo? Open() => mails.mailList.FirstOrDefault(static mail => mail.state == 0);
        }
    }

    private static string Copy(string folder)
    {
        // A subfolder keeps the copy out of reach of the delete above, since GetFiles looks only
        // at the folder itself.
        var copy = Directory.CreateDirectory(Path.Combine(folder, Guid.NewGuid().ToString("N"))).FullName;
        Array.ForEach(Directory.GetFiles(folder, "server.db*"), file => File.Copy(file, Path.Combine(copy, Path.GetFileName(file))));
        return copy;
    }
}
