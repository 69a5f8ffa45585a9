/*
 * Leads the playlist through the buttons of the music screen and the calls of BGMController, then
 * compares the piece, its position and the text on screen. The steps of the long test build on
 * each other, since what "Previous" does depends on how far the piece has played.
 */
namespace Tindra.Tests;

/// <summary>The playlist as the player uses it.</summary>
public sealed class MusicTests : IDisposable
{
    private readonly TestGame _game = new TestGame().Play();

    private static BGMController Music => SoundManager.Instance.bgmController;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_player_leads_round_the_list_and_back_to_the_beginning_of_a_piece()
    {
        _game.Tap("Music");
        // Longer frames carry the test through minutes of music in fewer steps.
        _game.Frame = 0.1;
        _game.Wait(50);
        Assert.Equal("Someone is home", Music.BGMName);
        Assert.Contains("Someone is home", _game.Text);
        Assert.Contains(BGMPlayerUI._TranslateLength(Music.CurrentBGMDuration), _game.Text);

        // It repeats itself, and never moves on.
        var position = Music.PlayingPosition;
        _game.Wait(Music.CurrentBGMDuration);
        Assert.Equal("Someone is home", Music.BGMName);
        Assert.Equal(position, Music.PlayingPosition, 0.01f);

        // Well into a piece "Previous" returns to its start, and a second after the start it goes
        // to the piece before. Position must therefore be past the beginning here.
        Assert.True(position > 0.1f);
        _game.Tap("Previous");
        Assert.Equal("Someone is home", Music.BGMName);
        _game.Wait(1);
        _game.Tap("Previous");
        Assert.Equal("Lanterns up", Music.BGMName);
        _game.Wait(Music.CurrentBGMDuration / 2);
        Assert.Equal(0.5f, Music.PlayingPosition, 0.01f);
        Assert.Contains("03:1", _game.Text);
        _game.Tap("Previous");
        Assert.Equal(("Lanterns up", true), (Music.BGMName, Music.PlayingPosition < 0.01f));

        Music.OnNext();
        Music.OnNext();
        Assert.Equal("Nothing urgent", Music.BGMName);
        // Nothing has stepped since the two skips, so the pieces left behind must already have
        // given up their looping samples.
        Assert.Single(SoundManager.Instance.samplePivot.Children, static sample => sample.Active && sample.Get<Voice>()!.Loop && sample.Get<Voice>()!.Group?.Name == "BGM");
    }

    /// <summary>
    /// Fractions are cut, not rounded: 59.7 stays 00:59. Minutes run on past the hour.
    /// </summary>
    [Theory]
    [InlineData(0, "00:00")]
    [InlineData(75.4, "01:15")]
    [InlineData(59.7, "00:59")]
    [InlineData(3600, "60:00")]
    public void Times_are_minutes_and_seconds(float seconds, string text) => Assert.Equal(text, BGMPlayerUI._TranslateLength(seconds));
}
