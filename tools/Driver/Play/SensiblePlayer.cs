namespace Tindra.Driver;

/// <summary>
/// Somebody who plays sensibly, with a finger and nothing else: places, guests and camp levels as soon as they can be paid,
/// otherwise the cheapest level of all places, unless the next place could soon be paid instead.
/// </summary>
public sealed partial class SensiblePlayer(TestGame game, SensiblePlayer? before = null)
{
    // Seconds of income that are worth saving for a place.
    private const int Patience = 90;

    // Seconds between two looks around, for other things.
    private const double Rest = 1;

    // Seconds among the lamps between two other things.
    private const double Calm = 15;

    // Seconds away from the main screen without having meant it. Arrivals and openings take less.
    private const double Astray = 25;

    private readonly Ledger _ledger = new(before?._ledger);
    private List<Hand>? _hands;
    private bool _isHeartNext;
    private double _nextLook, _nextHand, _lastHome, _lastDeed = game.Host.Time;

    /// <summary>Invites guests, and picks up hearts to raise the camp.</summary>
    public bool IsHospitable { get; init; } = true;

    /// <summary>Plays whatever else the game has, too.</summary>
    public bool IsCurious { get; init; }

    /// <summary>Levels of places are raised as soon as they can be paid, whatever else one could save for.</summary>
    public bool IsSpender { get; init; }

    /// <summary>What comes next is a whim; otherwise it is whatever has waited longest.</summary>
    public Random? Whims { get; init; }

    /// <inheritdoc cref="PlayedMonth.IsFollower"/>
    public bool IsFollower { get; init; }

    /// <summary>Lessons come in between, and pay for what they ask.</summary>
    public bool IsTaught { get; init; }

    /// <summary>The hand points somewhere, or somebody speaks before it does.</summary>
    public static bool IsInLesson => Screens.IsTutorialOn || Screens.tutorialUI?.Meant is not null;

    /// <summary>Seconds with each feature.</summary>
    public Dictionary<string, double> Spent { get; } = [];

    /// <summary>The longest time in which nothing could be paid, picked up or done, in seconds.</summary>
    public double LongestWait { get; private set; }

    /// <summary>When something was there for the first time.</summary>
    public CalendarOfFirsts? Calendar { get; init; }

    /// <summary>When the quests of the chain came and were done.</summary>
    public QuestDiary? Quests { get; init; }

    /// <summary>What was achieved, and the second of play in which it was.</summary>
    public Dictionary<string, double> Diary { get; } = [];

    private static UIManager Screens => UIManager.Instance;

    private static MenuUI Hud => Screens.menuUI!;

    private static TravelAreaController Areas => TravelAreaController.Instance;

    private static TravelerController Travelers => TravelerController.Instance;

    private static BaseCampController Camp => BaseCampController.Instance;

    /// <summary>Somebody with a ticket of their own could come: the room is theirs.</summary>
    private static bool IsSomebodyExpected => CSVDataManager.Instance.GetTravelers(E_TravelerGrade.Epic).Any(static row => !Travelers.IsHaveTraveler(row.id) && Travelers.IsInviteConditionMet(row));

    private static bool IsLandmarkOwed => LandmarkController.Instance.Owed > 0;

    /// <summary>More island is dear, and asked for.</summary>
    private static bool IsSavingHearts => Quest is E_QuestTermType.DecoPlaceExpand && DecoObjectController.Instance.HasArrived;

    /// <summary>What the main quest asks for, while something is left to do.</summary>
    private static E_QuestTermType? Quest => QuestController.Instance.QuestHandler.GetQuest() is { } quest && !quest.IsClearQuest() ? quest.QuestType : null;

    private static BigInteger Hearts => MoneyDataController.Instance.GetTotalHeart();

    /// <summary>The main screen, and nothing before it.</summary>
    public static bool IsAtHome => Hud is { IsActivated: true, Object.Active: true, _mainMenu._menuTab.Object.Active: false }
        && Screens.canvasGroup.CatchesPointer && Screens.blackScreenUI is not { Object.Active: true } && !Screens.IsOpenPopup() && !Screens.IsOpen(E_UIType.NarrationUI);

    public void Play(double seconds)
    {
        for (var end = game.Host.Time + seconds; game.Host.Time < end;)
        {
            game.Step();
            if (IsTaught)
            {
                if (IsInLesson)
                {
                    return;
                }

                _ledger.Count();
            }

            Act();
            if (!IsTaught)
            {
                _ledger.Check();
            }

            Calendar?.Look(game);
            Quests?.Look(game);
        }
    }

    private void Act()
    {
        if (IsAtHome)
        {
            _lastHome = game.Host.Time;
            if (IsCurious && PlayOn() || Decide())
            {
                LongestWait = Math.Max(LongestWait, _lastHome - _lastDeed);
                _lastDeed = game.Host.Time;
            }
        }
        else if (Screens.IsActivated(E_UIType.AttendanceUI))
        {
            Greet();
        }
        else if (Screens.IsActivated(E_UIType.TargetViewDetailUI) || game.Host.Time > _lastHome + Astray)
        {
            // The finger has come down on somebody, or on something.
            GoHome();
        }
        else
        {
            Answer();
        }
    }

