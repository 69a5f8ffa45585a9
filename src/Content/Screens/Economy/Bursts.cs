/*
 * Builds the layer of short bursts that mark a gain. Layer hands the screen a maker for each kind
 * instead of finished effects. Gained mixes the icon of the thing with stars, while PickedUp
 * throws hearts alone, few or many, and lets them fall.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Economy;

/// <summary>Little fireworks of felt, where something was gained. Nothing here catches pointers.</summary>
internal static class Bursts
{
    // Seconds until one has faded and goes back.
    private const float Length = 0.9f;

    [Template("prefabs/ui/menu/UICameraEffect")]
    private static SceneObject Layer() => Screen(new UICameraEffect
    {
        uiOpenType = UIOpenType.Menu,
        uIDepthType = UIDepthType.High,
        _goldObject = Maker.Of(static () => Gained(Menus.Coin)),
        _heartObject = Maker.Of(static () => Gained(Menus.Heart)),
        _rubyObject = Maker.Of(static () => Gained(Menus.Ruby)),
        _ticketObject = Maker.Of(static () => Gained(Menus.Ticket)),
        _heartEffect01 = Maker.Of(static () => PickedUp(5, 22, 190)),
        _heartEffect02 = Maker.Of(static () => PickedUp(10, 30, 300)),
    });

    /// <summary>
    /// Effect and burst take the same Length. With a shorter duration the effect would end while
    /// its sprites still fly.
    /// </summary>
    private static DurableEffect Gained(Sprite icon) =>
        Element(new DurableEffect { duration = Length }).With(new Burst { Sprites = [icon, Signs.Star], Count = 10, Size = 24, Speed = 260, Length = Length, AutoPlay = true });

    private static WorldTargetDurableEffect PickedUp(int count, float size, float speed) =>
        Element(new WorldTargetDurableEffect { duration = Length }).With(new Burst { Sprites = [Menus.Heart], Count = count, Size = size, Speed = speed, Fall = 260, Length = Length, AutoPlay = true });
}
