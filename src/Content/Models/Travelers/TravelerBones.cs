/*
 * Defines the joints that travelers share, builds their skeleton and tells where sockets sit. Of
 * gives the bone a worn thing moves with and Place the spot where its frame starts;
 * TravelerBody.Build uses the two together. Joints and places are in traveler heights, while the
 * skeleton holds them multiplied by PlaceBuilder.ModelScale.
 */
namespace Tindra.Content.Models;

/// <summary>The rigid parts that all travelers share, and where they turn. Left is the traveler's own left hand, at -x.</summary>
public static class TravelerBones
{
    /// <summary>
    /// Skeleton lists its bones in this order and names parents by these numbers. Keep the two in
    /// step, with parents before children.
    /// </summary>
    public const int Root = 0, Body = 1, Head = 2, Eyes = 3, LeftEar = 4, RightEar = 5, LeftArm = 6, RightArm = 7, LeftLeg = 8, RightLeg = 9, Tail = 10, LeftHand = 11, RightHand = 12;

    /// <summary>Joints in traveler heights.</summary>
    public static readonly Vector3 Neck = new(0, 0.56f, 0), Skull = new(0, 0.665f, 0.01f), Shoulder = new(0.115f, 0.395f, 0), Hip = new(0.075f, 0.15f, 0), Grip = new(0.127f, 0.215f, 0.034f);

    /// <summary>
    /// Static initializers run from top to bottom, so this has to stay below the joints it reads,
    /// or they would still be zero.
    /// </summary>
    public static Skeleton Skeleton { get; } = new(
        At("Root", -1, 0, 0, 0),
        At("Body", Root, 0, 0.12f, 0),
        At("Head", Body, Neck.X, Neck.Y, Neck.Z),
        At("Eyes", Head, 0, 0.677f, 0.2f),
        At("LeftEar", Head, -0.16f, 0.80f, 0),
        At("RightEar", Head, 0.16f, 0.80f, 0),
        At("LeftArm", Body, -Shoulder.X, Shoulder.Y, 0) with { Rest = Turn.Euler(-8, 0, -16) },
        At("RightArm", Body, Shoulder.X, Shoulder.Y, 0) with { Rest = Turn.Euler(-8, 0, 16) },
        At("LeftLeg", Root, -Hip.X, Hip.Y, 0),
        At("RightLeg", Root, Hip.X, Hip.Y, 0),
        At("Tail", Body, 0, 0.16f, -0.12f),
        At("LeftHand", LeftArm, -Grip.X, Grip.Y, Grip.Z) with { StaysUpright = true },
        At("RightHand", RightArm, Grip.X, Grip.Y, Grip.Z) with { StaysUpright = true });

    /// <summary>
    /// Eyewear goes on Head and not on the Eyes bone, which Stance squashes to 0.12 for a blink.
    /// Neck and Back fall to Body.
    /// </summary>
    public static int Of(Socket socket) => socket switch
    {
        Socket.Head or Socket.Eyes => Head,
        Socket.LeftHand => LeftHand,
        Socket.RightHand => RightHand,
        _ => Body,
    };

    /// <summary>The origin of a socket in traveler heights, while the body is at rest.</summary>
    public static Vector3 Place(Socket socket) => socket switch
    {
        Socket.Head => Skull + TravelerHead.HatSocket,
        Socket.Eyes => Skull + TravelerHead.EyeSocket,
        Socket.Neck => new Vector3(0, 0.445f, 0),
        Socket.Back => new Vector3(0, 0.29f, -0.135f),
        Socket.LeftHand => Grip with { X = -Grip.X },
        _ => Grip,
    };

    private static Bone At(string name, int parent, float x, float y, float z) => new(name, parent, new Vector3(x, y, z) * PlaceBuilder.ModelScale);
}
