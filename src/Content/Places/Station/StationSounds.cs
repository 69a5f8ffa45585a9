/*
 * Describes what the station sounds like as three clips: one for all times, one for day and one
 * for night. Static callbacks play notes on the hand they receive, and StationPlace passes the
 * finished clips to its facts.
 */
using Tindra.Content.Sounds.Instruments;
using Tindra.Content.Sounds.Places;

namespace Tindra.Content.Places;

/// <summary>The Little station with closed eyes.</summary>
internal static class StationSounds
{
    /// <summary>Rails that tick as they cool, and steam.</summary>
    public static readonly SoundClip Always = PlaceSound.Of("place/3-station", 27, static hand =>
    {
        hand.Wind(420, 0.3f);
        // Both Between calls stand inside the callback, so each tick asks for its own values
        // instead of sharing one pair.
        hand.Now(0.9, (at, side) => hand.Play(Struck.Cup with { Gain = 0.05f }, at, hand.Between(2100, 2700), hand.Between(0.3f, 0.8f), pan: side));
        hand.Now(7, (at, _) => hand.Breathe(at, 1.9, 2400, 1100, 0.6f, 0.09f, 0.16f, -0.4f));
    });

    /// <summary>One bell.</summary>
    public static readonly SoundClip Day = PlaceSound.Day("place/3-station-day", 31, 2500, 2, 0.2f, static hand => hand.Play(Struck.Bell with { Gain = 0.14f }, 11, "C5", 0.5f, pan: 0.4f));

    /// <summary>
    /// Unlike the bell by day, whose time is the fixed 11, this stroke takes its time from Now.
    /// </summary>
    public static readonly SoundClip Night = PlaceSound.Night("place/3-station-night", 27, 3900, static hand => hand.Now(2.4, (at, _) => hand.Play(Struck.Wood with { Gain = 0.12f }, at, "A4", 0.3f, pan: 0.3f)));
}
