/*
 * Puts numbers no play could bring into a running game's save, restarts it, and demands that it
 * plays on without logged errors or negative money. Each accident spoils one part of the save. The
 * game that follows a kill is the one the next accident strikes, so within one case the damage can
 * add up.
 */
namespace Tindra.Tests;

/// <summary>A save that can be read, with numbers in it that no play brings.</summary>
public sealed class SenselessNumberTests
{
    [Theory]
    [InlineData(int.MinValue, -1e300)]
    [InlineData(int.MaxValue, 1e300)]
    [InlineData(-1, 1e12)]
    public void No_level_and_no_time_keeps_the_game_from_starting(int level, double time)
    {
        // Money takes only Math.Min(level, 0): -1 stays "-1", while int.MaxValue becomes "0".
        Action<LocalUserInfo>[] accidents =
        [
            save => save.Travel.TravelAreaList.ForEach(area => area.level = level),
            save => save.BaseCamp.envLevel = level,
            save => save.SaveLocalTalentData(E_BaseCampTalentType.IncreaseProductGold, level, level),
            save => save.Landmark.LandmarkInventory.ForEach(landmark => landmark.lv = level),
            save => save.DecoObjectInventory.level = level,
            save => (save.User.gold, save.User.heart, save.User.freeCash) = ($"{Math.Min(level, 0)}", $"{Math.Min(level, 0)}", $"{Math.Min(level, 0)}"),
            save => save.Traveler.Travelers.ForEach(traveler => (traveler.hlv, traveler.ctime) = (level, time)),
            save => save.User.lastUpdate = time,
            save => (save.User.lastAttendanceTime, save.User.boostingEndTime, save.User.firstLoginTime) = (time, time, time),
            save => (save.Attendance.startAttendanceDate, save.Attendance.startCycleDate, save.Attendance.lastGetRewardTime) = (time, time, time),
        ];
        var game = new TestGame(Player.WithFullBag) { Frame = 0.1 }.Play();
        foreach (var accident in accidents)
        {
            accident(LocalUserInfo.Instance);
            LocalUserInfo.Instance.SaveAllData();
            // Flushed before the kill, so that the next run meets the accident in its store.
            game.Host.Stores.Flush();
            // Kill hands over the next game, and only then is the old one disposed.
            var next = game.Kill();
            game.Dispose();
            game = next;
            game.Host.Enter();
            game.Play();
            game.Minimize(10);
            // Checked after a minimize as well, so earnings for the time away are covered.
            Assert.True(MoneyDataController.Instance.GetTotalGold() >= 0 && MoneyDataController.Instance.GetTotalHeart() >= 0 && MoneyDataController.Instance.GetTotalRuby() >= 0);
            Assert.Equal("", string.Join("\n", game.Troubles.Where(trouble => trouble.StartsWith("Error"))));
        }

        game.Dispose();
    }
}
