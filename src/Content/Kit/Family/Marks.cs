using Tindra.Content.Icons;

namespace Tindra.Content;

/// <summary>
/// Four marks, none of them moves, and one at a time. Red (<see cref="Badge"/>): somebody waits, or a gift can be taken. Gold: new, no hurry. Green arrow: it can be paid. Gold ring: the quest asks for it.
/// </summary>
public static partial class Kit
{
    public static Image NewMark() => Element(new Image { Sprite = new BadgePaper(Theme.New) }).Sized(20, 20).Named("New").Untouched().Apart().Pinned(Align.UpperRight, -4, -4);

    public static Image PayMark(float size = 26) => Icon(Signs.LevelUp, size).Named("Affordable").Apart().Pinned(Align.UpperRight, -5, -5);

    /// <summary>Lies around what it is added to.</summary>
    public static Image QuestRing(float radius) =>
        Element(new Image { Sprite = new LinePaper(Theme.New, radius, 4.5f, Stitched: false) }).Named("Wanted").Filling(new Edges(-4)).Untouched().Apart();
}
