namespace Tindra.Content.Places;

/// <summary>Still asleep in the clouds.</summary>
internal static class PierPlace
{
    public static readonly PlaceFacts Facts = new(7, "Lantern pier", "Place_07_Pier", new(32, 1, 65), 22, 20, 14) { CameraReach = new(33, 0, 30, 70) };
}
