namespace Tindra.Tests;

/// <summary>
/// Days of a sensible player, from the first touch, with the shipped places, travelers and tables. Progress has to come when it is meant to come.
/// "measure month" prints and draws what these tests only judge.
/// </summary>
public sealed class PlayedDaysTests
{
    private const double Minute = 60;

    private static TravelAreaController Areas => TravelAreaController.Instance;

    private static int Camp => BaseCampController.Instance.EnvLevel;

    private static BigInteger Gold => MoneyDataController.Instance.GetTotalLocalGold();

    private static BigInteger Hearts => MoneyDataController.Instance.GetTotalLocalHeart();

    [Fact]
    public void Gold_alone_opens_places_when_it_is_meant_to()
    {
        using var game = new TestGame { Frame = 0.1 }.Play();
        var start = game.Host.Time;
        var player = new SensiblePlayer(game) { IsHospitable = false };
        player.Play(10 * Minute);
        Assert.InRange(player.Diary["area 2"] - start, 32, 48);
        Assert.InRange(player.Diary["area 3"] - start, 96, 144);
        Assert.InRange(player.Diary["area 4"] - start, 384, 576);
    }

    [Fact]
    public void The_first_day_brings_something_new_again_and_again()
    {
        using var month = new PlayedMonth();
        month.Play(0.25);
        Assert.InRange(Areas.LastOpenId, 5, 6);
        Assert.InRange(Camp, 4, 5);
        Assert.True(month.Calendar.LongestPause(30) <= 8, $"{month.Calendar.LongestPause(30):F1} minutes without anything new in the first evening");
        // Nobody has stayed where the train let them out.
        var guests = TravelerController.Instance.travelerDic.Values;
        Assert.Equal(guests.Count, guests.Select(static traveler => traveler.Object.Position).Distinct().Count());

        month.Play(0.5);
        month.LookAway(hours: 1, minutes: 5);
        month.Play(1);
        Assert.InRange(Areas.LastOpenId, 7, 8);
        Assert.InRange(Camp, 6, 7);
        Assert.All(month.Calendar.Sessions, session => Assert.True(month.Calendar.CountIn(session.Number) > 0, $"Session {session.Number} brings nothing new"));
    }

    [Fact]
    public void A_game_that_is_killed_loses_a_second_at_most()
    {
        using var month = new PlayedMonth { IsCurious = false };
        month.Play(0.25);
        var (before, gold, hearts) = (PlayedMonth.Belongings(), Gold, Hearts);
        month.Game.Wait(1.1);
        month.Kill();
        Assert.Equal(before, PlayedMonth.Belongings());
        Assert.True(Gold >= gold && Hearts >= hearts, $"{Gold} of {gold} gold, {Hearts} of {hearts} hearts");
    }

    [LongFact]
    public void The_first_month()
    {
        using var month = new PlayedMonth();
        month.Play(30);
        var (calendar, last) = (month.Calendar, CSVDataManager.Instance.TravelAreaDataList[^1].id);
        Assert.InRange(calendar.DayWhen("place", $"{last}") ?? double.MaxValue, 8, 14);
        var quiet = calendar.Sessions.Count(session => session.Day < 14 && calendar.CountIn(session.Number) == 0);
        Assert.True(quiet <= 12, $"{quiet} sessions of the first two weeks bring nothing new");
    }
}
