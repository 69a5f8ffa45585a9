using Brambleworks;

namespace Tindra.Tests;

/// <summary>
/// Somebody who plays sensibly, with a finger and nothing else: places, guests and camp levels as soon as they can be paid,
/// otherwise the cheapest level of all places, unless the next place could soon be paid instead.
/// </summary>
internal sealed class SensiblePlayer(TestGame game, SensiblePlayer? before = null)
{
    // Seconds of income that are worth saving for a place.
    private const int Patience = 90;

    // Seconds between two looks around, for other things.
    private const double Rest = 1;

    private readonly Ledger _ledger = new(before?._ledger);
    private double _nextLook;

    /// <summary>Invites guests, and picks up hearts to raise the camp.</summary>
    public bool IsHospitable { get; init; } = true;

    /// <summary>What was achieved, and the second of play in which it was.</summary>
    public Dictionary<string, double> Diary { get; } = [];

    private static UIManager Screens => UIManager.Instance;

    private static MenuUI Hud => Screens.menuUI!;

    private static TravelAreaController Areas => TravelAreaController.Instance;

    private static TravelerController Travelers => TravelerController.Instance;

    private static BaseCampController Camp => BaseCampController.Instance;

    private static BigInteger Hearts => MoneyDataController.Instance.GetTotalHeart();

    /// <summary>The main screen, and nothing before it.</summary>
    private static bool IsAtHome => Hud is { IsActivated: true, Object.Active: true, _mainMenu._menuTab.Object.Active: false }
        && Screens.canvasGroup.CatchesPointer && Screens.blackScreenUI is not { Object.Active: true } && !Screens.IsOpenPopup() && !Screens.IsOpen(E_UIType.NarrationUI);

    public void Play(double seconds)
    {
        for (var end = game.Host.Time + seconds; game.Host.Time < end;)
        {
            game.Step();
            Act();
            _ledger.Check();
        }
    }

