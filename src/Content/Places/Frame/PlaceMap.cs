namespace Tindra.Content.Places;

/// <summary>Where the travel places lie in the world.</summary>
public static class PlaceMap
{
    private static readonly Vector3[] Centers =
    [
        new(0, 0, -2), new(28, 1, 2), new(15, 1, 33), new(-16, 2, 40), new(-32, -1, 66), new(0, 2, 65),
        new(32, 1, 65), new(17, 2, 95), new(-17, 5, 95), new(-32, 4, 124), new(32, 3, 124), new(0, 3, 127),
    ];

    public static int Count => Centers.Length;

    /// <param name="place">From 1 on.</param>
    /// <returns>The middle of its ground.</returns>
    public static Vector3 Center(int place) => Centers[place - 1];

    /// <summary>Width and depth of the outline, which may wave a little, and how far its travelers spread from the middle.</summary>
    private static readonly (float Width, float Depth, float Reach)[] Sizes =
    [
        (20, 27, 16.5f), (16, 18, 12), (24, 14, 15), (16, 16, 11), (20, 18, 13), (20, 16, 13),
        (22, 20, 14), (18, 18, 12), (14, 14, 10), (20, 18, 13), (16, 16, 11), (24, 18, 15),
    ];

    public static (float Width, float Depth, float Reach) Size(int place) => Sizes[place - 1];

    /// <summary>Where a place is offered: on its dark lamp, or at its near side so that home shows the first offers.</summary>
    public static Vector3 Offer(int place) => place switch
    {
        2 => new Vector3(7, 3, 3),
        3 => new Vector3(7, 4, 15),
        4 => new Vector3(0.5f, 1, 30),
        _ => Center(place) + new Vector3(0, 7, 0),
    };

    /// <summary>From where menus look at a place.</summary>
    public static CamPreviewInfo Preview(int place) => new(Center(place) + PlaceCameras.Home.baseInfo.pos, PlaceCameras.Down, 40);
}
