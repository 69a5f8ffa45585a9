using Tindra.Content.Icons;
using Tindra.Content.Screens.Economy;

namespace Tindra.Content.Screens.Hud;

/// <summary>What can be done just now, above the bar at the lower edge: on the right what others post, on the left travelers and the next level.</summary>
internal static class Shortcuts
{
    private const float AboveBar = 132 + 32;
    private const float Edge = 16;
    private const float LevelHeight = 92;

    public static MenuComponentElement Build(MenuUI hud)
    {
        var menu = hud._quickMenu = new QuickMenuUI();
        menu._quickTravelerBook = Panel(new QuickMenu_TravelerBook { _btn = Shortcut(Icon(Menus.Book), hud.OnClickTravelerBookUI) }, static panel => panel._btn).To(E_UIType.TravelerBookUI);
        menu._quickTravelerBook?.Add(HudScreen.Alarm(E_AlarmType.TravelerAlarm, counts: false));
        menu._quickInviteVipTraveler = Panel(new QuickMenu_InviteVipTraveler { _btn = Shortcut(Icon(Things.Crown), hud.OnClickTravelerUI, Theme.Rose) }, static panel => panel._btn).To(E_UIType.TravelerUI);
        menu._quickInviteTraveler = Panel(new QuickMenu_InviteTraveler { _btn = Shortcut(Icon(Menus.Ticket), hud.OnClickTravelerUI, Theme.Sand) }, static panel => panel._btn).To(E_UIType.TravelerUI);
        var guests = Column(13, menu._quickTravelerBook, menu._quickInviteVipTraveler, menu._quickInviteTraveler).Named("Guests").Sized(66, 0);
        return HudScreen.Part(hud, MenuUI.E_MenuComponent.QuickButton, new Vector2(0, -60), Element(menu,
            guests.AtBar(19, LevelHeight + 13),
            Posted(menu),
            NextLevel(menu)).Filling());
    }

    /// <summary>Above the bar at the lower edge, and in a wide window beside it.</summary>
    private static T AtBar<T>(this T part, float x, float y) where T : Component => part.ByWidth(
        narrow: one => one.Pinned(Align.LowerLeft, x, AboveBar + y),
        wide: one => one.Pinned(Align.LowerLeft, x, Edge + y));

    private static T Panel<T>(T panel, Func<T, Button> button) where T : UIShowTween => Element(panel, button(panel)).Sized(66, 69).With(
        new TweenPart("Show", TweenKind.Scale) { From = 0.3, Duration = 0.3, Ease = Ease.OutBack },
        new TweenPart("Hide", TweenKind.Scale) { To = 0.3, Duration = 0.15, Ease = Ease.InQuad });

    private static LineGroup Posted(QuickMenuUI menu)
    {
        var column = Column(13).Named("Posted").Sized(66, 0).Pinned(Align.LowerRight, 19, AboveBar);
        menu._quickMenu = new QuickMenuButtonContainer { _container = Rect.On(column.Object), _originQuick = Maker.Of(PostedButton), _without = NotYet.Shortcuts };
        column.Object.Add(menu._quickMenu._originQuick);
        return column.With(menu._quickMenu);
    }

    private static QuickMenuButton PostedButton()
    {
        var shortcut = new QuickMenuButton { _imgIcon = Icon((Sprite?)null) };
        // Pale, to be tinted.
        var button = Shortcut(shortcut._imgIcon, shortcut.OnClickQuickButton, Theme.Paper);
        shortcut._imgBg = button.Get<Image>()!;
        return button.With(shortcut, HudScreen.Pop()).Named("Posted shortcut").Get<QuickMenuButton>()!;
    }

    /// <summary>The cheapest new level of all areas.</summary>
    private static QuickMenu_AreaLevelUp NextLevel(QuickMenuUI menu)
    {
        var price = CostButtons.CostButton(new UpgradeButton_Press(), null, width: 158, height: 70);
        var income = Text("", Font.Label, 20, Theme.Good.Darker(0.15f), Align.MiddleLeft);
        var panel = menu._quickAreaLevelUp = new QuickMenu_AreaLevelUp
        {
            _imgIcon = Icon((Sprite?)null, 70),
            _tfLevel = Text("", Font.Title, 23, Theme.Ink, Align.MiddleLeft),
            _tfSecValue = Told(income),
            _tfPrice = price._buttonState!._tfValue!,
            _upgradeButton = price,
            _animation = new ClipPlayer(),
            _animCoords = [new UIAnimationCoord("Show", new NodeClip(0.3).Move("", Channel.LocalScale, (0, 0.2), (0.2, 1.04), (0.3, 1)))],
        };
        var card = Element(new Image { Sprite = new CardPaper(Theme.Paper, 28) },
            Photo(panel._imgIcon, 70),
            // Green with an arrow, as on the page of the places: what comes on top, not what there is.
            Column(0, panel._tfLevel, Row(5, Icon(Signs.LevelUp, 22), income)),
            price).Sized(430, LevelHeight).Named("Next level").AtBar(16, 0);
        card.With(
            panel,
            panel._animation,
            new LineGroup(vertical: false) { Padding = new Edges(11, 8, 12, 10), Spacing = new Vector2(12), Align = Align.MiddleLeft });
        return panel;
    }
}
