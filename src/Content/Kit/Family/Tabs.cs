using Tindra.Content.Icons;

namespace Tindra.Content;

/// <summary>One tab of a groove, for menus that fill their tabs themselves.</summary>
public sealed class TabParts : Component
{
    public required ButtonEX Button { get; init; }

    /// <summary>The white tile of the chosen one.</summary>
    public required SceneObject Chosen { get; init; }

    public required Image Picture { get; init; }
}

public static partial class Kit
{
    private const float TabsHeight = 72;
    private static readonly Color Resting = Color.White.WithAlpha(0.72f);

    /// <summary>What a page shows, as icons side by side in a groove.</summary>
    /// <param name="mark">What sits on the corner of a tab's icon and shows itself; without it, a red one that <c>MenuTab.SetAlarm</c> shows.</param>
    public static Group IconTabs(MenuTab bar, ReadOnlySpan<Sprite?> icons, Func<int, Component?>? mark = null)
    {
        foreach (var icon in icons)
        {
            var (tab, corner) = AddTab(bar, mark);
            (tab._selectTab, tab._notselectTab, tab._lockObj) = (Side(52, Color.White), Side(44, Resting), Side(44, Color.White.WithAlpha(0.3f)));
            tab._selectTab!.Active = tab._lockObj!.Active = false;
            tab._lockObj.Add(Icon(Signs.Lock, 26).At(18, -12));
            tab.Object.Add(tab._selectTab, tab._notselectTab, tab._lockObj, corner);

            SceneObject Side(float size, Color color)
            {
                var picture = Icon(icon, size);
                picture.Color = color;
                tab._icons.Add(new IconElement(picture, Resting));
                return Element(new Group(), size > 50 ? WhiteTile() : null, picture).Filling().Object;
            }
        }

        return Groove(bar);
    }

    /// <summary>The same with words: two or three of them.</summary>
    public static Group WordTabs(MenuTab bar, params ReadOnlySpan<string> words)
    {
        foreach (var word in words)
        {
            var (tab, corner) = AddTab(bar, null);
            (tab._selectTab, tab._notselectTab) = (Side(Theme.Ink).Hidden().Object, Side(Theme.InkSoft).Object);
            tab.Object.Add(tab._selectTab, tab._notselectTab, corner);

            Group Side(Color color) => Element(new Group(), color == Theme.Ink ? WhiteTile() : null, Text(word, Font.Title, 22, color).Filling(new Edges(12, 0))).Filling();
        }

        return Groove(bar);
    }

    /// <summary>A tab that another class than <see cref="MenuButton"/> chooses. It stands in a <see cref="TabGroove"/>.</summary>
    public static TabParts IconTab(Action? click = null)
    {
        var tab = new TabParts { Button = new ButtonEX(click ?? (static () => { })), Chosen = WhiteTile().Hidden().Object, Picture = Icon((Sprite?)null, 46) };
        Element(new TouchArea(), tab.Chosen, tab.Picture).Named("Tab").Sized(0, 62).With(tab, tab.Button);
        tab.Button.Sounds("Switch");
        return tab;
    }

    public static Image TabGroove(params ReadOnlySpan<SceneObject?> tabs) =>
        Element(new Image { Sprite = new PlainPaper(Theme.PaperShade.Darker(0.04f), 30) }, tabs).Sized(0, TabsHeight).Named("Tabs")
            .With(new LineGroup(vertical: false) { Padding = new Edges(5), Spacing = new Vector2(4), Align = Align.MiddleCenter });

    private static (MenuButton Tab, Group Corner) AddTab(MenuTab bar, Func<int, Component?>? mark)
    {
        var index = bar._menuButtonList.Count;
        var tab = new MenuButton();
        // On the icon's corner, however wide the tab is.
        var corner = Element(new Group(), mark is null ? Badge() : mark(index)).Sized(0, 0).At(30, 26);
        tab._alarmObj = mark is null ? corner.Hidden().Object : null;
        bar._menuButtonList.Add(tab);
        var button = new ButtonEX(() => bar.SelectTab(index));
        Element(new TouchArea()).Named("Tab").Sized(0, 62).With(tab, button);
        button.Sounds("Switch");
        return (tab, corner);
    }

    private static Group Groove(MenuTab bar)
    {
        var tabs = new SceneObject?[bar._menuButtonList.Count];
        for (var i = 0; i < tabs.Length; i++)
        {
            tabs[i] = bar._menuButtonList[i];
        }

        // The bar switches itself off when it has closed; its place on the page stays.
        var groove = TabGroove(tabs).Filling().With(bar, new Group(), new TweenPart("Close", TweenKind.Fade) { From = 1, To = 0, Duration = 0.25 }, new TweenPart("Open", TweenKind.Fade) { From = 1, To = 1, Duration = 0 });
        return Element(new Group(), groove).Sized(0, TabsHeight).Named("Tabs");
    }

    private static Image WhiteTile() => Element(new Image { Sprite = new CardPaper(Color.White, 25, 3) }).Named("Tile").Filling().Untouched();
}
