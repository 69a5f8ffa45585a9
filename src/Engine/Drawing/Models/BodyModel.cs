using System.Numerics;

namespace Tindra.Engine;

/// <summary>A mesh whose rigid parts follow a pose. Whoever animates it writes the pose; objects can hang on its bones.</summary>
public sealed class BodyModel : MeshModel
{
    private readonly List<(SceneObject Object, int Bone, Vector3 Place)> _sockets = [];

    public BodyModel(Mesh mesh, Skeleton skeleton, params Material[] materials) : base(mesh, materials) => Pose = new Pose(skeleton);

    public Pose Pose { get; }

    /// <summary>Before the camera and everybody who looks where a head is.</summary>
    protected internal override int AfterUpdateOrder => -150;

    /// <summary>Lets a child of this object follow a bone from now on.</summary>
    /// <param name="place">Where it hangs while the body is at rest, in the body's own space.</param>
    public SceneObject Hang(SceneObject socket, string bone, Vector3 place)
    {
        _sockets.Add((socket, Math.Max(0, Pose.Skeleton.Find(bone)), place));
        Object.Add(socket);
        socket.LocalPosition = place;
        return socket;
    }

    protected internal override void OnAfterUpdate()
    {
        Pose.Solve();
        foreach (var (socket, bone, place) in _sockets)
        {
            if (socket.Alive())
            {
                var held = Pose.Bones[bone];
                socket.LocalPosition = Vector3.Transform(place, held);
                socket.LocalRotation = Straight(held);
            }
        }
    }

    /// <summary>The turn alone, whatever the stretch.</summary>
    private static Quaternion Straight(Matrix4x4 held)
    {
        Vector3 ahead = new(held.M31, held.M32, held.M33), up = new(held.M21, held.M22, held.M23);
        if (ahead.LengthSquared() < 1e-8f || up.LengthSquared() < 1e-8f)
        {
            return Quaternion.Identity;
        }

        ahead = Vector3.Normalize(ahead);
        var aside = Vector3.Normalize(Vector3.Cross(up, ahead));
        up = Vector3.Cross(ahead, aside);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            aside.X, aside.Y, aside.Z, 0, up.X, up.Y, up.Z, 0, ahead.X, ahead.Y, ahead.Z, 0, 0, 0, 0, 1));
    }
}
