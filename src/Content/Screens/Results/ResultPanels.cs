/*
 * Builds the three kinds of panel for a result's card: a new guest, a new place and a landmark
 * that has risen. All three go through Panel, which makes the head with picture, note and name,
 * fills the fields of CommonResultUI_Base and puts further parts below. Landmark then goes back
 * into the finished head to add its level, so it depends on the names Panel gives there.
 */
namespace Tindra.Content.Screens.Results;

/// <summary>The upper half of a result's card: a picture, what has happened, and a name.</summary>
internal static class ResultPanels
{
    private const float Height = 140;
    /// <summary>
    /// Measured from the middle, as are the names: a picture of 134 at -199 ends at -132, and a
    /// name of 380 at 90 begins at -100. That leaves 32 units between them.
    /// </summary>
    private const float PictureX = -199;

    // The names of sights are placed by the game, so all others begin there, too.
    private const float NameX = 90;
    private const float NameWidth = 380;
    /// <summary>
    /// Higher than the -14 of the other panels, because the level at -22 needs room below the name.
    /// </summary>
    private const float SightNameY = 20;

    public static CommonResultUI_Traveler Traveler()
    {
        var panel = new CommonResultUI_Traveler { tagUIController = new HashTagController { originTagUI = Maker.Of(Tag) } };
        var tags = Row(8).Sized(500, 38).Named("Likes").With(panel.tagUIController);
        return Panel(panel, "local_result_new_guest", -14, tags);
    }

    public static CommonResultUI_Travel Place() => Panel(new CommonResultUI_Travel(), "local_result_new_place", -14);

    public static CommonResultUI_LandMarkLevelUp Landmark()
    {
        var panel = new CommonResultUI_LandMarkLevelUp { _level = Label("", Align.MiddleLeft).Sized(NameWidth, 26).At(NameX, -22) };
        var skill = Body();
        panel._desc = Told(skill);
        panel._tfIncreaseValue = Text("", Font.Title, 21, Theme.Ink);
        var gain = Paper(new PlainPaper(Theme.Good, 18), 0, 36, new Edges(18, 2), panel._tfIncreaseValue.FitWidth()).FitWidth();
        panel._objIncreaseValue = gain.With(new TweenPart("End", TweenKind.Scale) { From = 0.4f, Duration = 0.3, Ease = Ease.OutBack }).Object;
        // The result can be dropped, since Panel returns the same object it was given. It must run
        // before the lines below, which need panel.Object and its head.
        Panel(panel, "local_result_landmark_up", SightNameY, skill, gain);
        // Found by name: "Head" and "What" must match the names set in Panel. The exclamation
        // marks only quiet the compiler, and a missed name fails here at run time.
        var head = panel.Object.FindBelow("Head")!;
        panel._whatText = head.FindBelow("What")!.Get<LocalFont>()!;
        head.Add(panel._level);
        return panel;
    }

    private static T Panel<T>(T panel, string what, float nameY, params ReadOnlySpan<SceneObject?> more) where T : CommonResultUI_Base
    {
        panel._icon = Element(new Image()).Named("Picture").Untouched();
        var name = Title().Sized(NameWidth, 48).At(NameX, nameY);
        name.Align = Align.MiddleLeft;
        panel._nameText = Told(name);
        // The note sits 34 above the name: at 20 for guests and places, at 54 for landmarks.
        var note = Label(what, Align.MiddleLeft).Sized(NameWidth, 26).At(NameX, nameY + 34).Named("What");
        note.Color = Theme.Income;
        var head = Element(new Group(), Photo(panel._icon, Height - 6).At(PictureX, 0), note, name).Sized(0, Height).Named("Head");
        // "Start" shrinks the head to 0.94 and "End" brings it in from 1.08, so the two can frame
        // a change of what it shows.
        head.With(
            new TweenPart("Start", TweenKind.Scale) { From = 1, To = 0.94f, Duration = 0.4 },
            new TweenPart("End", TweenKind.Scale) { From = 1.08f, Duration = 0.4, Ease = Ease.OutBack });
        Column(10, head).With(panel).Add(more);
        // Only after With does the panel have an object to take the Rect from.
        panel.rectTransform = Rect.On(panel.Object);
        return panel;
    }

    private static HashTagUI Tag()
    {
        var tag = new HashTagUI { tagText = Text("", Font.Label, 20, Theme.Blue.Darker(0.3f)) };
        // The game shares out the whole row; the paper is only as wide as the word.
        var paper = Paper(new PlainPaper(Theme.Blue.Lighter(0.75f), 19), 0, 38, new Edges(20, 2), tag.tagText.FitWidth()).FitWidth().Untouched();
        Element(new Group(), paper).Sized(100, 38).Named("Tag").With(tag);
        return tag;
    }
}
