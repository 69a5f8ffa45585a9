namespace Tindra.Measure;

/// <summary>Takes times in milliseconds of processors, which neighbors hardly change, and prints figures beside what is allowed.</summary>
internal static class Timing
{
    /// <param name="work">On the calling thread; what others do for it does not count.</param>
    public static double Time(Action work)
    {
        var start = Processor.Own;
        work();
        return Processor.Own - start;
    }

    public static double Median(List<double> times)
    {
        times.Sort();
        return times[times.Count / 2];
    }

    public static double Median(int times, Action work)
    {
        var all = new List<double>(times);
        for (var i = 0; i < times; i++)
        {
            all.Add(Time(work));
        }

        return Median(all);
    }

    public static void Print(string what, double took, string unit = "ms") => Console.WriteLine($"  {what,-56} {took,8:0.00} {unit}");

    public static void Print(string what, double most, double took, string unit = "ms") =>
        Console.WriteLine($"  {what,-56} {took,8:0.00} {unit,-10} {(took <= most ? "ok" : "TOO MUCH")} (at most {most:0.##})");
}
