/*
 * Plays the first chapter from an untouched game, and its last page from a prepared player. Follow
 * does what the hand shows until a condition holds and returns the time it took, while Until only
 * waits for one. The tests read the result from the game's controllers and from the text on the
 * screen, after short waits that let screens open and close.
 */
namespace Tindra.Tests;

/// <summary>The first chapter, played by somebody who only follows the hand.</summary>
public sealed class FirstChapterTests
{
    private const int LastPage = ConstantValue.TUTORIAL_BASECAMP_ID;

    [Fact]
    public void From_the_first_touch_to_the_first_guest_it_takes_less_than_four_minutes()
    {
        // Begin starts the game without Play, so that the lessons are still ahead.
        using var game = Begin();
        Assert.Equal(WeatherType.Rain, WeatherController.Instance.CurrentWeartherType);
        var time = game.Follow(static () => Learner.IsLearned(1));
        // Only the time spent in Follow is added up; the waits in between are left out.
        time += game.Follow(() => game.Text.Contains("It was you.", StringComparison.Ordinal));
        game.Wait(2);
        Assert.Equal(WeatherType.Sunny, WeatherController.Instance.CurrentWeartherType);

        time += game.Follow(static () => Learner.IsLearned(5));
        Assert.True(TravelAreaController.Instance.IsOpenedTravelArea(3));
        time += game.Follow(static () => TravelerController.Instance.TotalTravelerCount > 0);
        // Four minutes at most. Less than 30 seconds would mean that the chapter was hardly
        // played.
        Assert.InRange(time, 30, 240);

        // The rest of the chapter has to end as well, but no longer counts toward the time.
        game.Follow(static () => Learner.IsLearned(LastPage));
        Assert.Equal(1, BaseCampController.Instance.EnvLevel);
        game.Wait(3);
        Assert.False(UIManager.Instance.IsTutorialOn);
        Assert.Null(game.Host.Pointer.Guard);
        // The first guest leaves hearts, too.
        Assert.NotNull(MoneyDataController.Instance.HeartFactory!.GetProductUnit(2));
        Assert.DoesNotContain(game.Troubles, static line => !line.Contains("announcements"));
    }

    [Fact]
    public void The_first_morning_comes_alone_and_new_things_after_it()
    {
        // One page before the end, so the last lesson and the first morning meet in the same
        // session.
        using var game = new TestGame(Player.AfterFirstChapter with { CampLevel = 0, Pages = LastPage - 1, Mornings = true }).Play();
        game.Follow(static () => Learner.IsLearned(LastPage));
        game.Until(static () => UIManager.Instance.IsActivated(E_UIType.AttendanceUI), "the morning");
        game.Wait(3);
        var menu = UIManager.Instance.menuUI!;
        // The lesson is over and the button is still hidden: the morning has the screen to itself.
        Assert.Equal((false, false), (menu.shopBtnObj!.Active, UIManager.Instance.IsTutorialOn));
        // Nothing floats over the blurred world.
        Assert.DoesNotContain(menu._menuComponents, static part => part.MenuComponentType == MenuUI.E_MenuComponent.WorldPosition && part.Object.IsLive);
        UIManager.Instance.Close(E_UIType.AttendanceUI);
        // The button must not come at once after closing: it is still hidden at 0.7 s and there by
        // 4.7 s.
        game.Wait(0.7);
        Assert.False(menu.shopBtnObj.Active);
        game.Wait(4);
        Assert.True(menu.shopBtnObj.Active);
    }

    [Fact]
    public void Options_open_at_any_time_and_the_lesson_goes_on()
    {
        using var game = new TestGame(Player.AfterFirstChapter with { CampLevel = 0, Pages = LastPage - 1 }).Play();
        var screens = UIManager.Instance;
        game.Until(static () => UIManager.Instance.tutorialUI?.Meant is not null, "the hand");
        game.Tap("Settings");
        game.Wait(5);
        // While the options cover the lesson the hand must mean nothing, or it would point through
        // them.
        Assert.Equal((true, null), (screens.IsActivated(E_UIType.OptionUI), screens.tutorialUI!.Meant));
        game.Tap(screens.GetUI<OptionUI>(E_UIType.OptionUI)!.bgmButton.Parent!);
        Assert.Equal(0, SoundManager.Instance.volumeController.BGMVolume);
        game.Host.Pointer.PressBack();
        game.Wait(1);
        // Back closes the options and must not go on to raise a question of its own.
        Assert.Equal((false, false), (screens.IsActivated(E_UIType.OptionUI), screens.IsActivated(E_UIType.CommonPopUpUI)));

        // A question, and then its answer over the main screen.
        game.Tap("Settings");
        game.Wait(1);
        game.Tap("Save a copy");
        game.Wait(1);
        // The first tap answers the question, the second one closes the answer that follows it.
        game.Tap("All right");
        game.Wait(1);
        game.Tap("All right");
        game.Wait(3);
        Assert.False(screens.IsOpen(E_UIType.CommonPopUpUI));

        // The sky is not what is meant.
        var hand = screens.tutorialUI.GetActiveGuideHand(is3D: false)!.handRectTr.Object;
        // The hand hangs straight until somebody taps beside the target; then it has to be tilted
        // a tenth of a second later.
        Assert.Equal(Vector3.Zero, hand.LocalEuler);
        game.Tap(360, 900);
        game.Wait(0.1);
        Assert.NotEqual(Vector3.Zero, hand.LocalEuler);
        // After all these detours the lesson can still be finished by following the hand.
        game.Follow(static () => Learner.IsLearned(LastPage));
    }

    [Theory]
    [MemberData(nameof(Disturbance.All), MemberType = typeof(Disturbance))]
    public void Nobody_gets_stuck(string disturbance) => Disturbance.Learn(null, disturbance, LastPage);

    private static TestGame Begin()
    {
        var game = new TestGame().Boot();
        game.Start();
        return game;
    }
}
