using Brambleworks;

namespace Tindra.Tests;

/// <summary>What waits for somebody who comes back.</summary>
public sealed partial class SensiblePlayer
{
    /// <summary>Hearts out of the jar, in this session.</summary>
    public BigInteger HeartsAway { get; private set; }

    /// <summary>Hearts that lay in the grass, in this session.</summary>
    public BigInteger HeartsPicked => _ledger.Picked;

    /// <summary>Takes what came in while nobody was here.</summary>
    /// <param name="seconds">That are paid.</param>
    public void TakeTimeAway(double seconds)
    {
        game.TakeFinds();
        Greet();
        GoHome();
        var before = MoneyDataController.Instance.GetTotalLocalHeart();
        game.Tap(Hud.Object.AllBelow<QuickMenuButton>(withInactive: false).Find(static button => button.QuickMenuType == E_QuickMenuType.MoneyRewardOffline)!.Object);
        game.Until(() => Screens.IsActivated(E_UIType.MoneyRewardUI_Offline), "the jar");
        var paid = NumericalFormatter.Format(Areas.GetPerSecondGoldProduct() * (int)(seconds * SkillController.Instance.GetSkillEffectValue(E_SkillEffectType.IncreaseOfflineReward)));
        Must(game.Text.Contains(paid, StringComparison.Ordinal), $"The jar does not hold {paid}");
        game.Until(() => TryTap("Take it"), "its button");
        HeartsAway += MoneyDataController.Instance.GetTotalLocalHeart() - before;
        GoHome();
        _ledger.Check();
    }

    /// <summary>Takes the present of the morning, when there is one.</summary>
    public void Greet()
    {
        game.Wait(2);
        if (!Screens.IsOpen(E_UIType.AttendanceUI))
        {
            return;
        }

        game.Until(() => game.TryTap("Greet"), "the morning");
        game.Until(() => Screens.IsActivated(E_UIType.AttendanceResultUI), "the present");
        game.Wait(1.5);
        game.Tap("All right");
        game.Wait(2);
        GoHome();
        _ledger.Count();
        Calendar?.Note(game, "feature", "mornings");
    }
}
