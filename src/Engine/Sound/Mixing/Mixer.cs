namespace Tindra.Engine;

/// <summary>A family of sounds that gets louder and softer together, inside another one or at the top.</summary>
/// <param name="name">What it is found by.</param>
/// <param name="parameter">Its volume by name, in decibels; nothing when nobody turns it.</param>
/// <param name="makesWayFor">While this group sounds, that one steps back.</param>
public sealed class MixerGroup(string name, string? parameter = null, MixerGroup? makesWayFor = null)
{
    private readonly List<MixerGroup> _inner = [];
    private float _gain = 1;

    public string Name => name;

    public MixerGroup? Parent { get; private set; }

    public IReadOnlyList<MixerGroup> Inner => _inner;

    /// <summary>How far it has stepped back for others: 1 is not at all.</summary>
    internal float Way { get; set; } = 1;

    /// <summary>The group that steps back while this one sounds.</summary>
    internal MixerGroup? Front => makesWayFor;

    internal string? Parameter => parameter;

    /// <summary>Its own volume.</summary>
    internal float Decibels
    {
        get;
        set
        {
            field = value;
            // The lowest value means off.
            _gain = value <= Mixer.Silence ? 0 : MathF.Pow(10, value / 20);
        }
    }

    /// <summary>With everything around it.</summary>
    internal float Gain => _gain * Way * (Parent?.Gain ?? 1);

    public MixerGroup Add(params ReadOnlySpan<MixerGroup> inner)
    {
        foreach (var group in inner)
        {
            group.Parent = this;
            _inner.Add(group);
        }

        return this;
    }
}

/// <summary>Groups of sounds below one master, and their volumes by name.</summary>
public sealed class Mixer(MixerGroup master)
{
    public const float Silence = -80;
    private readonly List<MixerGroup> _groups = All(master, []);

    internal List<MixerGroup> Groups => _groups;

    /// <summary>The first group of that name, the master last.</summary>
    public MixerGroup? Find(string name)
    {
        foreach (var group in _groups)
        {
            if (group.Name == name)
            {
                return group;
            }
        }

        return null;
    }

    /// <param name="parameter">The name of a volume.</param>
    /// <param name="decibels">-80, which is off, to 0.</param>
    /// <returns>Whether there is such a volume.</returns>
    public bool Set(string parameter, float decibels)
    {
        if (Turned(parameter) is not { } group)
        {
            return false;
        }

        group.Decibels = Math.Clamp(decibels, Silence, 0);
        return true;
    }

    /// <summary>Decibels; nothing when there is no such volume.</summary>
    public float? Get(string parameter) => Turned(parameter)?.Decibels;

    /// <summary>The camera turns volumes in every frame of its way, so this makes nothing.</summary>
    private MixerGroup? Turned(string parameter)
    {
        foreach (var group in _groups)
        {
            if (group.Parameter == parameter)
            {
                return group;
            }
        }

        return null;
    }

    private static List<MixerGroup> All(MixerGroup group, List<MixerGroup> all)
    {
        foreach (var inner in group.Inner)
        {
            All(inner, all);
        }

        all.Add(group);
        return all;
    }
}
