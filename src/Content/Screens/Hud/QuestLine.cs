/*
 * Builds the main quest's line in three forms at one place, and the cup for achievements at the
 * right edge. Next, News and Done each register a part of their own through HudScreen.Part, and
 * the three lines share size and position, so one can take over from another without a jump.
 * Labels, icons and bars are laid out here and handed to the game's components, which reach them
 * by field. Tweens with the same name, such as OpenQuestInfo, belong to one motion, so a name has
 * to change in all of them together.
 */
using Tindra.Content.Icons;
using Tindra.Content.Sounds;

namespace Tindra.Content.Screens.Hud;

/// <summary>
/// One place below the counters for the main quest: what is next, for a moment that it has moved on, and at last what it brings. A cup at the right edge for achievements.
/// </summary>
internal static class QuestLine
{
    private const float Edge = 16;
    private const float Top = 84;
    private const float Width = 396;
    private const float Height = 56;
    private const float IconSize = 36;

    // Units from the line's left end to its words, and from its right end to the number.
    private const float Words = 60;
    private const float End = 20;

    /// <summary>What comes next slides in from the left.</summary>
    private static readonly Vector2 From = new(-Width - Edge, 0);

    /// <summary>What is next. It stays until it is done.</summary>
    public static MenuComponentElement Next(MenuUI hud)
    {
        var (goal, count, bar) = (Goal(), Count(), Progress(height: 7));
        var piece = new MenuQuestGroup_Progress { _fPlayTime = float.PositiveInfinity, _icon = Icon((Sprite?)null, IconSize), _tfDesc = Told(goal), _tfCount = count };
        // The quest is stored on hud._topMenuGroup, which has to exist by now; HudScreen therefore
        // builds the top group before this.
        var quest = hud._topMenuGroup._quest = new MenuGroupQuest { _questProgress = piece, _questGage = bar, _sound = Heard.As("QuestDone") };
        var line = Line(new CardPaper(Theme.Paper, Height / 2), hud.OnClickOpenQuest,
            piece._icon,
            WordsOf(goal, count),
            BelowWords(bar));
        // From is -396 - 16 = -412, the line's width and its distance from the edge, so the line
        // starts just outside the window. It leaves by fading in place.
        line.With(
            piece,
            new Group(),
            new TweenPart("OpenQuestInfo", TweenKind.Move) { From = (From.X, From.Y), Duration = 0.5, Ease = Ease.OutCubic },
            new TweenPart("CloseQuestInfo", TweenKind.Fade) { To = 0, Duration = 0.2 });
        return HudScreen.Part(hud, MenuUI.E_MenuComponent.TopMenu, From, Element(quest, line).Named("Quest").Filling());
    }

    /// <summary>For a moment it lies over the line, and says the same with a golden rim.</summary>
    public static MenuComponentElement News(MenuUI hud)
    {
        // Every word lies on the same one below, so nothing is doubled while it fades.
        var (goal, count, bar) = (Goal(), Count(), Progress(height: 7));
        var toast = new QuestClearNotiUI_Slot { _tfDesc = Told(goal), _tfCount = count, _questGage = bar, _icon = Icon((Sprite?)null, IconSize) };
        // Icon, words and bar sit at the same offsets as in Line, so a change there has to be made
        // here too. This one is no button and lets touches through. The ring gets 28 + 4 = 32
        // where the paper gets 28.
        var line = Element(new Image { Sprite = new CardPaper(Theme.Paper, Height / 2) }, toast._icon.Pinned(Align.MiddleLeft, 14, 1), WordsOf(goal, count), BelowWords(bar), QuestRing(Height / 2 + 4));
        line.Named("News").Sized(Width, Height).Pinned(Align.UpperLeft, Edge, Top).Untouched().With(
            toast,
            new Group(),
            new TweenPart("Open", TweenKind.Scale) { From = 0.96, Duration = 0.25, Ease = Ease.OutCubic },
            new TweenPart("Close", TweenKind.Fade) { From = 1, To = 0, Duration = 0.25 });
        var news = new QuestClearNotiUI();
        var all = Element(news, line).Named("Quest news").Filling();
        news._container = Rect.On(all.Object);
        return HudScreen.Part(hud, MenuUI.E_MenuComponent.NoticeInfo | MenuUI.E_MenuComponent.TopMenu, From, all);
    }

    /// <summary>The line turned green, with what it brings; and the cup, which says for a moment what it is for.</summary>
    public static MenuComponentElement Done(MenuUI hud)
    {
        var info = new NoticeClearInfo();
        // The default offset is zero, so the part itself only fades; the motions are those of the
        // line and the cup. Reward and Cup fill the fields of info before Part registers it.
        return HudScreen.Part(hud, info, MenuUI.E_MenuComponent.NoticeClearInfo, default, Reward(info), Cup(info));
    }

