namespace Tindra.Content.Places;

/// <summary>How the player's camera moves over the places.</summary>
internal static class PlaceCameras
{
    public static readonly Vector3 Down = new(31, 0, 0);

    /// <summary>The camp, and how every run begins.</summary>
    public static readonly CamInfo Home = new(new Vector3(0, 34, -55), Down, 33);

    /// <summary>For the template of a place. All share the home view, and the columns of the first place serve all of them.</summary>
    public static PlaceCameraData Of(PlaceFacts place) => new()
    {
        baseCameraInfo = Home,
        camPosRange = place.CameraReach,
        paramInfoList = place.Id > 1 ? [] : [new CameraColumnParam { points = [Point(-22, 34), Point(10, 35), Point(40, 37), Point(70, 38)] }],
    };

    private static CameraColumInfo Point(float z, float height) => new(Down, height, z);
}
