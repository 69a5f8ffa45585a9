/*
 * Each frame the tracker's ratio is compared with the last one seen, and events whose points lie
 * between the two are gathered and then sent.
 */
namespace Brambleworks.Interaction;

/// <summary>Watches something that goes round a track, and sends each event when it passes its point.</summary>
public class SplineSpotEventSender : Component
{
    internal SplineTracker? tracker;
    internal List<SplineSpotEvent> events = [];

    private readonly List<SplineSpotEvent> _due = [];
    private float _prevPosition;

    protected override void OnUpdate()
    {
        if (tracker is { Ratio: var position } && position != _prevPosition)
        {
            var previous = _prevPosition;
            _prevPosition = position;
            _ExcuteEvent(previous, position);
        }
    }

    private void _ExcuteEvent(float prev, float cur)
    {
        // A smaller ratio counts as a new round: from 0.9 to 0.1, points in (0.9, 1] go first,
        // then those in (0, 0.1].
        if (cur < prev)
        {
            // Past the end of the round.
            Send(prev, 1);
            Send(0, cur);
        }
        else
        {
            Send(prev, cur);
        }
    }

    private void Send(float above, float upTo)
    {
        _due.Clear();
        foreach (var one in events)
        {
            if (one.splinePosition > above && one.splinePosition <= upTo)
            {
                _due.Add(one);
            }
        }

        // Sent from a separate list, so a spot's reaction may change events without breaking the
        // loop over it.
        foreach (var one in _due)
        {
            one.SendEvent();
        }
    }
}
