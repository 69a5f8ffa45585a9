/*
 * Finds the topmost element under a point and turns a frame's movement, wheel and button change
 * into events. Hover is settled first, then moves and drags, then the wheel, then a press or
 * release. A press remembers separate elements for press, click and drag, so later events reach
 * them even when the pointer has left. A drag gives up the click.
 */
using System.Numerics;

namespace Tindra.Engine;

/// <summary>Finds out which element a pointer means, and tells it. An event climbs to the nearest node that handles its kind and there reaches every handler.</summary>
internal sealed class PointerTargets(Host host)
{
    // Later presses are single ones again.
    private const double QuickClick = 0.3;
    private SceneObject? _over;
    private SceneObject? _pressed;
    /// <summary>
    /// Null once a drag has begun, so that its release is no click.
    /// </summary>
    private SceneObject? _clicks;
    /// <summary>
    /// Outlives the release, for the next press to compare with.
    /// </summary>
    private SceneObject? _lastClicks;
    private SceneObject? _drags;
    private Vector2 _pressedAt;
    private bool _dragging;
    private int _count;
    private double _now;
    /// <summary>
    /// So far back that the first press counts as a single one.
    /// </summary>
    private double _lastPress = double.MinValue;

    public int Threshold { get; set; } = 18;

    /// <summary>The topmost element that catches pointers there.</summary>
    public SceneObject? Find(Vector2 at)
    {
        var canvases = host.Layout.Canvases;
        for (var i = canvases.Count - 1; i >= 0; i--)
        {
            if (Find(canvases[i].Object, at) is { } hit)
            {
                return hit;
            }
        }

        return null;
    }

    public void Deliver(SceneObject? hit, Vector2 at, Vector2 moved, bool pressed, bool released, float notches)
    {
        _now += host.UnscaledDeltaTime;
        // Count and place are those of the last press; a new press builds its own data.
        var data = new PointerData(at, moved, _count, _pressedAt);
        Hover(hit, data);
        if (moved != default)
        {
            Send<IPointerMove>(Handler<IPointerMove>(hit), static (to, data) => to.OnPointerMove(data), data);
            Drag(data);
        }

        if (notches != 0)
        {
            Send<IPointerWheel>(Handler<IPointerWheel>(hit), static (to, data) => to.OnPointerWheel(data), data with { Wheel = notches });
        }

        if (pressed)
        {
            Press(hit, at);
        }
        else if (released)
        {
            Release(hit, data);
        }
    }

    private static SceneObject? Find(SceneObject one, Vector2 at)
    {
        // A refusal here hides the whole branch. Without an enabled clip, kids are found even
        // outside this element's own rectangle.
        if (!one.IsLive || one.Rect is not { } rect || rect.Group is { Enabled: true } group && (!group.CatchesPointer || group.Gap?.Invoke(at) == true) || rect.Clip is { Enabled: true } && !rect.Contains(at))
        {
            return null;
        }

        // Later kids are painted above earlier ones, and kids above their parent's graphic, so the
        // search runs backwards and asks this element last.
        for (var i = one.Kids.Count - 1; i >= 0; i--)
        {
            if (Find(one.Kids[i], at) is { } hit)
            {
                // A group that does not hear the pointer still catches it, but in the name of this
                // element.
                return rect.Group is { Enabled: true, HearsPointer: false } ? one : hit;
            }
        }

        return rect.Graphic is { IsRunning: true, CatchesPointer: true } && rect.Contains(at) ? one : null;
    }

    private static SceneObject? Handler<T>(SceneObject? one) where T : class
    {
        for (; one is not null; one = one.Parent)
        {
            foreach (var part in one.Parts)
            {
                // Disabled parts do not count, so the event climbs on to the parent.
                if (part is T && part.Enabled)
                {
                    return one;
                }
            }
        }

        return null;
    }

