namespace Tindra.Content.Places;

/// <summary>How the player's camera moves over the places.</summary>
public static class PlaceCameras
{
    public static readonly Vector3 Down = new(31, 0, 0);

    /// <summary>The camp, and how every run begins.</summary>
    public static readonly CamInfo Home = new(new Vector3(0, 34, -55), Down, 33);

    /// <summary>By the number of open places: how far it goes to the left, back, to the right and ahead. The price on the next dark lamp is within reach.</summary>
    private static readonly Vector4[] Reach =
    [
        new(0, 0, 0, 0), new(0, 0, 26, 0), new(0, 0, 26, 32), new(24, 0, 26, 58), new(33, 0, 26, 70), new(33, 0, 26, 70),
        new(33, 0, 30, 70), new(33, 0, 30, 104), new(33, 0, 30, 105), new(33, 0, 30, 138), new(33, 0, 30, 138), new(33, 0, 30, 142),
    ];

    /// <summary>For the template of a place. All share the home view, and the columns of the first place serve all of them.</summary>
    public static PlaceCameraData Of(int place) => new()
    {
        baseCameraInfo = Home,
        camPosRange = Reach[place - 1],
        paramInfoList = place > 1 ? [] : [new CameraColumnParam { points = [Point(-22, 34), Point(10, 35), Point(40, 37), Point(70, 38)] }],
    };

    private static CameraColumInfo Point(float z, float height) => new(Down, height, z);
}
