namespace Tindra.Engine;

/// <summary>How objects come to life, fall asleep and go. Every step allows for what the hooks before it changed.</summary>
public sealed partial class Stage
{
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
}
