namespace Tindra.Content.Screens.Mail;

/// <summary>Parts that large windows share.</summary>
internal static class Panels
{
    /// <summary>Room at the end of a page for the back button.</summary>
    public const float BackHeight = 74;

    /// <summary>What a page is about.</summary>
    public static LineGroup Head(Sprite icon, string name)
    {
        var title = Title(name);
        title.Align = Align.MiddleLeft;
        var head = Row(14, Icon(icon, 52), title).Sized(0, 64);
        head.Padding = new Edges(14, 0);
        return head;
    }

    /// <summary>Ideas for the workshop lie on blue paper, everything else on plain one.</summary>
    public static (SceneObject Normal, SceneObject Recipe) GiftFrames() => (
        Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 19) }).Named("Plain").Filling().Untouched().Object,
        Element(new Image { Sprite = new PlainPaper(Theme.Blue.Lighter(0.6f), 19) }).Named("Idea").Filling().Untouched().Object);
}
