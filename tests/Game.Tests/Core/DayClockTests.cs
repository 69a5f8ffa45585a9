/*
 * Drives the game's clock across midnight on an empty stage and checks when a new day is noted in
 * the save. StartServerTime sets the clock, CheckNewDay notes the day at login, and StartGame with
 * later steps lets midnight arrive during play. The constructor builds the stage anew for each
 * test, so the save begins empty.
 */
namespace Tindra.Tests;

public sealed class DayClockTests : IDisposable
{
    private static readonly DateTime LateEvening = new(2026, 5, 1, 23, 59, 0, DateTimeKind.Utc);
    private readonly EmptyStage _stage = new(LateEvening);
    private readonly LocalUserInfo _save;
    private readonly GameTimer _timer;
    private readonly GamePlayManager _play;

    public DayClockTests()
    {
        _stage.Add(new UIManager { uiCanvas = new SceneObject("canvas") });
        _stage.Add(new TimeManager());
        _save = _stage.Add(new LocalUserInfo());
        _play = _stage.Add(new GamePlayManager());
        _stage.Add(new ShopManager());
        _stage.Add(new AttendanceController());
        _timer = _stage.Add(new GameTimer());
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void The_first_login_of_a_day_begins_it()
    {
        _save.User.lastAttendanceTime = Seconds(LateEvening.AddDays(-1));
        // The last visit lies a day back, but no server time has come yet, so no new day may be
        // declared.
        Assert.False(_timer.CheckNewDay());

        _timer.StartServerTime("2026-05-02T00:01:00.000");
        Assert.True(_timer.CheckNewDay());
        Assert.True(_save is { IsNewDayForCheckShop: true, IsNewDayForEvent: true, IsNewDayAttendance: true, IsNewDayForBanner: true });
        // The first call has noted the day, so a second one on the same day finds nothing new.
        Assert.False(_timer.CheckNewDay());
    }

    [Fact]
    public void Midnight_in_the_middle_of_play_begins_a_day_once()
    {
        _timer.StartServerTime("2026-05-01T23:59:00.000");
        _timer.CheckNewDay();
        // The login has just raised these flags for 1 May. They are cleared so that only midnight
        // can raise them again.
        _save.IsNewDayAttendance = _save.IsNewDayForBanner = false;
        _play.StartGame();
        // Takes 59 steps of one second, from 23:59:00 to 23:59:59. The two steps further down
        // cross midnight to 00:00:01.
        _stage.Step(59, 1);
        Assert.False(_save.IsNewDayAttendance);

        _stage.Step(2, 1);
        // Midnight in play raises the attendance flag but leaves the banner flag alone, unlike a
        // login. The time noted is midnight itself, not the second at which the step ended.
        Assert.True(_save is { IsNewDayAttendance: true, IsNewDayForBanner: false });
        Assert.Equal(Seconds(LateEvening.Date.AddDays(1)), _save.User.lastAttendanceTime);

        _save.IsNewDayAttendance = false;
        _stage.Step(10, 1);
        Assert.False(_save.IsNewDayAttendance);
    }

    /// <summary>The version check already brings the server's time. A login that fails afterwards must not leave the clock in 1970.</summary>
    [Fact]
    public void Without_a_login_no_midnights_are_made_up()
    {
        _timer.StartServerTime("2026-05-01T23:00:00.000");
        _play.StartGame();
        _stage.Step(10);
        Assert.Equal(0, _save.User.lastAttendanceTime);
    }

    [Fact]
    public void The_last_day_of_the_calendar_stops_no_start()
    {
        // The day after this one does not fit into a DateTime, so simply adding a day would throw.
        _timer.StartServerTime("9999-12-31T23:59:59.999");
        Assert.True(_timer.CheckNewDay());
        Assert.True(_timer.RemainNextDay > 0);
    }

    /// <summary>
    /// Whole calendar days count: 2 May begins one minute after the first login and is already day
    /// 1. Day 3 is not a day that gets noted, so it leaves 0.
    /// </summary>
    [Theory]
    [InlineData("2026-05-02", 1)]
    [InlineData("2026-05-03", 2)]
    [InlineData("2026-05-04", 0)]
    [InlineData("2026-05-08", 7)]
    [InlineData("2026-05-31", 30)]
    public void Coming_back_is_noted(string day, int expected)
    {
        _save.User.firstLoginTime = Seconds(LateEvening);
        _timer.StartServerTime(day);
        _timer.CheckNewDay();
        Assert.Equal(expected, _save.User.checkRetention);
    }

    [Fact]
    public void Game_time_does_not_lose_frames_after_months()
    {
        var time = TimeManager.Instance;
        _stage.Step(1, 0.1);
        // One step of 0.1 seconds at this scale moves the clock by about 1e8 seconds. Floats are 8
        // apart there, so a frame of 1/60 second would vanish if the time were summed as a float.
        time.SetCustomTimeScale(1e9f);
        _stage.Step(1, 0.1);
        time.SetCustomTimeScale(1);
        var before = time.time;
        _stage.Step(100);
        Assert.Equal(100 / 60.0, time.time - before, 4);
    }

    private static double Seconds(DateTime date) => (date - DateTime.UnixEpoch).TotalSeconds;
}