    private static ButtonEX Reward(NoticeClearInfo info)
    {
        // The tick needs some room.
        const float left = Words + 10;
        var (goal, amount) = (Goal(), Number("", 21));
        // The words may grow to 396 - 70 - 96 = 230 units. The 96 at the right stay free for the
        // reward.
        var words = Element(new TextSizer { _text = goal, _maxSize = new Vector2(Width - left - 96, 40), _controlAxes = TextSizer.Mode.Horizontal }, goal.Pinned(Align.MiddleLeft)).Sized(0, 40).Pinned(Align.MiddleLeft).Named("Words");
        // The box starts with no width and clips what it holds, so the words stay unseen until it
        // is widened. The component below gets its rect as _textTrans.
        var box = Element(new Group(), words).Sized(0, 40).Pinned(Align.MiddleLeft, left).Named("Box").With(new ClipArea());
        var complete = new MenuQuestGroup_Complete
        {
            _fPlayTime = float.PositiveInfinity,
            _icon = Icon((Sprite?)null, IconSize),
            _imgRewardIcon = Icon((Sprite?)null, 32),
            _tfRewardCount = amount,
            _tfQuestDesc = info.questDescText = Told(goal),
            _textSizer = words,
            _textTrans = Rect.On(box.Object),
        };
        // The icon reaches from 14 to 50 and the tick from 32 to 62, so it covers the icon's right
        // half and ends 8 units before the words at 70. It shrinks from double size into place.
        var tick = Element(new Image { Sprite = new PlainPaper(Theme.Paper, 15) }, Icon(Signs.Check, 24)).Sized(30, 30).Pinned(Align.MiddleLeft, 32, -9).With(new TweenPart("OpenQuestInfo", TweenKind.Scale) { From = 2, Duration = 0.3, Ease = Ease.OutCubic });
        // The order is the order of drawing: Line puts the icon in first, and the tick has to
        // follow to lie on it.
        var line = Line(new ButtonPaper(Theme.Good, Height / 2), info.OnClickBtnQuest, complete._icon, tick, box, Row(6, complete._imgRewardIcon, amount.FitWidth()).FitWidth().Pinned(Align.MiddleRight, End)).Named("Quest done");
        line.With(
            complete,
            info.questCanvasGroup = new Group(),
            new TweenPart("OpenQuestInfo", TweenKind.Fade) { From = 0, Duration = 0.2 },
            new TweenPart("OpenQuestInfo", TweenKind.Scale) { From = 1.06, Duration = 0.3, Ease = Ease.OutBack });
        info.questObj = line.Object;
        return line;
    }

    private static Group Cup(NoticeClearInfo info)
    {
        const float size = 52;
        var goal = Goal();
        (info.achievementDescText, info.achievementCanvasGroup) = (Told(goal), new Group());
        // Pinned at its right end, 10 units beside the cup, the label grows to the left with its
        // text. The fade waits 3 and takes 0.4, so the words are gone after 3.4 while the cup
        // stays.
        var words = Element(new Image { Sprite = new CardPaper(Theme.Paper, 22) }, goal.FitWidth()).Sized(0, 44).FitWidth().Named("What for").Untouched().Pinned(Align.MiddleRight, size + 10).With(
            new LineGroup(vertical: false) { Padding = new Edges(18, 0), Align = Align.MiddleCenter },
            new Group(),
            new HudPaper(),
            new TweenPart("OpenAchievementInfo", TweenKind.Fade) { From = 1, To = 0, Delay = 3, Duration = 0.4 });
        var cup = PaperButton(Icon(Menus.Trophy).Add(HudScreen.Alarm(E_AlarmType.Achievement)), info.OnClickBtnAchievement, size).Pinned(Align.MiddleRight).Named("Cup");
        cup.With(new TweenPart("OpenAchievementInfo", TweenKind.Scale) { From = 0.3, Duration = 0.3, Ease = Ease.OutBack });
        // Only the cup's square counts as the panel's size; the words reach out of it to the left.
        var panel = Element(info.achievementCanvasGroup, words, cup).Sized(size, size).Pinned(Align.UpperRight, Edge, 150).Named("Achievement").With(new HudPaper());
        info.achievementObj = panel.Object;
        return panel;
    }

    /// <summary>
    /// Between the insets 396 - 60 - 20 = 316 units remain. The goal leaves 96 of them free, which
    /// is the count's 90 and a gap of 6.
    /// </summary>
    private static Group WordsOf(Label goal, Label count) =>
        Element(new Group(), goal.Filling(new Edges(0, 0, 96, 0)), count.Sized(90, 0).Pinned(Align.MiddleRight)).Filling(new Edges(Words, 0, End, 10));

    /// <summary>
    /// From 56 - 15 = 41 below the top to 8 above the bottom, 7 units remain: the height the bars
    /// are made with.
    /// </summary>
    private static Slider BelowWords(Slider bar) => bar.Filling(new Edges(Words, Height - 15, End, 8));

    private static Label Count() => Text("", Font.Title, 20, Theme.InkSoft, Align.MiddleRight);

    /// <summary>
    /// A goal stays on one line; a long one may shrink from 20 to 15 to fit.
    /// </summary>
    private static Label Goal()
    {
        var goal = Text("", Font.Title, 20, Theme.Ink, Align.MiddleLeft);
        (goal.Wraps, goal.MinSize) = (false, 15);
        return goal;
    }

    /// <summary>
    /// Parts come after the icon and so lie above it. The returned button sits on the line's own
    /// object, so what callers attach to it with With acts on the whole line.
    /// </summary>
    private static ButtonEX Line(Drawing paper, Action click, Image icon, params ReadOnlySpan<SceneObject?> parts)
    {
        var button = new ButtonEX(click);
        Element(new Image { Sprite = paper }, icon.Pinned(Align.MiddleLeft, 14, 1)).Sized(Width, Height).Named("Quest line").Pinned(Align.UpperLeft, Edge, Top).Add(parts).With(button, new UIButtonScale(), new HudPaper());
        return button.Sounds();
    }
}
