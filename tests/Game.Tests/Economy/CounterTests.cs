/*
 * Checks how the money texts follow the wallet frame by frame. The constructor adds 100 gold to
 * the 100 at the start and runs 11 frames, so each test begins with a gold text that stands still
 * at 200. Ruby counters are built inside the tests that need them and get a frame before the first
 * change.
 */
namespace Tindra.Tests;

public sealed class CounterTests : IDisposable
{
    private readonly CampStage _stage = new();
    private readonly MoneyDataController _wallet;

    public CounterTests()
    {
        _wallet = _stage.Wallet;
        _wallet.AddGold(100, true);
        _stage.Frames(11);
    }

    private string Text => _stage.Gold._moneyValue.Text;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void The_text_counts_on_for_ten_frames_and_loses_nothing()
    {
        _wallet.AddGold(100, true);
        // The first of ten steps is taken in the call itself: 200 + 100 / 10.
        Assert.Equal((300, "210"), (_wallet.GetTotalGold(), Text));
        _stage.Frames(2);
        Assert.Equal("230", Text);

        // From where it stands to the new goal.
        _wallet.AddGold(300, true);
        // The step is worked out anew from the shown 230: (600 - 230) / 10 = 37.
        Assert.Equal("267", Text);
        _stage.Frames(9);
        Assert.Equal("600", Text);
        _wallet.UseGold(7, true);
        // A change of 7 is too small for ten whole steps, so the text stands still and the whole
        // difference comes one frame later.
        _stage.Frames(9);
        Assert.Equal("600", Text);
        _stage.Frames();
        Assert.Equal("593", Text);
    }

    [Fact]
    public void What_nobody_sees_is_not_counted()
    {
        _wallet.AddGold(100, true);
        _stage.Gold.Object.Active = false;
        // Switching the counter off finishes a running count at once.
        Assert.Equal("300", Text);
        _wallet.AddGold(50, true);
        Assert.Equal((350, "350"), (_wallet.GetTotalGold(), Text));
    }

    [Theory]
    [InlineData(3, "3", "2")]
    [InlineData(100, "100", "40")]
    [InlineData(-1, "-1", "-1")]
    public void Few_things_are_counted_up_and_spent_at_once(int change, string first, string second)
    {
        var ruby = new RubyDisplay { _moneyValue = new Label() };
        _stage.Host.Scenes.Add(new SceneObject("ruby", ruby, ruby._moneyValue));
        _stage.Frames();
        _wallet.AddFreeRuby(change, true);
        // The call shows the goal; a frame later the text is two steps up from zero, at 40 of 100
        // or 2 of 3. A loss skips the counting.
        Assert.Equal(first, ruby._moneyValue.Text);
        _stage.Frames();
        Assert.Equal(second, ruby._moneyValue.Text);
        _stage.Frames(5);
        Assert.Equal(change.ToString(), ruby._moneyValue.Text);
    }

    [Fact]
    public void What_a_new_place_brings_reaches_the_counter_without_flying()
    {
        var ruby = new RubyDisplay { _moneyValue = new Label() };
        _stage.Host.Scenes.Add(new SceneObject("ruby", ruby, ruby._moneyValue));
        _stage.Frames();
        _wallet.AddFreeRuby(20, false);
        _stage.Frames(6);
        Assert.Equal("0", ruby._moneyValue.Text);
        _wallet.ForceUpdateRealMoney();
        _stage.Frames(6);
        Assert.Equal("20", ruby._moneyValue.Text);
    }
}