    /// <summary>One thing that nobody has to do.</summary>
    private bool PlayOn()
    {
        _hands ??= IsFollower ? Marked() : Hand.All(game, GoHome);
        if (game.Host.Time < _nextHand || _hands.Where(static hand => hand.IsDue()).MinBy(hand => hand.IsFirst ? -1 : Whims?.NextDouble() ?? hand.LastUse) is not { } hand)
        {
            return false;
        }

        var start = game.Host.Time;
        if (hand.Try())
        {
            Calendar?.Note(game, "feature", hand.Feature);
        }

        GoHome();
        Spent[hand.Feature] = Spent.GetValueOrDefault(hand.Feature) + game.Host.Time - start;
        _ledger.Count();
        _nextHand = game.Host.Time + Calm;
        return true;
    }

    /// <summary>What the line about the main quest leads to, and what marks ask for.</summary>
    private List<Hand> Marked()
    {
        List<Hand> hands = [new QuestHand { Patience = 20 }, new ChestHand(), new TicketHand()];
        if (!IsTaught)
        {
            hands.AddRange([new TalentHand(), new LetterHand(), new GiftHand(), new IslandQuestHand(), new IslandHand(), new WorkshopHand(), new GroundHand(), new ThemeHand()]);
        }

        hands.ForEach(hand => hand.Of(game, GoHome));
        return hands;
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
            TryTap(AllRight);
        }
    }

    /// <returns>False while one can only wait.</returns>
    private bool Decide()
    {
        var next = Areas.GetTravelElement(Areas.LastOpenId + 1);
        if (next?.IsUpgradeAble() == true)
        {
            Open(next);
        }
        else if (IsHospitable && Travelers.CanInviteRandomNormalTraveler && !(IsCurious && IsSomebodyExpected))
        {
            Invite();
        }
        else if (IsHospitable && Camp.IsOpenTravelArea && !Camp.IsMaxEnvLevel() && Hearts >= Camp.NeedHeart && !IsSavingHearts)
        {
            RaiseCamp();
        }
        else if (_isHeartNext = !_isHeartNext && IsHospitable && PickHeart())
        {
            // A heart, a level, a heart: neither keeps the finger from the other.
        }
        else
        {
            return (IsSpender || !(next?.GetLevelUpgradeFee() <= Areas.GetPerSecondGoldProduct() * Patience)) && RaiseCheapest();
        }

        return true;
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
        Must(next.IsOpen(), $"Place {id} has been paid, and is closed");
        Note($"area {id}");
    }

    private void Invite()
    {
        var (before, price) = (Travelers.NormalTravelerCount, Travelers.InviteFee);
        game.Tap("Travelers");
        game.Until(() => Screens.IsActivated(E_UIType.TravelerUI), "the tickets");
        game.Wait(1);
        // The list may have run down to a special guest.
        Screens.GetUI<TravelerUI>(E_UIType.TravelerUI)!.ResetTicketListContentPositon();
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
        var landmarks = LandmarkController.Instance;
        var bringsSomething = landmarks.IsAbleGatchaPool || landmarks.GetAcquireLandmark.Any(static landmark => !landmark.IsMaxLevel);
        game.Tap("Raise the camp");
        Note($"camp {Camp.EnvLevel}");
        // When the island drifts in, the landmark waits until it has been looked at.
        game.Until(() => !bringsSomething || IsLandmarkOwed || Screens.IsActivated(E_UIType.CommonResultUI), "what the level brings");
        if (bringsSomething && !IsLandmarkOwed)
        {
            game.Until(() => TryTap("All right"), "its button");
            game.Wait(3);
        }

        GoHome();
    }

    /// <returns>Whether a level rose: a touch that changes nothing is no deed.</returns>
    private bool RaiseCheapest() => Areas.GetLeastTravelElement()?.IsUpgradeAble() == true && PayLevels(() => game.TryTap(Hud._quickMenu._quickAreaLevelUp._upgradeButton.Object)) > 0;

    /// <summary>One touch raises one place by one level, or none.</summary>
    /// <returns>Places that rose.</returns>
    private int PayLevels(Action touch)
    {
        var before = Areas.GetTravelList().Select(static area => (Area: area, Level: area.GetLevel(), Price: area.GetLevelUpgradeFee())).ToList();
        touch();
        var risen = before.FindAll(static one => one.Area.GetLevel() != one.Level);
        foreach (var (area, level, price) in risen)
        {
            Must(area.GetLevel() == level + 1, $"One touch raised {area.LocalName} from {level} to {area.GetLevel()}");
            _ledger.Pay(E_MoneyType.Gold, price);
        }

        return risen.Count;
    }

    /// <returns>False while there is nothing to do about hearts.</returns>
    private bool PickHeart()
    {
        var middle = game.Host.Device.View / 2;
        if (game.Host.Time < _nextLook || Hud.Object.AllBelow<WorldIconHeartSlot>(withInactive: false).MinBy(heart => Vector2.Distance(heart.Object.Rect!.ToScreen(default), middle)) is not { } heart)
        {
            return false;
        }

        // When somebody picks it up at the same moment, the touch goes to the button below it.
        var isReached = false;
        PayLevels(() => isReached = game.TryReach(heart.Object));
        if (!isReached)
        {
            _nextLook = game.Host.Time + Rest;
        }

        return true;
    }

    private bool TryTap(string element) => game.Text.Contains(element, StringComparison.Ordinal) && game.TryTap(game.Find(element));

    private void Note(string what) => Diary[what] = game.Host.Time;

    private void Must(bool holds, string otherwise)
    {
        if (!holds)
        {
            throw new InvalidOperationException($"{otherwise}:\n{game.Text}");
        }
    }
}
