namespace Tindra.Content.Places;

/// <summary>Still asleep in the clouds.</summary>
internal static class ShorePlace
{
    public static readonly PlaceFacts Facts = new(12, "Whale shore", "Place_12_Shore", new(0, 3, 127), 24, 18, 15) { CameraReach = new(33, 0, 30, 142) };
}
