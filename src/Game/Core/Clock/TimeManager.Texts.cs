using System.Text;

public partial class TimeManager
{
    /// <summary>A duration such as "1 h 2 min ", with its largest units first.</summary>
    /// <param name="sec">Seconds.</param>
    /// <param name="combine_count">How many units at most. Hours are always told.</param>
    public string GetTimeStringCombine(int sec, int combine_count)
    {
        var text = new StringBuilder();
        var hours = sec / 3600;
        if (hours != 0)
        {
            Append("local_time_hour", hours);
        }

        Add("local_time_min", sec % 3600 / 60);
        Add("local_time_sec", sec % 3600 % 60);
        return text.ToString();

        void Add(string key, int value)
        {
            if (combine_count > 0 && value != 0)
            {
                Append(key, value);
            }
        }

        void Append(string key, int value)
        {
            text.Append(Localization.Instance.GetLocalTextFormat(key, value)).Append(' ');
            combine_count--;
        }
    }
}
