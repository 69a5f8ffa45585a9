using Tindra.Content.Icons;
using Tindra.Content.Places;
using Tindra.Content.Screens.Economy;
using Tindra.Content.Screens.Travel;

namespace Tindra.Content.Screens.Hud;

/// <summary>Layers whose elements follow places in the world.</summary>
internal static class WorldLayers
{
    // Seconds in which the world comes back from beside a page: prices appear where they will stay.
    private const double Settling = 0.5;

    public static MenuComponentElement Build(MenuUI hud)
    {
        var part = new MenuComponentElement { _menuComponentType = MenuUI.E_MenuComponent.WorldPosition };
        hud._menuComponents.Add(part);
        var (icons, offer, bench) = (WorldIcons.Build(), CampOffer.Build(), Finds.BenchScreen.OverMaker());
        hud._worldIcon = icons;
        var skills = SkillButtons.Build(PlaceMap.Center(1) + CampLife.Fire + new Vector3(0, 1, 0), icons._goldboxWorldIcon._icon, offer.Object.GetBelow<Image>()!);
        skills._trades = bench._graphicContainer;
        Element(part, AreaMarkers.Build(), Gains.OverWorld(), icons, skills, offer, Island.IslandWorld.Layer(), bench, Speech()).Named("World").Filling().Fades(delay: Settling);
        part._uiShowTweens.Add(part.Object.Get<UIShowTween>()!);
        return part;
    }

    private static DialogueUI Speech()
    {
        var layer = new DialogueUI { _graphicContainer = Middle() };
        return Element(layer, layer._graphicContainer).Named("Speech").Filling();
    }

    /// <summary>Above everything else of the screen: buttons of all pages call it.</summary>
    public static MenuArealLevelUpEffectUI LevelBursts()
    {
        var layer = new MenuArealLevelUpEffectUI { _container = Middle(), _objectPool = Pool(Star) };
        return Element(layer, layer._objectPool, layer._container).Named("Level bursts").Filling();
    }

    private static SceneObject Star()
    {
        var slot = Element(new MenuArealLevelUpEffectSlot()).Named("Burst");
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + 0.4f) / 8);
            // From the button's edge, so that whoever holds it can read the price.
            var (x, y) = (cos * 70, sin * 40);
            var far = i % 2 == 0 ? 1.5f : 1.25f;
            slot.Object.Add(Icon(i % 2 == 0 ? Signs.Star : Menus.Coin, i % 2 == 0 ? 30 : 22).With(
                new TweenPart("Play", TweenKind.Move) { From = (x, y), To = (x * far, y * far), Duration = 0.5, Ease = Ease.OutCubic },
                new TweenPart("Play", TweenKind.Scale) { From = 0.3, Duration = 0.25, Ease = Ease.OutBack },
                new TweenPart("Play", TweenKind.Fade) { From = 1, To = 0, Duration = 0.25, Delay = 0.3 }));
        }

        return slot.Object;
    }
}
