/// <summary>Heights and turns of the camera along the depth of the world, at one x.</summary>
public class CameraColumnParam
{
    public static readonly Comparison<CameraColumnParam> ByX = static (one, other) => one.positionX.CompareTo(other.positionX);

    public float positionX;

    /// <summary>By their z, each at another one.</summary>
    public List<CameraColumInfo> points = [];

    public void GetParam(float z, out Vector3 rotation, out float height)
    {
        (height, rotation) = (10, new Vector3(30, 0, 0));
        if (points.Count == 0)
        {
            return;
        }

        var next = 0;
        while (next < points.Count && points[next].z <= z)
        {
            next++;
        }

        if (next == 0 || next == points.Count)
        {
            (height, rotation) = (points[Math.Max(0, next - 1)].y, points[Math.Max(0, next - 1)].rotation);
            return;
        }

        CameraColumInfo near = points[next - 1], far = points[next];
        var share = (z - near.z) / (far.z - near.z);
        height = float.Lerp(near.y, far.y, share);
        rotation = Vector3.Lerp(near.rotation, far.rotation, share);
    }
}
