namespace Tindra.Tests;

/// <summary>What one hears while one plays.</summary>
public sealed class HeardTests : IDisposable
{
    private readonly TestGame _game = new TestGame().Play();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Buttons_screens_gains_and_rain_have_their_sounds()
    {
        Assert.Contains("music/someone-is-home", SoundStage.Heard);
        _game.Wait(2);
        _game.Tap("More");
        Assert.Contains("ui/tap", SoundStage.Heard);
        _game.Wait(1);
        _game.Tap("Settings");
        Assert.Contains("ui/open", SoundStage.Heard);

        MessageSender.Instance.MoneyAcquireIconEffect(E_MoneyType.Ruby, 1, default, 1, true, false, false);
        Assert.Contains("gain/ruby", SoundStage.Heard);

        WeatherController.Instance.StartChangeWeather(WeatherType.Rain);
        _game.Wait(4);
        Assert.Contains("place/rain", SoundStage.Heard);
        WeatherController.Instance.StartChangeWeather(WeatherType.Sunny);
        _game.Wait(6);
        Assert.DoesNotContain("place/rain", SoundStage.Heard);
    }

    /// <summary>Sounds of the last run would go on for ever, and the next one would have two pieces at once.</summary>
    [Fact]
    public void A_restart_begins_with_one_piece_of_music()
    {
        Main.Instance.RestartGame();
        _game.Wait(1);
        _game.UntilBooted();
        _game.Wait(2);
        Assert.Single(SoundStage.Heard, static name => name!.StartsWith("music/", StringComparison.Ordinal));
    }
}
