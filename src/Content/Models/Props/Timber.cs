namespace Tindra.Content.Models;

/// <summary>The materials that nearly every prop is made of. Props share them, so that they look like one set of toys.</summary>
public static class Timber
{
    public static readonly Hue Wood = 0xC08F69, WoodLight = 0xDDB389, WoodDark = 0x94684F, Cream = 0xFFF3DC, Iron = 0x75697A;
}
