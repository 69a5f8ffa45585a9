/*
 * Builds the part of the play screen that slides in from the left, and fills the fields of MenuUI
 * through which its buttons and marks are reached. Build joins a clock and a paper strip into one
 * part; the strip stacks visits, the island and the island's quests in that order. One SharedPaper
 * counts the strip's enabled buttons, so each of them has to go through Hold, or the paper would
 * stay unseen while that button is there alone. A second one counts only the visits, for the
 * dividing line.
 */
using Tindra.Content.Icons;
using static Tindra.Content.Screens.Hud.HudScreen;

namespace Tindra.Content.Screens.Hud;

/// <summary>At the left: how long the happy time lasts, and a strip at the window's edge with visits and the island.</summary>
internal static class LeftSide
{
    // Visits that can be there at once.
    private const int Visits = 3;

    private const float Width = 66;
    private const float Icons = 46;

    // Of the strip, beyond the window.
    private const float Hidden = 30;

    public static MenuComponentElement Build(MenuUI hud) =>
        Part(hud, MenuUI.E_MenuComponent.LeftSideMenu, new Vector2(-80, 0), HappyTime(hud).Pinned(Align.UpperLeft, 424, 90), Strip(hud));

    private static Image Strip(MenuUI hud)
    {
        var paper = new SharedPaper();
        // It is 66 + 30 = 96 units wide and begins 30 beyond the window, so 66 stay in view. The
        // left padding of the same 30 keeps the buttons within those.
        var strip = Element(new Image { Sprite = new PanelPaper(24) }).Named("Strip").Sized(Width + Hidden, 0).FitHeight().Pinned(Align.UpperLeft, -Hidden, 160);
        strip.With(paper, new HudPaper(), new LineGroup(vertical: true) { Padding = new Edges(Hidden, 6, 0, 8), Align = Align.UpperCenter });
        // Between the visits and the island, while both are there.
        var (line, visits) = (Plain(Theme.PaperEdge, 40, 3), new SharedPaper());
        // Its counter hides the line while no visit is there. It is also a child of the island's
        // button and goes away with that.
        line.With(visits);
        (hud.eventBtnObj, hud.eventNewMark) = (new Button[Visits], new SceneObject[Visits]);
        for (var i = 0; i < Visits; i++)
        {
            var mark = NewMark().Small();
            var visit = OnPaper(Icon(i == 0 ? Coat.Whole : Menus.Pot).Add(mark), static () => { }, Width, 58, Icons).Named("Visit").With(Pop());
            (hud.eventBtnObj[i], hud.eventNewMark[i]) = (paper.Hold(visits.Hold(visit)), mark.Object);
            strip.Add(visit);
        }

        return strip.Add(
            Island(hud, paper).Add(line.Pinned(Align.UpperCenter, 0, -1)),
            IslandQuests(hud, paper));
    }

    private static ButtonEX Island(MenuUI hud, SharedPaper paper) => paper.Hold(
        OnPaper(Icon(Things.Island).Add(Alarm(E_AlarmType.DecoMaking, counts: false)), hud.OnClickChangeDecoObject, Width, 58, Icons).Named("Island").Tagged("Tag_DecoModeBtn").With(new MenuDecoButton { _isNetworkActiveObjectOff = false })
            .Answers(E_QuestTermType.DecoPlacement, E_QuestTermType.DecoPlaceExpand, E_QuestTermType.DecoInviteTraveler, E_QuestTermType.DecoMaking, E_QuestTermType.ApplyNewTheme));

    private static ButtonEX IslandQuests(MenuUI hud, SharedPaper paper)
    {
        var quests = new MenuDecoQuestButton { _isNetworkActiveObjectOff = false, _questGage = Progress(40, height: 7) };
        var button = OnPaper(Icon(Menus.Quest).Add(Alarm(E_AlarmType.DecoQuest, counts: false)).At(0, 3), hud.OnClickDecoQuest, Width, 44, 28).Named("Island quests").With(quests);
        // The bar lies beside the icon, not in it, so it keeps its size when a press scales the
        // icon.
        button.Object.Add(quests._questGage.Pinned(Align.LowerCenter));
        return paper.Hold(button);
    }

    private static Image HappyTime(MenuUI hud)
    {
        hud._menuSkillInfo = new MenuSkillInfoUI();
        var text = Text("", Font.Title, 20, Theme.Ink, Align.MiddleLeft);
        var slot = new MenuSkillInfoSlot_HeartBoosting { _icon = Icon(Things.Rainbow, 34), _tfInfo = Told(text) };
        hud._menuSkillInfo._skillSlot.Add(slot);
        var clock = Element(new Image { Sprite = new CardPaper(Theme.Paper, 22) }, slot._icon, text).Sized(212, 44).Named("Happy time").Untouched();
        return clock.With(
            new HudPaper(),
            slot,
            hud._menuSkillInfo,
            new MenuBoostingInfoUI(),
            new TweenPart("Show", TweenKind.Fade) { From = 0, Duration = 0.3 },
            new LineGroup(vertical: false) { Padding = new Edges(8, 0, 10, 2), Spacing = new Vector2(8), Align = Align.MiddleLeft },
            new TweenPart("Open", TweenKind.Scale) { From = 0.8, Duration = 0.25, Ease = Ease.OutBack });
    }
}
