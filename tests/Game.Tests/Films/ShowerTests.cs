/*
 * Checks the weather that guests and happy times bring. Arrives invites a guest by its number and
 * waits until the arrival is over; the tests then follow the weather through rain and rainbow back
 * to sun, or start heart boosting in the middle of the rain.
 */
namespace Tindra.Tests;

/// <summary>Who brings rain, and what ends it.</summary>
public sealed class ShowerTests : IDisposable
{
    private const int Alrik = 10001, Pluvo = 10005;

    private readonly TestGame _game = new TestGame(Player.WithSixPlaces with { Guests = 3 }) { Frame = 0.1 }.Play();

    private static WeatherType Weather => WeatherController.Instance.CurrentWeartherType;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Pluvo_brings_rain_and_a_rainbow_ends_it()
    {
        // The counter-check: a guest without rain leaves the sun alone, so the rain below is
        // Pluvo's doing and not that of arrivals as such.
        Arrives(Alrik);
        Assert.Equal(WeatherType.Sunny, Weather);
        Arrives(Pluvo);
        Assert.Equal(WeatherType.Rain, Weather);
        // Stops at the first weather that is not rain. Going straight to sun would fail, as the
        // rainbow has to come between.
        _game.Until(static () => Weather != WeatherType.Rain, "the end of the rain", seconds: 400);
        Assert.Equal(WeatherType.Rainbow, Weather);
        _game.Until(static () => Weather != WeatherType.Rainbow, "the end of the rainbow", seconds: 120);
        Assert.Equal(WeatherType.Sunny, Weather);
    }

    [Fact]
    public void The_rainbow_of_a_happy_time_stays_as_long_as_that()
    {
        Arrives(Pluvo);
        // Longer than the rain and its own rainbow.
        MoneyDataController.Instance.HeartBoosting.StartBoosting(340);
        _game.Wait(2);
        Assert.Equal(WeatherType.Rainbow, Weather);
        _game.Wait(330);
        Assert.Equal(WeatherType.Rainbow, Weather);
    }

    private void Arrives(int guest)
    {
        TravelerController.Instance.InviteVipTravler(CSVDataManager.Instance.GetTravelerData(guest)!, bSaveServer: false, isFree: true);
        _game.Wait(7);
    }
}
