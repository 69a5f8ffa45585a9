/*
 * Plays lessons in a whole game and checks that touches do not stay taken away without a hand to
 * follow. Before builds a save in which one page is due, and the theory plays that page from four
 * starting points while a LockWatch measures the longest wait. The other two tests use a page that
 * points at nothing and a game that quits while a lesson is on. The game's managers are reached
 * through their static instances, so each game must be playing before they are asked for anything.
 */
using Stillwater.Tutorial;

namespace Tindra.Tests;

/// <summary>A lesson takes touches away. Whoever sees no hand meanwhile takes the game for dead.</summary>
public sealed class LockTests
{
    private const int Tibor = 5001, Carpenter = 1, Gatekeeper = 2, LittleStraw = 12;

    /// <summary>Lessons begin with the game, or over whatever is open when a quest or a result closes.</summary>
    [Theory]
    [InlineData(11, 8)]
    [InlineData(26, 11)]
    [InlineData(12, 11)]
    [InlineData(13, 12)]
    [InlineData(14, 13)]
    [InlineData(15, 14)]
    [InlineData(16, 15)]
    [InlineData(19, 16)]
    [InlineData(20, 19)]
    [InlineData(21, 20)]
    [InlineData(22, 21)]
    [InlineData(23, 22)]
    [InlineData(24, 23)]
    [InlineData(25, 24)]
    public void Wherever_a_lesson_begins_its_hand_is_there_at_once(int page, int known)
    {
        // The window changes with each start: 720 by 1280 for the title and Island, 1600 by 900
        // for BaseCamp and Favorite.
        var isWide = false;
        foreach (var start in (string[])["the title", "BaseCamp", "Island", "Favorite"])
        {
            // From the title the page is due as soon as the game plays. The other starts get a
            // save in which the lessons up to TUTORIAL_DECO_END are known, so that the tap on the
            // start is not met by a lesson.
            using var game = new TestGame(Before(page, start == "the title" ? known : ConstantValue.TUTORIAL_DECO_END)) { Frame = 1 / 30.0 };
            game.Host.Resize(isWide ? 1600 : 720, isWide ? 900 : 1280);
            isWide = !isWide;
            var watch = new LockWatch(game);
            game.Play();
            if (start != "the title")
            {
                game.Wait(3);
                game.Tap(start);
                game.Wait(3);
                // The page is forgotten only now, with the start already open. As && binds before
                // ||, later pages go too only when the page is above 13: page 14 with 13 known
                // drops everything above 13, while page 12 with 11 known drops only 12.
                LocalUserInfo.Instance.Tutorial.ClearTutorials.RemoveAll(one => one == page || one > known && page > 13);
                UIManager.Instance.CheckTutorial();
                if (start == "Island")
                {
                    // Only lessons about the island begin there.
                    game.Wait(3);
                    new SensiblePlayer(game) { IsTaught = true }.GoHome();
                }
            }

            if (page == 26)
            {
                // The whale comes when the server has told the time.
                game.Wait(3);
                UIManager.Instance.CheckTutorial();
            }

            // The watch runs on for three seconds after the page is learned, so a lock left behind
            // by its end is measured too.
            game.Follow(() => Learner.IsLearned(page), 60);
            game.Wait(3);
            Assert.True(watch.Longest <= 3, $"From {start}: {watch.Longest:F1} s, {watch.Where}");
        }
    }

    /// <summary>Whatever goes wrong on a page: who finds no hand can play on.</summary>
    [Fact]
    public void A_lesson_that_leads_nowhere_takes_no_touches_away()
    {
        using var stage = new LessonStage(Player.WithFullBag);
        stage.Begin([new TutorialWayAction { signs = [new ControlSign(E_UIType.MenuUI, "Tag_Nowhere")] }]);
        stage.Game.Wait(1);
        // One second after the page began the touch is still refused, three seconds later it must
        // get through. A lock that was never there would fail here, one that stays would fail
        // below.
        Assert.False(stage.Game.TryTap("Shop"));
        stage.Game.Wait(3);
        stage.Game.Tap("Shop");
        stage.Game.Wait(5);
        Assert.True(UIManager.Instance.IsActivated(E_UIType.ShopUI));
    }

    private static Player Before(int page, int known) => Player.WithIsland with
    {
        Gold = "0",
        Things = 0,
        Happiness = page is 11 or 12 ? 0 : 2,
        Quest = page == 26 ? 4 : 25,
        Pages = known,
        Also = save =>
        {
            // Pages 14 to 25 find Tibor already among the saved travelers.
            if (page is >= 14 and < 26)
            {
                save.SaveLocalTravelerData(Tibor, CSVDataManager.Instance.GetTravelerData(Tibor)!);
            }

            if (page == 15)
            {
                save.UpdateInventoryData(ConstantValue.TUTORIAL_ACCESSORY_ID, 1, false);
            }

            // The whale's box has had its time.
            save.User.lastGiftGold = 1;
            // Pages 21 to 25 start with two decorations standing in the world. Adding one to the
            // inventory gives the idx by which it is then placed, so the inner call has to come
            // first.
            if (page is > 20 and < 26)
            {
                save.DecoObjectInventory.level = 1;
                save.UpdateDecoObjectInfo(save.AddDecoObjectInventory(Gatekeeper).idx, new Vector3(-37, 5, 18), 0, true);
                save.UpdateDecoObjectInfo(save.AddDecoObjectInventory(Carpenter).idx, new Vector3(-30.4f, 5, 18.7f), 0, true);
            }

            // This one is added but not placed, so page 24 has something left in the inventory.
            if (page == 24)
            {
                save.AddDecoObjectInventory(LittleStraw);
            }
        },
    };

    [Fact]
    public void The_game_can_be_closed_in_the_middle_of_a_lesson()
    {
        using var game = new TestGame(Player.WithoutLessons).Play();
        // Quitting before the lesson is on would prove nothing, so the test waits for it. The step
        // after Quit then lets the end of the game run before its troubles are read.
        game.Until(static () => UIManager.Instance.IsTutorialOn, "the lesson");
        game.Host.Quit();
        game.Step();
        Assert.DoesNotContain(game.Troubles, static line => line.StartsWith("Error", StringComparison.Ordinal));
    }
}
