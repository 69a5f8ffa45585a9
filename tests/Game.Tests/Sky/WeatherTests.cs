/*
 * Checks the walk of the day, the change of weathers and what hangs on them, such as lamps, night
 * things and constellations. xUnit builds the class anew for each test, so each has its own
 * running game, and the constructor sets a glide of one second and a pause of sixty. Tests shorten
 * the pause to make the day move, or stop it with OnOffUpdateTime when only the weather or a given
 * hour matters. Results are read from WeatherController and from the sky's shader values.
 */
namespace Tindra.Tests;

public sealed class WeatherTests : IDisposable
{
    /// <summary>
    /// Field initializers run before the constructor body, so the game is playing when the
    /// constructor sets the durations.
    /// </summary>
    private readonly TestGame _game = new TestGame().Play();

    /// <summary>The scene's day glides for half of the time.</summary>
    public WeatherTests() => (Weather.changeDuration, Weather.ChangeTimeThreshold) = (1, 60);

    private static WeatherController Weather => WeatherController.Instance;

    private static ShaderValues Sky => Scenery.Current.Sky;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_day_walks_to_the_night_and_back_in_eight_steps()
    {
        // Five seconds of pause and one of glide make six for a step, so looks about six seconds
        // apart meet one step each.
        Weather.ChangeTimeThreshold = 5;
        var hours = new List<float>();
        for (var step = 0; step < 8; step++)
        {
            // In the middle of the pauses: each lasts as long as that, and each step a second.
            _game.Wait(step == 0 ? 3 : 6.05);
            hours.Add(Weather.dayTime);
        }

        // Four quarters lead up to 1 and four back to 0. Rounding takes away the small errors of
        // the glide.
        Assert.Equal([0.25f, 0.5f, 0.75f, 1, 0.75f, 0.5f, 0.25f, 0], hours.Select(hour => MathF.Round(hour, 3)));
    }

    /// <summary>Lamps that wait for the darkest hour would stay dark.</summary>
    [Fact]
    public void A_step_that_a_lesson_stops_stays_there_and_then_goes_on_to_its_end()
    {
        (Weather.changeDuration, Weather.ChangeTimeThreshold) = (4, 5);
        // Past 0.1 the glide is on its way from 0 to 0.25, so the stop falls within a step and not
        // in a pause.
        _game.Until(static () => Weather.dayTime > 0.1f, "the way to the afternoon");
        Weather.OnOffUpdateTime(false);
        var stopped = Weather.dayTime;
        _game.Wait(20);
        Assert.Equal(stopped, Weather.dayTime);
        Weather.OnOffUpdateTime(true);
        // Four seconds are a whole glide, more than what was left of this one, and the pause of
        // five keeps the next step from beginning.
        _game.Wait(4);
        Assert.Equal(0.25f, Weather.dayTime, 0.001f);
    }

    [Fact]
    public void The_next_start_goes_on_where_the_day_was()
    {
        Weather.ChangeTimeThreshold = 30;
        _game.Until(static () => Weather.dayTime == 0.25f, "the afternoon");
        Weather.ChangeTimeThreshold = 60;
        // 45 of the 60 seconds of pause pass before the restart. The 30 after it would not fill a
        // pause alone, so the step to 0.5 is due only if the 45 still count.
        _game.Wait(45);
        using var next = _game.Reopen().Boot();
        Assert.Equal(0.25f, Weather.dayTime, 0.001f);
        (Weather.changeDuration, Weather.ChangeTimeThreshold) = (1, 60);
        next.Wait(30);
        Assert.Equal(0.5f, Weather.dayTime, 0.001f);
    }

    [Fact]
    public void Weathers_glide_and_whoever_changes_his_mind_sees_no_jump()
    {
        // With the day stopped, only the weather can change the light.
        Weather.OnOffUpdateTime(false);
        var sunny = Light();
        Weather.StartChangeWeather(WeatherType.Rain);
        _game.Wait(0.5);
        Assert.Equal(0.5f, Sky.Float("_RainLerpRate"), 0.05f);
        var between = Light();
        Assert.NotEqual(sunny, between);
        // The current weather changes at the end of a glide, not at its start. Turning back to
        // sunny must therefore work although sunny is still current.
        Assert.Equal(WeatherType.Sunny, Weather.CurrentWeartherType);

        // Back again, although it still counts as sunny.
        Weather.StartChangeWeather(WeatherType.Sunny);
        // The way back starts from the mixed light, so right after the turn the color has hardly
        // moved.
        Assert.True(Vector4.Distance(between, Light()) < 0.03f);
        _game.Wait(1.1);
        Assert.Equal(sunny, Light());
        Assert.Equal(0, Sky.Float("_RainLerpRate"));

        static Vector4 Light() => Weather.directionalLight!.Color;
    }

