namespace Tindra.Content.Places;

/// <summary>Still asleep in the clouds.</summary>
internal static class TreePlace
{
    public static readonly PlaceFacts Facts = new(11, "Hollow tree", "Place_11_Tree", new(32, 3, 124), 16, 16, 11) { CameraReach = new(33, 0, 30, 138) };
}
