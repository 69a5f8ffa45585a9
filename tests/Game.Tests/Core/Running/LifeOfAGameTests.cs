/*
 * Takes whole games through pausing, closing, restarting and failed starts, and checks what
 * survives. Reopen gives a new game on the same stored data, while RestartGame builds the world
 * anew inside the running one. Managers are reached through static instances, so after a change of
 * game the same expression yields another object; tests keep the old one in a local to compare.
 * Tear brings a start to the point of failure for the tests that need it.
 */
namespace Tindra.Tests;

/// <summary>Minimized, closed, started again, restarted from inside: nothing is lost and nothing is paid twice.</summary>
public sealed class LifeOfAGameTests
{
    [Fact]
    public void While_minimized_the_game_stands_still_and_knows_since_when()
    {
        using var game = new TestGame().Play();
        var (time, left) = (TimeManager.Instance.time, GameTimer.Instance.CurrentTime);
        game.Host.SetPaused(true);
        // Pausing itself must write the time down, since no frame runs between the pause and this
        // check.
        Assert.Equal(left, LocalUserInfo.Instance.User.offlineTreasureTime, 0.1);
        game.Clock.Add(3600);
        game.Host.SetPaused(false);
        game.Step();
        // Two clocks part here: the play time must not jump by the hour away, while GameTimer must
        // include it.
        Assert.Equal(time, TimeManager.Instance.time, 0.05);
        Assert.Equal(left + 3600, GameTimer.Instance.CurrentTime, 0.1);
    }

    [Fact]
    public void A_closed_game_goes_on_where_it_was()
    {
        using var game = new TestGame().Play();
        var save = LocalUserInfo.Instance;
        save.AddInventoryData(10001, 3);
        var left = GameTimer.Instance.CurrentTime;
        using var next = game.Reopen(3600).Play();
        Assert.NotSame(save, LocalUserInfo.Instance);
        Assert.Equal(3, LocalUserInfo.Instance.GetInventoryItem(10001)!.cnt);
        Assert.Equal(save.User.firstLoginTime, LocalUserInfo.Instance.User.firstLoginTime);
        // The hour away counts in full. The further minute leaves room for the boot and the first
        // frames.
        Assert.InRange(GameTimer.Instance.CurrentTime - left, 3600, 3660);
    }

    [Fact]
    public void A_restart_boots_again_with_the_same_player()
    {
        using var game = new TestGame().Play();
        var (save, play) = (LocalUserInfo.Instance, GamePlayManager.Instance);
        var first = save.User.firstLoginTime;
        // A setting of the old world, changed so that the check after the restart can tell a new
        // TouchManager from the old one.
        TouchManager.Instance.isTravelerCanTouch = false;
        Main.Instance.RestartGame();
        Assert.True(UIManager.Instance.startBackground!.Active);

        game.Start();
        // The world is replaced but the save object lives on, so the restart does not depend on
        // reading it from the store again.
        Assert.False(play.Alive());
        Assert.Same(save, LocalUserInfo.Instance);
        Assert.Equal(first, save.User.firstLoginTime);
        Assert.True(TouchManager.Instance.isTravelerCanTouch);
        // The old Game scene must be gone, or it would be listed twice.
        Assert.Equal(["Start", "Game"], game.Host.Scenes.Loaded.Select(scene => scene.Name));
    }

    [Fact]
    public void Nothing_of_a_game_stays_in_memory_after_restarts()
    {
        using var game = new TestGame(Player.WithSixPlaces) { Frame = 0.1 }.Play();
        var past = new List<WeakReference>();
        for (var restart = 0; restart < 3; restart++)
        {
            game.Wait(10);
            // Taken before the next start. The manager stands for its whole world: whatever still
            // refers to it keeps it alive.
            past.Add(Leave());
            game.Start();
            game.Wait(2);
        }

        GC.Collect();
        Assert.DoesNotContain(past, static play => play.IsAlive);

        // A method of its own, so that no local of the test still holds the manager when the
        // collector runs.
        static WeakReference Leave()
        {
            var play = new WeakReference(GamePlayManager.Instance);
            Main.Instance.RestartGame();
            return play;
        }
    }

    /// <summary>A late sign-in restarts the game at any moment of the boot, also before the save was read or while scenes change.</summary>
    [Theory]
    [InlineData("1%")]
    [InlineData("60%")]
    [InlineData("100%")]
    public void A_restart_in_the_middle_of_the_boot_keeps_the_save(string at)
    {
        using var game = new TestGame().Play();
        LocalUserInfo.Instance.AddInventoryData(10001, 3);
        using var next = game.Reopen();
        Tindra.Content.Root.Start(next.Host);
        // For "1%" any percentage will do, which catches the earliest moment; the other cases wait
        // for their own number.
        next.Until(() => next.Text.Contains('%') && (at == "1%" || next.Text.Contains(at)));
        Main.Instance.RestartGame();
        next.Start();
        Assert.Equal(3, LocalUserInfo.Instance.GetInventoryItem(10001)!.cnt);
        Assert.True(LocalUserInfo.Instance.User.firstLoginTime > 0);
    }

