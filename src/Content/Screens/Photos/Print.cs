/*
 * Builds what is seen after the shutter: a flash, the print sliding in on white paper, and the
 * buttons to keep, share or repeat it. Build fills a PictureUI_Save, stores it in the PictureUI,
 * and returns it as a hidden layer. Inside, print, reward and blink are hidden on their own as
 * well, so showing the layer alone does not show them.
 */
using Tindra.Content.Sounds;

namespace Tindra.Content.Screens.Photos;

/// <summary>The picture on white paper, as it comes out of the camera. Its lower edge has room for a sentence.</summary>
internal static class Print
{
    public static PictureUI_Save Build(PictureUI screen)
    {
        var panel = screen.pictureUI_Save = new PictureUI_Save
        {
            cameraSound = Heard.As("Shutter"),
            panel = Element(new Image { Radius = 3 }).Named("Picture").Untouched(),
            blink = Element(new Image { Sprite = new PlainPaper(Color.White) }).Named("Blink").Filling().Hidden(),
            missionRewardText = WorldText("", 26),
        };
        var words = Text("", Font.Title, 22, Theme.Ink).Sized(0, 46);
        (words.MinSize, words.Rect.FitsHeight) = (14, false);
        panel.warningPopup = Told(words);
        // The strip for the sentence is always 46 high, so the paper keeps its size whether or not
        // there are words.
        var paper = Element(new Image { Sprite = new CardPaper(Color.White, 10, 7) }, panel.panel, Element(new Group(), words.Filling()).Sized(0, 46)).Named("Paper").FitWidth().FitHeight().At(0, 44);
        // Both tweens share the name "Print" and start together. The turn ends at -1.2 degrees,
        // not at 0, so the paper stays a little askew.
        paper.With(
            new LineGroup(vertical: true) { Padding = new Edges(20, 20, 20, 10), Spacing = new Vector2(8), Align = Align.UpperCenter },
            new Replays("Print"),
            new TweenPart("Print", TweenKind.Move) { From = (0, -160), To = (0, 0), Duration = 0.6, Ease = Ease.OutCubic },
            new TweenPart("Print", TweenKind.Rotate) { From = new Vector3(0, 0, 7), To = new Vector3(0, 0, -1.2f), Duration = 0.7, Ease = Ease.OutBack });
        panel.saveButton = PlainButton("local_picture_save", panel.OnClickBtnSave, width: 210).Named("Keep");
        panel.leaveButton = PlainButton("local_common_confirm", panel.OnClickBtnLeave, width: 210).Named("Done");
        // The width of 640 holds three buttons: 210 + 180 + 210 and two gaps of 16 make 632. All
        // four together would take 858.
        var ways = Row(16,
            PlainButton("local_picture_again", panel.OnClickBtnClose, Theme.Sand, 210).Named("Again"),
            PlainButton("local_picture_share", panel.OnClickBtnTotalShare, Theme.Sand, 180).Named("Share"),
            panel.saveButton,
            panel.leaveButton).Sized(640, 80).Pinned(Align.LowerCenter, 0, 48);
        ways.Align = Align.MiddleCenter;
        var print = panel.print = Element(new Group(), Veil(0.34f), paper, ways).Named("Print").Filling().Hidden().Object;
        var reward = PictureScreen.Reward(panel.missionRewardText).Pinned(Align.UpperCenter, 0, 96);
        panel.missionRewardObj = reward.Object;
        // Hint pins itself to the upper edge, and this second Pinned moves it down. The buttons
        // end at 48 + 80 = 128, so it sits 10 units above them.
        var hint = PictureScreen.Hint("local_picture_hint_print", PictureStateType.Save).Pinned(Align.LowerCenter, 0, 138);
        panel.hint = hint.Object;
        // The flash comes last so that it covers the print, the reward and the hint.
        return Element(panel, print, reward, hint, panel.blink).Named("Taken").Filling().Hidden();
    }
}
