using System.Collections.Concurrent;
using System.Reflection;

namespace Tindra.Engine;

/// <summary>Behavior of an object. Override only the hooks that are needed: the others cost nothing per frame.</summary>
public abstract class Component
{
    private static readonly ConcurrentDictionary<Type, Hooks> Known = new();
    internal readonly Hooks Overridden;
    internal bool Created;
    internal bool Started;
    internal bool Dead;
    internal int BuildIndex = -1;
    private SceneObject? _object;
    private bool _enabled = true;

    protected Component() => Overridden = Known.GetOrAdd(GetType(), static type => Find(type));

    [Flags]
    internal enum Hooks
    {
        None = 0,
        Update = 1,
        AfterUpdate = 2,
        Overlay = 4,
    }

    public SceneObject Object
    {
        get => _object ?? throw new InvalidOperationException($"{GetType().Name} is no part of an object yet");
        internal set => _object = value;
    }

    /// <summary>Switches the per-frame hooks of this component alone. Its routines go on.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            _enabled = value;
            if (_object is { IsLive: true, Stage: { } stage })
            {
                stage.Switch(this, value);
            }
        }
    }

    /// <summary>Switched on, on a live object.</summary>
    public bool IsRunning { get; internal set; }

    internal bool HasObject => _object is not null;

    /// <summary>Place in the after-update phase: -100 followers, 0 camera, 100 everybody, 200 day rollover, 300 saving.</summary>
    protected internal virtual int AfterUpdateOrder => 100;

    public static implicit operator SceneObject?(Component? part) => part?._object;

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Starts a routine; its first part runs inside this call. It ends with this part or when the object is switched off, not with <see cref="Enabled"/>.</summary>
    public Routine Run(IEnumerable<Wait> steps) => Host.Current.Routines.Start(this, steps);

    /// <summary>Ends all routines of this component's object.</summary>
    public void StopAll() => Host.Current.Routines.StopAll(Object);

    /// <summary>Calls once, after some seconds of scaled time.</summary>
    public Routine After(double seconds, Action call)
    {
        return Run(Steps(seconds, call));

        static IEnumerable<Wait> Steps(double seconds, Action call)
        {
            yield return Next.Seconds(seconds);
            call();
        }
    }

    /// <summary>Calls again and again until it is stopped.</summary>
    public Routine Every(double first, double seconds, Action call)
    {
        return Run(Steps(first, seconds, call));

        static IEnumerable<Wait> Steps(double first, double seconds, Action call)
        {
            yield return Next.Seconds(first);
            while (true)
            {
                call();
                yield return Next.Seconds(seconds);
            }
        }
    }

    protected static Wait Seconds(double seconds) => Next.Seconds(seconds);

    /// <summary>Once, when the part joins its object; also in templates.</summary>
    protected internal virtual void OnAttached() { }

    /// <summary>Once, when the object is first live, inside the call that makes it so. Everything that came with it can be found.</summary>
    protected internal virtual void OnCreated() { }

    protected internal virtual void OnEnabled() { }

    protected internal virtual void OnDisabled() { }

    /// <summary>Once, before the first update.</summary>
    protected internal virtual void OnStarted() { }

    protected internal virtual void OnUpdate() { }

    protected internal virtual void OnAfterUpdate() { }

    /// <summary>Once, if the part was ever created.</summary>
    protected internal virtual void OnDestroyed() { }

    protected internal virtual void OnPaused(bool paused) { }

    protected internal virtual void OnFocused(bool focused) { }

    protected internal virtual void OnQuitting() { }

    /// <summary>Last of all drawing: tools for developers, over everything.</summary>
    protected internal virtual void OnOverlay(Overlay overlay) { }

    private static Hooks Find(Type type)
    {
        return (Overrides(nameof(OnUpdate)) ? Hooks.Update : 0)
            | (Overrides(nameof(OnAfterUpdate)) ? Hooks.AfterUpdate : 0)
            | (Overrides(nameof(OnOverlay)) ? Hooks.Overlay : 0);

        bool Overrides(string hook)
        {
            const BindingFlags any = BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public;
            return type.GetMember(hook, MemberTypes.Method, any).Any(found => found.DeclaringType != typeof(Component) && ((MethodInfo)found).GetBaseDefinition().DeclaringType == typeof(Component));
        }
    }
}
