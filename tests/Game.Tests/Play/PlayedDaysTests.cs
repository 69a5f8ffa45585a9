/*
 * Plays the game in simulated time with several kinds of scripted players and checks when progress
 * comes: places bought with gold, the first gift and letter, the level of the camp, and the goals
 * of a month. The short tests run one game and compare its state with a range; the long ones run
 * several games as parallel tasks and judge the results together. One test kills the game instead
 * and compares belongings and money before and after.
 */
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
        // Each range reaches a fifth to either side of its middle, in seconds: 40 gives 32 to 48,
        // 120 gives 96 to 144, and 480 gives 384 to 576.
        Assert.InRange(player.Diary["area 2"] - start, 32, 48);
        Assert.InRange(player.Diary["area 3"] - start, 96, 144);
        Assert.InRange(player.Diary["area 4"] - start, 384, 576);
    }

    /// <summary>A letter is the best reason to come again tomorrow, and no level of the camp takes far longer than the one before.</summary>
    [Fact]
    public void Whoever_follows_the_hand_and_the_main_quest_reads_a_letter_by_minute_15_and_has_the_island_by_minute_40()
    {
        using var game = new TestGame { Frame = 0.1 };
        game.Boot();
        var reader = new Reader(game);
        reader.Play(15 * Minute);
        Assert.True(HasLetter());
        // Goes on in the same game, so 15 and 25 minutes make the 40 of the name.
        reader.Play(25 * Minute);
        Assert.InRange(Camp, 7, 8);
    }

    [LongFact]
    public async Task Newcomers_give_a_gift_by_minute_20_and_read_a_letter_by_minute_22()
    {
        var firsts = await Task.WhenAll(Enumerable.Range(21, 8).Select(static seed => Task.Run(() =>
        {
            var game = new TestGame(seed: seed) { Frame = 0.1 }.Boot();
            using var player = new Newcomer(game, seed);
            // Zero stands for "not yet", so the handler below sets each minute once, at the first
            // step that shows the gift or the letter.
            var (start, gift, letter) = (game.Host.Time, 0.0, 0.0);
            game.Stepped += () =>
            {
                if (GamePlayManager.Instance.Alive() && LocalUserInfo.Instance is { IsLoaded: true } save)
                {
                    var minute = (game.Host.Time - start) / Minute;
                    gift = gift == 0 && save.Traveler.Travelers.Exists(static friend => friend.hlv > 0 || friend.hexp > 0) ? minute : gift;
                    letter = letter == 0 && HasLetter() ? minute : letter;
                }
            };
            // Stops after the minute with the first letter, or after an hour; a seed without a
            // letter counts as infinitely late.
            while (letter == 0 && game.Host.Time < start + 60 * Minute)
            {
                player.Play(Minute);
            }

            return (Gift: gift, Letter: letter == 0 ? double.PositiveInfinity : letter);
        })));
        Assert.InRange(Median(firsts.Select(static first => first.Gift)), 0, 20);
        // An infinite fourth or fifth value makes the average infinite, so at least five of the
        // eight players need a letter.
        Assert.InRange(Median(firsts.Select(static first => first.Letter)), 0, 22);

        // Fits eight values alone: it skips three and averages the fourth and fifth.
        static double Median(IEnumerable<double> minutes) => minutes.Order().Skip(3).Take(2).Average();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_first_day_brings_something_new_again_and_again(bool isSpender)
    {
        using var month = new PlayedMonth { IsSpender = isSpender };
        month.Play(0.25);
        Assert.InRange(Areas.LastOpenId, 6, 7);
        Assert.InRange(Camp, 6, 8);
        // Nobody has stayed where the train let them out.
        var guests = TravelerController.Instance.travelerDic.Values;
        // Two guests on exactly the same position would make the distinct count smaller.
        Assert.Equal(guests.Count, guests.Select(static traveler => traveler.Object.Position).Distinct().Count());

        month.Play(0.5);
        month.LookAway(hours: 1, minutes: 5);
        month.Play(1);
        Assert.InRange(Areas.LastOpenId, 7, 8);
        Assert.InRange(Camp, 9, 13);
        Assert.All(MonthGoal.Of(month), static goal => Assert.True(goal.IsMet, $"{goal}"));
    }

    [Fact]
    public void A_game_that_is_killed_loses_a_second_at_most()
    {
        using var month = new PlayedMonth { IsCurious = false };
        month.Play(0.25);
        // Taken before the wait. Money may grow in those 1.1 seconds, so belongings must be equal,
        // but gold and hearts need only be no less.
        var (before, gold, hearts) = (PlayedMonth.Belongings(), Gold, Hearts);
        month.Game.Wait(1.1);
        month.Kill();
        Assert.Equal(before, PlayedMonth.Belongings());
        Assert.True(Gold >= gold && Hearts >= hearts, $"{Gold} of {gold} gold, {Hearts} of {hearts} hearts");
    }

    private static bool HasLetter() => LocalUserInfo.Instance.Traveler.Travelers.Exists(static friend => friend.letters.Exists(static letter => letter != 0));

    [LongFact]
    public async Task The_first_month()
    {
        var months = await Task.WhenAll(new[] { false, true }.Select(static isSpender => Task.Run(() =>
        {
            using var month = new PlayedMonth { IsSpender = isSpender };
            month.Play(30);
            return (Month: month, Goals: MonthGoal.Of(month));
        })));
        // The goals of both months are judged along with one that compares the month without
        // spending to the one with it.
        Assert.All([.. months.SelectMany(static one => one.Goals), MonthGoal.Between(months[0].Month, months[1].Month)], static goal => Assert.True(goal.IsMet, $"{goal}"));
    }
}
