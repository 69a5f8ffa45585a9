/// <summary>A wait in game time: <c>yield return new WaitForIngameSecond(2)</c>.</summary>
public sealed class WaitForIngameSecond(double delay)
{
    // Sixty sixtieths are a little less than one.
    private const double Tolerance = 1e-6;
    private readonly double _start = TimeManager.Instance.time;

    public bool KeepWaiting => TimeManager.Instance.time < _start + delay - Tolerance;

    public static implicit operator Wait(WaitForIngameSecond wait) => Next.While(() => wait.KeepWaiting);
}
