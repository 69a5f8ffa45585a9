/*
 * Builds the two banners that tell of a quest's progress and of an achievement. Each method fills
 * the fields of its own DetailBanner, then takes its paper and movement from Line and its position
 * from Place. They lie 16 and 84 below the upper edge: the first ends at 16 + 56 = 72, which
 * leaves 12 units between them when both are open.
 */
using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Friends;

/// <summary>News of quests, at the upper edge of the close look while the main screen is away.</summary>
internal static class Banners
{
    private const float Width = 396, Height = 56;

    public static Group Quest()
    {
        var (goal, done, count) = (Goal(), Goal(), Text("", Font.Title, 20, Theme.InkSoft, Align.MiddleRight));
        var bar = Progress(height: 7);
        var banner = new TargetViewDetailUI_QuestInfo { _tfDesc = Told(goal), _tfQuestDesc = Told(done), _tfCount = count, _questGage = bar };
        // The bar's edges leave 56 - 41 - 8 = 7 units, the height it was made with. The text ends
        // 10 above the lower edge to stay clear of it.
        var going = Element(new Group(), Icon(Menus.Quest, 36).Pinned(Align.MiddleLeft, 14), goal.Filling(new Edges(60, 0, 96, 10)), count.Sized(80, 0).Pinned(Align.MiddleRight, 20, 5), bar.Filling(new Edges(60, Height - 15, 20, 8))).Filling();
        // Fills the same paper as the part above, so only one of the two may be shown at a time.
        var over = Element(new Group(), Icon(Signs.Check, 34).Pinned(Align.MiddleLeft, 15), done.Filling(new Edges(60, 0, 20, 2)), QuestRing(Height / 2 + 4)).Filling().Hidden();
        (banner._objProgress, banner._objComplete) = (going.Object, over.Object);
        count.With(new TweenPart("UpdateCount", TweenKind.Scale) { From = 1.3, To = 1, Duration = 0.25, Ease = Ease.OutBack });
        var line = Line(going, over);
        banner._questInfoRoot = line.Object;
        return Place(banner, line, 16);
    }

    public static Group Achievement()
    {
        var goal = Goal();
        var banner = new TargetViewDetailUI_AchievementInfo { _tfAchievementDesc = Told(goal) };
        var line = Line(Icon(Menus.Trophy, 36).Pinned(Align.MiddleLeft, 14), goal.Filling(new Edges(60, 0, 20, 2)));
        banner._achievementInfoRoot = line.Object;
        return Place(banner, line, 84);
    }

    /// <summary>
    /// The banner sits on the outer group, which stays pinned, while the tweens move the line
    /// inside it.
    /// </summary>
    private static Group Place(DetailBanner banner, Image line, float below) =>
        Element(new Group(), line).Named("News").Sized(Width, Height).Pinned(Align.UpperCenter, 0, below).With(banner);

    /// <summary>
    /// Closing leaves the line at an alpha of 0. The fade from 1 to 1 without duration sets it back
    /// on opening; without it the next news would slide in unseen.
    /// </summary>
    private static Image Line(params ReadOnlySpan<SceneObject?> parts) => Element(new Image { Sprite = new CardPaper(Theme.Paper, Height / 2) }, parts).Filling().Untouched().With(
        new Group(),
        new TweenPart("OpenQuestInfo", TweenKind.Move) { From = (0, 140), Duration = 0.4, Ease = Ease.OutCubic },
        new TweenPart("OpenQuestInfo", TweenKind.Fade) { From = 1, To = 1, Duration = 0 },
        new TweenPart("CloseQuestInfo", TweenKind.Fade) { From = 1, To = 0, Duration = 0.4 });

    /// <summary>
    /// Stays on one line: a long text shrinks from 20 down to 15 instead of wrapping.
    /// </summary>
    private static Label Goal()
    {
        var goal = Text("", Font.Title, 20, Theme.Ink, Align.MiddleLeft);
        (goal.Wraps, goal.MinSize) = (false, 15);
        return goal;
    }
}
