namespace Tindra.Content.Sounds;

/// <summary>How loud each family of sounds is recorded, in decibels below full scale. What shall be softer says so where it is played.</summary>
internal static class Levels
{
    public const float Music = -21;
    public const float Effect = -20;
    public const float Place = -25;
}
