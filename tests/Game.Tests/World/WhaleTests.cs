/*
 * Checks the gold that the whale brings, its rest at the shore, which of its places counts at a
 * time, and the room it has on its flight. The first three tests play a whole TestGame, so their
 * waits add up and their order matters; two of them take the gift through Take. The flight needs
 * no game: the test sets the time of the film by hand and compares the body with the points that
 * Things gathers from the world.
 */
using Brambleworks.Interaction;
using Tindra.Content.Gallery;
using Tindra.Content.Models;
using Tindra.Content.Places;
using Tindra.Content.Whales;

namespace Tindra.Tests;

public sealed class WhaleTests
{
    /// <summary>A box is due, and one ticket skips the tip.</summary>
    private static readonly Player Rich = Player.WithSixPlaces with
    {
        Pages = ConstantValue.TUTORIAL_END_ID, Quest = 12, Gold = "0",
        Also = static save =>
        {
            save.User.lastGiftGold = 1;
            save.UpdateInventoryData(30008, 1, false);
        },
    };

    private static EnvironmentObjectController Sky => EnvironmentObjectController.Instance;

    private static MoneyDataController Wallet => MoneyDataController.Instance;

    [Fact]
    public void The_gold_is_safe_when_the_box_is_taken_and_soon_in_the_counter()
    {
        // There is no using here, since the variable gets a new game after Kill, which C# forbids
        // for a using variable.
        var game = new TestGame(Rich).Play();
        game.Wait(1);
        var had = Wallet.GetTotalLocalGold();
        Take(game);
        var box = Wallet.giftGold!.GetGoldValue(600);
        // The local total has the whole box at once, and up to a tenth more, while GetTotalGold
        // lags behind. With a box of 1000 the first has grown by 1000 to 1100, the second by less
        // than 500.
        Assert.InRange(Wallet.GetTotalLocalGold(), had + box, had + box * 11 / 10);
        Assert.True(Wallet.GetTotalGold() < had + box / 2);
        Assert.Equal((WhalePlace.Camp, false), (Sky.Whale, Sky.GetMiniWhale()!.Object.Active));

        game.Wait(1.1);
        game = game.Kill();
        game.Play();
        Assert.True(Wallet.GetTotalGold() >= had + box);
        Assert.Equal(MoneyTimeReward.E_RewardState.CoolTime, Wallet.giftGold!.RewardState);
        game.Dispose();
    }

    /// <summary>Whoever is on its back when it is called away must not be left in the air.</summary>
    [Fact]
    public void At_dusk_it_rests_at_the_shore_and_lets_everybody_down_before_it_leaves()
    {
        using var game = new TestGame(Player.WithEverything with { Pieces = 0 }).Play();
        game.Wait(1);
        var resting = game.Host.Stage.Find<RestingWhale>()!;
        var (whale, climb) = (resting.Object.FindBelow("Whale")!, (ActionSpot)resting.targetSpots[0]);
        resting.UpdateDayTime(0.5f);
        game.Wait(4);
        // Four seconds in, the whale is there but its spot is not live yet; that must follow
        // within the next five.
        Assert.Equal((WhalePlace.Shore, true, false), (Sky.Whale, whale.IsLive, climb.Object.IsLive));
        game.Wait(5);
        Assert.True(climb.Object.IsLive);

        var guest = TravelerController.Instance!.GetFirstActor()!;
        guest.Reset();
        guest.Object.Position = climb.Object.Position;
        InteractiveObjectManager.Instance.ArrivedNavGroupActor(guest, 12);
        guest.Resume();
        // At once: on the way there it might sit down on a bench.
        climb.RequestAction(guest);
        game.Until(() => guest.CurUpperAction == UpperBodyAction.Lounge, "a rest on its back", seconds: 20);
        // The height proves that the guest is really up there before the whale is called away.
        Assert.True(guest.Object.Position.Y > climb.Object.Position.Y + 2);

        climb.Get<TreasureFindEventBehavior>()!.ForceMakeMaterialTreasureBox(10005, 1);
        Sky.AppearBigWhale(0);
        game.Until(() => !whale.IsLive, "an empty shore", seconds: 16);
        Assert.False(climb.Object.IsLive);
        // What was found up there stays.
        Assert.NotNull(game.Host.Stage.Find<TreasureElement>());
        // Height counts in this distance, so a guest left hanging above the nearest point fails
        // too.
        Assert.InRange(Vector3.Distance(guest.Object.Position, Walk.Nearest(guest.Object.Position)), 0, 0.3f);
    }