    private static void Send<T>(SceneObject? to, Action<T, PointerData> call, PointerData data) where T : class
    {
        if (!to.Alive())
        {
            return;
        }

        for (var i = 0; i < to.Parts.Count; i++)
        {
            if (to.Parts[i] is T handler && to.Parts[i].Enabled)
            {
                // A handler that fails is logged, and those after it still get the event.
                try
                {
                    call(handler, data);
                }
                catch (Exception failure)
                {
                    Log.Failure(to, typeof(T).Name, failure);
                }
            }
        }
    }

    /// <summary>Asked in every frame: the element may have moved away under a resting pointer.</summary>
    private void Hover(SceneObject? hit, PointerData data)
    {
        // An element that handles exit wins, even over a nearer one that handles only enter.
        var over = Handler<IPointerExit>(hit) ?? Handler<IPointerEnter>(hit);
        if (over == _over)
        {
            return;
        }

        var left = _over;
        // Set before anybody is told; the old element hears its exit before the new one its enter.
        _over = over;
        Send<IPointerExit>(left, static (to, data) => to.OnPointerExit(data), data);
        Send<IPointerEnter>(over, static (to, data) => to.OnPointerEnter(data), data);
    }

    private void Press(SceneObject? hit, Vector2 at)
    {
        var clicks = Handler<IPointerClick>(hit);
        // Presses at 0, 0.2 and 0.4 seconds on one element count 1, 2, 3; another at 0.8 counts 1
        // again.
        _count = _now - _lastPress < QuickClick && clicks == _lastClicks ? _count + 1 : 1;
        (_lastPress, _lastClicks) = (_now, clicks);
        _pressedAt = at;
        _pressed = Handler<IPointerDown>(hit);
        _clicks = clicks;
        _drags = Handler<IDrag>(hit) ?? Handler<IBeginDrag>(hit);
        _dragging = false;
        Send<IPointerDown>(_pressed, static (to, data) => to.OnPointerDown(data), new PointerData(at, default, _count, at));
    }

    private void Drag(PointerData data)
    {
        if (_drags is null)
        {
            return;
        }

        // An element that died or hid ends its drag. Sending skips the dead, so only a hidden one
        // still hears of the end.
        if (!_drags.Alive() || !_drags.IsLive)
        {
            EndDrag(data);
            return;
        }

        if (!_dragging)
        {
            // Exactly at the threshold it is still a click: with 18, a distance of 18 waits and
            // 18.1 drags.
            if (Vector2.Distance(data.Position, _pressedAt) <= Threshold)
            {
                return;
            }

            _dragging = true;
            _clicks = null;
            if (_pressed != _drags)
            {
                // A button in a list lets go at once, or a held one would go on buying.
                var let = _pressed;
                _pressed = null;
                Send<IPointerUp>(let, static (to, data) => to.OnPointerUp(data), data);
            }

            Send<IBeginDrag>(_drags, static (to, data) => to.OnBeginDrag(data), data);
        }

        // The frame that begins a drag also sends its first step.
        Send<IDrag>(_drags, static (to, data) => to.OnDrag(data), data);
    }

    private void EndDrag(PointerData data)
    {
        // Cleared even if no drag began, or later moves without a button could start one.
        var (drags, dragging) = (_drags, _dragging);
        (_drags, _dragging) = (null, false);
        if (dragging)
        {
            Send<IEndDrag>(drags, static (to, data) => to.OnEndDrag(data), data);
        }
    }

    private void Release(SceneObject? hit, PointerData data)
    {
        // Forgotten before the handlers run, which may themselves change what is shown.
        var (pressed, clicks) = (_pressed, _clicks);
        (_pressed, _clicks) = (null, null);
        Send<IPointerUp>(pressed, static (to, data) => to.OnPointerUp(data), data);
        // The element under the pointer must lead to the same click handler as at the press.
        if (clicks is not null && clicks == Handler<IPointerClick>(hit))
        {
            Send<IPointerClick>(clicks, static (to, data) => to.OnPointerClick(data), data);
        }

        EndDrag(data);
    }
}
