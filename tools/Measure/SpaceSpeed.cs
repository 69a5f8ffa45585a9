/*
 * Measures way finding, contacts and the game server, each through Timing's median. The three
 * kinds of ground and the crowd run one after another on a single host, and Way replaces the
 * ground each time. Server needs no host and works in a temporary folder of its own.
 */
using Tindra.Server;

namespace Tindra.Measure;

/// <summary>Ways across the ground, contacts of a crowd, and what the game server takes from a frame.</summary>
internal static class SpaceSpeed
{
    private const int Side = 200;

    public static void Print()
    {
        using var host = new Host(new HostOptions { Seed = 1 });
        Way(host, "open ground", static (_, _) => 0);
        // Null is where nobody can walk: the strip between x 90 and 110 is closed below z 190,
        // which leaves the crossing at the far end.
        Way(host, "a river with one bridge", static (x, z) => x is > 90 and < 110 && z < 190 ? null : 0);
        // Walls two wide stand at x 20, 60, 100, 140 and 180. Their gaps alternate, from z 180 up
        // at x 20 and up to z 20 at x 60, so a way has to wind from end to end.
        Way(host, "a maze of ten walls", static (x, z) => (int)(x / 20) % 2 == 1 && x % 20 < 2 && ((int)(x / 40) % 2 == 0 ? z < 180 : z > 20) ? null : 0);
        Crowd(host);
        Server();
    }

    private static void Way(Host host, string ground, Func<float, float, float?> height)
    {
        host.Walk.Replace(WalkData.From(default, new Vector2(Side), 1, height));
        // The figure covers the request together with the step that follows it.
        Timing.Print($"A way across {Side} x {Side} points, {ground}", 1, Timing.Median(100, () =>
        {
            host.Walk.Find(new Vector3(1, 0, 1), new Vector3(Side - 1, 0, 100), static _ => { });
            host.Step(0.01);
        }));
    }

    private static void Crowd(Host host)
    {
        var walkers = new SceneObject[30];
        for (var i = 0; i < 330; i++)
        {
            // Twenty in a row, 2 apart: number 45 stands at x 10, z 4. The first 30 are the
            // walkers, and 50 of the 300 boxes are triggers.
            var one = new SceneObject("", i < 30 ? new CapsuleCollider() : new BoxCollider { IsTrigger = i % 6 == 0 }) { LocalPosition = new Vector3(i % 20 * 2, 0, i / 20 * 2) };
            host.Scenes.Add(one);
            if (i < 30)
            {
                walkers[i] = one;
            }
        }

        var moved = 0f;
        Timing.Print("Contacts of 30 walkers among 300 things", Timing.Median(200, () =>
        {
            moved += 0.01f;
            // Over 200 rounds moved grows to 2, where the sine is still positive, so the walkers
            // are pushed one way, about 7 in all, and meet new neighbors.
            foreach (var walker in walkers)
            {
                walker.LocalPosition += new Vector3(0, 0, MathF.Sin(moved) * 0.05f);
            }

            host.Step(0.01);
        }));
    }

    private static void Server()
    {
        var folder = Directory.CreateTempSubdirectory("tindra").FullName;
        using (var server = new GameServer(new ServerOptions { Folder = folder }))
        {
            // A login without an account yields the guid and session that the later requests must
            // carry.
            var login = Json.Parse(server.Handle("login", "{}"));
            var envelope = $"\"guid\":\"{login["account"]["guid"].Text()}\",\"session_id\":\"{login["session_id"].Text()}\"";
            var round = 0;
            // The growing round number makes each save differ from the one before.
            Timing.Print("The server takes a save of 200 KB", Timing.Median(50, () =>
                server.Handle("user/update", $$"""{{{envelope}},"udata":"{\"User\":{\"first_login\":1},\"x\":\"{{round++}}{{new string('x', 200_000)}}\"}"}""")));
            // Has to follow the saves, so that the account has a large one when it logs in.
            Timing.Print("A login with it", Timing.Median(50, () => server.Handle("login", $"{{{envelope}}}")));
        }

        Directory.Delete(folder, true);
    }
}
