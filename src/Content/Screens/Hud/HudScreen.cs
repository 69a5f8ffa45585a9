using UI;

namespace Tindra.Content.Screens.Hud;

/// <summary>
/// The screen of play. The world is the picture, its parts are the frame: all of them hold on to a corner, and what comes or goes moves nothing else.
/// </summary>
internal static class HudScreen
{
    /// <summary>Units to the window's edges.</summary>
    public const float Edge = 16;

    /// <summary>Between things.</summary>
    public const float Gap = 12;

    [Template("prefabs/ui/menu/MenuUI")]
    private static SceneObject Build()
    {
        var hud = new MenuUI { uiOpenType = UIOpenType.Menu, uIDepthType = UIDepthType.Low };
        var more = TopGroup.Build(hud);
        return Screen(hud,
            WorldLayers.Build(hud),
            Element(new Group(),
                LeftSide.Build(hud),
                Shortcuts.Build(hud),
                QuestLine.Next(hud),
                QuestLine.News(hud),
                QuestLine.Done(hud),
                more,
                MenuPanel.Build(hud),
                BottomBar.Build(hud),
                Shortcuts.Invitations(hud)).Named("Paper").Filling().With(new Lamplight()),
            WorldLayers.LevelBursts());
    }

    /// <summary>Something that comes and goes on its own. Where it is empty, pointers reach the world.</summary>
    /// <param name="from">Where it comes from, in units from its place. What can be pressed at once is there from the beginning.</param>
    public static T Part<T>(MenuUI hud, T part, MenuUI.E_MenuComponent flags, Vector2 from, params ReadOnlySpan<SceneObject?> children) where T : MenuComponentElement
    {
        var motion = new UIShowTween();
        (part._menuComponentType, part._canvasGroup) = (flags, new Group());
        part._uiShowTweens.Add(motion);
        hud._menuComponents.Add(part);
        // The part's own group is faded by the game, so its motions fade one below it.
        var body = Element(new Group(), children).Named("Body").Filling().With(
            motion,
            new TweenPart("Show", TweenKind.Move) { From = (from.X, from.Y), Duration = 0.4, Ease = Ease.OutCubic },
            new TweenPart("Show", TweenKind.Fade) { From = 0, Duration = 0.25 },
            new TweenPart("Hide", TweenKind.Move) { To = (from.X, from.Y), Duration = 0.2, Ease = Ease.InCubic },
            new TweenPart("Hide", TweenKind.Fade) { To = 0, Duration = 0.2 });
        return Element(part, body).Named(flags.ToString()).With(part._canvasGroup).Filling();
    }

    public static MenuComponentElement Part(MenuUI hud, MenuUI.E_MenuComponent flags, Vector2 from, params ReadOnlySpan<SceneObject?> children) =>
        Part(hud, new MenuComponentElement(), flags, from, children);

    /// <summary>How badges and shortcuts come that were not there before. Nothing is seen of them until it is their turn.</summary>
    public static TweenPart Pop() => new("Pop", TweenKind.Scale) { From = 0, Duration = 0.3, Ease = Ease.OutBack };

    /// <summary>The red mark: it follows one of the game's numbers. Without a text it is only a dot.</summary>
    public static Image Alarm(E_AlarmType type, bool counts = true)
    {
        var number = counts ? Number("1") : null;
        return (counts ? Badge(number) : Badge().Small()).Following(type, number);
    }

    /// <summary>Icons of this screen are small, and so are the dots on them.</summary>
    public static Image Small(this Image mark) => mark.Sized(15, 15).Pinned(Align.UpperRight, -3, -1);

    /// <summary>Another mark that is there while the game's number is not 0.</summary>
    public static Image Following(this Image mark, E_AlarmType type, Label? number = null) => mark.With(
        new AlarmComponent { _alarmType = type, _displayType = number is null ? E_AlarmDisplayType.Active : E_AlarmDisplayType.Count, _tfCount = number },
        Pop());

    /// <summary>An icon on paper that it shares with others.</summary>
    public static ButtonEX OnPaper(Image icon, Action click, float width, float height, float size)
    {
        var button = new ButtonEX(click);
        Element(new TouchArea(), icon.Sized(size, size)).Named("Button").Sized(width, height).With(button, new UIButtonScale { scaleTarget = icon.Object });
        return button.Sounds();
    }

    /// <summary>The quest's ring lies close around the icon, below other marks.</summary>
    public static ButtonEX Answers(this ButtonEX onPaper, params ReadOnlySpan<E_QuestTermType> kinds)
    {
        var icon = onPaper.Object.Children[0];
        foreach (var kind in kinds)
        {
            icon.Get<Image>()!.Serves(21, kind);
            icon.Children[^1].SiblingIndex = 0;
        }

        return onPaper;
    }
}
