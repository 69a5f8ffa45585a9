/*
 * Compares the easing functions with values worked out beforehand, looked up by type or called
 * directly. The calls take a start, an end and the elapsed part of the way. Beyond the curves
 * themselves, the tests fix what happens at and past the ends, where the families differ.
 */
using Brambleworks;

namespace Tindra.Tests;

public sealed class EaseTests
{
    // At a quarter and at four fifths of the way, worked out with the equations as they are usually written.
    [Theory]
    [InlineData(EaseType.easeInQuad, 0.0625f, 0.64f)]
    [InlineData(EaseType.easeOutQuad, 0.4375f, 0.96f)]
    [InlineData(EaseType.easeInOutQuad, 0.125f, 0.92f)]
    [InlineData(EaseType.easeInCubic, 0.01562f, 0.512f)]
    [InlineData(EaseType.easeOutCubic, 0.57812f, 0.992f)]
    [InlineData(EaseType.easeInOutCubic, 0.0625f, 0.968f)]
    [InlineData(EaseType.easeInQuart, 0.00391f, 0.4096f)]
    [InlineData(EaseType.easeOutQuart, 0.68359f, 0.9984f)]
    [InlineData(EaseType.easeInOutQuart, 0.03125f, 0.9872f)]
    [InlineData(EaseType.easeInQuint, 0.00098f, 0.32768f)]
    [InlineData(EaseType.easeOutQuint, 0.7627f, 0.99968f)]
    [InlineData(EaseType.easeInOutQuint, 0.01562f, 0.99488f)]
    [InlineData(EaseType.easeInSine, 0.07612f, 0.69098f)]
    [InlineData(EaseType.easeOutSine, 0.38268f, 0.95106f)]
    [InlineData(EaseType.easeInOutSine, 0.14645f, 0.90451f)]
    [InlineData(EaseType.easeInExpo, 0.00552f, 0.25f)]
    [InlineData(EaseType.easeOutExpo, 0.82322f, 0.99609f)]
    [InlineData(EaseType.easeInOutExpo, 0.01562f, 0.99219f)]
    [InlineData(EaseType.easeInCirc, 0.03175f, 0.4f)]
    [InlineData(EaseType.easeOutCirc, 0.66144f, 0.9798f)]
    [InlineData(EaseType.easeInOutCirc, 0.06699f, 0.95826f)]
    [InlineData(EaseType.easeInBack, -0.06414f, 0.2942f)]
    [InlineData(EaseType.easeOutBack, 0.81741f, 1.04645f)]
    [InlineData(EaseType.easeInOutBack, -0.09968f, 1.09256f)]
    [InlineData(EaseType.easeInElastic, -0.00552f, -0.125f)]
    [InlineData(EaseType.easeOutElastic, 0.91161f, 1.00195f)]
    [InlineData(EaseType.easeInOutElastic, -0.00781f, 0.99219f)]
    [InlineData(EaseType.Linear, 0.25f, 0.8f)]
    public void Follows_its_curve(EaseType type, float early, float late)
    {
        var ease = EaseFunctions.GetEasingFunction(type);
        // The range from 10 to 14 shows that start and distance are both used: easeInQuad at a
        // quarter gives 10 + 4 * 0.0625 = 10.25. The back and elastic ways may leave the range, so
        // a negative expected value lies below 10.
        Assert.Equal(10 + 4 * early, ease(10, 14, 0.25f), 1e-3f);
        Assert.Equal(10 + 4 * late, ease(10, 14, 0.8f), 1e-3f);
    }

    [Fact]
    public void Only_the_linear_way_stops_at_its_ends()
    {
        // At one and a half times the way, Linear stays at 14, while easeInQuad runs on to 1.5 *
        // 1.5 = 2.25 times the distance, which is 19. Callers who need the exact end must limit
        // the time themselves.
        Assert.Equal(14, EaseFunctions.GetEasingFunction(EaseType.Linear)(10, 14, 1.5f));
        Assert.Equal(10 + 2.25f * 4, EaseFunctions.easeInQuad(10, 14, 1.5f));
        // A type that is not in the enumeration still gets a function that arrives at the end, and
        // no exception.
        Assert.Equal(14, EaseFunctions.GetEasingFunction((EaseType)99)(10, 14, 1));
    }

    [Fact]
    public void Exponential_ways_miss_their_ends_by_a_thousandth_and_elastic_ones_meet_them()
    {
        // 2 to the power of -10 is 1/1024, so the curve starts that far above 0 and its
        // counterpart ends that far below 1.
        Assert.Equal(1 / 1024f, EaseFunctions.easeInExpo(0, 1, 0), 1e-6f);
        Assert.Equal(1 - 1 / 1024f, EaseFunctions.easeOutExpo(0, 1, 1), 1e-6f);
        // Compared without a tolerance: the elastic ways must give back the very start and end.
        Assert.Equal(0.1f, EaseFunctions.easeInElastic(0.1f, 0.7f, 0));
        Assert.Equal(0.7f, EaseFunctions.easeOutElastic(0.1f, 0.7f, 1));
    }

    /// <summary>
    /// The four times fall into the four arcs of the bounce, one in each. At 0.2 the first arc
    /// gives 7.5625 * 0.04 = 0.3025.
    /// </summary>
    [Theory]
    [InlineData(0.2f, 0.3025f)]
    [InlineData(0.5f, 0.76562f)]
    [InlineData(0.8f, 0.94f)]
    [InlineData(0.95f, 0.98453f)]
    public void Bounces(float time, float way)
    {
        Assert.Equal(way, EaseFunctions.easeOutBounce(0, 1, time), 1e-4f);
        // The inward bounce is the outward one mirrored in time and way, so at 0.8 it must give 1
        // - 0.3025 = 0.6975.
        Assert.Equal(1 - way, EaseFunctions.easeInBounce(0, 1, 1 - time), 1e-4f);
    }
}
