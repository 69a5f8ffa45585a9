namespace Tindra.Engine;

/// <summary>
/// Runs a state machine, in every frame while its object is live. Switched off and on it begins anew, with fresh behaviors; numbers and flags stay, triggers are dropped.
/// </summary>
public sealed class Animator(Func<Machine> make) : SelfMoving
{
    private readonly List<Type> _removed = [];
    private Dictionary<int, Parameter>? _parameters;
    private LayerRun[]? _layers;
    private Puppet? _puppet;
    private int _triggers;

    /// <summary>The bones that it moves; those of the object's body when nothing is said.</summary>
    public Pose? Pose { get; set; }

    /// <summary>How fast everything runs; 1 is as written.</summary>
    public double Speed { get; set; } = 1;

    /// <summary>What the machine can be told.</summary>
    internal IReadOnlyCollection<Parameter> Parameters => Known.Values;

    internal bool HasTriggers => _triggers > 0;

    internal Puppet Puppet => _puppet ??= new Puppet(Object, this);

    private Dictionary<int, Parameter> Known
    {
        get
        {
            _ = Layers;
            return _parameters!;
        }
    }

    private LayerRun[] Layers
    {
        get
        {
            if (_layers is null)
            {
                var machine = make();
                _parameters ??= machine.FindParameters();
                _layers = new LayerRun[machine.Layers.Length];
                for (var i = 0; i < _layers.Length; i++)
                {
                    _layers[i] = new LayerRun(this, machine.Layers[i], i);
                }

                _removed.ForEach(RemoveBehaviors);
                foreach (var layer in _layers)
                {
                    layer.Create();
                }
            }

            return _layers;
        }
    }

    /// <summary>Waits until a transition takes it. Nothing happens while the object is not live, or when the machine does not know it.</summary>
    public void SetTrigger(int id)
    {
        if (Object.IsLive && Find(id) is { Kind: ParameterKind.Trigger, Value: 0 } trigger)
        {
            trigger.Value = 1;
            _triggers++;
        }
    }

    public void ResetTrigger(int id)
    {
        if (Find(id) is { Kind: ParameterKind.Trigger, Value: not 0 } trigger)
        {
            trigger.Value = 0;
            _triggers--;
        }
    }

    public void SetInt(int id, int value) => Set(id, value, ParameterKind.Int);

    public void SetFloat(int id, float value) => Set(id, value, ParameterKind.Float);

    public void SetBool(int id, bool value) => Set(id, value ? 1 : 0, ParameterKind.Bool);

    public int GetInt(int id) => (int)Value(id);

    public float GetFloat(int id) => (float)Value(id);

    public bool Has(int id) => Find(id) is not null;

    /// <summary>The state that a layer is in, or blends into.</summary>
    public string StateName(int layer) => Layers[layer].Name;

    /// <summary>All behaviors of a kind, to hand them what they need.</summary>
    public IEnumerable<T> Behaviors<T>() where T : class => Layers.SelectMany(static layer => layer.Behaviors).OfType<T>();

    /// <summary>For good, also from the fresh ones of later.</summary>
    public void RemoveBehaviors<T>() where T : class
    {
        _removed.Add(typeof(T));
        RemoveBehaviors(typeof(T));
    }

    internal double Value(int id) => Find(id)?.Value ?? 0;

    internal override void Step(double delta)
    {
        var layers = Layers;
        foreach (var layer in layers)
        {
            layer.Step(delta * Speed);
            if (_layers != layers)
            {
                // A behavior switched the object off.
                return;
            }
        }

        if (Pose is null)
        {
            return;
        }

        Pose.Relax();
        foreach (var layer in layers)
        {
            layer.Lay(Pose);
        }
    }

    protected internal override void OnCreated() => Pose ??= Object.GetBelow<BodyModel>()?.Pose;

    /// <summary>At the off switch, so that whoever is switched on before this part finds the fresh behaviors.</summary>
    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        _layers = null;
        _triggers = 0;
        foreach (var parameter in _parameters?.Values ?? Enumerable.Empty<Parameter>())
        {
            parameter.Value = parameter.Kind == ParameterKind.Trigger ? 0 : parameter.Value;
        }
    }

    private Parameter? Find(int id) => Known.GetValueOrDefault(id);

    private void Set(int id, double value, ParameterKind kind)
    {
        if (Find(id) is { } parameter && parameter.Kind == kind)
        {
            parameter.Value = value;
        }
    }

    private void RemoveBehaviors(Type kind)
    {
        foreach (var layer in _layers!)
        {
            layer.Remove(kind);
        }
    }
}
