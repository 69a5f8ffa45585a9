/*
 * Follows areas from locked to open to their highest level, and the gold they pay on the way. The
 * tests act on TravelElement and read the results from the area controller, the wallet and the
 * save. Opening in order matters, because an area can be opened only after the one before it.
 * Refused and Amounts compare the state before and after, so that a refusal or a restart must
 * leave it unchanged.
 */
using Tindra.Content.Places;
using State = TravelElement.E_State;

namespace Tindra.Tests;

/// <summary>How areas open, grow and pay.</summary>
public sealed class AreaTests : IDisposable
{
    private readonly CampStage _stage = new();

    private TravelAreaController Areas => _stage.Areas;

    private BigInteger Gold => _stage.Wallet.GetTotalGold();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_new_player_sees_the_camp_and_is_offered_its_area()
    {
        Assert.Equal([State.OpenAble, .. Enumerable.Repeat(State.Lock, PlaceMap.Count - 1)], Areas.GetTravelList().Select(area => area.GetState()));
        // The place of the camp counts as open and is shown from the start, though no area has
        // been opened yet, hence the 0.
        Assert.Equal((1, 0), (Areas.OpenTravelPlaceCount, Areas.LastOpenId));
        Assert.True(Areas.GetTravelPlace(1)!.Object.Active);
        Assert.False(Areas.GetTravelPlace(2)!.Object.Active);
        Assert.False(Areas.GetTravelArea(1)!.Object.Active);
    }

    [Fact]
    public void Areas_open_one_after_the_other_for_their_price()
    {
        Assert.True(Area(1).OpenTravel());
        Assert.Equal((100, 5), ((int)Gold, _stage.Wallet.GetTotalRuby()));
        // Three reasons to refuse: the first is open already, the second costs 714 with 100 in
        // hand, and the third is still locked.
        Refused(Area(1).OpenTravel);
        Refused(Area(2).OpenTravel);
        Refused(Area(3).OpenTravel);

        // 100 + 614 is exactly the price, and exactly enough must do.
        _stage.Wallet.AddGold(614, true);
        Assert.True(Area(2).OpenTravel());
        Assert.Equal((0, 2, 2), ((int)Gold, Areas.LastOpenId, Areas.OpenTravelPlaceCount));
        Assert.Equal((State.Cooltime, State.OpenAble, State.Lock), (Area(2).GetState(), Area(3).GetState(), Area(4).GetState()));
        Assert.True(Areas.IsOpenedTravelArea(2) && Areas.GetTravelPlace(2)!.Object.Active);
        // Found with an empty purse: the cheapest level is chosen by its fee, 99 against 136, not
        // by what can be paid.
        Assert.Same(Area(1), Areas.GetLeastTravelElement());
    }

    [Fact]
    public void A_level_costs_its_fee_and_nothing_happens_without_it()
    {
        Area(1).OpenTravel();
        Area(1).UpgradeLevel();
        // The first level costs 99 of the 100 gold.
        Assert.Equal((1, 2), ((int)Gold, Area(1).GetLevel()));
        Refused(Upgrade(1));

        _stage.Wallet.AddGold(BigInteger.Pow(10, 300), true);
        // Gold is plentiful now, so the refusal comes from the area being closed.
        Refused(Upgrade(3));
        var highest = CSVDataManager.Instance.constantData.area_level_max;
        for (var level = 2; level < highest; level++)
        {
            // The fee has to be read before the upgrade, as it changes with the level.
            var (gold, fee) = (Gold, Area(1).GetLevelUpgradeFee());
            Area(1).UpgradeLevel();
            Assert.Equal(gold - fee, Gold);
        }

        Assert.Equal(highest, Area(1).GetLevel());
        Refused(Upgrade(1));

        // The constant false satisfies the first check in Refused. The comparison of the state is
        // what tests the upgrade.
        Func<bool> Upgrade(int id) => () =>
        {
            Area(id).UpgradeLevel();
            return false;
        };
    }

