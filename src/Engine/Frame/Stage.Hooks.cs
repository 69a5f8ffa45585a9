/*
 * Gathers the running parts of all loaded scenes into one list per frame hook and calls those
 * hooks. RunStarts, RunUpdates, RunAfterUpdates and RunOverlays first let Order rebuild the lists,
 * which it does only if _reorder was set since the last time. Call then goes through a copy and
 * checks each part again, because an earlier hook may have removed it or switched it off. Guard
 * makes the actual call and keeps an exception from reaching the other parts.
 */
namespace Tindra.Engine;

/// <summary>Calls the hooks of a frame in their order.</summary>
public sealed partial class Stage
{
    internal void RunStarts()
    {
        Order();
        if (_starts.Count > 0)
        {
            Call(_starts, Hook.Start);
            // Parts that came to life during these hooks are not lost: switching them on sets
            // _reorder, and the next Order finds them as not yet started.
            _starts.Clear();
        }
    }

    internal void RunUpdates()
    {
        // Asked again before each kind of hook, since the hooks just run may have changed the
        // tree.
        Order();
        Call(_updates, Hook.Update);
    }

    internal void RunAfterUpdates()
    {
        Order();
        Call(_lates, Hook.AfterUpdate);
    }

    internal void RunOverlays()
    {
        Order();
        Call(_overlays, Hook.Overlay);
    }

    /// <summary>Scene order, then hierarchy order; found again only after a change.</summary>
    private void Order()
    {
        if (!_reorder)
        {
            return;
        }

        // Lowered before the walk; the lists are then rebuilt from nothing, so no removed part
        // lingers in them.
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
            // Only a strictly greater order is moved up. With orders 0, 5, 0 the last part passes
            // the 5 and stops behind the first 0.
            for (; at > 0 && _lates[at - 1].AfterUpdateOrder > order; at--)
            {
                _lates[at] = _lates[at - 1];
            }

            _lates[at] = late;
        }
    }

    /// <summary>
    /// An object's own parts come before those of its kids. An object that is not live hides
    /// everything below it.
    /// </summary>
    private void Visit(SceneObject one)
    {
        if (!one.IsLive)
        {
            return;
        }

        foreach (var part in one.Parts)
        {
            if (!part.IsRunning)
            {
                continue;
            }

            // Stands before the check of Overridden, so a part without any frame hook still gets
            // its start.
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

        // One buffer serves all turns, so a hook must not lead back into Call: clearing the list
        // would break the loop that is running over it.
        _turn.Clear();
        _turn.AddRange(list);
        foreach (var part in _turn)
        {
            // A part switched on in mid-frame may already be listed for updates, but it gets none
            // until its start hook has had its turn.
            if (part.IsRunning && !part.Dead && part.Object.IsLive && (hook == Hook.Start ? !part.Started : part.Started))
            {
                // Set before the hook runs, so a start that throws is not tried again.
                part.Started = true;
                Guard(part, hook);
            }
        }
    }

    /// <summary>A failure ends only the hook it happened in.</summary>
    private void Guard(Component part, Hook hook)
    {
        try
        {
            // Pause and Resume share one method, as do Focus and LoseFocus; the flag tells them
            // apart.
            switch (hook)
            {
                case Hook.Create: part.OnCreated(); break;
                case Hook.Enable: part.OnEnabled(); break;
                case Hook.Start: part.OnStarted(); break;
                case Hook.Update: part.OnUpdate(); break;
                case Hook.AfterUpdate: part.OnAfterUpdate(); break;
                case Hook.Overlay: part.OnOverlay(_host.Overlay); break;
                case Hook.Pause: part.OnPaused(true); break;
                case Hook.Resume: part.OnPaused(false); break;
                case Hook.Focus: part.OnFocused(true); break;
                case Hook.LoseFocus: part.OnFocused(false); break;
                case Hook.Quit: part.OnQuitting(); break;
                case Hook.Disable: part.OnDisabled(); break;
                case Hook.Destroy: part.OnDestroyed(); break;
            }
        }
        catch (Exception failure)
        {
            Log.Failure(part, hook.ToString(), failure);
        }
    }

    /// <summary>
    /// A new value needs its own case in Guard, or it is silently ignored. The name also goes into
    /// the log when a hook fails.
    /// </summary>
    internal enum Hook { Create, Enable, Start, Update, AfterUpdate, Overlay, Pause, Resume, Focus, LoseFocus, Quit, Disable, Destroy }
}
