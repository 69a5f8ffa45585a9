namespace Tindra.Tests;

/// <summary>The first chapter, played by somebody who only follows the hand.</summary>
public sealed class FirstChapterTests
{
    private const int LastPage = ConstantValue.TUTORIAL_BASECAMP_ID;

    [Fact]
    public void From_the_first_touch_to_the_first_guest_it_takes_less_than_four_minutes()
    {
        using var game = Begin();
        Assert.Equal(WeatherType.Rain, WeatherController.Instance.CurrentWeartherType);
        var time = game.Follow(static () => Learner.IsLearned(1));
        time += game.Follow(() => game.Text.Contains("It was you.", StringComparison.Ordinal));
        game.Wait(2);
        Assert.Equal(WeatherType.Sunny, WeatherController.Instance.CurrentWeartherType);

        time += game.Follow(static () => Learner.IsLearned(5));
        Assert.True(TravelAreaController.Instance.IsOpenedTravelArea(3));
        time += game.Follow(static () => TravelerController.Instance.TotalTravelerCount > 0);
        Assert.InRange(time, 30, 240);

        game.Follow(static () => Learner.IsLearned(LastPage));
        Assert.Equal(1, BaseCampController.Instance.EnvLevel);
        game.Wait(3);
        Assert.False(UIManager.Instance.IsTutorialOn);
        Assert.Null(game.Host.Pointer.Guard);
        Assert.DoesNotContain(game.Troubles, static line => !line.Contains("announcements"));
    }

    /// <summary>At every new thing that the hand points at, something happens first. The chapter ends all the same.</summary>
    [Theory]
    [InlineData("quit")]
    [InlineData("power cut")]
    [InlineData("wait")]
    [InlineData("Escape")]
    [InlineData("everything else")]
    [InlineData("spend all")]
    [InlineData("resize")]
    public void Nobody_gets_stuck(string disturbance)
    {
        var game = Begin();
        try
        {
            var disturbed = new HashSet<string>();
            for (var steps = 0; !Learner.IsLearned(LastPage); steps++)
            {
                Assert.True(steps < 1200, $"{game.Text}\n{string.Join('\n', game.Troubles)}");
                if (UIManager.Instance.tutorialUI is { Meant: not null } lesson && disturbed.Add($"{lesson.GetCurrrentTutorialId()} {string.Join(' ', UIManager.Instance.GetAllActivatedUI().Select(static screen => screen.uiType))}"))
                {
                    game = Disturb(game, disturbance);
                }
                else
                {
                    game.TouchWhatIsMeant();
                }

                game.Wait(0.5);
            }

            Assert.DoesNotContain(game.Troubles, static line => !line.Contains("announcements"));
        }
        finally
        {
            game.Dispose();
        }
    }

    private static TestGame Begin()
    {
        var game = new TestGame().Boot();
        game.Start();
        return game;
    }

    private static TestGame Disturb(TestGame game, string how)
    {
        switch (how)
        {
            case "quit":
                return Again(game.Reopen(60));
            case "power cut":
                return Again(game.Kill());
            case "wait":
                game.Wait(30);
                break;
            case "Escape":
                game.Host.Pointer.PressBack();
                game.Wait(1);
                // Leave the game? No.
                game.Host.Pointer.PressBack();
                game.Wait(1);
                break;
            case "everything else":
                for (var y = 40; y < 1280; y += 120)
                {
                    for (var x = 40; x < 720; x += 80)
                    {
                        game.Tap(x, y);
                    }
                }

                break;
            case "spend all":
                var wallet = MoneyDataController.Instance;
                wallet.UseGold(wallet.GetTotalLocalGold(), true);
                wallet.UseHeart(wallet.GetTotalLocalHeart(), true);
                break;
            case "resize":
                game.Host.Resize(game.Host.Device.View.X < 1000 ? 2275 : 720, 1280);
                game.Wait(1);
                break;
        }

        return game;
    }

    private static TestGame Again(TestGame game)
    {
        game.Boot();
        game.Start();
        return game;
    }
}