    [Fact]
    public void A_rainbow_may_come_again_while_the_last_one_still_leaves()
    {
        // Each weather gets 0.3 seconds, less than the glide of one, so the first bow is still
        // leaving when the second comes.
        foreach (var next in (ReadOnlySpan<WeatherType>)[WeatherType.Rainbow, WeatherType.Sunny, WeatherType.Rainbow])
        {
            Weather.StartChangeWeather(next);
            _game.Wait(0.3);
        }

        Assert.Equal(2, Bows());
        _game.Wait(1.1);
        Assert.Equal(1, Bows());
        Assert.Equal((0, 1), (Sky.Float("_RainLerpRate"), Sky.Float("_RainbowLerpRate")));

        static int Bows() => Weather.Object.Children.Count(child => child is { Name: "Rainbow", Active: true });
    }

    [Fact]
    public void Lamps_and_what_belongs_to_the_night_wait_for_dusk()
    {
        Weather.OnOffUpdateTime(false);
        var (lamp, firefly) = (new PointLight(), new SceneObject("Firefly"));
        _game.Host.Scenes.Add(new SceneObject("Lamp", lamp, new LightSwitch { targetLights = [lamp] }, new NightSwitch { targetObject = firefly }).Add(firefly));
        _game.Step();
        var seen = new List<(bool, bool)>();
        foreach (var hour in (ReadOnlySpan<float>)[0.54f, 0.66f, 0.89f, 0.9f])
        {
            // Between 0.54 and 0.66 the lamp goes on; the firefly is still hidden at 0.89 and
            // appears at 0.9.
            Weather.UpdateTime(hour);
            seen.Add((lamp.Enabled, firefly.Active));
        }

        Assert.Equal([(false, false), (true, false), (true, false), (true, true)], seen);
    }

    [Fact]
    public void Mixed_gradients_have_the_keys_of_both()
    {
        // Halfway between black to white and plain white: at 0 red is (0 + 1) / 2 = 0.5, at 0.5 it
        // is (0.5 + 1) / 2 = 0.75, and at 1 both are white.
        var mixed = UtilGradient.Lerp(new Gradient((0, "000000"), (1, "FFFFFF")), new Gradient((0.5f, "FFFFFF")), 0.5f);
        Assert.Equal([0, 0.5f, 1], mixed.Colors.Select(key => key.At));
        Assert.Equal([0.5f, 0.75f, 1], mixed.Colors.Select(key => key.Color.R));
    }

    [Fact]
    public void In_the_darkest_hour_one_constellation_follows_another()
    {
        TravelAreaController.Instance.GetTravelElement(1)!.OpenTravel();
        var sky = new SceneObject("Constellations", new A9_Observatory_ZodiacManager { a9Place = TravelAreaController.Instance.GetTravelPlace(1), showMinTime = 2, showMaxTime = 3 });
        sky.Add(new SceneObject("Kettle"), new SceneObject("Spoon"), new SceneObject("Snail"));
        _game.Host.Scenes.Add(sky);
        Weather.ChangeTimeThreshold = 1;
        _game.Until(() => Weather.dayTime == 0.75f, "the evening");
        Assert.Equal(0, Shown());
        _game.Until(() => Weather.dayTime == 1, "the night");
        // Holds the night at its darkest, so that the minute below does not run into the morning.
        Weather.OnOffUpdateTime(false);
        Weather.ForceUpdate();
        var seen = new HashSet<SceneObject>();
        for (var second = 0; second < 60; second++)
        {
            _game.Wait(1);
            // One goes as the next comes: never two at once and never an empty sky at these looks.
            Assert.Equal(1, Shown());
            seen.Add(sky.Children.First(static one => one.Active));
        }

        Assert.Equal(3, seen.Count);
        Weather.OnOffUpdateTime(true);
        _game.Until(() => Weather.dayTime < 1, "the morning");
        // Just longer than showMaxTime, so the last constellation has had its full time and no
        // other may follow.
        _game.Wait(3.1);
        Assert.Equal(0, Shown());

        int Shown() => sky.Children.Count(static one => one.Active);
    }
}
