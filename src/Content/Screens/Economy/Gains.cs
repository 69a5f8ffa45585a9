/*
 * Builds two layers for gains, each with pools of slots and a container in the middle. The pools
 * are given the methods that build a slot, and pools and container are both fields of the layer
 * and children of its element. Slots start with blank icons and texts, except the level-up arrow,
 * whose picture is fixed. What rises shares the tween name "Rise", so its parts can be started
 * together.
 */
namespace Tindra.Content.Screens.Economy;

/// <summary>The layers on which gains are seen: those that fly to the counters, and those that rise over the world.</summary>
internal static class Gains
{
    /// <summary>For the bar at the top, above its counters.</summary>
    public static MoneyAcquireIconEffectUI Flights(SceneObject gold, SceneObject hearts, SceneObject ruby, SceneObject tickets)
    {
        // The four counters are only referred to here, as the places gains belong to; they stay
        // children of the bar that built them.
        var layer = new MoneyAcquireIconEffectUI
        {
            _goldTrans = gold,
            _heartTrans = hearts,
            _rubyTrans = ruby,
            _ticketTrans = tickets,
            _graphicsContainer = Middle(),
            _objectPool = Pool(Flying),
            _objectTextPool = Pool(Amount),
        };
        return Element(layer, layer._objectPool, layer._objectTextPool, layer._graphicsContainer).Named("Gains in flight").Filling().Apart();
    }

    /// <summary>For the main screen, below its buttons.</summary>
    public static MoneyAcquireUI OverWorld()
    {
        var layer = new MoneyAcquireUI { _container = Middle(), _objectPool = Pool(Rising), _levelUpObjectPool = Pool(Cheer) };
        return Element(layer, layer._objectPool, layer._levelUpObjectPool, layer._container).Named("Gains in the world").Filling().Apart();
    }

    /// <summary>
    /// Carries no tween of its own, unlike the amount below.
    /// </summary>
    private static SceneObject Flying()
    {
        var slot = new MoneyAcquireIconSlot { _icon = Icon((Sprite?)null, 46) };
        return Element(slot, slot._icon).Object;
    }

    private static SceneObject Amount()
    {
        // The row from Gain is a child set 46 units above the slot, so its rise moves the row and
        // leaves the slot where it was put.
        var slot = new MoneyAcquireTextSlot { _icon = Icon((Sprite?)null, 34), _text = WorldText("", 27) };
        return Element(slot, Gain(slot._icon, slot._text).At(0, 46)).Object;
    }

    private static SceneObject Rising()
    {
        var slot = new MoneyAcquireSlot { _reach = 90, _icon = Icon((Sprite?)null, 32), _value = WorldText("", 26) };
        return Element(slot, Gain(slot._icon, slot._value)).Sized(130, 90).With(new Group()).Object;
    }

    /// <summary>Rises and fades within a second.</summary>
    private static LineGroup Gain(Image icon, Label amount) => Row(3, icon, amount.FitWidth()).FitWidth().With(
        new Group(),
        new TweenPart("Rise", TweenKind.Scale) { From = 0.3, Duration = 0.2, Ease = Ease.OutBack },
        new TweenPart("Rise", TweenKind.Move) { To = (0, 30), Duration = 1, Ease = Ease.OutCubic },
        new TweenPart("Rise", TweenKind.Fade) { To = 0, Duration = 0.4, Delay = 0.6 });

    private static SceneObject Cheer()
    {
        // The fade starts at 0.45 and lasts 0.25, so it ends at 0.7 together with the climb.
        // Change one duration and the arrow either stands still before it is gone or vanishes on
        // its way.
        var arrow = Icon(Icons.Signs.LevelUp, 54).With(
            new TweenPart("Rise", TweenKind.Move) { From = (0, -16), To = (0, 40), Duration = 0.7, Ease = Ease.OutCubic },
            new TweenPart("Rise", TweenKind.Scale) { From = 0.4, To = 1, Duration = 0.3, Ease = Ease.OutBack },
            new TweenPart("Rise", TweenKind.Fade) { To = 0, Duration = 0.25, Delay = 0.45 });
        return Element(new TravelLevelUpEffectSlot(), arrow).Sized(60, 130).With(new Group()).Object;
    }
}
