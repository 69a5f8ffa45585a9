/*
 * Uses the floating buttons of active skills in a complete game. The tests find a button below the
 * UI, use its skill and follow what it changes: the happy time and its weather, or the gold in the
 * wallet and the rest that hides the button. The last test watches where the buttons float.
 */
namespace Tindra.Tests;

/// <summary>Skills that are ready float over their owners, in the whole game.</summary>
public sealed class SkillButtonTests
{
    private const int Pluvo = 10005;

    [Fact]
    public void Pluvo_starts_a_happy_time_that_can_grow_and_ends()
    {
        using var game = new TestGame(Player.WithEverything) { Frame = 0.05 }.Play();
        game.Wait(2);
        var happy = MoneyDataController.Instance.HeartBoosting;
        Assert.False(happy.IsBoosting);
        var button = UIManager.Instance.Object.AllBelow<SkillStatusUI_ActiveSlot>().Find(static one => one.Element is { skillOwner: E_SkillOwner.Actor, ownerId: Pluvo })!;
        Assert.True(button.Object.Active);
        // Somebody else's may float before it.
        button.OnClickUseSkill();
        // The second click must not add a second boost, which the length below would show.
        button.OnClickUseSkill();
        var length = happy.RemainBoostingTime;
        Assert.Equal(button.Element!.effectValue, length, 0.2);
        Assert.False(button.Object.Active);
        game.Wait(5);
        Assert.Equal(WeatherType.Rainbow, WeatherController.Instance.CurrentWeartherType);

        happy.StartBoosting(60);
        // Five seconds have passed since the length was read, and the new 60 are added to the
        // rest.
        Assert.Equal(length - 5 + 60, happy.RemainBoostingTime, 0.3);
        // Happy time runs on while the game is minimized, so one second more than what remains
        // ends it.
        game.Minimize(happy.RemainBoostingTime + 1);
        game.Wait(3);
        Assert.Equal((false, WeatherType.Sunny), (happy.IsBoosting, WeatherController.Instance.CurrentWeartherType));
    }

    [Fact]
    public void The_mill_pays_from_its_button_and_rests()
    {
        using var game = new TestGame(Player.WithSixPlaces with { Pages = ConstantValue.TUTORIAL_END_ID }).Play();
        game.Wait(2);
        var (wallet, button) = (MoneyDataController.Instance, UIManager.Instance.Object.GetBelow<SkillStatusUI_ActiveSlot>()!);
        var had = wallet.GetTotalLocalGold();
        game.Tap(button.Object);
        // The skill pays 120 seconds of income; the upper end leaves room for gold that is earned
        // during the tap.
        Assert.InRange(wallet.GetTotalLocalGold() - had, wallet.GetGoldPerSecond() * 120, wallet.GetGoldPerSecond() * 122);
        Assert.False(button.Object.Active);
        // The rest lasts 1800 seconds and goes on while minimized. 1790 and 1 fall short of it, 12
        // more go past it.
        game.Minimize(1790);
        game.Wait(1);
        Assert.False(button.Object.Active);
        game.Wait(12);
        Assert.True(button.Object.Active);
    }
    [Fact]
    public void Buttons_of_a_full_camp_make_room_for_each_other()
    {
        using var game = new TestGame(Player.WithEverything) { Frame = 0.05 }.Play();
        game.Wait(4);
        var buttons = UIManager.Instance.Object.AllBelow<SkillStatusUI_ActiveSlot>().FindAll(static one => one.Object.IsLive);
        var (seen, covered) = (0, 0);
        for (var second = 0; second < 60; second++)
        {
            game.Wait(1);
            // Skipping i + 1 gives each pair once and no button with itself.
            foreach (var (one, other) in buttons.SelectMany((one, i) => buttons.Skip(i + 1).Select(other => (one, other))))
            {
                // Half of both scaled widths is the distance at which two papers touch. With two
                // papers of 100, a pair counts as seen below 120 and as covered below 95.
                var room = (one._paper.Rect.Width * one.Object.LocalScale.X + other._paper.Rect.Width * other.Object.LocalScale.X) / 2;
                var distance = Vector3.Distance(one._paper.Object.Position, other._paper.Object.Position);
                seen += distance < room + 20 ? 1 : 0;
                covered += distance < room * 0.95f ? 1 : 0;
            }
        }

        // Enough close meetings are needed, or the test would prove nothing. The division is
        // whole: of 100 meetings at most 4 may overlap.
        Assert.True(seen > 20 && covered < seen / 20, $"{covered} of {seen}");
    }
}
