/*
 * Checks how DefsFunc writes a time span into a label, with its largest unit alone or with the two
 * largest.
 */
namespace Tindra.Tests;

public sealed class RemainingTimeTests
{
    /// <summary>
    /// The second unit is shown even when it is zero, and what is smaller is dropped: 3 hours and 9
    /// seconds give "3 hour 0 min". Seconds have no smaller unit, so they stand alone.
    /// </summary>
    [Theory]
    [InlineData(2, 3, 0, 0, "2 day", "2 day 3 hour")]
    [InlineData(0, 3, 0, 9, "3 hour", "3 hour 0 min")]
    [InlineData(0, 0, 5, 0, "5 min", "5 min 0 sec")]
    [InlineData(0, 0, 0, 45, "45 sec", "45 sec")]
    [InlineData(0, 0, 0, 0, "0 sec", "0 sec")]
    public void Shows_the_largest_units(int days, int hours, int minutes, int seconds, string one, string two)
    {
        using var stage = new EmptyStage();
        var texts = stage.Add(new Localization()).languageMap;
        // Only the text with one unit is put into this frame.
        texts["local_event_remain_time"] = "Left: {0}";
        foreach (var unit in (string[])["day", "hour", "min", "sec"])
        {
            texts["local_time_" + unit] = "{0} " + unit;
        }

        var label = new Label();
        _ = new SceneObject("text", label);
        DefsFunc.SetRemainTimeTxt(label, new TimeSpan(days, hours, minutes, seconds));
        Assert.Equal("Left: " + one, label.Text);
        DefsFunc.SetRemainTwoTimeTxt(label, new TimeSpan(days, hours, minutes, seconds));
        Assert.Equal(two, label.Text);
    }
}
