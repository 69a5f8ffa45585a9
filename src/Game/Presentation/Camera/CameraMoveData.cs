/// <summary>A pose of the camera. Rotations and the vertical field of view are in degrees.</summary>
public record struct CameraMoveData
{
    public Vector3 cameraPos;
    public Vector3 cameraRot;
    public Vector3 cameraFoward;

    /// <summary>Level, and as long as the level part of <see cref="cameraFoward"/>.</summary>
    public Vector3 cameraRight;
    public float cameraFov;

    public CameraMoveData(Vector3 pos, Vector3 rot, float fov)
    {
        (cameraPos, cameraRot, cameraFov) = (pos, rot, fov);
        cameraFoward = Vector3.Transform(Vector3.UnitZ, Turn.Euler(rot));
        cameraRight = new Vector3(cameraFoward.Z, 0, -cameraFoward.X);
    }

    public CameraMoveData(CameraMoveData other) => this = other;

    public CameraMoveData(CamInfo info) : this(info.baseInfo.pos, info.baseInfo.rot, info.baseInfo.fov) { }

    public CameraMoveData(CamPreviewInfo info) : this(info.pos, info.rot, info.fov) { }

    /// <summary>What a camera sees now.</summary>
    public CameraMoveData(Camera camera) : this(camera.Object.Position, camera.Object.Euler, camera.FieldOfView) { }
}
