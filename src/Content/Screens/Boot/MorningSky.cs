namespace Tindra.Content.Screens.Boot;

/// <summary>The first thing that anybody sees of Tindra: a sky before the day begins.</summary>
internal static class MorningSky
{
    public static SceneObject Build() => Element(new Image { Sprite = new Sky() }).Named("Morning sky").Filling().Object;

    private sealed record Sky : Drawing
    {
        public override void Paint(Pen pen, float width, float height) =>
            pen.Glide(0, 0, width, height, 0, Color.Hex("9FD3EE"), Color.Hex("FFF3DF"));
    }
}