    /// <summary>Out of whatever is open.</summary>
    public void GoHome()
    {
        for (var end = game.Host.Time + 60; !IsAtHome; game.Wait(1))
        {
            Assert.True(game.Host.Time < end, $"There is no way home from here:\n{game.Text}");
            if (Screens.IsOpenPopup() && !Screens.IsOpen(E_UIType.CommonResultUI) || Hud is { IsActivated: true, _mainMenu.IsOpen: true } || Screens.GetUI<TopUI>(E_UIType.TopUI) is { moneyUI.Active: false })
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
        game.Until(() => IsAtHome, "the main screen");
        game.Tap(Hud.Object.AllBelow<QuickMenuButton>(withInactive: false).Find(static button => button.QuickMenuType == E_QuickMenuType.MoneyRewardOffline)!.Object);
        game.Until(() => Screens.IsActivated(E_UIType.MoneyRewardUI_Offline), "the jar");
        Assert.Contains(NumericalFormatter.Format(Areas.GetPerSecondGoldProduct() * (int)(seconds * SkillController.Instance.GetSkillEffectValue(E_SkillEffectType.IncreaseOfflineReward))), game.Text);
        game.Until(() => TryTap("Take it"), "its button");
        game.Until(() => IsAtHome, "the main screen");
        _ledger.Check();
    }

    private void Act()
    {
        if (IsAtHome)
        {
            Decide();
        }
        else if (Screens.IsActivated(E_UIType.TargetViewDetailUI))
        {
            // The finger has come down on somebody.
            Leave();
        }
        else
        {
            Answer();
        }
    }

    /// <summary>Goes on from stories and results.</summary>
    private void Answer()
    {
        if (Screens.IsActivated(E_UIType.NarrationUI))
        {
            game.Tap(360, 300);
            game.Wait(0.8);
        }
        else if (Screens.IsActivated(E_UIType.CommonResultUI))
        {
            TryTap("All right");
        }
    }

    private void Leave()
    {
        // Tips want to be heard to their end.
        if (!Screens.IsActivated(E_UIType.GuidePopUpUI) || !TryTap("All right"))
        {
            game.Host.Pointer.PressBack();
        }

        game.Wait(1.5);
    }

    private void Decide()
    {
        var next = Areas.GetTravelElement(Areas.LastOpenId + 1);
        if (next?.IsUpgradeAble() == true)
        {
            Open(next);
        }
        else if (IsHospitable && Travelers.CanInviteRandomNormalTraveler)
        {
            Invite();
        }
        else if (IsHospitable && Camp.IsOpenTravelArea && !Camp.IsMaxEnvLevel() && Hearts >= Camp.NeedHeart)
        {
            RaiseCamp();
        }
        else if (!(IsHospitable && PickHeart()) && !(next?.GetLevelUpgradeFee() <= Areas.GetPerSecondGoldProduct() * Patience))
        {
            RaiseCheapest();
        }
    }

    private void Open(TravelElement next)
    {
        var id = next.GetTravelTableData().id;
        game.Tap("TravelArea");
        game.Wait(1.2);
        var button = Hud._mainMenu.Object.GetBelow<Menu_TravelArea>()!.GetTravelSlot(id)!._openAble.Object.GetBelow<ButtonEX>()!.Object;
        if (!game.TryTap(button))
        {
            var page = Hud._mainMenu._mainScroll.Object.Rect!.ToScreen(default).X;
            game.Drag(new Vector2(page, 500), new Vector2(page, 900));
            game.Wait(1);
            game.Tap(button);
        }

        game.Until(() => Screens.IsActivated(E_UIType.TravelAreaOpenPopupUI), "the offer");
        game.Wait(0.5);
        _ledger.Pay(E_MoneyType.Gold, next.GetLevelUpgradeFee());
        game.Tap("Light");
        Assert.True(next.IsOpen());
        Note($"area {id}");
    }

    private void Invite()
    {
        var (before, price) = (Travelers.NormalTravelerCount, Travelers.InviteFee);
        game.Tap("Travelers");
        game.Until(() => Screens.IsActivated(E_UIType.TravelerUI), "the tickets");
        game.Wait(1);
        game.Tap(Screens.Object.GetBelow<TravelerUI_Ticket>()!.Object);
        game.Until(() => Travelers.NormalTravelerCount > before, "the guest");
        _ledger.Pay(E_MoneyType.Gold, price);
        Note($"guest {before + 1}");
    }

    private void RaiseCamp()
    {
        game.Tap("BaseCamp");
        game.Wait(1.2);
        _ledger.Pay(E_MoneyType.Heart, Camp.NeedHeart);
        game.Tap("Raise the camp");
        Note($"camp {Camp.EnvLevel}");
        game.Until(() => Screens.IsActivated(E_UIType.CommonResultUI), "what the level brings");
        game.Until(() => TryTap("All right"), "its button");
        game.Wait(3);
        GoHome();
    }

    private void RaiseCheapest()
    {
        if (Areas.GetLeastTravelElement()?.IsUpgradeAble() != true)
        {
            return;
        }

        var before = Areas.GetTravelList().Select(static area => (Area: area, Level: area.GetLevel(), Price: area.GetLevelUpgradeFee())).ToList();
        game.TryTap(Hud._quickMenu._quickAreaLevelUp._upgradeButton.Object);
        var raised = before.FindAll(static one => one.Area.GetLevel() != one.Level);
        foreach (var (area, level, price) in raised)
        {
            Assert.Equal(level + 1, area.GetLevel());
            _ledger.Pay(E_MoneyType.Gold, price);
        }
    }

    /// <returns>False while there is nothing to do about hearts.</returns>
    private bool PickHeart()
    {
        var (window, middle) = (game.Host.Device.View, game.Host.Device.View / 2);
        if (game.Host.Time < _nextLook || Hud.Object.AllBelow<WorldIconHeartSlot>(withInactive: false).MinBy(heart => Vector2.Distance(Place(heart), middle)) is not { } heart)
        {
            return false;
        }

        var at = Place(heart);
        if (at.X > 0 && at.X < window.X && game.TryTap(heart.Object))
        {
            return true;
        }

        Pull(middle, Vector2.Clamp((middle - at) / 5, new Vector2(-150), new Vector2(150)));
        _nextLook = game.Host.Time + Rest;
        return true;

        static Vector2 Place(WorldIconHeartSlot heart) => heart.Object.Rect!.ToScreen(default);
    }

    /// <summary>Moves the world, and holds still before the end, so that it does not go on by itself.</summary>
    private void Pull(Vector2 from, Vector2 way)
    {
        var pointer = game.Host.Pointer;
        pointer.Move(from.X, from.Y);
        pointer.Press();
        for (var i = 1; i <= 9; i++)
        {
            var at = from + way * Math.Min(1, i / 5f);
            pointer.Move(at.X, at.Y);
            game.Step();
        }

        pointer.Release();
        game.Step();
    }

    private bool TryTap(string element) => game.Text.Contains(element, StringComparison.Ordinal) && game.TryTap(game.Find(element));

    private void Note(string what) => Diary[what] = game.Host.Time;
}
