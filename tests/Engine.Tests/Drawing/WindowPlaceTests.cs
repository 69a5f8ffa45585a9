/*
 * Checks with two monitors side by side where a first window goes and whether a remembered place
 * is still usable.
 */
namespace Tindra.Tests;

public sealed class WindowPlaceTests
{
    private static readonly WindowPlace Screen = new(0, 0, 1920, 1080), Second = new(1920, 100, 1280, 1024);

    [Fact]
    public void A_first_window_leaves_a_sixth_of_the_monitor_free()
    {
        // A sixth of 1920 is 320, which leaves a width of 1600 and 160 on either side.
        Assert.Equal(new WindowPlace(160, 90, 1600, 900), WindowPlace.FirstOn(Screen));
        Assert.Equal(new WindowPlace(90, 160, 900, 1600), WindowPlace.FirstOn(new WindowPlace(0, 0, 1080, 1920)));
    }

    [Theory]
    [InlineData("2000 200 700 900 0", false, true)]
    [InlineData("-300 100 1200 900 1", true, false)]
    [InlineData("-900 100 1200 900 0", false, false)]
    [InlineData("100 1060 800 600 0", false, false)]
    public void What_is_remembered_counts_while_it_can_be_reached(string text, bool first, bool second)
    {
        // A mere overlap is not enough: from -900 a width of 1200 still shows 300 pixels, yet fits
        // neither monitor.
        var place = WindowPlace.Read(text)!.Value;
        Assert.Equal(text, place.ToString());
        Assert.Equal((first, second), (place.FitsOn(Screen), place.FitsOn(Second)));
    }
}
