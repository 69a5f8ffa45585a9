using System.Numerics;

namespace Tindra.Engine;

/// <summary>A rigid part of a body.</summary>
/// <param name="Parent">Its place in the list, before this one; -1 for the first.</param>
/// <param name="Joint">Where it turns, in the body's own space while it stands at rest.</param>
public readonly record struct Bone(string Name, int Parent, Vector3 Joint)
{
    /// <summary>How it is turned while nobody moves it.</summary>
    public Quaternion Rest { get; init; } = Quaternion.Identity;

    /// <summary>It goes where its parent goes, but does not turn with it: a cup in a hand.</summary>
    public bool StaysUpright { get; init; }
}

/// <summary>The parts of a kind of body and how they hang together.</summary>
public sealed class Skeleton(params Bone[] bones)
{
    /// <summary>As many as the shaders' lists hold.</summary>
    public const int MostBones = 32;

    public int Count => bones.Length;

    public Bone this[int index] => bones[index];

    /// <summary>-1 when there is none of that name.</summary>
    public int Find(string name) => Array.FindIndex(bones, bone => bone.Name == name);
}

/// <summary>How the parts of one body are held: for each bone a move, a turn and a stretch within its parent.</summary>
public sealed class Pose
{
    private readonly Matrix4x4[] _bones;

    public Pose(Skeleton skeleton)
    {
        Skeleton = skeleton;
        _bones = new Matrix4x4[skeleton.Count];
        Moves = new Vector3[skeleton.Count];
        Turns = new Quaternion[skeleton.Count];
        Stretches = new Vector3[skeleton.Count];
        Rest();
    }

    public Skeleton Skeleton { get; }

    public Vector3[] Moves { get; }

    public Quaternion[] Turns { get; }

    public Vector3[] Stretches { get; }

    /// <summary>For each bone what brings its corners from rest to where they are now, in the body's own space. Up to date after <see cref="Solve"/>.</summary>
    public ReadOnlySpan<Matrix4x4> Bones => _bones;

    public void Rest()
    {
        Relax();
        Solve();
    }

    /// <summary>As <see cref="Rest"/>, for whoever holds the bones anew before they are solved.</summary>
    internal void Relax()
    {
        Array.Clear(Moves);
        for (var i = 0; i < Turns.Length; i++)
        {
            Turns[i] = Skeleton[i].Rest;
        }

        Array.Fill(Stretches, Vector3.One);
    }

    public void Solve()
    {
        for (var i = 0; i < _bones.Length; i++)
        {
            var bone = Skeleton[i];
            var held = Matrix4x4.CreateTranslation(-bone.Joint) * Matrix4x4.CreateScale(Stretches[i]) * Matrix4x4.CreateFromQuaternion(Turns[i]);
            if (bone.StaysUpright && bone.Parent >= 0)
            {
                held.Translation += Vector3.Transform(bone.Joint + Moves[i], _bones[bone.Parent]);
                _bones[i] = held;
                continue;
            }

            held.Translation += bone.Joint + Moves[i];
            _bones[i] = bone.Parent < 0 ? held : held * _bones[bone.Parent];
        }
    }
}
