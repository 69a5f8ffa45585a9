namespace Tindra.Content.Places;

/// <summary>Still asleep in the clouds.</summary>
internal static class StarPlace
{
    public static readonly PlaceFacts Facts = new(9, "Star hill", "Place_09_Stars", new(-17, 5, 95), 14, 14, 10) { CameraReach = new(33, 0, 30, 125) };
}
