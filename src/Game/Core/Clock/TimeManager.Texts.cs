public partial class TimeManager
{
    /// <summary>A duration such as "1 h 2 min ", with its largest units first.</summary>
    /// <param name="sec">Seconds.</param>
    /// <param name="combine_count">How many units at most. Hours are always told.</param>
    public string GetTimeStringCombine(int sec, int combine_count) => Duration(sec, combine_count) is { Length: > 0 } text ? text + ' ' : "";

    /// <summary>The same without a blank at its end. A label that shows it follows the language.</summary>
    public string Duration(int seconds, int mostUnits)
    {
        var units = new List<string>();
        if (seconds / 3600 is not 0 and var hours)
        {
            Add("local_time_hour", hours);
        }

        foreach (var (key, value) in (ReadOnlySpan<(string, int)>)[("local_time_min", seconds % 3600 / 60), ("local_time_sec", seconds % 3600 % 60)])
        {
            if (units.Count < mostUnits && value != 0)
            {
                Add(key, value);
            }
        }

        return Localization.Instance.Join([.. units]);

        void Add(string key, int value) => units.Add(Localization.Instance.GetLocalTextFormat(key, value) ?? "");
    }

    /// <summary>What is left of something that one waits for: "9 min 5 s", from an hour on "1 h 59 min".</summary>
    public string TimeLeft(int seconds) =>
        seconds < 3600 ? Localization.Instance.GetLocalTextFormat("local_craft_remaintime_min_sec", seconds / 60, seconds % 60) ?? "" : Duration(seconds, 2);
}