    /// <summary>The one at its highest level may be the cheapest for ever, and the most used button of the game would be dead.</summary>
    [Fact]
    public void The_next_level_is_one_that_can_be_had()
    {
        _stage.Wallet.AddGold(BigInteger.Pow(10, 300), true);
        Area(1).OpenTravel();
        Area(2).OpenTravel();
        Raise(Area(1), () => Area(1).IsMaxLevel());
        // Now the area at its highest level has the lower fee, so a choice by fee alone would
        // return it.
        Raise(Area(2), () => Area(2).GetLevelUpgradeFee() > Area(1).GetLevelUpgradeFee());
        Assert.Same(Area(2), Areas.GetLeastTravelElement());
        Raise(Area(2), () => Area(2).IsMaxLevel());
        Assert.Null(Areas.GetLeastTravelElement());

        static void Raise(TravelElement area, Func<bool> isThere)
        {
            // This loop ends only if upgrades take effect, so the gold must last to the highest
            // level.
            while (!isThere())
            {
                area.UpgradeLevel();
            }
        }
    }

    /// <summary>Quests may ask for a place that lies behind others.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    [InlineData(7, true)]
    public void The_way_to_a_place_begins_at_the_next_one(int place, bool isThere)
    {
        // Place 1 is now open and needs no offer. Place 7 is locked, but must still bring up the
        // window.
        Area(1).OpenTravel();
        DefsShortcut.ShorcutQuest(E_QuestTermType.TravelAreaOpen, place);
        Assert.Equal(isThere, UIManager.Instance.IsOpen(E_UIType.TravelAreaOpenPopupUI));
    }

    [Fact]
    public void Gold_comes_at_the_end_of_every_term_and_none_is_lost()
    {
        Area(1).OpenTravel();
        _stage.Wait(4.9);
        Assert.Equal(100, Gold);
        _stage.Wait(0.1);
        Assert.Equal(190, Gold);
        // Together with the five seconds above this makes an hour: 3600 / 5 = 720 terms of 90
        // gold.
        _stage.Wait(3595);
        Assert.Equal(100 + 720 * 90, Gold);

        // A long frame pays one term, and those after it the rest.
        Areas.Execute(12);
        Assert.Equal(100 + 721 * 90, Gold);
        Areas.Execute(0);
        Areas.Execute(0);
        Assert.Equal(100 + 722 * 90, Gold);
        Assert.Equal(0.4f, Area(1).GetCooltimeRate(), 3);
    }

    [Fact]
    public void A_slow_computer_earns_as_much_as_a_fast_one()
    {
        Area(1).OpenTravel();
        for (var frame = 0; frame < 100; frame++)
        {
            // 100 frames of half a second are 50 s, or ten terms.
            _stage.Host.Step(0.5);
        }

        Assert.Equal(100 + 10 * 90, _stage.Wallet.GetTotalLocalGold());
    }

    [Fact]
    public void Waiting_for_gold_takes_no_memory()
    {
        Area(1).OpenTravel();
        _stage.Wait(5);
        // What is allocated on first use, and at a payment, should happen before the measuring.
        // The hundred calls below add up to one second, so no term ends in them.
        Areas.Execute(0.01f);
        Steady.AllocatesNothing(() =>
        {
            for (var i = 0; i < 100; i++)
            {
                Areas.Execute(0.01f);
            }
        });
    }

    [Fact]
    public void The_next_start_finds_everything_as_it_was()
    {
        _stage.Wallet.AddGold(BigInteger.Pow(10, 300), true);
        for (var id = 1; id <= 3; id++)
        {
            Area(id).OpenTravel();
        }

        Area(2).UpgradeLevel();
        var before = Amounts();

        Areas.Release();
        // The new controller sits on the same object and gets its state from Init and SyncData, in
        // that order. The old one is released first.
        var next = new TravelAreaController();
        Areas.Object.Attach(next);
        next.Init();
        next.SyncData();
        Assert.Equal(before, Amounts(next));
        Assert.Equal((3, 3, State.OpenAble), (next.LastOpenId, next.OpenTravelPlaceCount, next.GetTravelElement(4)!.GetState()));
        Assert.Equal(0, next.GetTravelElement(2)!.GetCooltimeRate());
    }

    private TravelElement Area(int id) => Areas.GetTravelElement(id)!;

    private string Amounts(TravelAreaController? areas = null) =>
        string.Join(' ', (areas ?? Areas).GetTravelList().Select(area => $"{area.GetLevel()}/{area.GetState()}/{area.GetLevelUpgradeFee()}/{area.GetTotalGold()}"));

    private void Refused(Func<bool> act)
    {
        // The accumulated level is compared as well, so a refused act may not count as progress in
        // the save.
        var before = (Gold, Amounts(), _stage.Save.Travel.TravelAccumulationLevel);
        Assert.False(act());
        Assert.Equal(before, (Gold, Amounts(), _stage.Save.Travel.TravelAccumulationLevel));
    }
}
