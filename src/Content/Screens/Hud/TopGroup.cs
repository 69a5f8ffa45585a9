using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Hud;

/// <summary>The folded row below the counters: settings and other things for now and then.</summary>
internal static class TopGroup
{
    private const float Size = 58;

    public static TopMenuGroup Build(MenuUI hud)
    {
        var group = hud._topMenuGroup = new TopMenuGroup();
        var buttons = Row(10,
            PaperButton(Icon(Menus.Letter), hud.OnClickOpenMail, Size).Named("Mail").Add(HudScreen.Alarm(E_AlarmType.Mail)),
            PaperButton(Icon(Menus.Trophy), hud.OnClickOpenAchievement, Size).Add(HudScreen.Alarm(E_AlarmType.Achievement)).To(E_UIType.AchievementUI),
            PaperButton(Icon(Menus.Camera), hud.OnClickOpenPicture, Size).To(E_UIType.PictureUI),
            PaperButton(Icon(Menus.Settings), hud.OnClickOpenOption, Size).Named("Settings")).FitWidth().Named("Buttons");
        var open = PaperButton(Icon(Signs.Dots), group.OnClickOpenGroup, Size).Named("More").Add(Waiting());
        var close = PaperButton(Icon(Signs.Close), group.OnClickCloseGroup, Size).Named("Less");
        // They unfold out of the switch.
        Rect.On(buttons.Object).Pivot = new Vector2(1, 0.5f);
        buttons.With(
            new Group(),
            new TweenPart("OpenGroup", TweenKind.Scale) { From = 0.6, Duration = 0.25, Ease = Ease.OutBack },
            new TweenPart("OpenGroup", TweenKind.Fade) { From = 0, Duration = 0.15 },
            new TweenPart("CloseGroup", TweenKind.Fade) { To = 0, Duration = 0.12 });
        var main = Row(10, buttons, open, close).FitWidth().Pinned(Align.UpperRight, 23, 110);
        var back = Element(new Image { Sprite = new PlainPaper(Color.White.WithAlpha(0.5f), 40) }).Named("Groove").Pinned(Align.UpperRight, 17, 104);
        (group._mainContainer, group._groupContainer) = (Rect.On(main.Object), Rect.On(buttons.Object));
        (group._btnOpen, group._btnClose, group._buttonGroups, group._imgBg) = (open.Object, close.Object, buttons.Object, back.Object);
        back.With(
            new RectTransformSizeByRectTransform { targetRectTr = group._mainContainer, sizeOffset = new Vector2(12) },
            new TweenPart("OpenGroup", TweenKind.Fade) { From = 0, Duration = 0.15 },
            new TweenPart("CloseGroup", TweenKind.Fade) { To = 0, Duration = 0.12 });
        return HudScreen.Part(hud, group, MenuUI.E_MenuComponent.TopMenu, new Vector2(0, 80), back, main);
    }

    /// <summary>How many of the folded buttons have something to say.</summary>
    private static Image Waiting()
    {
        var count = Number("1");
        return Badge(count).With(new TopMenuGroupAlarm { _alarmType = [E_AlarmType.Mail, E_AlarmType.Achievement], _tfCount = count }, HudScreen.Pop());
    }
}
