using Tindra.Content.Icons;
using Tindra.Content.Screens.Economy;

namespace Tindra.Content.Screens.Hud;

/// <summary>What can be done just now, at the lower left: the next level, and above it a row of shortcuts that others post. Their places stay free for them.</summary>
internal static class Shortcuts
{
    private const float LevelHeight = 92;
    private const float Size = 62;
    private const float Between = 10;

    // Enough for the jar, whatever stands before it: nothing else leads to it.
    private const int Places = 6;

    // What the jar holds stands beside its icon.
    private const float JarWidth = 100;

    // Above the bar and its shelf, where they lie below everything.
    private const float AboveBar = 132;

    public static MenuComponentElement Build(MenuUI hud)
    {
        var menu = hud._quickMenu = new QuickMenuUI();
        // Nothing slides: a finger that waits for a price finds it where it stays.
        return HudScreen.Part(hud, MenuUI.E_MenuComponent.QuickButton, default, Element(menu, Posted(menu), NextLevel(hud)).Filling());
    }

    /// <summary>At the corner of the way to the guests, while somebody can be invited. The crown lies on the ticket, and touches go through to the way.</summary>
    public static MenuComponentElement Invitations(MenuUI hud)
    {
        var menu = hud._quickMenu;
        menu._quickInviteTraveler = Sign(new QuickMenu_InviteTraveler(), Menus.Ticket);
        menu._quickInviteVipTraveler = Sign(new QuickMenu_InviteVipTraveler(), Things.Crown);
        return HudScreen.Part(hud, MenuUI.E_MenuComponent.QuickButton | MenuUI.E_MenuComponent.BottomMenuButton, default,
            Element(new Group { CatchesPointer = false }, menu._quickInviteTraveler, menu._quickInviteVipTraveler).Sized(34, 34).Pinned(Align.LowerRight, 28, 92));

        static T Sign<T>(T sign, Sprite icon) where T : UIShowTween => Element(sign, Icon(icon, 38)).Filling().With(
            new TweenPart("Show", TweenKind.Scale) { From = 0.3, Duration = 0.3, Ease = Ease.OutBack },
            new TweenPart("Hide", TweenKind.Scale) { To = 0.3, Duration = 0.15, Ease = Ease.InQuad });
    }

    /// <summary>Beside the bar, and in a narrow window above it.</summary>
    private static T AtBar<T>(this T part, float y) where T : Component => part.ByWidth(
        narrow: one => one.Pinned(Align.LowerLeft, HudScreen.Edge, AboveBar + HudScreen.Edge + y),
        wide: one => one.Pinned(Align.LowerLeft, HudScreen.Edge, HudScreen.Edge + y));

    private static LineGroup Posted(QuickMenuUI menu)
    {
        var row = LeftRow(Between).Named("Posted").Sized(Places * (Size + Between) - Between + JarWidth, Size).AtBar(LevelHeight + HudScreen.Gap);
        Rect.On(row.Object).FitsHeight = false;
        menu._quickMenu = new QuickMenuButtonContainer { _container = Rect.On(row.Object), _originQuick = Maker.Of(PostedButton), _slotCount = Places };
        row.Object.Add(menu._quickMenu._originQuick);
        return row.With(menu._quickMenu);
    }

    private static QuickMenuButton PostedButton()
    {
        var shortcut = new QuickMenuButton { _imgIcon = Icon((Sprite?)null, 42), _imgBg = Element(new Image { Sprite = new CardPaper(Theme.Paper, 22) }) };
        var button = new ButtonEX(shortcut.OnClickQuickButton);
        var jar = new QuickMenu_Jar { _tfGold = Amount(), _tfHeart = Amount() };
        var amounts = Column(2, LeftRow(4, Icon(Menus.Coin, 21), jar._tfGold), LeftRow(4, Icon(Menus.Heart, 21), jar._tfHeart)).Sized(JarWidth - 6, 0).With(jar);
        var mark = Badge();
        shortcut._jar = [amounts.Object, mark.Object];
        shortcut._imgBg.Add(shortcut._imgIcon).Add(amounts).Add(mark).Sized(Size, Size).FitWidth().With(
            new LineGroup(vertical: false) { Padding = new Edges((Size - 42) / 2, 0), Spacing = new Vector2(6), Align = Align.MiddleCenter });
        shortcut._imgBg.With(button, shortcut, new HudPaper(), new UIButtonScale(), new TweenPart("Pop", TweenKind.Scale) { From = 0, Duration = 0.3, Ease = Ease.OutBack }).Named("Posted shortcut");
        button.Sounds();
        return shortcut;

        static Label Amount() => Text("", Font.Title, 17, Theme.Ink, Align.MiddleLeft);
    }

    /// <summary>The cheapest new level of all areas, with the name of its place.</summary>
    private static QuickMenu_AreaLevelUp NextLevel(MenuUI hud)
    {
        var price = CostButtons.CostButton(new UpgradeButton_Press(), null, width: 132, height: 66).Tagged("Tag_NextLevelBtn").Serves(24, E_QuestTermType.TravelAreaUpgradeCount);
        var (name, income) = (Text("", Font.Title, 20, Theme.Ink, Align.MiddleLeft), Text("", Font.Label, 17, Theme.Good.Darker(0.38f), Align.MiddleLeft));
        name.MinSize = 15;
        var panel = hud._quickMenu._quickAreaLevelUp = new QuickMenu_AreaLevelUp
        {
            _imgIcon = Icon((Sprite?)null, 70),
            _tfName = Told(name),
            _tfLevel = Text("", Font.Label, 17, Theme.InkSoft, Align.MiddleLeft),
            _tfSecValue = Told(income),
            _tfPrice = price._buttonState!._tfValue!,
            _upgradeButton = price,
            _animation = new ClipPlayer(),
            _animCoords = [new UIAnimationCoord("Show", new NodeClip(0.3).Move("", Channel.LocalScale, (0, 0.2), (0.2, 1.04), (0.3, 1)))],
        };
        var card = Element(new Image { Sprite = new CardPaper(Theme.Paper, 28) },
            Photo(panel._imgIcon, 70),
            // Green with an arrow, as on the page of the places: what comes on top, not what there is.
            Column(3, name, LeftRow(10, panel._tfLevel.FitWidth(), LeftRow(3, Icon(Signs.LevelUp, 19), income.FitWidth()).FitWidth())),
            price).Sized(396, LevelHeight).Named("Next level").AtBar(0);
        card.With(
            panel,
            panel._animation,
            new HudPaper(),
            new Group { Gap = panel.LetsThrough },
            new LineGroup(vertical: false) { Padding = new Edges(11, 8, 12, 10), Spacing = new Vector2(12), Align = Align.MiddleLeft });
        return panel;
    }
}
