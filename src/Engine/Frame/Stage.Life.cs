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

        if (gone.IsLive)
        {
            Deactivate(gone);
            if (gone.Dead)
            {
                // One of its hooks was quicker.
                return;
            }
        }

        var parts = Borrow();
        Collect(gone, parts, all: true);
        gone.Detach();
        Bury(gone);
        foreach (var part in parts)
        {
            part.Dead = true;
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
        if (part.Dead)
        {
            return;
        }

        _host.Routines.StopAll(part);
        part.Object.Parts.Remove(part);
        part.Dead = true;
        if (part.Created)
        {
            Guard(part, Hook.Destroy);
        }

        Reorder();
    }

    internal void Reorder() => _reorder = true;

    /// <summary>First everything below is live, then every creation hook runs, then every enable hook. Each step allows for what the hooks before it changed.</summary>
    internal void Activate(SceneObject root)
    {
        Mark(root, true);
        var parts = Borrow();
        Collect(root, parts, all: false);
        foreach (var part in parts)
        {
            if (!part.Created && part.Object.IsLive && !part.Dead)
            {
                part.Created = true;
                Guard(part, Hook.Create);
            }
        }

        foreach (var part in parts)
        {
            if (part.Enabled && !part.Dead)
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
        var parts = Borrow();
        Collect(root, parts, all: false);
        Mark(root, false);
        foreach (var part in parts)
        {
            if (!part.Object.IsLive)
            {
                Switch(part, false);
            }
        }

        foreach (var part in parts)
        {
            if (!part.Object.IsLive)
            {
                _host.Routines.StopAll(part, rests: root.IsResting);
            }
        }

        Return(parts);
        Reorder();
    }

    internal void Switch(Component part, bool on)
    {
        if (part.IsRunning == on || on && (part.Dead || !part.Created || !part.Object.IsLive))
        {
            return;
        }

        part.IsRunning = on;
        Guard(part, on ? Hook.Enable : Hook.Disable);
        Reorder();
    }

    private static void Mark(SceneObject one, bool live)
    {
        one.IsLive = live;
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
            if (all || kid.IsLive)
            {
                Collect(kid, parts, all);
            }
        }
    }

    /// <summary>A list for one walk. Hooks may start further walks meanwhile, so each has its own; none is made anew in steady play.</summary>
    private List<Component> Borrow() => _spare.TryPop(out var spare) ? spare : [];

    private void Return(List<Component> parts)
    {
        parts.Clear();
        _spare.Push(parts);
    }
}
