/*
 * Checks the result screen through the whole game: how long it refuses to close, what it pays out
 * and how it marks text that goes on. Each test starts a playing game, opens CommonResultUI with
 * one of the two Show overloads and then acts as a player would, by the back key or a tap. Both
 * overloads and Escape run half a second of game time, which adds to the waits written in the
 * tests.
 */
using UI;

namespace Tindra.Tests;

public sealed class ResultTests : IDisposable
{
    private readonly TestGame _game = new TestGame().Play();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_result_waits_before_it_lets_go()
    {
        Show(TargetViewTargetType.Travel);
        Assert.Contains("A new light", _game.Text);
        // This press comes 0.5 s after opening and is ignored. By the one that works, about 3 s
        // have passed: 0.5 from Show, 0.5 from Escape and 2 more.
        Escape();
        Assert.True(UIManager.Instance.IsOpen(E_UIType.CommonResultUI));
        _game.Wait(2);
        Assert.Contains("All right", _game.Text);
        Escape();
        Assert.False(UIManager.Instance.IsOpen(E_UIType.CommonResultUI));
    }

    /// <summary>Things were granted before; only the icons of money fly when the player goes on.</summary>
    [Theory]
    [InlineData(TargetViewTargetType.Travel, 0)]
    [InlineData(TargetViewTargetType.Traveler, 1)]
    public void Rewards_are_paid_once(TargetViewTargetType what, int times)
    {
        var paid = new List<Message.MoneyAcquireIconEffect>();
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MoneyAcquireIconEffect, message => paid.Add((Message.MoneyAcquireIconEffect)message));
        var ruby = MoneyDataController.Instance.GetTotalRuby();
        Show(what, DefsFunc.CreateRewardInfo(E_RewardType.Ruby, 5, 0), DefsFunc.CreateRewardInfo(E_RewardType.Deco, 1, 4));
        _game.Wait(3);
        _game.Tap("All right");
        // With 5 rubies in the reward, Travel leaves the total as it was and Traveler raises it by
        // 5.
        Assert.Equal(ruby + 5 * times, MoneyDataController.Instance.GetTotalRuby());
        // One message is expected in both cases, even where the total doesn't change, and the Deco
        // reward adds none.
        Assert.Single(paid);
    }

    [Fact]
    public void A_long_text_says_where_it_goes_on()
    {
        Show(TargetViewTargetType.Travel);
        Assert.Equal("", Hints());
        Escape();
        // Twelve repeats make the text taller than its scroll area; the default sentence fits and
        // shows no hint.
        Show(TargetViewTargetType.Travel, string.Join(' ', Enumerable.Repeat("Everybody waits for the last one.", 12)));
        Assert.Equal("below", Hints());

        var text = Screen._descriptionScroll;
        // Position 1 is the top and 0 the bottom, so 0.5 leaves text hidden on both sides. The
        // hints follow in the next frame, hence the Step.
        text.VerticalPosition = 0.5f;
        _game.Step();
        Assert.Equal("above below", Hints());
        text.VerticalPosition = 0;
        _game.Step();
        Assert.Equal("above", Hints());

        // "below" needs the bottom shadow and the arrow together; TrimEnd drops the blank when
        // only "above" is left.
        string Hints() => $"{(Screen._descTopShadowObj.Active ? "above " : "")}{(Screen._descBottomShadowObj.Active && Screen._descArrowObj.Active ? "below" : "")}".TrimEnd();
    }

    private static CommonResultUI Screen => UIManager.Instance.GetUI<CommonResultUI>(E_UIType.CommonResultUI)!;

    private void Show(TargetViewTargetType what, string text)
    {
        UIManager.Instance.Show(E_UIType.CommonResultUI, new UIParamCommonResultData(what, null, default, null, "Flower meadow", text, null));
        _game.Wait(0.5);
    }

    private void Show(TargetViewTargetType what, params RewardInfo[] rewards)
    {
        UIManager.Instance.Show(E_UIType.CommonResultUI, new UIParamCommonResultData(what, null, default, null, "Flower meadow", "They open in order.", [.. rewards]));
        _game.Wait(0.5);
    }

    private void Escape()
    {
        _game.Host.Pointer.PressBack();
        _game.Wait(0.5);
    }
}
