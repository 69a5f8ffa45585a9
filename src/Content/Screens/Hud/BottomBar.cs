using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Hud;

/// <summary>
/// The bar in the lower right corner. In play it is a strip of buttons, all at rest; while the main menu is open the same bar holds the menu's tabs, and the raised tile says which page is open.
/// </summary>
internal static class BottomBar
{
    private static readonly (E_MainMenuType Page, Sprite Icon, string Name)[] Pages =
    [
        (E_MainMenuType.BaseCamp, Menus.Camp, "local_menu_camp"),
        (E_MainMenuType.Talent, Menus.Talents, "local_menu_talent"),
        (E_MainMenuType.TravelArea, Menus.Travel, "local_menu_place"),
        (E_MainMenuType.LandMark, Menus.Landmarks, "local_menu_landmark"),
    ];

    /// <summary>The strip of play.</summary>
    public static MainMenuBottom Build(MenuUI hud)
    {
        var strip = new MainMenuBottom { _menuComponentType = MenuUI.E_MenuComponent.BottomMenuButton, _canvasGroup = new Group() };
        var motion = new UIShowTween();
        strip._uiShowTweens.Add(motion);
        hud._menuComponents.Add(strip);
        var buttons = new List<SceneObject?>();
        foreach (var (page, icon, name) in Pages)
        {
            // In play, shortcuts say what can be raised.
            buttons.Add(Tab(Icon(icon).Serves(30, Goals(page)), Label(name), badge: page == E_MainMenuType.TravelArea ? NextPlace() : null, click: () => Open(hud, page)).Named(page.ToString()).Tagged($"Tag_Menu{page}Btn").Leads(hud));
        }

        buttons.Add(Guests(hud));
        // It lies over the tabs, and one of the two is always whole: the menu's pages never shine through the bar.
        return Element(strip, Shelf.Build(hud, strip), TabBar([.. buttons]).With(new HudPaper())).Named("Bottom").InColumn().With(
            strip._canvasGroup,
            motion,
            new TweenPart("Hide", TweenKind.Fade) { To = 0, Duration = 0.12, Delay = 0.1 },
            new TweenPart("Show", TweenKind.Fade) { From = 0, Duration = 0.15 });
    }

    /// <summary>The same bar with the menu's tabs.</summary>
    public static MenuTab Tabs(MenuUI hud)
    {
        var bar = new MenuTab();
        var tabs = new List<SceneObject?>();
        for (var i = 0; i < Pages.Length; i++)
        {
            var (page, icon, name) = Pages[i];
            var index = i;
            var tab = new MenuButton
            {
                _selectTab = Tab(Icon(icon), Label(name), chosen: true).Filling().Object,
                _notselectTab = Tab(Icon(icon), Label(name), badge: Mark(page), click: () => bar.SelectTab(index)).Tagged($"Tag_Menu{page}Btn").Leads(hud).Filling().Object,
            };
            tab._selectTab.Active = false;
            tab._selectTab.Attach(new TweenPart("Open", TweenKind.Scale) { From = 0.92, Duration = 0.25, Ease = Ease.OutBack });
            bar._menuButtonList.Add(tab);
            tabs.Add(Element(tab, tab._notselectTab, tab._selectTab).Named($"{page} tab").Sized(0, 132));
        }

        tabs.Add(Guests(hud));
        return Element(bar, TabBar([.. tabs])).Named("Tabs").InColumn().Hidden().With(
            new Group(),
            new TweenPart("Open", TweenKind.Fade) { From = 0, To = 1, Duration = 0.1 },
            new TweenPart("Close", TweenKind.Fade) { From = 1, To = 0, Duration = 0.1, Delay = 0.15 });
    }

    /// <summary>A lesson may close the way.</summary>
    private static ButtonEX Leads(this ButtonEX tab, MenuUI hud)
    {
        var look = new Group();
        hud._ways.Add(look);
        return tab.With(look);
    }

    /// <summary>Beside an open page nothing else says what can be paid. Landmarks cost nothing.</summary>
    private static Image? Mark(E_MainMenuType page) => page switch
    {
        E_MainMenuType.BaseCamp => HudScreen.Following(PayMark(), E_AlarmType.BaseCamp),
        E_MainMenuType.Talent => HudScreen.Following(PayMark(), E_AlarmType.Talent),
        E_MainMenuType.TravelArea => NextPlace(),
        _ => null,
    };

    /// <summary>A new place can be lit. Levels are told by the card at the lower left.</summary>
    private static Image NextPlace() => PayMark().With(new NextPlaceMark(), HudScreen.Pop());

    /// <summary>What main quests can be done there.</summary>
    private static E_QuestTermType[] Goals(E_MainMenuType page) => page switch
    {
        E_MainMenuType.BaseCamp => [E_QuestTermType.EnvironmentLevel],
        E_MainMenuType.Talent => [E_QuestTermType.TalentLevelCount],
        E_MainMenuType.TravelArea => [E_QuestTermType.TravelAreaOpen, E_QuestTermType.TravelAreaOpenCount, E_QuestTermType.TravelAreaUpgrade, E_QuestTermType.TravelAreaUpgradeCount],
        _ => [],
    };

    private static void Open(MenuUI hud, E_MainMenuType page)
    {
        if (page == E_MainMenuType.BaseCamp)
        {
            hud.OnClickOpenTravel();
        }
        else
        {
            MessageSender.Instance.MainMenuOpen(page, 0);
        }
    }

    private static ButtonEX Guests(MenuUI hud)
    {
        var tab = Tab(Icon(Menus.Travelers).Serves(30, E_QuestTermType.TravelerInvitation), Label("local_menu_traveler"), click: hud.OnClickTravelerUI).Named("Travelers").Tagged("Tag_TravelersBtn").Leads(hud);
        hud._quickMenu._btnTravelerOpen.Add(tab.Object);
        return tab;
    }
}
