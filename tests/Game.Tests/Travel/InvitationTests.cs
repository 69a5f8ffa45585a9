/*
 * Checks invitations against the rules of the camp, without screens. A test opens areas with Open,
 * sets the wallet to an exact sum and invites; Refused proves that an invitation which cannot be
 * leaves everything as it was. Several tests change rows of the data tables first, to give a guest
 * a certain price or body. Visits are collected through messages from the constructor on.
 */
namespace Tindra.Tests;

/// <summary>Who may come, what it costs, and what happens when it cannot be.</summary>
public sealed class InvitationTests : IDisposable
{
    private const int Tibor = 5001;
    private const int Bodil = 5002;
    private const int Alrik = 10001;

    private readonly CampStage _stage = new();
    private readonly List<Message.TravelerVisit> _visits;

    /// <summary>
    /// Done here because a field initializer cannot use another field of the instance.
    /// </summary>
    public InvitationTests() => _visits = _stage.Hear<Message.TravelerVisit>();

    private TravelerController Travelers => _stage.Travelers;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void The_first_traveler_is_nobodys_guest()
    {
        // Fenni stands in the camp, yet counts neither as a normal guest nor as a special one.
        Assert.Equal((0, 0, 0), (Travelers.NormalTravelerCount, Travelers.VipTravelerCount, Travelers.TotalTravelerCount));
        Assert.Equal((1.0, 0.06), (Travelers.GetTravelVisitBonus(), Math.Round(Travelers.NextIncreaseVisitValue, 5)));
        // The fee is known from the start, but without an open area there is no place for a guest.
        Assert.Equal((2700, 0), ((int)Travelers.InviteFee, Travelers.NormalTravelerInviteMaxCount));
        Assert.Equal([Tibor, Bodil, 5003, 5004], Travelers.GetCanInviteFixedNormalList);
        Assert.Equal(13, Travelers.RandomInviteNormalPossibleCount);
        Assert.Equal("Tindra_1", Travelers.GetFirstActor()!.Object.Name);
    }

    [Fact]
    public void Guests_come_one_by_one_until_the_places_are_full()
    {
        Open(3);
        _stage.Wallet.AddGold(1_000_000, true);
        // Read after the areas are paid for, so that the difference below is the fee alone.
        var gold = _stage.Wallet.GetTotalGold();
        Travelers.InviteRandomTravler();
        // The first guest costs 2700, and the next one six times as much, 16200.
        Assert.Equal((1, gold - 2700, 2700 * 6), (Travelers.NormalTravelerCount, _stage.Wallet.GetTotalGold(), (int)Travelers.InviteFee));
        Travelers.InviteRandomTravler();
        Assert.Equal((2, 2, false), (Travelers.NormalTravelerCount, _visits.Count, Travelers.CanInviteAllNormalTraveler));
        // Both places that three areas give are taken.
        Refused(Travelers.InviteRandomTravler);

        var last = Travelers.GetLastInvitedActor()!;
        Assert.Equal((_visits[^1].travelerId, true), (last.actorId, last.IsNewbie));
        Assert.NotNull(_stage.Save.GetLocalTravelerData(last.actorId));
        // Each guest multiplies the bonus by 1.06, and 1.06 times 1.06 is 1.1236.
        Assert.Equal(1.1236, Travelers.GetTravelVisitBonus(), 4);
        // The area earns 90 without guests; 90 times 1.1236 is 101.124, shown as 101.
        Assert.Equal(101, _stage.Areas.GetTravelElement(1)!.GetTotalGold());
    }

    [Fact]
    public void Guests_with_a_price_of_their_own_pay_that_and_nothing_else()
    {
        Open(6);
        var row = CSVDataManager.Instance.GetTravelerData(Tibor)!;
        (row.invite_fee_type, row.invite_fee_value) = (E_TravelerInviteFeeType.Ruby, 80);
        // The gold goes down to 0, so a guest who asked for the common fee as well could not come.
        _stage.Wallet.AddGold(-_stage.Wallet.GetTotalGold(), true);
        // Leaves 79 rubies, one less than the price.
        _stage.Wallet.UseRuby(_stage.Wallet.GetTotalRuby() - 79, true);
        Assert.False(Travelers.IsInviteAble(row));
        Refused(() => Travelers.InviteFixedTraveler(Tibor));

        _stage.Wallet.AddFreeRuby(1, true);
        Assert.True(Travelers.IsInviteAble(row) && Travelers.CanInviteAllNormalTraveler);
        Travelers.InviteFixedTraveler(Tibor);
        Assert.Equal((true, 0), (Travelers.IsHaveTraveler(Tibor), _stage.Wallet.GetTotalRuby()));
    }

