namespace Tindra.Content;

/// <summary>
/// Four marks, none of them moves, and one at a time. Red (<see cref="Badge"/>): somebody waits, or a gift can be taken. Gold: new, no hurry. Green arrow: it can be paid. Gold ring: the quest asks for it.
/// </summary>
public static partial class Kit
{
    public static Image NewMark() => Element(new Image { Sprite = new BadgePaper(Theme.New) }).Sized(20, 20).Named("New").Untouched().Apart().Pinned(Align.UpperRight, -4, -4);

    public static Image PayMark() => Element(new Image { Sprite = new ArrowPaper() }).Sized(26, 26).Named("Affordable").Untouched().Apart().Pinned(Align.UpperRight, -7, -6);

    /// <summary>Lies around what it is added to.</summary>
    public static Image QuestRing(float radius) =>
        Element(new Image { Sprite = new LinePaper(Theme.New, radius, 4.5f, Stitched: false) }).Named("Wanted").Filling(new Edges(-4)).Untouched().Apart();

    private sealed record ArrowPaper : Drawing
    {
        public override float Margin => 10;

        public override void Paint(Pen pen, float width, float height)
        {
            new BadgePaper(Theme.Good.Darker(0.16f)).Paint(pen, width, height);
            pen.Scale(width / 26);
            pen.Stroke("M13 19 L13 8 M8 12.4 L13 7.4 L18 12.4", 2.9f, Color.White, 0);
        }
    }
}
