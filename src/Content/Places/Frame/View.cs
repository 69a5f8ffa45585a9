namespace Tindra.Content.Places;

/// <summary>From where a film looks, and at what. World units from the film's own origin.</summary>
internal readonly record struct View(Vector3 From, Vector3 At, float FieldOfView = 33)
{
    /// <summary>The player's own view of a place, from its middle: films end in it.</summary>
    public static readonly View Player = new(new Vector3(0, 34, -55), new Vector3(0, 0, 1.6f));

    /// <summary>The same way as a camera that is turned like this.</summary>
    public static View Of(CamInfo camera) =>
        new(camera.baseInfo.pos, camera.baseInfo.pos + new CameraMoveData(camera).cameraFoward * 60, camera.baseInfo.fov);
}
