namespace Stillwater.Tutorial;

/// <summary>What something costs on the way.</summary>
public sealed record TutorialPrice(E_MoneyType Money, Func<BigInteger> Amount);

/// <summary>
/// Leads to a goal over several screens. The hand is always at the first sign that can be touched now, so it does not matter where the player has gone meanwhile:
/// whatever was closed, opened or done before, the way goes on from there.
/// </summary>
public sealed partial class TutorialWayAction : TutorialBasicAction
{
    // Seconds between two looks.
    private const float Look = 0.1f;

    // Seconds without anything to touch, after which the main screen comes back.
    private const float Lost = 2.5f;

    // Seconds without anything to touch, after which everything can be touched: nobody may take the game for dead.
    private const float Free = 3;

    // Seconds in which nothing may follow what was just done: films and results begin a little later.
    private const float Rest = 0.8f;

    // Units that the counters take at the upper edge.
    private const float CountersHeight = 74;

    /// <summary>The nearest to the goal first.</summary>
    internal List<TutorialSign> signs = [];

    /// <summary>What is missing is a present: nobody waits for money with nothing to do.</summary>
    internal List<TutorialPrice> prices = [];

    /// <summary>Things that are needed on the way, and how many of each.</summary>
    internal Func<IEnumerable<(int Id, int Amount)>>? things;

    /// <summary>What must be done; otherwise whatever the page itself asks for.</summary>
    internal TutorialConditionAction? until;
    internal List<TutorialBasicAction> endActions = [];

    /// <summary>Says how many are done, where they are counted one by one.</summary>
    internal string countKey = "";

    private Routine? _watch;
    private TutorialGuideHand? _hand;
    private SceneObject? _target;
    private float _lost, _alone, _rest;
    private bool _isPaying;

    private static UIManager Screens => UIManager.Instance;

    /// <summary>A film, a narration or a question has the player's eyes.</summary>
    private static bool IsSomethingSaid => !Screens.canvasGroup.CatchesPointer || !Screens.canvasScaler.Enabled || IsFilm
        || Screens.IsActivated(E_UIType.NarrationUI) || Screens.IsActivated(E_UIType.GuidePopUpUI) || Screens.IsActivated(E_UIType.CommonPopUpUI) || Tutor.AreOptionsOpen;

    private static bool IsFilm => TouchManager.Instance.isCutSceneCameraOn || TravelAreaController.Instance.IsOpening;

    public override void StartAction()
    {
        base.StartAction();
        until?.StartAction();
        _watch?.Stop();
        (_lost, _alone, _rest) = (0, 0, 0);
        if (until is not null && countKey.Length > 0)
        {
            _tutorialUI.goalGuide.ShowGoalGuide(countKey, 0, until.conditionValue);
        }

        _watch = Run(Watch());
    }

    public override void EndAction()
    {
        _watch?.Stop();
        _watch = null;
        PointAt(null, null);
        (_tutorialUI.IsLost, _tutorialUI.Sought) = (false, null);
        _tutorialUI.goalGuide.Close();
        if (!TutorialUI.IsCloseLook && Screens.menuUI is not { IsMainMenuOpen: false, Object.IsLive: true })
        {
            _tutorialUI.ShowMainScreen();
        }

        base.EndAction();
        StartAll(endActions);
    }

    protected override void OnDisabled() => (_watch, _target) = (null, null);

    private IEnumerable<Wait> Watch()
    {
        while (true)
        {
            yield return new WaitForIngameSecond(Look);
            var isDone = until?.IsOver ?? Page.IsKnown();
            var isBusy = IsSomethingSaid || Screens.IsActivated(E_UIType.CommonResultUI);
            MakeRoomForNews();
            if (countKey.Length > 0)
            {
                _tutorialUI.goalGuide.UpdateText(false, until!.Counted);
            }

            _rest = isDone && !isBusy ? _rest + Look : 0;
            if (_rest >= Rest)
            {
                EndAction();
                yield break;
            }

            _isPaying = !isDone && !isBusy && Pay();
            if (!isDone)
            {
                Bring();
            }

            var sign = IsSomethingSaid || _isPaying ? null : Nearest(isDone);
            PointAt(sign, sign?.Find());
            _tutorialUI.ShowOpenWays();
            FindBack(isDone || isBusy || _isPaying || sign is not null || IsFlying);
        }
    }

    /// <summary>Whoever has come, or woken, is looked at alone, and films have words of their own.</summary>
    private void MakeRoomForNews()
    {
        var isNews = Screens.IsActivated(E_UIType.CommonResultUI);
        if (isNews && Screens.IsActivated(E_UIType.MenuUI))
        {
            Screens.HideUI(E_UIType.MenuUI, false);
        }

        _tutorialUI.words.Alpha = isNews || IsFilm || Tutor.AreOptionsOpen ? 0 : 1;
        // Without counters, the words take their place: pages reach up to there.
        _tutorialUI.words.Object.Rect!.AnchoredPosition = new Vector2(0, Screens.IsActivated(E_UIType.TopUI) ? 0 : CountersHeight);
    }

    private void PointAt(TutorialSign? sign, SceneObject? target)
    {
        if (_target == target)
        {
            return;
        }

        _hand?.Close();
        _hand = null;
        if (_target is { } last)
        {
            _tutorialUI.TakeBack(last);
        }

        _target = target;
        if (target is not null)
        {
            _tutorialUI.Free(target);
            _hand = _tutorialUI.ShowGuideHand(sign!.IsInWorld, target, sign.Height, (0, sign.IsFromAbove ? 1 : 0), 0);
        }
    }

    private void Bring()
    {
        foreach (var (id, amount) in things?.Invoke() ?? [])
        {
            var missing = amount - (InventoryController.Instance.GetItem(id)?.Count ?? 0);
            if (missing > 0)
            {
                InventoryController.Instance.AddItem(id, missing, false);
            }
        }
    }

    /// <returns>Whether something is on its way to the counters.</returns>
    private bool Pay()
    {
        if (_tutorialUI.rewardBar.IsComing)
        {
            return true;
        }

        var wallet = MoneyDataController.Instance;
        foreach (var price in prices)
        {
            var (has, shown) = price.Money switch
            {
                E_MoneyType.Gold => (wallet.GetTotalLocalGold(), wallet.GetTotalGold()),
                E_MoneyType.Heart => (wallet.GetTotalLocalHeart(), wallet.GetTotalHeart()),
                _ => (wallet.GetTotalRuby(), wallet.GetTotalRuby()),
            };
            var amount = price.Amount();
            if (has < amount)
            {
                _tutorialUI.ShowRewardBar(price.Money, amount - has);
            }

            if (shown < amount)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Somewhere else, or nowhere: the main screen comes back, from which all ways begin. Where none does, the lesson waits, and nobody is kept from playing.</summary>
    private void FindBack(bool isOnTheWay)
    {
        (_lost, _alone) = isOnTheWay ? (0, 0) : (_lost + Look, _alone + Look);
        _tutorialUI.IsLost = _alone >= Free;
        if (_tutorialUI.IsLost && !_tutorialUI.IsAlone)
        {
            return;
        }

        var isHome = Screens.IsOpenPopup() || Screens.menuUI is { Object.IsLive: true, IsActivated: true };
        if (_lost >= Lost && !_tutorialUI.IsLost || !isHome && _lost >= Rest)
        {
            _lost = 0;
            _tutorialUI.ShowMainScreen();
        }
    }
}
