namespace Tindra.Engine;

/// <summary>Objects that came together and leave together.</summary>
public sealed class LoadedScene
{
    internal readonly List<SceneObject> RootList = [];

    internal LoadedScene(string name) => Name = name;

    public string Name { get; }

    public IReadOnlyList<SceneObject> Roots => RootList;

    /// <summary>From the first destroy hook on; nothing may be created in it any more.</summary>
    public bool IsUnloading { get; internal set; }
}

/// <summary>Loads and unloads run one after another, each over some frames.</summary>
public sealed class Scenes
{
    private readonly Stage _stage;
    private readonly List<LoadedScene> _loaded = [];
    private readonly Queue<(string Name, bool Load, Work Work)> _queue = [];
    private LoadedScene _active;

    internal Scenes(Stage stage)
    {
        _stage = stage;
        _active = Start = new LoadedScene("Start");
        _loaded.Add(Start);
    }

    /// <summary>Lives for the whole run.</summary>
    public LoadedScene Start { get; }

    /// <summary>New objects without a parent land here. The start scene steps in when it is unloaded.</summary>
    public LoadedScene Active
    {
        get => _active;
        set => _active = _loaded.Contains(value) ? value : Start;
    }

    public IReadOnlyList<LoadedScene> Loaded => _loaded;

    /// <summary>How many scenes were opened so far: cheap to compare for whoever remembers what he found.</summary>
    public int Opened { get; private set; }

    public LoadedScene? Find(string name) => _loaded.Find(scene => scene.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Fills the start scene with its objects, at once: the first thing of every run.</summary>
    public void Begin(string objects = "Start") => Fill(Start, objects);

    /// <summary>Adds a scene to those that are there.</summary>
    public Work Load(string name) => Enqueue(name, load: true);

    public Work Unload(string name) => Enqueue(name, load: false);

    /// <summary>The object outlives the scene that it came with.</summary>
    public void Keep(SceneObject one) => one.EnterScene(_stage, Start);

    /// <summary>Puts new objects to the top of the active scene.</summary>
    public T Add<T>(T root) where T : class
    {
        (root as SceneObject ?? (root as Component)!.Object).EnterScene(_stage, _active);
        return root;
    }

    /// <summary>One step a frame: a progress report first, then everything at once.</summary>
    internal void Step()
    {
        if (!_queue.TryPeek(out var next))
        {
            return;
        }

        if (next.Work.Progress == 0)
        {
            next.Work.Progress = 0.5f;
            return;
        }

        _queue.Dequeue();
        if (next.Load)
        {
            Open(next.Name);
        }
        else if (Find(next.Name) is { } scene && scene != Start)
        {
            Close(scene);
        }

        next.Work.Finish();
    }

    /// <summary>Removes everything, the latest scene first.</summary>
    internal void Clear()
    {
        for (var i = _loaded.Count - 1; i >= 0; i--)
        {
            Empty(_loaded[i]);
        }
    }

    private Work Enqueue(string name, bool load)
    {
        var work = new Work();
        _queue.Enqueue((name, load, work));
        return work;
    }

    private void Open(string name)
    {
        var scene = new LoadedScene(name);
        _loaded.Add(scene);
        Fill(scene, name);
    }

    private void Fill(LoadedScene scene, string objects)
    {
        Opened++;
        if (Host.Current.Assets.BuildScene(objects) is not { } roots)
        {
            Log.Error($"There is no scene {objects}");
            return;
        }

        // Everything can be found before the first hook runs.
        var box = new SceneObject(scene.Name) { Active = false };
        box.Add(roots);
        box.EnterScene(_stage, scene);
        box.Active = true;
        scene.RootList.Remove(box);
        for (var i = 0; i < box.Kids.Count; i++)
        {
            scene.RootList.Insert(i, box.Kids[i]);
        }

        box.ReleaseChildren();
        _stage.Reorder();
    }

    private void Close(LoadedScene scene)
    {
        if (_active == scene)
        {
            _active = Start;
        }

        Empty(scene);
        _loaded.Remove(scene);
    }

    private void Empty(LoadedScene scene)
    {
        scene.IsUnloading = true;
        while (scene.RootList.Count > 0)
        {
            _stage.Remove(scene.RootList[^1]);
        }
    }
}
