namespace Tindra.Tests;

/// <summary>A test of minutes. It runs when the environment says TINDRA_LONG_TESTS=1.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class LongFactAttribute : FactAttribute
{
    public LongFactAttribute()
    {
        if (Environment.GetEnvironmentVariable("TINDRA_LONG_TESTS") != "1")
        {
            Skip = "Takes minutes; TINDRA_LONG_TESTS=1 runs it";
        }
    }
}
