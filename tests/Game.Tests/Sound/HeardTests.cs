/*
 * Runs the whole game and listens to what its taps, gains, weather and restarts set off. Most
 * checks read SoundStage.Heard, the clip names of active samples with a volume above zero. Where
 * pitch, loudness or number matters, the voices under samplePivot are read directly. Sounds come
 * and go with game time, so the waits between act and check are part of each test.
 */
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
        // No step lies between the message and this check, so the sound has to begin within the
        // call. The same holds for the taps above.
        Assert.Contains("gain/ruby", SoundStage.Heard);

        WeatherController.Instance.StartChangeWeather(WeatherType.Rain);
        _game.Wait(4);
        Assert.Contains("place/rain", SoundStage.Heard);
        WeatherController.Instance.StartChangeWeather(WeatherType.Sunny);
        _game.Wait(6);
        Assert.DoesNotContain("place/rain", SoundStage.Heard);
    }

    /// <summary>Ten melodies a second are none.</summary>
    [Fact]
    public void A_held_price_climbs_a_scale_and_plays_its_melody_at_the_end()
    {
        // This second game stands beside _game, so steps and pointer moves must go to the local
        // one.
        using var game = new TestGame(Player.WithFullBag).Play();
        MoneyDataController.Instance.AddGold(BigInteger.Pow(10, 12), bImmediateUpdate: true);
        game.Wait(2);
        var (pitches, melodies) = (new List<float>(), 0);
        var middle = game.Find(nameof(UpgradeButton_Press)).Rect!.Middle;
        game.Host.Pointer.Move(middle.X, middle.Y);
        // One step with the pointer in place comes before the press.
        game.Step();
        game.Host.Pointer.Press();
        // While the finger is down there are at least five raises and no melody. The sorted
        // pitches must equal the heard ones, so a pitch may stay the same but never fall.
        Listen(90);
        Assert.Equal(0, melodies);
        Assert.True(pitches.Count >= 5);
        Assert.Equal(pitches.Order(), pitches);
        game.Host.Pointer.Release();
        Listen(60);
        Assert.Equal(1, melodies);

        void Listen(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                // The difference of two snapshots gives the voices that began in this step. It
                // goes by clip and pitch: a second raise at a pitch that still sounds would not be
                // noticed.
                var before = Playing();
                game.Step();
                foreach (var voice in Playing().Except(before))
                {
                    melodies += voice.Clip == "gain/level-up" ? 1 : 0;
                    if (voice.Clip == "gain/raise")
                    {
                        pitches.Add(voice.Pitch);
                    }
                }
            }
        }

        // The array matters, as a lazy query would be read only after the step and find nothing
        // new.
        static (string? Clip, float Pitch)[] Playing() =>
            [.. SoundManager.Instance.samplePivot.Children.Where(static sample => sample.Active).Select(static sample => sample.Get<Voice>()!).Select(static voice => (voice.Clip?.Name, voice.Pitch))];
    }

    [Fact]
    public void Two_of_a_kind_are_as_loud_as_each_is_near()
    {
        // Each copy of the stove brings an event of its own. With a shared one the volume ratio
        // set for the far stove would reach the near one too.
        var (near, far) = (Stove(), Stove());
        Assert.NotSame(near, far);
        SoundManager.Instance.PlayEvent(near);
        SoundManager.Instance.PlayEvent(far)!.UpdateVolumeRatio(0.1f);
        _game.Wait(2);
        // The near one plays at 0.8 and the far one at a tenth of it, 0.08. Sorting makes the
        // order of the samples irrelevant.
        Assert.Equal([0.08f, 0.8f], SoundManager.Instance.samplePivot.Children.Where(static sample => sample.Active).Select(static sample => sample.Get<Voice>()!)
            .Where(static voice => voice.Clip?.Name == "piece/stove").Select(static voice => MathF.Round(voice.Volume, 2)).Order());

        var cups = Enumerable.Range(1, 2).Select(static traveler => Assets.Load<Brambleworks.Sound.AudioEvent>($"Prefabs/Sound/Cup_{traveler}")).ToArray();
        Assert.True(cups[0] is not null && cups[1] is not null && cups[0] != cups[1]);

        static Brambleworks.Sound.AudioEvent Stove() => Assets.Load<SceneObject>("Prefabs/Deco/Deco_21_Stove")!.Copy().Get<AmbientSoundArea>()!.commonEvents[0];
    }

    /// <summary>Sounds of the last run would go on for ever, and the next one would have two pieces at once.</summary>
    [Fact]
    public void A_restart_begins_with_one_piece_of_music()
    {
        Main.Instance.RestartGame();
        _game.Wait(1);
        _game.UntilBooted();
        _game.Wait(2);
        // Silence fails here as well as a second piece.
        Assert.Single(SoundStage.Heard, static name => name!.StartsWith("music/", StringComparison.Ordinal));
    }
}
