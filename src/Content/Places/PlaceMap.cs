namespace Tindra.Content.Places;

/// <summary>Where the travel places lie in the world.</summary>
public static class PlaceMap
{
    /// <summary>A place is seen from here, counted from its centre.</summary>
    private static readonly Vector3 Above = new(0, 34, -55);

    private static readonly Vector3[] Centers =
    [
        new(0, 0, -2), new(28, 1, 2), new(15, 1, 33), new(-16, 2, 40), new(-32, -1, 66), new(0, 2, 65),
        new(32, 1, 65), new(17, 2, 95), new(-17, 5, 95), new(-32, 4, 124), new(32, 3, 124), new(0, 3, 127),
    ];

    public static int Count => Centers.Length;

    /// <param name="place">From 1 on.</param>
    /// <returns>The middle of its ground.</returns>
    public static Vector3 Center(int place) => Centers[place - 1];

    /// <summary>From where menus look at a place.</summary>
    public static CamPreviewInfo Preview(int place) => new(Center(place) + Above, PlaceCameras.Down, 40);
}
