using Brambleworks;

namespace Stillwater.Tutorial;

/// <summary>What something costs on the way.</summary>
public sealed record TutorialPrice(E_MoneyType Money, Func<BigInteger> Amount);

/// <summary>
/// Leads to a goal over several screens. The hand is always at the first sign that can be touched now, so it does not matter where the player has gone meanwhile:
/// whatever was closed, opened or done before, the way goes on from there.
/// </summary>
public sealed class TutorialWayAction : TutorialBasicAction
{
    // Seconds between two looks.
    private const float Look = 0.1f;

    // Seconds without anything to touch, after which the main screen comes back.
    private const float Lost = 2.5f;

    // Pixels of a 1280 high picture that something may move between two looks: what floats, floats slower.
    private const float Still = 5;

    /// <summary>The nearest to the goal first.</summary>
    internal List<TutorialSign> signs = [];

    /// <summary>What is missing is a present: nobody waits for money with nothing to do.</summary>
    internal List<TutorialPrice> prices = [];

    /// <summary>What must be done; otherwise whatever the page itself asks for.</summary>
    internal TutorialConditionAction? until;
    internal List<TutorialBasicAction> endActions = [];

    private readonly Dictionary<TutorialSign, Vector2> _places = [];
    private Routine? _watch;
    private TutorialGuideHand? _hand;
    private SceneObject? _target;
    private float _lost;

    private static UIManager Screens => UIManager.Instance;

    /// <summary>A film, a narration or a question has the player's eyes.</summary>
    private static bool IsSomethingSaid => !Screens.canvasGroup.CatchesPointer || !Screens.canvasScaler.Enabled || TouchManager.Instance.isCutSceneCameraOn
        || Screens.IsActivated(E_UIType.NarrationUI) || Screens.IsActivated(E_UIType.GuidePopUpUI) || Screens.IsActivated(E_UIType.CommonPopUpUI);

    public override void StartAction()
    {
        base.StartAction();
        until?.StartAction();
        _watch?.Stop();
        _watch = Run(Watch());
    }

    public override void EndAction()
    {
        _watch?.Stop();
        _watch = null;
        PointAt(null, null);
        base.EndAction();
        StartAll(endActions);
    }

    protected override void OnDisabled() => (_watch, _target) = (null, null);

    private IEnumerable<Wait> Watch()
    {
        while (true)
        {
            yield return new WaitForIngameSecond(Look);
            var sign = IsSomethingSaid ? null : signs.Find(CanTouch);
            var isDone = until?.IsOver ?? Page.IsKnown();
            if (isDone && !IsSomethingSaid && !Screens.IsActivated(E_UIType.CommonResultUI))
            {
                EndAction();
                yield break;
            }

            PointAt(sign, sign?.Find());
            Pay();
            FindBack(sign);
        }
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
            _hand = _tutorialUI.ShowGuideHand(sign!.IsInWorld, target, sign.Height, default, 0);
        }
    }

    /// <summary>It is there, stands still, is not too dear, and nothing covers it.</summary>
    private bool CanTouch(TutorialSign sign)
    {
        if (sign.Find() is not { IsLive: true } target)
        {
            _places.Remove(sign);
            return false;
        }

        var at = sign.IsInWorld ? InWorld(target, sign.Height) : TutorialGuideHand.Middle(target);
        var view = Host.Current.Device.View;
        var isStill = sign.IsInWorld || _places.TryGetValue(sign, out var before) && Vector2.Distance(before, at) * ConstantValue.DEFAULT_HEIGHT / view.Y < Still;
        _places[sign] = at;
        if (!isStill || at.X < 0 || at.Y < 0 || at.X > view.X || at.Y > view.Y)
        {
            return false;
        }

        var over = Host.Current.Pointer.At(at);
        if (sign.IsInWorld)
        {
            return over is null;
        }

        return IsPart(over, target) && target.Get<Selectable>()?.CanBeUsed != false && target.Get<BaseUpgradeButton>()?.IsUpgradeAble() != false;
    }

    private static Vector2 InWorld(SceneObject target, Vector3 height)
    {
        var place = Camera.Main?.WorldToScreen(target.Position + height) ?? default;
        return new Vector2(place.X, place.Y);
    }

    private static bool IsPart(SceneObject? one, SceneObject whole)
    {
        for (; one is not null; one = one.Parent)
        {
            if (one == whole)
            {
                return true;
            }
        }

        return false;
    }

    private void Pay()
    {
        if (_tutorialUI.rewardBar.IsComing || IsSomethingSaid)
        {
            return;
        }

        var wallet = MoneyDataController.Instance;
        foreach (var price in prices)
        {
            var has = price.Money switch { E_MoneyType.Gold => wallet.GetTotalLocalGold(), E_MoneyType.Heart => wallet.GetTotalLocalHeart(), _ => wallet.GetTotalRuby() };
            if (price.Amount() - has is var missing && missing > 0)
            {
                _tutorialUI.ShowRewardBar(price.Money, missing);
                return;
            }
        }
    }

    /// <summary>Somewhere else, or nowhere: the main screen comes back, from which all ways begin.</summary>
    private void FindBack(TutorialSign? sign)
    {
        _lost = sign is not null || IsSomethingSaid ? 0 : _lost + Look;
        var isHome = Screens.menuUI is { Object.IsLive: true } menu && (menu.IsActivated || Screens.IsOpenPopup());
        if (_lost >= Lost || !isHome && _lost > 0 && !Screens.IsOpenPopup())
        {
            _lost = 0;
            _tutorialUI.ShowMainScreen();
        }
    }
}
