/// <summary>One point of a column: so high is the camera there, and turned like this.</summary>
/// <param name="rotation">Degrees. Yaw must not wrap: -5, not 355.</param>
public record struct CameraColumInfo(Vector3 rotation, float y, float z)
{
    public static readonly Comparison<CameraColumInfo> ByZ = static (one, other) => one.z.CompareTo(other.z);

    public CameraColumInfo(SceneObject at) : this(at.Euler, at.Position.Y, at.Position.Z) { }
}