    [Fact]
    public void There_is_one_whale_as_long_as_its_bell_makes_it()
    {
        using var game = new TestGame(Rich).Play();
        game.Wait(1);
        Sky.RestsAtShore = true;
        Assert.Equal(WhalePlace.Shore, Sky.Whale);
        Take(game);
        // The camp goes before the shore, although RestsAtShore is still true. After the visit the
        // shore counts again, and Deep once RestsAtShore is false.
        Assert.Equal(WhalePlace.Camp, Sky.Whale);
        game.Wait(2.5);
        Assert.Equal(Wallet.GetTotalLocalGold(), Wallet.GetTotalGold());

        game.Wait(5.5);
        var whale = Sky.Object.GetBelow<WhaleObject>()!;
        Assert.Equal(0.6037f, whale.Object.LocalScale.X, 0.001f);

        game.Wait(8);
        // By now 16.2 seconds have passed since the tap: 0.2 in Take, then 2.5, 5.5 and 8.
        Assert.Equal((WhalePlace.Shore, false), (Sky.Whale, whale.Object.Active));
        Assert.Equal(Wallet.GetTotalLocalGold(), Wallet.GetTotalGold());
        Sky.RestsAtShore = false;
        Assert.Equal(WhalePlace.Deep, Sky.Whale);
    }

    /// <summary>With all levels of its bell, from the clouds and back into them.</summary>
    [Fact]
    public void At_its_longest_it_touches_nothing()
    {
        using var host = new Host(new HostOptions { Seed = 1, Content = [typeof(BigWhale).Assembly], Clock = new ManualClock(DateTime.UnixEpoch) });
        var things = Things(host.Scenes.Add(PlaceViews.World()));
        var visit = host.Scenes.Add(WhaleViews.Visit(0));
        host.Step(1 / 60.0);
        var (film, body) = (visit.FindBelow("Film")!.Get<FilmPlayer>()!, visit.FindBelow("Body")!);
        for (var time = 0.0; time < BigWhale.Gone; time += 0.1)
        {
            // No step of the host follows, so the check relies on the film posing the body as soon
            // as its time is set.
            film.Time = time;
            for (var along = 0f; along <= 1; along += 0.05f)
            {
                // Its middle there, and how thick it is; a little air belongs to it.
                var (back, belly) = (On(along, 90), On(along, 270));
                var (middle, radius) = ((back + belly) / 2, Vector3.Distance(back, belly) / 2);
                foreach (var thing in things)
                {
                    // Comparing squares saves a root. With a radius of 2 the limit is 1.25 * 4 =
                    // 5, so the distance must be more than about 2.24.
                    Assert.True(Vector3.DistanceSquared(thing, middle) > 1.25f * radius * radius, $"After {time:F1} s it touches what stands at {thing}");
                }
            }
        }

        Vector3 On(float along, float degrees) => Vector3.Transform(Whale.On(along, degrees) * BigWhale.Length / Whale.Length, body.World);
    }

    /// <summary>Whatever stands around its way, in cells of half a unit.</summary>
    private static HashSet<Vector3> Things(SceneObject world)
    {
        var things = new HashSet<Vector3>();
        foreach (var model in world.AllBelow<MeshModel>())
        {
            // Contains heeds upper and lower case; without its first letter the word matches both
            // Lanterns and lanterns.
            if (model.Mesh is not { } mesh || model.Object.Path.Contains("Deep") || model.Object.Path.Contains("anterns") || model.Object.Path.Contains("Flock"))
            {
                continue;
            }

            foreach (ref readonly var vertex in mesh.Vertices.AsSpan())
            {
                var place = Vector3.Transform(vertex.Position, model.Object.World);
                if (place is { X: > -14 and < 26, Z: > 4 and < 34 })
                {
                    // Rounds to the nearest half: 3.3 is doubled to 6.6, rounded to 7 and halved
                    // to 3.5. Vertices of the same cell leave one entry in the set, which keeps
                    // the loops over time and body short.
                    things.Add(new Vector3(MathF.Round(place.X * 2) / 2, MathF.Round(place.Y * 2) / 2, MathF.Round(place.Z * 2) / 2));
                }
            }
        }

        // With an empty set the flight would pass without a single comparison.
        Assert.True(things.Count > 1000);
        return things;
    }

    /// <summary>
    /// The game must be playing already, and 1.2 seconds of it pass in here, which count in the
    /// times of the callers.
    /// </summary>
    private static void Take(TestGame game)
    {
        Wallet.giftGold!.OpenUI();
        game.Wait(1);
        game.Tap("Thank the whale");
        game.Wait(0.2);
    }
}
