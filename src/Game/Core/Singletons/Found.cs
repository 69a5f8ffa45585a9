namespace Brambleworks;

/// <summary>The live instance of one kind of manager, as this run knows it.</summary>
internal sealed class Found<T> where T : Component
{
    private T? _instance;
    private bool _makeshift;
    private int _scenes;

    /// <summary>What is remembered. Searches and makes nothing.</summary>
    public T? Known => _instance.Alive() ? _instance : null;

    public T? Search()
    {
        if (_instance.Alive())
        {
            return _makeshift ? Replace(_instance) : _instance;
        }

        _makeshift = false;
        return _instance = Host.Current.Stage.Find<T>();
    }

    /// <summary>Somebody asked before a scene brought one. It serves until then.</summary>
    public T Keep(T made)
    {
        (_instance, _makeshift, _scenes) = (made, true, Host.Current.Scenes.Opened);
        return made;
    }

    public void Forget(Component gone)
    {
        if (_instance == gone)
        {
            _instance = null;
        }
    }

    /// <summary>A scene that was opened since may have brought the real one; without this check it would never be used.</summary>
    private T Replace(T makeshift)
    {
        var scenes = Host.Current.Scenes.Opened;
        if (_scenes == scenes)
        {
            return makeshift;
        }

        _scenes = scenes;
        return Look(makeshift);
    }

    private T Look(T makeshift)
    {
        var all = new List<T>();
        Host.Current.Stage.FindAll(all);
        if (all.Find(one => one != makeshift) is not { } placed)
        {
            return makeshift;
        }

        Log.Warn($"{typeof(T).Name} of scene {placed.Object.LoadedIn?.Name} replaces the one that was made because it was asked for too early");
        (_instance, _makeshift) = (placed, false);
        makeshift.Object.Destroy();
        return placed;
    }
}
