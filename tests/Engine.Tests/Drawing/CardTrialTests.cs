/*
 * Tests how CardTrial picks a scale from the points drawn and the time they took. The scale is per
 * side, so it follows the square root of the points.
 */
namespace Tindra.Tests;

public sealed class CardTrialTests
{
    [Fact]
    public void A_quick_card_is_asked_for_no_more_than_it_has_shown()
    {
        var trial = new CardTrial();
        Assert.Equal(0, trial.ScaleFor(1600, 900));
        trial.Judge(1600 * 900, 2);
        Assert.Equal(2, trial.ScaleFor(1600, 900));
        // Four times the points it has drawn, not nine times.
        Assert.Equal(0.83f, trial.ScaleFor(3840, 2160), 0.01f);

        // Tried again there.
        trial.Judge(5_760_000, 2);
        // Four times 5,760,000 points over 3840 * 2160 is 2.78, with a root of 1.67.
        Assert.Equal(1.67f, trial.ScaleFor(3840, 2160), 0.01f);
        trial.Judge(5_760_000, 28);
        // Half the points now: 2,880,000 / 8,294,400 has a root of 0.59.
        Assert.Equal(0.59f, trial.ScaleFor(3840, 2160), 0.01f);
    }

    [Fact]
    public void A_slow_card_is_asked_for_nothing_more()
    {
        var trial = new CardTrial();
        trial.Judge(1600 * 900, 12);
        Assert.Equal(0, trial.ScaleFor(800, 450));
    }
}
