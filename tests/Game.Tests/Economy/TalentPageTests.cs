/*
 * Checks the rows of the talent page: what they show and what a click sells. State turns the
 * switched parts of a row into one word, and Camp raises the camp far enough for a row to open.
 * The page is shown before Init, and the tests then go through the row's own click handler, so
 * text, price and wallet are checked together.
 */
using Tindra.Content.Screens.Economy;

namespace Tindra.Tests;

public sealed class TalentPageTests : IDisposable
{
    private readonly CampStage _stage = new();
    private readonly Menu_Talent _page = TalentPage.Build().Get<Menu_Talent>()!;

    public TalentPageTests()
    {
        _stage.Show(_page);
        _page.Init();
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_row_sells_one_level_after_the_other_at_its_own_price()
    {
        var row = _page.GetTalentSlot(E_BaseCampTalentType.IncreaseProductGold)!;
        Assert.Equal(("camp", "Camp level 1"), (State(row), row._tfConditionLevel.text));
        Camp(1);
        Assert.Equal(("button", "Free", "Gold from every place: now 100%", "+10%"), (State(row), row._tfPrice.text, row._tfDesc.text, row._tfNextValue.Text));

        row.OnClickOpenSellSlot();
        // The first level was free. The second costs 15, and the row shows the missing amount as
        // -15.
        Assert.Equal(("money", "15", "-15", "Gold from every place: now 110%"), (State(row), row._tfPrice.text, row._tfConditionRuby.Text, row._tfDesc.text));
        _stage.Wallet.AddFreeRuby(15, true);
        Assert.Equal("button", State(row));
        row.OnClickOpenSellSlot();
        // The rubies are spent, and the next level asks for a higher camp before it asks for
        // money.
        Assert.Equal(("camp", 0), (State(row), _stage.Wallet.GetTotalRuby()));
    }

    /// <summary>Nothing may cheer before the tip has been heard.</summary>
    [Fact]
    public void A_level_for_a_tip_waits_for_the_tip_and_for_the_line()
    {
        Camp(3);
        _stage.Wallet.AddFreeRuby(10, true);
        var row = _page.GetTalentSlot(E_BaseCampTalentType.IncreaseGoldGiftReward)!;
        row.OnClickOpenSellSlot();
        Assert.Equal(("button", "Hear a tip"), (State(row), row._tfPrice.text));

        // Listening starts after the first purchase, so its effect is not counted below.
        var cheers = _stage.Hear<Message.TravelAreaLevelUpEffect>();
        row.OnClickOpenSellSlot();
        Assert.Equal((1, 0), (row.Element!.Level, cheers.Count));
        _stage.Wait(30);
        // The level comes after the tip has run and its window is closed, and the effect comes
        // with it.
        UIManager.Instance.Close(E_UIType.GuidePopUpUI);
        _stage.Wait(1);
        Assert.Equal((2, 1), (row.Element.Level, cheers.Count));
    }

    [Fact]
    public void Nobody_pays_for_cheaper_tickets_when_the_train_is_empty()
    {
        using var game = new TestGame(Player.WithEverything).Play();
        var (talent, ruby) = (BaseCampController.Instance.GetTalentElement(E_BaseCampTalentType.DiscountTravelerInviteFee)!, MoneyDataController.Instance.GetTotalRuby());
        talent.LevelUp();
        Assert.Equal((0, false, ruby), (talent.Level, talent.IsUpgradeAble(), MoneyDataController.Instance.GetTotalRuby()));
    }

    /// <summary>
    /// The order matters, because the first active part wins: a row that can be bought is "button"
    /// whatever else is on, and "money" is what remains when nothing else is.
    /// </summary>
    private static string State(TalentSlot row) => row._objSellOpen.Active ? "button" : row._objMaxLevel.Active ? "highest" : row._objNotConnect.Active ? "line" : row._objConditionLevel.Active ? "camp" : "money";

    private void Camp(int level)
    {
        while (_stage.Camp.EnvLevel < level)
        {
            // NeedHeart is read anew in each round because the price changes with the level.
            _stage.Wallet.AddHeart(_stage.Camp.NeedHeart, true);
            _stage.Camp.LevelUpEnvLevel();
        }
    }
}
