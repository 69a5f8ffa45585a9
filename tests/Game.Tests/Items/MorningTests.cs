/*
 * Checks the morning presents, which run in rounds of five days: which day it is, what the visit
 * brings and what a missed day or a new round does. GoodMorning greets and takes the present, and
 * Return closes the game and opens it again some days later. Return does not greet, so a test
 * calls GoodMorning after it wherever the present is to be taken. The day comes from the start
 * date in the save and the game's clock, so tests set either of them.
 */
namespace Tindra.Tests;

public sealed class MorningTests : IDisposable
{
    /// <summary>
    /// In seconds, the unit of the game's clock.
    /// </summary>
    private const double Day = 86400;
    private const int Kaldo = 10002;

    private TestGame _game = new(Player.AfterFirstChapter with { Mornings = true });

    private static AttendanceController Mornings => AttendanceController.Instance;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_fourth_visit_of_the_first_round_brings_Kaldo_and_a_missed_morning_was_slept_in()
    {
        _game.Play();
        GoodMorning();
        // The visits fall on days 0, 1, 3 and 4. Day 2 is skipped, so its entry in the reward list
        // stays 0 while the other four are 1.
        foreach (var days in new[] { 1, 2, 1 })
        {
            // Kaldo must not be there before the fourth visit, whatever day that falls on.
            Assert.False(TravelerController.Instance.IsHaveTraveler(Kaldo));
            Return(days);
            _game.Until(static () => UIManager.Instance.IsActivated(E_UIType.AttendanceUI), "the morning");
            Assert.Equal(days > 1, _game.Text.Contains("You slept in", StringComparison.Ordinal));
            GoodMorning();
        }

        Assert.Equal((4, 4), (Mornings.Day, Mornings.CurrentRewardCount));
        Assert.Equal([1, 1, 0, 1, 1], LocalUserInfo.Instance.Attendance.rewardList.Select(static present => present.getReward));
        _game.Until(static () => TravelerController.Instance.IsHaveTraveler(Kaldo), "Kaldo");
        _game.Until(() => _game.Text.Contains("Kaldo", StringComparison.Ordinal) && UIManager.Instance.IsActivated(E_UIType.CommonResultUI), "the introduction");
        _game.Wait(4);
        _game.Tap("All right");
        _game.Until(static () => !UIManager.Instance.blockBackKey && UIManager.Instance.menuUI is { IsActivated: true }, "the main screen");

        // The next round, with something to wear.
        Return(3);
        Assert.Equal((1, 0, AttendanceSpecialItemType.RandomAccessory), (Mornings.Cycle, Mornings.Day, Mornings.AttendanceSpeicalReward!.ItemType));
        Assert.Equal(InventoryType.Accessory, InventoryController.Instance.GetInventoryType(Mornings.AttendanceSpeicalReward.ItemId));
    }

    [Fact]
    public void Whoever_has_Kaldo_gets_ruby_and_the_bag_takes_the_rest()
    {
        // The game from the field was never started and is replaced by one with a prepared save.
        _game.Dispose();
        _game = new TestGame(Player.AfterFirstChapter with
        {
            Mornings = true,
            Also = static save =>
            {
                save.SaveLocalTravelerData(Kaldo, CSVDataManager.Instance.GetTravelerData(Kaldo)!);
                // The round began three days ago and three presents are taken, so today's visit is
                // the fourth, the one with the special present.
                var today = GameTimer.Instance.StartCurrentDayTime();
                (save.Attendance.startAttendanceDate, save.Attendance.startCycleDate, save.Attendance.specialItemId) = (today, today - 3 * Day, Kaldo);
                save.Attendance.rewardList = [.. new[] { 1, 1, 1, 0, 0 }.Select(static taken => new DataObject.LocalAttendanceRewardData { id = 3, getReward = taken })];
            },
        });
        _game.Play();
        GoodMorning();
        _game.Until(() => _game.Text.Contains("150", StringComparison.Ordinal), "the ruby");
        _game.Wait(1.5);
        _game.Tap("All right");
        // Kaldo is already a friend, so 150 ruby come in his place. The 10002 here is an item
        // number and only happens to equal his.
        Assert.Equal((150, 5), (MoneyDataController.Instance.GetTotalRuby(), InventoryController.Instance.GetItem(10002)!.Count));
        _game.Wait(3);
        Assert.False(UIManager.Instance.IsOpen(E_UIType.AttendanceUI));
    }

    /// <summary>
    /// Exactly five days still belong to round 0, and one second more starts round 1. Twelve days
    /// also give round 1, so a long absence skips no rounds. Three days and seven seconds are day
    /// 3.
    /// </summary>
    [Theory]
    [InlineData(5 * Day, 0, 0)]
    [InlineData(5 * Day + 1, 1, 0)]
    [InlineData(12 * Day, 1, 0)]
    [InlineData(3 * Day + 7, 0, 3)]
    [InlineData(-30 * Day, 0, 0)]
    public void Days_are_counted_from_the_first_midnight(double since, int cycle, int day)
    {
        _game.Play();
        var save = LocalUserInfo.Instance.Attendance;
        save.startCycleDate = GameTimer.Instance.CurrentTime - since;
        Mornings.InitAttendanceData();
        Assert.Equal((cycle, day), (Mornings.Cycle, Mornings.Day));
        Assert.InRange(Mornings.RemainTime(), 0, 5 * Day);
        // Matters for the row with -30 days, where the start lies in the future and has to be
        // brought back to now or earlier.
        Assert.True(save.startCycleDate <= GameTimer.Instance.CurrentTime);
    }

    /// <summary>
    /// Smaller units are dropped, not rounded: 90001 seconds are one day and an hour and read as 1
    /// day, and 3599 are 59 minutes and not an hour.
    /// </summary>
    [Theory]
    [InlineData(90001, "local_time_day", 1)]
    [InlineData(3599, "local_time_min", 59)]
    [InlineData(59, "local_time_sec", 59)]
    public void The_time_left_is_told_in_its_largest_unit(double seconds, string key, int value) => Assert.Equal((key, value), AttendanceUI.Remaining(seconds));

    /// <summary>
    /// Waits until the morning page comes up by itself, so it can only be called when a present is
    /// due. It ends after the present has been taken.
    /// </summary>
    private void GoodMorning()
    {
        _game.Until(static () => UIManager.Instance.IsActivated(E_UIType.AttendanceUI), "the morning");
        _game.Wait(1);
        _game.Tap("Greet");
        _game.Until(static () => UIManager.Instance.IsActivated(E_UIType.AttendanceResultUI), "the present");
        _game.Wait(1.5);
        _game.Tap("All right");
        _game.Wait(1);
    }

    /// <summary>
    /// Replaces _game, so whatever a test kept from the old game no longer belongs to the running
    /// one.
    /// </summary>
    private void Return(int days)
    {
        _game = _game.Reopen(days * Day).Play();
        _game.TakeFinds();
    }
}
