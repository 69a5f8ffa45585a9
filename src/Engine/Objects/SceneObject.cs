namespace Tindra.Engine;

/// <summary>A node of the world: a name, a placement, children and components. It lives on a stage, or on none while it is a template.</summary>
public sealed partial class SceneObject
{
    private static int _lastId;
    internal readonly List<SceneObject> Kids = [];
    internal readonly List<Component> Parts = [];
    internal Stage? Stage;
    internal bool Dead;
    internal Maker? MadeBy;
    private bool _active = true;
    private string _tag = "";

    public SceneObject(string name = "", params ReadOnlySpan<Component> parts)
    {
        Name = name;
        Id = Interlocked.Increment(ref _lastId);
        foreach (var part in parts)
        {
            Attach(part);
        }
    }

    /// <summary>Stays the same for the life of the object; never used twice in one process.</summary>
    public int Id { get; }

    public string Name { get; set; }

    public string Tag
    {
        get => _tag;
        set => _tag = value ?? "";
    }

    /// <summary>One of <see cref="Layers"/>.</summary>
    public int Layer { get; set; }

    public SceneObject? Parent { get; private set; }

    /// <summary>The place on the screen, for elements of the interface.</summary>
    public Rect? Rect { get; internal set; }

    public IReadOnlyList<SceneObject> Children => Kids;

    public IReadOnlyList<Component> Components => Parts;

    /// <summary>The loaded scene that this object leaves with.</summary>
    public LoadedScene? LoadedIn { get; internal set; }

    /// <summary>Its own flag and those of all parents, on a stage. Templates are never live.</summary>
    public bool IsLive { get; internal set; }

    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value && !IsResting || Refused("switch"))
            {
                return;
            }

            var rested = IsResting;
            IsResting = false;
            Switch(value);
            if (rested)
            {
                Host.Current.Routines.EndRest(this, goesOn: value);
            }
        }
    }

    /// <summary>Switched off by <see cref="Rest"/>.</summary>
    public bool IsResting { get; private set; }

    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>The place among its siblings: order of drawing, of layout and of hooks.</summary>
    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings || !siblings.Remove(this))
            {
                return;
            }

            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Stage?.Reorder();
            Rect?.ChangedLayout();
        }
    }

    private List<SceneObject>? Siblings => Parent?.Kids ?? LoadedIn?.RootList;

    /// <summary>Switches the object off for a while: its routines, and those below it, wait until it is active again. Switched off once more, it ends them.</summary>
    public void Rest()
    {
        if (_active && !Refused("switch"))
        {
            IsResting = true;
            Switch(false);
        }
    }

    public void SetLayer(int layer, bool withChildren)
    {
        Layer = layer;
        if (withChildren)
        {
            foreach (var kid in Kids)
            {
                kid.SetLayer(layer, true);
            }
        }
    }

    public T Attach<T>(T part) where T : Component
    {
        if (part.HasObject)
        {
            throw new InvalidOperationException($"{part.GetType().Name} is a part of {part.Object.Path} already");
        }

        part.Object = this;
        part.BuildIndex = Maker.Number(part);
        Parts.Add(part);
        part.Dead = Refused("be given a part");
        part.OnAttached();
        if (IsLive)
        {
            Stage!.Activate(this);
        }

        return part;
    }

    public SceneObject Add(params ReadOnlySpan<SceneObject?> children)
    {
        foreach (var child in children)
        {
            child?.SetParent(this);
        }

        return this;
    }

    /// <summary>Moves the object, with everything that follows from it (hooks, order), inside the call.</summary>
    /// <param name="parent">Nothing puts it at the top of its scene.</param>
    /// <param name="keepWorld">It stays where it is seen; otherwise it keeps its local placement.</param>
    public void SetParent(SceneObject? parent, bool keepWorld = false)
    {
        if (Refused("move") || parent is { Dead: true } || parent == Parent && parent is not null)
        {
            return;
        }

        for (var above = parent; above is not null; above = above.Parent)
        {
            if (above == this)
            {
                Log.Error($"{Path}: cannot become a part of itself");
                return;
            }
        }

        var (position, rotation, scale) = keepWorld ? (Position, Rotation, Scale) : default;
        var stage = Stage;
        var home = LoadedIn;
        Detach();
        Parent = parent;
        if (parent is not null)
        {
            parent.Kids.Add(this);
            Enter(parent.Stage, parent.LoadedIn);
        }
        else if (stage is not null)
        {
            home ??= stage.Scenes.Active;
            home.RootList.Add(this);
            Enter(stage, home);
        }

        if (keepWorld)
        {
            Place(position, rotation, scale);
        }

        Stale();
        Stage?.Reorder();
        Rect?.ParentChanged(keepWorld);
        RefreshLife();
    }

    internal void EnterScene(Stage stage, LoadedScene home)
    {
        Detach();
        Parent = null;
        home.RootList.Add(this);
        Enter(stage, home);
        stage.Reorder();
        Rect?.ParentChanged(false);
        RefreshLife();
    }

    internal void Detach()
    {
        Siblings?.Remove(this);
        Parent?.Rect?.ChangedLayout();
    }

    /// <summary>The children stay where they are, live, and stand at the top of their scene from now on.</summary>
    internal void ReleaseChildren()
    {
        foreach (var kid in Kids)
        {
            kid.Parent = null;
        }

        Kids.Clear();
        (IsLive, Dead) = (false, true);
    }

    internal bool Refused(string what)
    {
        if (Dead)
        {
            Log.Warn($"{Name}: destroyed, cannot {what}");
        }

        return Dead;
    }

    private void Enter(Stage? stage, LoadedScene? home)
    {
        if (Stage == stage && LoadedIn == home)
        {
            return;
        }

        Stage = stage;
        LoadedIn = home;
        foreach (var kid in Kids)
        {
            kid.Enter(stage, home);
        }
    }

    private void Switch(bool active)
    {
        if (_active != active)
        {
            _active = active;
            Rect?.ChangedLayout();
            RefreshLife();
        }
    }

    private void RefreshLife()
    {
        var live = _active && Stage is not null && !Dead && (Parent is null || Parent.IsLive);
        if (live == IsLive)
        {
            return;
        }

        if (live)
        {
            Stage!.Activate(this);
        }
        else
        {
            (Stage ?? Host.Current.Stage).Deactivate(this);
        }
    }
}
