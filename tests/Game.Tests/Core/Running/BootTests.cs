/*
 * Runs the real start of the game and checks what the player gets to see, in good order and when
 * something is wrong. The first test compares the whole log of a boot. The others break one thing,
 * such as a manager or the stored save, and look for the message on the screen. Root.Start begins
 * a boot without waiting for its end, which leaves room to do damage or to watch.
 */
using Tindra.Content;

namespace Tindra.Tests;

public sealed class BootTests
{
    /// <summary>Who needs whom at the start is only an order of frames: places before clouds, balances before prices.</summary>
    [Fact]
    public void The_game_starts_in_its_order()
    {
        using var game = new TestGame();
        // The list is compared in full, so a step that moves to another frame of the Game scene,
        // or a new percentage, fails here.
        Assert.Equal(
            [
                "Loading: BTSLoadingUI opens",
                "Loading: 20%", "Loading: the sky goes", "Loading: 30%", "Loading: 40%",
                "Loading: 52%", "Loading: 55%", "Loading: 60%", "Loading: 70%",
                "Loading: 82%", "Loading: 90%", "Loading: 100%",
                "Game 1: Init, while Start is still active",
                "Game 1: scene Game is active",
                "Game 3: SyncData",
                "Game 6: BTSLoadingUI closes",
            ],
            new BootLog(game).Lines);
    }

    [Fact]
    public void A_step_that_fails_says_so_instead_of_loading_for_ever()
    {
        using var game = new TestGame();
        Root.Start(game.Host);
        // With the save's manager gone, a step of the boot cannot finish, and the message must
        // come within the wait.
        LocalUserInfo.Instance.Object.DestroyNow();
        game.Wait(5);
        Assert.Contains("Something went wrong on the way in. Your save is still there.", game.Text);
    }

    [Fact]
    public void Whoever_starts_the_game_twice_reads_why_there_is_no_second_one()
    {
        using var game = new TestGame();
        // Only the message is shown here; no boot is started. Confirming it ends the host.
        Root.Tell(game.Host, "local_start_twice_title", "local_start_twice_desc");
        game.Wait(1);
        Assert.Contains("Tindra is open already", game.Text);
        game.Tap("All right");
        Assert.True(game.Host.Ended);
        Assert.Empty(game.Troubles);
    }

    [Theory]
    [InlineData("JsonDev3_User.before", "An older copy takes its place")]
    [InlineData("", "The game begins anew")]
    public void A_damaged_save_is_told_once_before_anybody_plays_on(string copy, string told)
    {
        using var first = new TestGame().Play();
        first.Minimize(30);
        using var game = first.Reopen();
        var store = game.Host.Stores.Protected;
        // Spoils the save and its copies except the one named by the test; with an empty name, all
        // of them. ToArray takes the keys first, because the loop writes to the same store.
        foreach (var key in store.Keys.Where(key => key.StartsWith("JsonDev3_User") && key != copy).ToArray())
        {
            store.Set(key, "{\"first_login");
        }

        if (copy.Length == 0)
        {
            // Nor does the server know the player.
            game.Host.Web.Reachable = false;
        }

        Root.Start(game.Host);
        game.Until(() => game.Text.Contains("A torn page"), "the news");
        Assert.Contains(told, game.Text);
        // The news must stay until it is confirmed, so the boot may not run past it in these 20
        // seconds.
        game.Wait(20);
        Assert.Contains(told, game.Text);
        game.Tap("All right");
        game.UntilBooted();
        game.Start();
        // Once confirmed, it must not come up again in the started game.
        Assert.DoesNotContain("A torn page", game.Text);
    }
}
