namespace Tindra.Content.Places;

/// <summary>Still asleep in the clouds.</summary>
internal static class WheelPlace
{
    public static readonly PlaceFacts Facts = new(8, "Slow wheel", "Place_08_Wheel", new(17, 2, 95), 18, 18, 12) { CameraReach = new(33, 0, 30, 104) };
}
