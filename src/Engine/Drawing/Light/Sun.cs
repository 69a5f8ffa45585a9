using System.Numerics;

namespace Tindra.Engine;

/// <summary>
/// The one light from far away, sun or moon. Its object's yaw is its place on the way over the sky: 180 degrees is noon, 0 is midnight.
/// Where in the sky that is stands in <see cref="DayLight"/>.
/// </summary>
public sealed class Sun : Component
{
    /// <summary>May go over 1.</summary>
    public Color Color { get; set; } = DayLight.At(0).SunColor;

    public float Intensity { get; set; } = 1;

    public bool CastsShadows { get; set; } = true;

    /// <summary>0 at noon, 1 at midnight.</summary>
    public float Night
    {
        get
        {
            var forward = Object.Forward;
            var yaw = MathF.Abs(MathF.Atan2(forward.X, forward.Z)) / MathF.PI;
            return 1 - yaw;
        }
    }

    protected internal override void OnEnabled() => Host.Current.Scenery.Sun = this;

    protected internal override void OnDisabled()
    {
        if (Host.Current.Scenery.Sun == this)
        {
            Host.Current.Scenery.Sun = null;
        }
    }
}

/// <summary>Blows along its object's forward direction.</summary>
public sealed class WindZone : Component
{
    public float Strength { get; set; } = 1;

    public Vector3 Wind => Object.Forward * Strength;
}

/// <summary>A lamp. It lights the ground and whoever stands around, the more the darker the hour.</summary>
public sealed class PointLight : Component
{
    public float Intensity { get; set; } = 1;

    /// <summary>How far it reaches, in world units.</summary>
    public float Range { get; set; } = 5;

    protected internal override void OnEnabled() => Host.Current.Scenery.Lights.Add(this);

    protected internal override void OnDisabled() => Host.Current.Scenery.Lights.Remove(this);
}