    [Fact]
    public void Guests_who_wait_for_something_do_not_come_before()
    {
        Open(5);
        _stage.Wallet.AddGold(1_000_000_000, true);
        // Gold is plentiful here, so what holds the guests back are their conditions; for Tibor it
        // is the sixth area.
        Assert.False(Travelers.CanInviteFixedNormalTraveler);
        Refused(() => Travelers.InviteFixedTraveler(Tibor));
        _stage.Areas.GetTravelElement(6)!.OpenTravel();
        Travelers.InviteFixedTraveler(Tibor);
        Assert.True(Travelers.IsHaveTraveler(Tibor));
    }

    [Fact]
    public void Whoever_has_no_body_is_not_paid_for()
    {
        Open(5);
        _stage.Wallet.AddGold(1_000_000_000, true);
        _stage.Save.BaseCamp.envLevel = 5;
        var row = CSVDataManager.Instance.GetTravelerData(Bodil)!;
        // The level set above fulfils the condition of Bodil, so the missing body is the one thing
        // left to stop the visit.
        row.prefab = "Nobody";
        // The check of price and condition does not look at the body. The refusal comes later,
        // during the invitation, and must still cost nothing.
        Assert.True(Travelers.IsInviteAble(row));
        Refused(() => Travelers.InviteFixedTraveler(Bodil));
        Assert.Null(_stage.Save.GetLocalTravelerData(Bodil));
        Assert.Contains(_stage.Host.Journal.Lines, line => line.Kind == LogKind.Error && line.Text.Contains("5002"));
    }

    [Fact]
    public void A_vip_without_a_price_pays_like_everybody_and_a_present_is_free()
    {
        Open(3);
        var row = CSVDataManager.Instance.GetTravelerData(Alrik)!;
        (row.invite_fee_type, row.invite_fee_value) = (E_TravelerInviteFeeType.Gold, -1);
        // Leaves 2699 gold, one less than the common fee, which is asked because the price in the
        // row is -1.
        _stage.Wallet.AddGold(2699 - _stage.Wallet.GetTotalGold(), true);
        Refused(() => Travelers.InviteVipTravler(row, true, false));
        _stage.Wallet.AddGold(1, true);
        // The list is worked out anew after the gold has changed, before the property is read.
        Travelers.UpdateInviteAbleList();
        Assert.True(Travelers.CanInviteVipTraveler);
        Travelers.InviteVipTravler(row, true, false);
        Assert.Equal((1, 0, 0), (Travelers.VipTravelerCount, Travelers.NormalTravelerCount, (int)_stage.Wallet.GetTotalGold()));

        Travelers.RemoveTraveler(Alrik);
        // A guest who leaves takes the bonus along, and the fee falls back to 2700.
        Assert.Equal((0, 1.0, 2700), (Travelers.VipTravelerCount, Travelers.GetTravelVisitBonus(), (int)Travelers.InviteFee));
        // Its letters wait for the next time.
        Assert.NotNull(_stage.Save.GetLocalTravelerData(Alrik));
        Assert.Equal(90, _stage.Areas.GetTravelElement(1)!.GetTotalGold());
        // The last argument makes the visit free, so it works with an empty wallet.
        Travelers.InviteVipTravler(row, false, true);
        Assert.Equal((1, 0), (Travelers.VipTravelerCount, (int)_stage.Wallet.GetTotalGold()));
    }

    /// <summary>
    /// Areas open one after another, so the loop starts at 1. What is left of the gold stays in the
    /// wallet; tests that need an exact sum set it afterwards.
    /// </summary>
    private void Open(int areas)
    {
        _stage.Wallet.AddGold(100_000_000, true);
        for (var id = 1; id <= areas; id++)
        {
            Assert.True(_stage.Areas.GetTravelElement(id)!.OpenTravel());
        }
    }

    /// <summary>
    /// Refusals are not reported to the caller, so they are proved by comparing gold, rubies,
    /// travelers, saved travelers and the fee before and after the call.
    /// </summary>
    private void Refused(Action invite)
    {
        var before = State();
        invite();
        Assert.Equal(before, State());

        (BigInteger, int, int, int, BigInteger) State() =>
            (_stage.Wallet.GetTotalGold(), _stage.Wallet.GetTotalRuby(), Travelers.travelerDic.Count, _stage.Save.Traveler.Travelers.Count, Travelers.InviteFee);
    }
}
