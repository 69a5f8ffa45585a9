namespace Tindra.Engine;

/// <summary>A change of the finished picture that can be switched.</summary>
public abstract class PostEffect
{
    public bool Active { get; set; }
}

/// <summary>Bright things shine over their edges.</summary>
public sealed class Bloom : PostEffect
{
    public float Intensity { get; set; } = 0.5f;
}

/// <summary>Switched with the others. The world's own look has its dark corners already, so nothing is added.</summary>
public sealed class Vignette : PostEffect;

/// <summary>Switched with the others. White is right in the world's own light, so nothing is changed.</summary>
public sealed class WhiteBalance : PostEffect;

/// <summary>Bends light over 1 back softly instead of cutting it off.</summary>
public sealed class Tonemapping : PostEffect;

/// <summary>-100 to 100 each.</summary>
public sealed class ColorAdjustments : PostEffect
{
    public float Contrast { get; set; } = 10;

    public float Saturation { get; set; } = -8;

    /// <summary>What white becomes.</summary>
    public Color Filter { get; set; } = new(1.04f, 0.94f, 0.78f);
}

public sealed class FilmGrain : PostEffect
{
    public float Intensity { get; set; } = 0.5f;
}

/// <summary>The effects that all cameras with this profile share. It lives in a template, so everybody who loads its path gets the same one.</summary>
public sealed class PostProfile : Component
{
    private readonly List<PostEffect> _effects = [];

    public PostProfile(params ReadOnlySpan<PostEffect> effects) => _effects.AddRange(effects);

    /// <summary>The first one of exactly this kind.</summary>
    public T? Find<T>() where T : PostEffect
    {
        foreach (var effect in _effects)
        {
            if (effect.GetType() == typeof(T))
            {
                return (T)effect;
            }
        }

        return null;
    }

    public T AddEffect<T>() where T : PostEffect, new()
    {
        var effect = new T();
        _effects.Add(effect);
        return effect;
    }

    public void RemoveEffect<T>() where T : PostEffect => _effects.RemoveAll(effect => effect.GetType() == typeof(T));
}

/// <summary>Gives the camera on the same object a profile. Each camera has one at most: how several would share a picture is only handed on from camera to camera.</summary>
public sealed class PostVolume : Component
{
    public PostProfile? Profile { get; set; }

    public bool IsGlobal { get; set; } = true;

    /// <summary>0 to 1.</summary>
    public float Weight { get; set; } = 1;

    public float Priority { get; set; }

    public void CopyFrom(PostVolume other) => (Profile, IsGlobal, Weight, Priority) = (other.Profile, other.IsGlobal, other.Weight, other.Priority);
}

public enum AntiAliasing
{
    None,
    Fast,
}

/// <summary>What the camera on the same object may do to its picture.</summary>
public sealed class CameraSettings : Component
{
    public AntiAliasing AntiAliasing { get; set; }

    public bool PostProcessing { get; set; } = true;
}
