namespace Tindra.Content.Screens.Mail;

/// <summary>Parts that large windows share.</summary>
internal static class Panels
{
    /// <summary>Ideas for the workshop lie on blue paper, everything else on plain one.</summary>
    public static (SceneObject Normal, SceneObject Recipe) GiftFrames() => (
        Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 19) }).Named("Plain").Filling().Untouched().Object,
        Element(new Image { Sprite = new PlainPaper(Theme.Blue.Lighter(0.6f), 19) }).Named("Idea").Filling().Untouched().Object);
}
