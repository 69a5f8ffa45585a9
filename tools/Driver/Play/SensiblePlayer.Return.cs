using Brambleworks;

namespace Tindra.Driver;

/// <summary>The way home, and what waits there for somebody who comes back.</summary>
public sealed partial class SensiblePlayer
{
    /// <summary>In whatever language is chosen.</summary>
    private static string AllRight => Localization.Instance.GetLocalText("local_common_confirm");

    /// <summary>Hearts out of the jar, in this session.</summary>
    public BigInteger HeartsAway { get; private set; }

    /// <summary>Hearts that lay in the grass, in this session.</summary>
    public BigInteger HeartsPicked => _ledger.Picked;

    /// <summary>Out of whatever is open.</summary>
    public void GoHome()
    {
        for (var end = game.Host.Time + 60; !IsAtHome && !(IsTaught && IsInLesson); game.Wait(1))
        {
            Must(game.Host.Time < end, "There is no way home from here");
            if (Screens.IsOpenPopup() && !Screens.IsOpen(E_UIType.CommonResultUI) || Screens.IsActivated(E_UIType.EventUI) || Hud is { IsActivated: true, _mainMenu.IsOpen: true } || Screens.GetUI<TopUI>(E_UIType.TopUI) is { moneyUI.Active: false })
            {
                Leave();
            }
            else
            {
                Answer();
            }
        }
    }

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

    private void Leave()
    {
        // Tips want to be heard to their end.
        if (!Screens.IsActivated(E_UIType.GuidePopUpUI) || !TryTap(AllRight))
        {
            game.Host.Pointer.PressBack();
        }

        game.Wait(1.5);
    }
}
