/*
 * Checks the makers of hearts and the happy time that speeds them up. Opening the first area
 * starts production for travelers who are present; a heart then appears after a term, waits to be
 * collected and vanishes. The constructor listens for new hearts before a test can start
 * production, so _hearts misses none.
 */
using State = HeartProductUnit.E_State;

namespace Tindra.Tests;

public sealed class HeartTests : IDisposable
{
    private readonly CampStage _stage = new();
    private readonly List<Message.TravelHeartAppear> _hearts;

    public HeartTests() => _hearts = _stage.Hear<Message.TravelHeartAppear>();

    private HeartProductUnit Unit => _stage.Wallet.HeartFactory!.GetProductUnit(1)!;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void The_first_area_wakes_the_makers_that_were_there_before()
    {
        _stage.Guest(1);
        _stage.Wait(30);
        Assert.Equal(State.None, Unit.State);
        _stage.OpenCamp();
        Assert.Equal(State.InProduct, Unit.State);
    }

    [Fact]
    public void Hearts_come_after_exact_terms_and_wait_for_a_hand()
    {
        var guest = _stage.Guest(1);
        _stage.OpenCamp();
        _stage.Wait(2.9);
        Assert.Empty(_hearts);
        // The 2.9 seconds above are already gone. A heart may come after a later term than the
        // first, so the test asks just for a multiple of 3.0 seconds.
        var tenths = 29;
        while (_hearts.Count == 0)
        {
            _stage.Wait(0.1);
            tenths++;
        }

        Assert.Equal(0, tenths % 30);
        Assert.Equal((1, guest.Object), (_hearts[0].productId, _hearts[0].traveler));
        var gone = _stage.Hear<Message.TravelHeartDisappear>();
        // An untouched heart stays for 20 seconds, and then its maker goes back to work.
        _stage.Wait(19.9);
        Assert.Empty(gone);
        _stage.Wait(0.1);
        Assert.Single(gone);
        Assert.Equal(State.InProduct, Unit.State);
    }

    [Fact]
    public void A_maker_without_a_traveler_asks_again()
    {
        _stage.Travelers.travelerDic.Clear();
        _stage.OpenCamp();
        Assert.Equal(State.Wait, Unit.State);
        _stage.Guest(1);
        // The new guest is not noticed on arrival but when the maker asks again, 3 seconds after
        // it began to wait.
        _stage.Wait(2.9);
        Assert.Equal(State.Wait, Unit.State);
        _stage.Wait(0.1);
        Assert.Equal(State.InProduct, Unit.State);
    }

    [Fact]
    public void Happy_time_adds_up_halves_the_terms_and_ends()
    {
        _stage.Guest(1);
        _stage.OpenCamp();
        var boost = _stage.Wallet.HeartBoosting;
        boost.StartBoosting(20);
        boost.StartBoosting(20);
        Assert.Equal(40, boost.RemainBoostingTime, 3);

        // What the player watches meanwhile takes no time from it.
        boost.ViewAd();
        _stage.Away(30);
        boost.CheckFocusViewAd();
        // The second check must not give the 30 seconds back again.
        boost.CheckFocusViewAd();
        Assert.Equal(40, boost.RemainBoostingTime, 3);
        _stage.Wait(39.9);
        Assert.Equal(WeatherType.Rainbow, WeatherController.Instance.CurrentWeartherType);
        Assert.True(boost.IsBoosting);
        // 40.1 seconds have run by now. The boost is over, but the rainbow takes about another
        // second to go.
        _stage.Wait(0.2);
        Assert.False(boost.IsBoosting);
        _stage.Wait(1.1);
        Assert.Equal(WeatherType.Sunny, WeatherController.Instance.CurrentWeartherType);
    }

    [Fact]
    public void Production_needs_no_memory()
    {
        _stage.Guest(1);
        _stage.OpenCamp();
        var (wallet, skills) = (_stage.Wallet, _stage.Skills);
        // A warm-up, so that work done once on the first calls is not measured.
        Run(10);
        Steady.AllocatesNothing(() => Run(100));

        void Run(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                // Both runs together make 0.11 seconds, far less than a 3 second term, so no heart
                // appears while memory is watched.
                wallet.Execute(0.001f);
                skills.Execute(0.001f);
            }
        }
    }
}
