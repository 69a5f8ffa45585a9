namespace Tindra.Content.Places;

/// <summary>Still asleep in the clouds.</summary>
internal static class SnowPlace
{
    public static readonly PlaceFacts Facts = new(10, "First snow", "Place_10_Snow", new(-32, 4, 124), 20, 18, 13) { CameraReach = new(33, 0, 30, 138) };
}
