using System.Globalization;
using Brambleworks;

/// <summary>
/// The day clock, in seconds since 1970 (UTC). It takes the server's time at every answer and goes on with the device's real time, also while the game is paused.
/// What must not trust the device's own date asks <see cref="IsSyncTimeServer"/> first.
/// </summary>
public partial class GameTimer : Singleton<GameTimer>
{
    /// <summary>In ticks.</summary>
    public const long ONE_DAY = TimeSpan.TicksPerDay;

    // Days and zones that are added still give a date.
    private static readonly double FarPast = ToSeconds(new DateTime(1000, 1, 1));
    private static readonly double FarFuture = ToSeconds(new DateTime(9000, 1, 1));

    private double _startTime;
    private double _startRealtime;
    private double _nextDayTime;
    private bool _bSyncTimeServer;

    public bool IsSyncTimeServer => _bSyncTimeServer;

    public double CurrentTime => _startTime + (Time.Real - _startRealtime);

    /// <summary>Seconds until the next midnight (UTC).</summary>
    public double RemainNextDay => _nextDayTime - CurrentTime;

    public void StartServerTime(string serverDate)
    {
        // Without a zone the text means UTC.
        const DateTimeStyles utc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
        if (!DateTime.TryParse(serverDate, CultureInfo.InvariantCulture, utc, out var date))
        {
            Log.Warn($"The server's time \"{serverDate}\" is no date; the clock goes on as it was");
            return;
        }

        date = ParserDateTime(ToSeconds(date));
        SetTime(date);
        if (!_bSyncTimeServer)
        {
            // Set before any login: otherwise each frame of play would pass one midnight since 1970.
            _nextDayTime = ToSeconds(date.Date.AddDays(1));
            _bSyncTimeServer = true;
        }
    }

    /// <summary>The device's clock, when the server told none. Nothing daily happens on it.</summary>
    public void StartLocalTime() => SetTime(Host.Current.Options.Clock.UtcNow);

    /// <summary>The last midnight (UTC).</summary>
    public double StartCurrentDayTime() => ToSeconds(ParserDateTime(CurrentTime).Date);

    /// <summary>The day of the last synchronisation.</summary>
    public DateTime TodayDateTime() => GetCurrentDateTime().Date;

    /// <summary>The moment of the last synchronisation; stands still until the next.</summary>
    public DateTime GetCurrentDateTime() => ParserDateTime(_startTime);

    /// <summary>Times that no calendar has, from a damaged save or a lost server, become far ones.</summary>
    public DateTime ParserDateTime(double time) => DateTime.UnixEpoch.AddSeconds(Math.Clamp(time, FarPast, FarFuture));

    public DateTime GetLocalTime(double time) => ParserDateTime(time).ToLocalTime();

    /// <summary>The same for readers of all languages.</summary>
    internal string GetLocalTimeText(double time) => GetLocalTime(time).ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture);

    private static double ToSeconds(DateTime date) => (date - DateTime.UnixEpoch).TotalSeconds;

    private void SetTime(DateTime date) => (_startTime, _startRealtime) = (ToSeconds(date), Time.Real);
}
