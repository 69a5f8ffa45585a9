/*
 * Builds the folding menu in the corner: a panel of rows, a button that opens it and one that
 * closes it. Build creates the TopMenuGroup first, because the buttons and the rows' click
 * handlers call it, and afterwards gives it the scene objects it controls. The local Row makes
 * each entry, and Waiting makes the badge on the opening button.
 */
using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Hud;

/// <summary>The menu in the upper right corner: it opens downwards, with a row for each thing that is only needed now and then.</summary>
internal static class TopGroup
{
    private const float Top = 84;
    /// <summary>
    /// Side of both round buttons. The panel begins 10 below them, at 84 + 52 + 10 = 146.
    /// </summary>
    private const float Size = 52;
    private const float Width = 250;

    public static TopMenuGroup Build(MenuUI hud)
    {
        var group = hud._topMenuGroup = new TopMenuGroup();
        var news = Row(Menus.Gift, "local_menu_news", hud.OnClickBannerShow);
        hud.bannerBtnObj = news.Object;
        // The panel is 250 + 16 = 266 wide; its side padding of 8 and 8 leaves the rows the full
        // 250.
        var rows = Paper(new PanelPaper(26), Width + 16, 0, new Edges(8, 8, 8, 11),
            Row(Menus.Letter, "local_menu_mail", hud.OnClickOpenMail, HudScreen.Alarm(E_AlarmType.Mail)).Named("Mail"),
            Row(Menus.Trophy, "local_menu_achievement", hud.OnClickOpenAchievement),
            Row(Menus.Calendar, "local_menu_attendance", hud.OnClickOpenAttendanceUI, HudScreen.Alarm(E_AlarmType.Attendance, counts: false)).With(new NetworkConnectComponent_Attendance()),
            news,
            Row(Menus.Settings, "local_option_title", hud.OnClickOpenOption).Named("Settings")).Named("Rows").Pinned(Align.UpperRight, HudScreen.Edge, Top + Size + 10);
        // Zero spacing makes the rows adjoin. The lookup relies on Paper having put a LineGroup on
        // the panel.
        rows.Object.Get<LineGroup>()!.Spacing = default;
        var open = PaperButton(Icon(Signs.Dots), group.OnClickOpenGroup, Size).Named("More").Add(Waiting()).Pinned(Align.UpperRight, HudScreen.Edge, Top).With(new HudPaper());
        // Same size and place as the opening button, so one stands exactly where the other was.
        var close = PaperButton(Icon(Signs.Close), group.OnClickCloseGroup, Size).Named("Less").Pinned(Align.UpperRight, HudScreen.Edge, Top);
        var whole = Element(new Group(), rows, open, close).Named("Menu").Filling();
        (group._mainContainer, group._groupContainer) = (Rect.On(whole.Object), Rect.On(rows.Object));
        (group._btnOpen, group._btnClose, group._buttonGroups, group._imgBg) = (open.Object, close.Object, rows.Object, rows.Object);
        // Tweens are told apart by name, and two share "OpenGroup": the panel fades in while it
        // moves 14 units. Closing only fades.
        rows.With(
            new Group(),
            new HudPaper(),
            new TweenPart("OpenGroup", TweenKind.Fade) { From = 0, Duration = 0.15 },
            new TweenPart("OpenGroup", TweenKind.Move) { From = (0, 14), Duration = 0.2, Ease = Ease.OutCubic },
            new TweenPart("CloseGroup", TweenKind.Fade) { To = 0, Duration = 0.12 });
        return HudScreen.Part(hud, group, MenuUI.E_MenuComponent.TopMenu, new Vector2(0, 80), whole);

        ButtonEX Row(Sprite icon, string name, Action click, Image? badge = null)
        {
            // The menu closes before the row's own action runs, so whatever the action opens does
            // not find the menu still open.
            var button = new ButtonEX(() =>
            {
                group.CloseMenuGroup(bForce: true);
                click();
            });
            var text = Text(name, Font.Title, 22, Theme.Ink, Align.MiddleLeft);
            text.MinSize = 15;
            Element(new TouchArea(), Icon(icon, 34), text, badge is null ? null : Element(new Group(), badge.Pinned(Align.MiddleCenter)).Sized(30, 30))
                .Named("Row").Sized(0, 52).With(button, new UIButtonScale(), new LineGroup(vertical: false) { Padding = new Edges(12, 0), Spacing = new Vector2(14), Align = Align.MiddleLeft });
            // Returned after With has put it on the row, so a caller's Named, With or Object
            // concerns the whole row.
            return button.Sounds();
        }
    }

    /// <summary>How many kinds of things wait in the rows. Achievements have a cup of their own below.</summary>
    private static Image Waiting()
    {
        // The same number element is shown in the badge and given to the alarm. The alarm's list
        // repeats the kinds that have a badge in the rows, so a new one belongs in both places.
        var count = Number("1");
        return Badge(count).With(new TopMenuGroupAlarm { _alarmType = [E_AlarmType.Mail, E_AlarmType.Attendance], _tfCount = count }, HudScreen.Pop());
    }
}
