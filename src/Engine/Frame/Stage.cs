/*
 * Searches the loaded scenes and sends one-off hooks to their parts, walking from each root
 * downwards and passing over what is not live. It also holds the state that the frame hooks and
 * the life cycle share: the lists per hook, the queue of removals and the spare lists for walks.
 * Changes to the tree set _reorder, and the lists per hook are rebuilt before their next use.
 */
namespace Tindra.Engine;

/// <summary>All loaded objects, and their hooks in the right order.</summary>
public sealed partial class Stage
{
    private readonly List<Component> _starts = [];
    private readonly List<Component> _updates = [];
    private readonly List<Component> _lates = [];
    private readonly List<Component> _overlays = [];
    private readonly List<Component> _turn = [];
    /// <summary>
    /// Filled by RemoveLater and emptied by RunRemovals, whose index loop also reaches objects
    /// queued by the destroy hooks it runs.
    /// </summary>
    private readonly List<SceneObject> _removals = [];
    /// <summary>
    /// Lists given back by Return, already cleared. Walks nested in one another take one each, so
    /// the stack grows only to the deepest nesting.
    /// </summary>
    private readonly Stack<List<Component>> _spare = [];
    private readonly Host _host;
    private bool _reorder;

    internal Stage(Host host)
    {
        _host = host;
        Scenes = new Scenes(this);
    }

    public Scenes Scenes { get; }

    /// <summary>The first live part of a kind in all loaded scenes.</summary>
    public T? Find<T>() where T : class
    {
        // Scenes in their loaded order, then roots, then depth first; null when nothing fits.
        foreach (var scene in Scenes.Loaded)
        {
            foreach (var root in scene.RootList)
            {
                if (Find<T>(root) is { } found)
                {
                    return found;
                }
            }
        }

        return null;
    }

    public void FindAll<T>(List<T> found) where T : class
    {
        foreach (var scene in Scenes.Loaded)
        {
            foreach (var root in scene.RootList)
            {
                root.AllBelow(found, withInactive: false);
            }
        }
    }

    /// <summary>
    /// Adds to the list without clearing it, so the caller empties it between searches.
    /// </summary>
    public void FindAllTagged(string tag, List<SceneObject> found)
    {
        foreach (var scene in Scenes.Loaded)
        {
            foreach (var root in scene.RootList)
            {
                Visit(root);
            }
        }

        void Visit(SceneObject one)
        {
            if (!one.IsLive)
            {
                return;
            }

            if (one.Tag == tag)
            {
                found.Add(one);
            }

            foreach (var kid in one.Kids)
            {
                Visit(kid);
            }
        }
    }

    /// <summary>A hook of every live part in every scene, not only of those that run per frame.</summary>
    internal void Tell(Hook hook)
    {
        // The parts are gathered before any hook runs, so hooks may change scenes and kids freely;
        // parts added meanwhile are not told.
        var parts = Borrow();
        foreach (var scene in Scenes.Loaded)
        {
            foreach (var root in scene.RootList)
            {
                // Collect checks the kids but not the object it is given, so the root is checked
                // here.
                if (root.IsLive)
                {
                    Collect(root, parts, all: false);
                }
            }
        }

        foreach (var part in parts)
        {
            // An earlier hook in this round may have switched the part off or removed it. Started
            // is not asked, so a part can be told before its start hook.
            if (part.IsRunning && !part.Dead)
            {
                Guard(part, hook);
            }
        }

        Return(parts);
    }

    private static T? Find<T>(SceneObject one) where T : class
    {
        if (!one.IsLive)
        {
            return null;
        }

        // The object's own parts win over those of its kids.
        if (one.Get<T>() is { } own)
        {
            return own;
        }

        foreach (var kid in one.Kids)
        {
            if (Find<T>(kid) is { } found)
            {
                return found;
            }
        }

        return null;
    }
}
