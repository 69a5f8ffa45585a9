/// <summary>A thing of the world that stays on another one and always faces the camera, if wanted at the same size on the screen.</summary>
public class PositionFollow : Component
{
    internal Camera? refCam;

    /// <summary>Turns its back to the camera.</summary>
    internal bool reverseFace;

    /// <summary>What is up for it, as the camera sees it.</summary>
    internal Axis axis;
    internal bool isFixedScaleRate;
    internal SceneObject? target;
    internal Vector3 offset;

    /// <summary>Of its size, for each unit of distance.</summary>
    internal float scaleOffset = 0.0015f;

    public enum Axis
    {
        up = 0,
        down = 1,
        left = 2,
        right = 3,
        forward = 4,
        back = 5,
    }

    protected override void OnStarted() => OnAfterUpdate();

    protected override void OnAfterUpdate()
    {
        if ((refCam ??= Camera.Main) is not { } camera || !camera.Alive())
        {
            refCam = null;
            return;
        }

        if (target.Alive())
        {
            Object.Position = target.Position + offset;
        }

        Object.Rotation = camera.Object.Rotation * Facing();
        if (isFixedScaleRate)
        {
            var distance = Vector3.Distance(Object.Position, camera.Object.Position);
            Object.LocalScale = new Vector3(scaleOffset * distance * MathF.Tan(float.DegreesToRadians(camera.FieldOfView) / 2));
        }
    }

    /// <summary>As the camera sees it.</summary>
    private Quaternion Facing()
    {
        var ahead = reverseFace ? Vector3.UnitZ : -Vector3.UnitZ;
        var up = _GetAxis();
        // Nothing can look along its own upward direction.
        up = up.Z == 0 ? up : Vector3.UnitY;
        var right = Vector3.Cross(up, ahead);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, ahead.X, ahead.Y, ahead.Z, 0, 0, 0, 0, 1));
    }

    private Vector3 _GetAxis() => axis switch
    {
        Axis.down => -Vector3.UnitY,
        Axis.left => -Vector3.UnitX,
        Axis.right => Vector3.UnitX,
        Axis.forward => Vector3.UnitZ,
        Axis.back => -Vector3.UnitZ,
        _ => Vector3.UnitY,
    };
}
