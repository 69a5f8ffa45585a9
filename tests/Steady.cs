namespace Tindra.Tests;

/// <summary>What play that goes on as before takes from memory.</summary>
internal static class Steady
{
    /// <summary>Code that runs for the first time, or is compiled anew meanwhile, may cost something once. What is lost in every frame comes back in every round.</summary>
    public static void AllocatesNothing(Action play)
    {
        var least = long.MaxValue;
        for (var round = 0; round < 4 && least != 0; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            play();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        Assert.Equal(0, least);
    }
}
