namespace Tindra.Engine;

/// <summary>
/// States, what leads from one to the next, and what each does. Written as a function, so that every animator has behaviors of its own:
/// <code>
/// using static Tindra.Engine.MachineWords;
/// static Machine Lamp() => new(Layer("light",
///     State("Off", dark).To("On", Is("State", 1), blend: 0.2),
///     State("On", bright).To("Off", IsNot("State", 1), blend: 0.2)));
/// </code>
/// </summary>
public sealed class Machine(params MachineLayer[] layers)
{
    private readonly List<Parameter> _more = [];

    internal MachineLayer[] Layers => layers;

    /// <summary>Parameters that behaviors and clips use, but no transition.</summary>
    public Machine Knows(ParameterKind kind, params ReadOnlySpan<string> names)
    {
        foreach (var name in names)
        {
            _more.Add(new Parameter(name, kind));
        }

        return this;
    }

    internal Dictionary<int, Parameter> FindParameters()
    {
        var found = new Dictionary<int, Parameter>();
        foreach (var parameter in _more)
        {
            found.TryAdd(parameter.Id, parameter);
        }

        foreach (var way in layers.SelectMany(static layer => layer.States).SelectMany(static state => state.Ways))
        {
            foreach (var test in way.When?.Tests ?? [])
            {
                found.TryAdd(test.Id, new Parameter(test.Name, test.Kind));
            }
        }

        return found;
    }
}

/// <summary>States of which one runs. The first state is where it starts. Later layers lie on top: a clip hides only the bones that it names.</summary>
public sealed class MachineLayer
{
    internal readonly MachineState[] States;
    internal readonly Way[] FromAny;

    internal MachineLayer(string name, MachineState[] states)
    {
        States = states;
        FromAny = [.. states.SelectMany(static state => state.Ways).Where(static way => way.FromAny)];
        foreach (var way in states.SelectMany(static state => state.Ways))
        {
            way.Target = Array.Find(states, state => state.Name == way.To) ?? throw new ArgumentException($"{name}: no state {way.To}");
        }
    }
}

internal sealed class Way(string to, Condition? when, double blend, bool atEnd, bool fromAny)
{
    internal MachineState Target = null!;

    internal string To => to;

    internal Condition? When => when;

    internal double Blend => blend;

    internal bool AtEnd => atEnd;

    internal bool FromAny => fromAny;
}

public sealed class MachineState(string name, Clip? clip)
{
    internal readonly List<Way> Ways = [];
    internal readonly List<StateBehavior> Behaviors = [];

    public string Name => name;

    /// <summary>Nothing: in the first layer the body stays as it is, in others they are transparent.</summary>
    public Clip? Clip => clip;

    internal int Pace { get; private set; }

    internal double Stride { get; private set; }

    /// <summary>As soon as a condition holds; without one, at once.</summary>
    public MachineState To(string state, Condition? when = null, double blend = 0.15) => Add(new Way(state, when, blend, false, false));

    /// <summary>When the clip has run once.</summary>
    public MachineState AtEnd(string state, double blend = 0.15, Condition? when = null) => Add(new Way(state, when, blend, true, false));

    /// <summary>From every state of the layer, this one included.</summary>
    public MachineState FromAny(Condition when, double blend = 0.15) => Add(new Way(name, when, blend, false, true));

    /// <summary>From every state of the layer, when a trigger is set.</summary>
    public MachineState FromAny(string trigger, double blend = 0.15) => FromAny(MachineWords.Trigger(trigger), blend);

    public MachineState With(params ReadOnlySpan<StateBehavior> behaviors)
    {
        Behaviors.AddRange(behaviors);
        return this;
    }

    /// <summary>The clip runs as fast as a parameter says, whatever its length.</summary>
    /// <param name="stride">So much of the parameter, in units per second, makes one pass a second.</param>
    public MachineState PacedBy(string parameter, double stride)
    {
        (Pace, Stride) = (AnimatorId.Of(parameter), stride);
        return this;
    }

    private MachineState Add(Way way)
    {
        Ways.Add(way);
        return this;
    }
}
