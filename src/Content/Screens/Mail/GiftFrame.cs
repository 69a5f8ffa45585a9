namespace Tindra.Content.Screens;

/// <summary>What lies in a mail, on a piece of paper: ideas for the workshop on blue, everything else on plain one. The game shows the one that fits.</summary>
internal static class GiftFrame
{
    public static (Image Frame, SceneObject Plain, SceneObject Idea) Build(float size, params ReadOnlySpan<SceneObject?> gift)
    {
        var (plain, idea) = (Sheet(Theme.PaperShade).Named("Plain").Object, Sheet(Theme.Blue.Lighter(0.6f)).Named("Idea").Object);
        return (Element(new Image(), [plain, idea, .. gift]).Sized(size, size).Named("Gift").Untouched(), plain, idea);
    }

    private static Image Sheet(Color color) => Element(new Image { Sprite = new PlainPaper(color, 19) }).Filling().Untouched();
}
