using System.Numerics;

namespace Tindra.Engine;

/// <summary>A light thing on an elastic string: pushes move it, the string and the air bring it back to where it hung.</summary>
public sealed class TetheredBody : Component
{
    /// <summary>Longer steps would make a stiff string swing up.</summary>
    private const float LongestStep = 1 / 120f;

    private Vector3 _rest;
    private Vector3 _speed;
    private Vector3 _push;

    public float Mass { get; set; } = 1;

    /// <summary>Share of its speed that the air takes in a second.</summary>
    public float Drag { get; set; } = 1;

    /// <summary>Pull of the string for each unit of distance.</summary>
    public float Pull { get; set; } = 4;

    public Vector3 Speed => _speed;

    /// <summary>Acts during the next frame.</summary>
    public void Push(Vector3 force) => _push += force;

    protected internal override void OnCreated() => _rest = Object.LocalPosition;

    protected internal override void OnUpdate()
    {
        var left = (float)Time.Delta;
        if (left <= 0 || _push == default && _speed.LengthSquared() < 1e-8f && Vector3.DistanceSquared(Object.LocalPosition, _rest) < 1e-8f)
        {
            return;
        }

        var place = Object.LocalPosition;
        while (left > 0)
        {
            var step = MathF.Min(left, LongestStep);
            _speed += (_push + (_rest - place) * Pull) / MathF.Max(Mass, 0.01f) * step;
            _speed /= 1 + Drag * step;
            place += _speed * step;
            left -= step;
        }

        _push = default;
        Object.LocalPosition = place;
    }
}
