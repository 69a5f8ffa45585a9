namespace Tindra.Content.Screens.Hud;

/// <summary>The sheet of paper that slides up over the world, with the four pages of the main menu.</summary>
internal static class MenuPanel
{
    /// <summary>Templates of the pages, by <see cref="E_MainMenuType"/>.</summary>
    public const string Pages = "prefabs/ui/menu/page/";

    // Units of the world that stay in view above the sheet.
    private const float Top = 218;

    // Heights of what the sheet is painted of.
    private const float UpperPart = 200;
    private const float Strip = 20;

    private const float Tabs = 132;

    // How far the tile of the open page stands up from them.
    private const float Raised = 22;

    // Of a page inside the sheet: the handle above, the foot and the tabs below.
    private static readonly Edges PageRoom = new(16, 32, 16, Tabs + Raised + FootHeight - 4);

    public static MainMenu Build(MenuUI hud)
    {
        var menu = hud._mainMenu = new MainMenu { _defaultMenu = E_MainMenuType.BaseCamp, _menuTab = BottomBar.Tabs(hud) };
        menu._mainScroll = new MainMenuSlide();
        menu._mainMenus = [.. Enum.GetValues<E_MainMenuType>().Select(static page => Assets.Build(Pages + page)!.Get<BaseMenu>()!)];
        menu._waveBack = Waves();
        menu._normalBack = Sheet().Object;
        var panel = Element(menu._mainScroll, menu._waveBack, menu._normalBack).Named("Pages").AsPage(Top).With(
            new TweenPart("Open", TweenKind.Move) { From = (0, -1100), Duration = 0.5, Ease = Ease.OutCubic },
            new TweenPart("Close", TweenKind.Move) { To = (0, -1100), Duration = 0.25, Ease = Ease.InCubic });
        panel.Hidden();
        foreach (var page in menu._mainMenus)
        {
            panel.Object.Add(page.Filling(PageRoom).With(new ClipArea { Room = new Edges(16, 30, 16, 0) }));
            foreach (var list in page.Object.AllBelow<ScrollView>())
            {
                list.Object.Attach(new MainMenuScrollDrag { _scrollRect = menu._mainScroll });
            }
        }

        // Above the tile of the open page, which stands up from the tabs.
        panel.Object.Add(BackButton(static () => UIManager.Instance.menuUI?.BackKey()).Named("BackButton").Pinned(Align.LowerCenter, 0, Tabs + Raised + 8));
        return Element(menu, panel, menu._menuTab).Named("Main menu").Filling();
    }

    /// <summary>Only its upper part is painted as a whole. Below, a strip of the same color is stretched: a thousand rows of paper would hold up the frame.</summary>
    private static Group Sheet()
    {
        // Where the paper has its plain color, at 0.3 of its height.
        const float plain = UpperPart * 0.3f;
        var upper = Element(new Image { Sprite = new PanelPaper(40) }, Handle());
        var lower = Element(new Image { Sprite = new PlainPaper(Theme.Paper) }).Untouched();
        Hang(upper, 0, UpperPart);
        Hang(lower, plain, Strip);
        lower.Object.LocalScale = new Vector3(1, 2000 / Strip, 1);
        return Element(new Group(), upper, lower, Cover()).Named("Sheet").Filling();

        static void Hang(Image part, float from, float height)
        {
            var rect = part.Rect;
            rect.Anchor(new Vector2(0, 1), Vector2.One);
            rect.Pivot = new Vector2(0.5f, 1);
            (rect.OffsetMin, rect.OffsetMax) = (new Vector2(0, -from - height), new Vector2(0, -from));
        }
    }

    /// <summary>While it comes, the sheet pushes a wave ahead that sinks back behind its edge.</summary>
    private static SceneObject Waves() => Element(new Group(), Wave(46, 70, 0.55f), Wave(30, -60, 0.9f), Sheet()).Named("Waves").Filling().Object;
}
