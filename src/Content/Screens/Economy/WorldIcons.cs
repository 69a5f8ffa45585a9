using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Economy;

/// <summary>What waits in the world to be picked up. For the main screen, below its buttons.</summary>
internal static class WorldIcons
{
    // A heart beats between two pictures.
    private static readonly Sprite Small = new("Heart at rest", static pen => pen.Put(Menus.Heart, 32, 33, 57));

    public static WorldIconUI Build()
    {
        var layer = new WorldIconUI { _graphicContainer = Middle(), _graphicPool = Pool(Heart), _goldboxWorldIcon = Box() };
        return Element(layer, layer._graphicPool, layer._graphicContainer, layer._goldboxWorldIcon).Named("Things in the world").Filling().Apart();
    }

    private static SceneObject Heart()
    {
        var heart = new WorldIconHeartSlot
        {
            _icon = Icon(Menus.Heart, 76),
            _spriteHeart01 = [Menus.Heart, Small],
            _spriteHeart02 = [Menus.Heart, Small],
            _positionOffset = new Vector3(0, 2.6f, 0),
            _reach = 60,
        };
        heart._icon.Serves(38, E_QuestTermType.AcquisitionOfHearts, E_QuestTermType.EnvironmentLevel);
        // Two hearts after each other are two touches, not a double one. Whoever stands below is free.
        return Element(heart, Element(new TouchArea()).Sized(84, 68).At(0, 8), Floating(heart._icon)).With(new Group(), new Button(heart.OnClickIcon)).Sized(84, 84).Object;
    }

    private static WorldIconSlot Box()
    {
        // The calf is the button. Its mark hangs below it, where no other part of the screen lies.
        var box = new WorldIconSlot { _reach = 160, _icon = Icon("lobby", DefsIcon.ICON_GIFT_GOLD, 62) };
        var mark = Element(new Image { Sprite = new CardPaper(Theme.Paper, 42) }, box._icon).Sized(84, 84).Untouched().Serves(42, E_QuestTermType.OpenGoldBox);
        return Element(box, Element(new Group(), Floating(mark)).At(0, -70)).With(new TouchArea(), new Group(), new Button(box.OnClickIcon), new HudPaper { Floats = true }).Sized(190, 190).Hidden();
    }

    private static SceneObject Floating(Image icon) => Element(new Group(), icon).Named("Body").Sized(0, 0).Bobs(7).With(
        new TweenPart("Open", TweenKind.Scale) { From = 0.2, Duration = 0.35, Ease = Ease.OutBack }).Object;
}
