using UI;

namespace Tindra.Content.Screens.Hud;

/// <summary>The screen of play. Its parts lie over the world and leave it free between them.</summary>
internal static class HudScreen
{
    [Template("prefabs/ui/menu/MenuUI")]
    private static SceneObject Build()
    {
        var hud = new MenuUI { uiOpenType = UIOpenType.Menu, uIDepthType = UIDepthType.Low };
        var more = TopGroup.Build(hud);
        return Screen(hud,
            WorldLayers.Build(hud),
            SideColumns.Left(hud),
            SideColumns.Right(hud),
            Shortcuts.Build(hud),
            QuestLine.Next(hud),
            QuestLine.News(hud),
            QuestLine.Done(hud),
            more,
            MenuPanel.Build(hud),
            BottomBar.Build(hud),
            WorldLayers.LevelBursts());
    }

    /// <summary>Something that comes and goes on its own. Where it is empty, pointers reach the world.</summary>
    /// <param name="from">Where it comes from, in units from its place.</param>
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

    /// <summary>How badges and shortcuts come that were not there before.</summary>
    public static TweenPart Pop() => new("Pop", TweenKind.Scale) { From = 0.3, Duration = 0.3, Ease = Ease.OutBack };

    /// <summary>A badge that follows one of the game's numbers. Without a text it is only a dot.</summary>
    public static Image Alarm(E_AlarmType type, bool counts = true)
    {
        var number = counts ? Number("1") : null;
        return Badge(number).With(
            new AlarmComponent { _alarmType = type, _displayType = counts ? E_AlarmDisplayType.Count : E_AlarmDisplayType.Active, _tfCount = number },
            Pop());
    }
}
