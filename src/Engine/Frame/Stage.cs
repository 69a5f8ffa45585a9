namespace Tindra.Engine;

/// <summary>All loaded objects, and their hooks in the right order.</summary>
public sealed class Stage
{
    private readonly List<Component> _starts = [];
    private readonly List<Component> _updates = [];
    private readonly List<Component> _lates = [];
    private readonly List<Component> _overlays = [];
    private readonly List<Component> _turn = [];
    private readonly List<SceneObject> _removals = [];
    private readonly Stack<List<Component>> _spare = [];
    private readonly Host _host;
    private bool _reorder;

    internal Stage(Host host)
    {
        _host = host;
        Scenes = new Scenes(this);
    }

    public Scenes Scenes { get; }

    /// <summary>Components with an update hook, in their order.</summary>
    public int Updating => _updates.Count;

    /// <summary>The first live part of a kind in all loaded scenes.</summary>
    public T? Find<T>() where T : class
    {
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
            if (!one.Live)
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
    internal void Tell(Action<Component> hook)
    {
        var parts = _spare.TryPop(out var spare) ? spare : [];
        foreach (var scene in Scenes.Loaded)
        {
            foreach (var root in scene.RootList)
            {
                if (root.Live)
                {
                    Collect(root, parts, all: false);
                }
            }
        }

        foreach (var part in parts)
        {
            if (part.Running && !part.Gone)
            {
                Guard(part, hook);
            }
        }

        Return(parts);
    }

    internal void RunStarts()
    {
        Order();
        if (_starts.Count > 0)
        {
            Call(_starts, Hook.Start);
            _starts.Clear();
        }
    }

    internal void RunUpdates()
    {
        Order();
        Call(_updates, Hook.Update);
    }

    internal void RunAfterUpdates()
    {
        Order();
        Call(_lates, Hook.AfterUpdate);
    }

    internal void RunOverlays(Overlay overlay)
    {
        Order();
        foreach (var part in _overlays)
        {
            part.OnOverlay(overlay);
        }
    }

    internal void RemoveLater(SceneObject gone) => _removals.Add(gone);

    internal void RunRemovals()
    {
        for (var i = 0; i < _removals.Count; i++)
        {
            Remove(_removals[i]);
        }

        _removals.Clear();
    }

    internal void Remove(SceneObject gone)
    {
        if (gone.Dead)
        {
            return;
        }

        if (gone.Live)
        {
            Deactivate(gone);
        }

        var parts = _spare.TryPop(out var spare) ? spare : [];
        Collect(gone, parts, all: true);
        gone.Detach();
        Bury(gone);
        foreach (var part in parts)
        {
            part.Gone = true;
        }

        foreach (var part in parts)
        {
            if (part.Created)
            {
                Guard(part, Hook.Destroy);
            }
        }

        Return(parts);
        Reorder();

        static void Bury(SceneObject one)
        {
            one.Dead = true;
            foreach (var kid in one.Kids)
            {
                Bury(kid);
            }
        }
    }

    internal void Remove(Component part)
    {
        Switch(part, false);
        part.Object.Parts.Remove(part);
        part.Gone = true;
        if (part.Created)
        {
            Guard(part, Hook.Destroy);
        }

        Reorder();
    }

    /// <summary>Removes everything, the latest scene first.</summary>
    internal void Clear()
    {
        for (var i = Scenes.Loaded.Count - 1; i >= 0; i--)
        {
            var scene = Scenes.Loaded[i];
            scene.IsUnloading = true;
            while (scene.RootList.Count > 0)
            {
                Remove(scene.RootList[^1]);
            }
        }
    }

    internal void Reorder() => _reorder = true;

    /// <summary>First everything below is live, then every creation hook runs, then every enable hook. Each step allows for what the hooks before it changed.</summary>
    internal void Activate(SceneObject root)
    {
        Mark(root, true);
        var parts = _spare.TryPop(out var spare) ? spare : [];
        Collect(root, parts, all: false);
        foreach (var part in parts)
        {
            if (!part.Created && part.Object.Live && !part.Gone)
            {
                part.Created = true;
                Guard(part, Hook.Create);
            }
        }

        foreach (var part in parts)
        {
            if (part.Enabled && !part.Gone)
            {
                Switch(part, true);
            }
        }

        Return(parts);
        Reorder();
    }

    /// <summary>A hook may move an object out of the subtree: it is live again then and never hears of this.</summary>
    internal void Deactivate(SceneObject root)
    {
        var parts = _spare.TryPop(out var spare) ? spare : [];
        Collect(root, parts, all: false);
        Mark(root, false);
        foreach (var part in parts)
        {
            if (!part.Object.Live)
            {
                Switch(part, false);
            }
        }

        foreach (var part in parts)
        {
            if (!part.Object.Live)
            {
                _host.Routines.StopAll(part.Object);
            }
        }

        Return(parts);
        Reorder();
    }

    internal void Switch(Component part, bool on)
    {
        if (part.Running == on || on && (!part.Object.Live || !part.Created))
        {
            return;
        }

        part.Running = on;
        Guard(part, on ? Hook.Enable : Hook.Disable);
        Reorder();
    }

    private static T? Find<T>(SceneObject one) where T : class
    {
        if (!one.Live)
        {
            return null;
        }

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

    private static void Mark(SceneObject one, bool live)
    {
        one.Live = live;
        foreach (var kid in one.Kids)
        {
            if (kid.Active)
            {
                Mark(kid, live);
            }
        }
    }

    private static void Collect(SceneObject one, List<Component> parts, bool all)
    {
        parts.AddRange(one.Parts);
        foreach (var kid in one.Kids)
        {
            if (all || kid.Live)
            {
                Collect(kid, parts, all);
            }
        }
    }

    private void Return(List<Component> parts)
    {
        parts.Clear();
        _spare.Push(parts);
    }

    /// <summary>Scene order, then hierarchy order; found again only after a change.</summary>
    private void Order()
    {
        if (!_reorder)
        {
            return;
        }

        _reorder = false;
        _starts.Clear();
        _updates.Clear();
        _lates.Clear();
        _overlays.Clear();
        for (var i = 0; i < Scenes.Loaded.Count; i++)
        {
            foreach (var root in Scenes.Loaded[i].RootList)
            {
                Visit(root);
            }
        }

        // Few differ from the usual number: insertion keeps equal ones in order and allocates nothing.
        for (var i = 1; i < _lates.Count; i++)
        {
            var late = _lates[i];
            var order = late.AfterUpdateOrder;
            var at = i;
            for (; at > 0 && _lates[at - 1].AfterUpdateOrder > order; at--)
            {
                _lates[at] = _lates[at - 1];
            }

            _lates[at] = late;
        }
    }

    private void Visit(SceneObject one)
    {
        if (!one.Live)
        {
            return;
        }

        foreach (var part in one.Parts)
        {
            if (!part.Running)
            {
                continue;
            }

            if (!part.Started)
            {
                _starts.Add(part);
            }

            if (part.Overridden == 0)
            {
                continue;
            }

            if ((part.Overridden & Component.Hooks.Update) != 0)
            {
                _updates.Add(part);
            }

            if ((part.Overridden & Component.Hooks.AfterUpdate) != 0)
            {
                _lates.Add(part);
            }

            if ((part.Overridden & Component.Hooks.Overlay) != 0)
            {
                _overlays.Add(part);
            }
        }

        foreach (var kid in one.Kids)
        {
            Visit(kid);
        }
    }

    private void Call(List<Component> list, Hook hook)
    {
        if (list.Count == 0)
        {
            return;
        }

        _turn.Clear();
        _turn.AddRange(list);
        foreach (var part in _turn)
        {
            if (part.Running && !part.Gone && part.Object.Live && (hook == Hook.Start ? !part.Started : part.Started))
            {
                part.Started = true;
                Guard(part, hook);
            }
        }
    }

    /// <summary>A failure ends only the hook it happened in.</summary>
    private static void Guard(Component part, Hook hook)
    {
        try
        {
            switch (hook)
            {
                case Hook.Create: part.OnCreated(); break;
                case Hook.Enable: part.OnEnabled(); break;
                case Hook.Start: part.OnStarted(); break;
                case Hook.Update: part.OnUpdate(); break;
                case Hook.AfterUpdate: part.OnAfterUpdate(); break;
                case Hook.Disable: part.OnDisabled(); break;
                case Hook.Destroy: part.OnDestroyed(); break;
            }
        }
        catch (Exception failure)
        {
            Log.Failure(part, hook.ToString(), failure);
        }
    }

    private static void Guard(Component part, Action<Component> hook)
    {
        try
        {
            hook(part);
        }
        catch (Exception failure)
        {
            Log.Failure(part, "event", failure);
        }
    }

    private enum Hook { Create, Enable, Start, Update, AfterUpdate, Disable, Destroy }
}
