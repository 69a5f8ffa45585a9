namespace Tindra.Tests;

/// <summary>Quests as the player sees them.</summary>
public sealed class QuestScreenTests : IDisposable
{
    /// <summary>No heart comes by itself, so only those count that the test picks up.</summary>
    private readonly TestGame _game = new(Player.AfterFirstChapter with { Quest = 6, Also = static _ => CSVDataManager.Instance.constantData.heart_product_auto_collecting_rate = 0 });

    public QuestScreenTests()
    {
        _game.Play();
        _game.Wait(2);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_line_stays_until_it_is_done_turns_green_and_the_next_one_comes()
    {
        Assert.Contains("Pick up hearts", _game.Text);
        _game.Wait(200);
        _game.Find("Quest line");
        Pick(10);
        Assert.Matches(@"Pick up hearts \(\d+/20\)", _game.Text);
        _game.Wait(4);
        Assert.DoesNotContain("/20)", _game.Text);
        // Some hearts come by themselves.
        Assert.Contains("/20", _game.Text);

        Pick(10);
        _game.Wait(4);
        Assert.DoesNotContain("/20", _game.Text);
        _game.Tap("Quest done");
        _game.Wait(1);
        _game.Tap("Thank you");
        _game.Wait(0.5);
        Assert.DoesNotContain("Thank you", _game.Text);
        _game.Tap("All right");
        _game.Wait(2);
        _game.Find("Quest line");
        Assert.Equal(10, MoneyDataController.Instance.GetTotalRuby());
    }

    [Fact]
    public void While_a_place_opens_nothing_is_told()
    {
        MessageSender.Instance.MenuNoticeQuestActive(false);
        Pick(2);
        _game.Wait(0.2);
        Assert.DoesNotContain("(2/20)", _game.Text);
        MessageSender.Instance.MenuNoticeQuestActive(true);
        _game.Wait(0.2);
        Assert.DoesNotContain("(2/20)", _game.Text);
    }

    [Fact]
    public void Achievements_pay_into_wallet_and_the_next_step_begins()
    {
        _game.Tap("Cup");
        _game.Wait(2);
        Assert.Contains("Bit by bit 1", _game.Text);
        _game.Tap(UIManager.Instance.Object.AllBelow<AchievementUI_Slot>(withInactive: false).Find(static row => row._btnGetReward.Active)!._btnGetReward);
        _game.Wait(2);
        Assert.Contains("Bit by bit 2", _game.Text);
        Assert.Equal(10, MoneyDataController.Instance.GetTotalRuby());
    }

    [Fact]
    public void The_line_comes_when_the_first_chapter_is_over()
    {
        using var game = new TestGame(Player.AfterFirstChapter with { Also = static save => save.Tutorial.ClearTutorials.Remove(ConstantValue.TUTORIAL_BASECAMP_ID) });
        game.Play();
        game.Wait(3);
        Assert.DoesNotContain("Raise the camp", game.Text);
        LocalUserInfo.Instance.ClearTutorial(ConstantValue.TUTORIAL_BASECAMP_ID);
        UIManager.Instance.menuUI!.SetShopBtnOpen();
        game.Wait(1);
        game.Find("Quest done");
        Assert.Contains("Raise the camp", game.Text);
    }

    private static void Pick(int hearts)
    {
        for (var i = 0; i < hearts; i++)
        {
            QuestController.Instance.UpdateQuest(E_QuestTermType.AcquisitionOfHearts, 0);
        }
    }
}
