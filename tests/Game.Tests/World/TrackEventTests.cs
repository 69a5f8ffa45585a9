/*
 * Lets a tracker run round a closed path and counts how often each spot hears of the events placed
 * along it. The senders stand in a FlatWorld, whose Wait moves time on, and a Listener counts the
 * calls of RecvSpotEvent. Time adds up from one Wait to the next, so each expectation holds only
 * after the waits before it.
 */
using Brambleworks.Interaction;
using Tindra.Content.Places;

namespace Tindra.Tests;

/// <summary>Something goes round a track, and spots hear of it.</summary>
public sealed class TrackEventTests : IDisposable
{
    private readonly FlatWorld _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Each_event_is_sent_once_a_round_where_it_stands()
    {
        var tracker = _world.Put(new SplineTracker { duraion = 10, path = Crossings.Track(new(0, 0, 0), new(4, 0, 0), new(4, 0, 4), new(0, 0, 0)) }, 0, 0);
        Listener[] spots = [new(), new(), new(), new()];
        float[] places = [0, 0.25f, 0.8f, 1];
        Array.ForEach(spots, spot => _world.Put(spot, 2, 2));
        _world.Put(new SplineSpotEventSender { tracker = tracker, events = [.. places.Select((place, i) => new SplineSpotEvent { splinePosition = place, targetSpots = [spots[i]], type = SpotEventType.NextAction })] }, 0, 0);
        // This sender has no tracker. Had its event gone out, every spot would have counted one
        // more.
        _world.Put(new SplineSpotEventSender { events = [new SplineSpotEvent { splinePosition = 0.5f, targetSpots = [.. spots], type = SpotEventType.Disable }] }, 0, 0);
        _world.Wait(5);
        Assert.Equal([0, 1, 0, 0], spots.Select(static spot => spot.Heard));
        _world.Wait(4.5);
        Assert.Equal([0, 1, 1, 0], spots.Select(static spot => spot.Heard));
        _world.Wait(1);
        Assert.Equal([0, 1, 1, 1], spots.Select(static spot => spot.Heard));
        _world.Wait(10);
        // After 20.5 seconds two rounds are over, and the event at 0 is still unheard.
        Assert.Equal([0, 2, 2, 2], spots.Select(static spot => spot.Heard));
    }

    private sealed class Listener : ActionSpot
    {
        public int Heard { get; private set; }

        public override void RecvSpotEvent(SpotEventType type) => Heard++;
    }
}
