using System.Numerics;

namespace Tindra.Engine;

/// <summary>An object in the hands of clips. What several calls say about one bone adds up.</summary>
public sealed class Puppet
{
    private readonly Dictionary<NodeClip, SceneObject?[]> _nodes = [];
    private readonly Animator? _animator;
    private Vector3[] _turns = [];

    internal Puppet(SceneObject one, Animator? animator) => (Object, _animator) = (one, animator);

    public SceneObject Object { get; }

    internal Vector3[] Moves { get; private set; } = [];

    internal Vector3[] Stretches { get; private set; } = [];

    /// <summary>The bones that were named since the last <see cref="Release"/>.</summary>
    internal bool[] Held { get; private set; } = [];

    /// <summary>Degrees: forwards, to the right, leaning to the left.</summary>
    public void Turn(int bone, float pitch, float yaw = 0, float roll = 0)
    {
        _turns[bone] += new Vector3(pitch, yaw, roll);
        Held[bone] = true;
    }

    public void Move(int bone, float x, float y, float z = 0)
    {
        Moves[bone] += new Vector3(x, y, z);
        Held[bone] = true;
    }

    public void Stretch(int bone, float x, float y, float z)
    {
        Stretches[bone] *= new Vector3(x, y, z);
        Held[bone] = true;
    }

    /// <summary>A parameter of the state machine that plays the clip; 0 without one.</summary>
    public float Number(int parameter) => _animator?.GetFloat(parameter) ?? 0;

    internal Quaternion TurnOf(int bone) => _turns[bone] == default ? Quaternion.Identity : Engine.Turn.Euler(_turns[bone]);

    internal void Release(int bones)
    {
        if (Held.Length != bones)
        {
            (Moves, _turns, Stretches, Held) = (new Vector3[bones], new Vector3[bones], new Vector3[bones], new bool[bones]);
        }

        Array.Clear(Moves);
        Array.Clear(_turns);
        Array.Clear(Held);
        Array.Fill(Stretches, Vector3.One);
    }

    /// <summary>The children that a clip moves, looked up once.</summary>
    internal SceneObject?[] Nodes(NodeClip clip)
    {
        if (!_nodes.TryGetValue(clip, out var nodes))
        {
            _nodes[clip] = nodes = clip.Find(Object);
        }

        return nodes;
    }
}