    /// <summary>Half a world would stay behind the loading screen at every start, and nobody would know why.</summary>
    [Fact]
    public void A_start_that_fails_says_so()
    {
        using var game = new TestGame(Player.AfterFirstChapter);
        Tear(game);
        // Confirming the failure quits the game. The next start has no torn part and must find the
        // progress untouched.
        game.Tap("All right");
        Assert.True(game.Host.IsQuitting);
        using var next = game.Reopen().Play();
        Assert.Equal(3, TravelAreaController.Instance.LastOpenId);
    }

    /// <summary>The copy is a day old. What was on this computer stays as it was stored, whoever changes something in the half world.</summary>
    [Fact]
    public void A_start_that_fails_offers_the_copy_and_keeps_the_save()
    {
        using var game = new TestGame(Player.AfterFirstChapter).Play();
        // Gives the server its copy before the name changes. "today" is then only in the local
        // save, which tells the two apart later.
        WASServerClient.Instance.UpdateUserInfo(null);
        game.Wait(1);
        LocalUserInfo.Instance.User.nickName = "today";
        LocalUserInfo.Instance.SaveAllData();
        using var next = game.Reopen(24 * 3600);
        Tear(next);
        var stored = Stored(next, "");
        Assert.Contains("today", stored);
        // After a failed start, saving must not reach the store. The text is compared whole, so
        // any write that changes it is noticed.
        LocalUserInfo.Instance.User.nickName = "broken";
        LocalUserInfo.Instance.SaveAllData();
        next.Wait(1);
        Assert.Equal(stored, Stored(next, ""));

        next.Tap("Load the copy");
        next.Until(() => next.TryTap("All right"), "the copy");
        next.Start();
        // The copy is now the save, and the former save lies unchanged under the ".backup" key.
        Assert.DoesNotContain("today", Stored(next, ""));
        Assert.Equal(stored, Stored(next, ".backup"));
        Assert.Equal(3, TravelAreaController.Instance.LastOpenId);
        // The night away is paid all the same.
        Assert.InRange(LocalUserInfo.Instance.User.offlineReward, 24 * 3600, 25 * 3600);

        static string Stored(TestGame game, string copy) => game.Host.Stores.Protected.Get(LocalUserInfo.HEAD_TYPE + LocalUserInfo.USER + copy, "");
    }

    /// <summary>Then the save was not to blame, and a later version finds all of it.</summary>
    [Fact]
    public void A_copy_that_does_not_start_either_gives_the_save_back()
    {
        using var game = new TestGame(Player.AfterFirstChapter).Play();
        WASServerClient.Instance.UpdateUserInfo(null);
        game.Wait(1);
        // Added after the server got its copy, so the three items can only come from the local
        // save.
        LocalUserInfo.Instance.AddInventoryData(10001, 3);
        using var next = game.Reopen();
        Tear(next);
        next.Tap("Load the copy");
        next.Until(() => next.TryTap("All right"), "the copy");
        // The copy has been accepted but has not started yet. Tear then makes its first start fail
        // as well, and that has to bring the former save back.
        using var again = next.Kill();
        Tear(again);
        again.Tap("All right");
        using var last = again.Reopen().Play();
        Assert.Equal(3, LocalUserInfo.Instance.GetInventoryItem(10001)?.cnt);
    }

    [Fact]
    public void Another_shape_of_the_screen_builds_the_world_anew_and_keeps_the_player()
    {
        using var game = new TestGame().Play();
        var (user, play) = (LocalUserInfo.Instance.User, GamePlayManager.Instance);
        // A change of shape in a running game asks first. The world is built again only after the
        // confirmation, which is why the test taps.
        game.Host.Device.Screen = new Vector2(720, 1560);
        game.Wait(1);
        game.Tap(Localization.Instance.GetLocalText("local_common_confirm"));
        game.Start();
        Assert.False(play.Alive());
        Assert.Same(user, LocalUserInfo.Instance.User);
        Assert.Equal(1560, UIManager.Instance.CanvasSize.Y);
    }

    [Fact]
    public void A_new_shape_during_the_boot_needs_no_question()
    {
        using var game = new TestGame();
        // Sets the new shape from the boot's callback. Nothing is tapped here, so a question would
        // hold up the start.
        game.Boot(() => game.Host.Device.Screen = new Vector2(720, 1560));
        game.Start();
        Assert.Equal(1560, UIManager.Instance.CanvasSize.Y);
    }

    /// <summary>Until the player hears that the world cannot be built.</summary>
    private static void Tear(TestGame game)
    {
        Tindra.Content.Root.Start(game.Host);
        var isTorn = false;
        game.Until(() =>
        {
            // The manager appears only in the course of the boot, so this looks for it on each
            // check. The flag keeps a second torn part from being added.
            if (!isTorn && GamePlayManager.CheckInstance)
            {
                isTorn = true;
                GamePlayManager.Instance.AddRegistRoutine(new TornPart());
            }

            return game.TryFind("The lamp will not light") is not null;
        });
        game.Wait(1);
    }

    /// <summary>
    /// Gets through Init and fails in SyncData, when the world is already half built.
    /// </summary>
    private sealed class TornPart : IGameController
    {
        public void Init() { }

        public void SyncData() => throw new KeyNotFoundException("a row is missing");

        public void Release() { }

        public SceneObject GetGameObject() => GamePlayManager.Instance.Object;
    }
}
