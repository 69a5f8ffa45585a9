namespace Tindra.Tests;

/// <summary>
/// Days of a sensible player, from the first touch, with the shipped places, travelers and tables. Progress has to come when it is meant to come.
/// Sessions lie hours apart; what was there has to be there again, to the last coin.
/// </summary>
public sealed class PlayedDaysTests : IDisposable
{
    private const double Minute = 60;
    private const double Hour = 3600;

    // Longer than any time away that is paid.
    private const double Night = 12 * Hour;

    private TestGame _game = new() { Frame = 0.1 };
    private SensiblePlayer? _player;

    private static TravelAreaController Areas => TravelAreaController.Instance;

    private static int Guests => TravelerController.Instance.NormalTravelerCount;

    private static int Camp => BaseCampController.Instance.EnvLevel;

    private static BigInteger Gold => MoneyDataController.Instance.GetTotalLocalGold();

    private static BigInteger Hearts => MoneyDataController.Instance.GetTotalLocalHeart();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Gold_alone_opens_places_when_it_is_meant_to()
    {
        _game.Play();
        var start = _game.Host.Time;
        var player = new SensiblePlayer(_game) { IsHospitable = false };
        player.Play(10 * Minute);
        Assert.InRange(player.Diary["area 2"] - start, 32, 48);
        Assert.InRange(player.Diary["area 3"] - start, 96, 144);
        Assert.InRange(player.Diary["area 4"] - start, 384, 576);
    }

    [Fact]
    public void The_first_day()
    {
        _game.Play();
        Play(30);
        Assert.Equal((5, 4, 3), (Areas.LastOpenId, Camp, Guests));
        Assert.InRange(Areas.GetTravelElement(1)!.GetLevel(), 58, 86);
        Assert.InRange((double)Areas.GetPerSecondGoldProduct(), 10_400, 15_600);
        // Nobody has stayed where the train let them out.
        Assert.Equal(4, TravelerController.Instance.travelerDic.Values.Select(static traveler => traveler.Object.Position).Distinct().Count());

        for (var session = 2; session <= 4; session++)
        {
            Return(3 * Hour);
            Play(5);
            _game.Minimize(Hour + Minute);
            _player!.TakeTimeAway(Hour);
            Play(5);
        }

        Assert.InRange(Areas.LastOpenId, 6, 8);
        Assert.Equal(Areas.GetTravelList().Where(static area => area.IsOpen()).Sum(static area => area.GetTravelTableData().invite_add_count), Guests);
        Assert.InRange(Camp, 7, 8);
    }

    [Fact]
    public void A_game_that_is_killed_loses_a_second_at_most()
    {
        _game.Play();
        Play(4);
        var (before, gold, hearts) = (Belongings(), Gold, Hearts);
        _game.Wait(1.1);
        Change(_game.Kill);
        _game.Play();
        Assert.Equal(before, Belongings());
        Assert.True(Gold >= gold && Hearts >= hearts, $"{Gold} of {gold} gold, {Hearts} of {hearts} hearts");
    }

    [LongFact]
    public void The_first_week()
    {
        _game.Play();
        Play(30);
        for (var session = 2; session <= 28; session++)
        {
            Return(session % 4 == 1 ? Night : 3 * Hour);
            Play(session <= 4 ? 10 : 9);
        }

        Assert.InRange(Areas.LastOpenId, 8, 10);
        Assert.InRange(Camp, 9, 12);
    }

    private static string Belongings()
    {
        var wallet = MoneyDataController.Instance;
        var areas = Areas.GetTravelList().Select(static area => $"{area.GetLevel()} {area.GetState()} {area.GetLevelUpgradeFee()} {area.GetTotalGold()}");
        return string.Join('\n', [$"ruby {wallet.GetTotalRuby()}, tickets {wallet.GetTotalTicket()}, camp {Camp}", .. areas, .. TravelerController.Instance.travelerDic.Keys.Order()]);
    }

    private void Play(double minutes) => (_player ??= new SensiblePlayer(_game)).Play(minutes * Minute);

    private void Return(double secondsLater)
    {
        var before = Belongings();
        Change(() => _game.Reopen(secondsLater));
        _game.Play();
        Assert.Equal(before, Belongings());
        _player = new SensiblePlayer(_game, _player);
        _player.TakeTimeAway(CSVDataManager.Instance.constantData.offline_reward_max_time);
    }

    private void Change(Func<TestGame> toNext)
    {
        using (var last = _game)
        {
            _game = toNext();
        }

        _game.Host.Enter();
    }
}
