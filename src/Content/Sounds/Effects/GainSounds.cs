/*
 * Builds the clips for gains and gifts by laying notes and noise on a tape at fixed seconds.
 * Effect.Of hands each recipe a Hand, then adds the room and a closing fade of 40 percent of the
 * clip's length. The Hand's random seed comes from the clip's name, its length times 31 plus its
 * last character (9 * 31 + 100 = 379 for "gain/gold"), so renaming a clip can change how it
 * sounds.
 */
using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Effects;

/// <summary>Something good has come: small bells, never a fanfare.</summary>
internal static class GainSounds
{
    public static readonly SoundClip Gold = Effect.Of("gain/gold", 0.9, static hand =>
    {
        hand.Run(Struck.Glockenspiel, 0, 0.055, "B6 E7", 0.5f);
        // Falls between the two bells of the run, which start at 0 and 0.055.
        hand.Play(Struck.Glass, 0.03, "G6", 0.3f);
    });

    /// <summary>A purse is emptied from high above: many at first, then the last few.</summary>
    public static readonly SoundClip GoldRain = Effect.Of("gain/gold-rain", 5, static hand =>
    {
        string[] notes = ["E7", "B6", "G6", "D7", "A6", "E6", "B6", "G7"];
        var time = 1.2;
        // The last of the 34 coins starts near 4.73 s, just inside the 5 s of the clip; more coins
        // or wider gaps would run past its end.
        for (var coin = 0; coin < 34; coin++)
        {
            // Steps of 5 through 8 notes share no factor, so all eight places come up before any
            // repeats: 0, 5, 2, 7, 4, 1, 6, 3. The force cycles through 0.16, 0.26, 0.36, 0.21 and
            // 0.31.
            hand.Play(coin % 3 == 0 ? Struck.Glass : Struck.Glockenspiel, time, notes[coin * 5 % notes.Length], 0.16f + coin * 7 % 5 * 0.05f);
            // The middle term cycles through 0, 3, 2, 1 and makes the rhythm uneven; the last one
            // grows and thins the rain out. The gap after coin 0 is 0.05 s, after coin 1 about
            // 0.097 s.
            time += 0.05 + coin * 3 % 4 * 0.015 + coin * 0.0022;
        }
    }, room: 1.2);

    public static readonly SoundClip Heart = Effect.Of("gain/heart", 0.9, static hand =>
    {
        hand.Play(Struck.Kalimba, 0, "A5", 0.5f);
        hand.Play(Struck.Kalimba, 0.1, "C6", 0.6f);
        hand.Play(Struck.Vibraphone with { Gain = 0.4f }, 0.1, "F5", 0.4f);
    });

    public static readonly SoundClip Ruby = Effect.Of("gain/ruby", 1.2, static hand =>
    {
        hand.Run(Struck.Glass, 0, 0.07, "E6 G#6 B6", 0.5f);
        // Three steps of 0.07, so this bell continues the run in time, an octave above its first
        // note.
        hand.Play(Struck.Glockenspiel, 0.21, "E7", 0.45f);
    });

    public static readonly SoundClip LevelUp = Effect.Of("gain/level-up", 1.5, static hand =>
    {
        hand.Run(Struck.Kalimba, 0, 0.075, "F5 G5 C6", 0.6f);
        hand.Play(Struck.Glockenspiel, 0.24, "F6", 0.5f);
        hand.Play(Strings.FeltPiano with { Gain = 0.5f }, 0.24, "F4", 0.4f, 0.8);
    }, room: 1);

    /// <summary>One of many levels: soft enough for ten in a second.</summary>
    public static readonly SoundClip Raise = Effect.Of("gain/raise", 0.5, static hand => hand.Play(Struck.Kalimba with { Tick = 0.1f }, 0, "F4", 0.4f));

    public static readonly SoundClip Reward = Effect.Of("gain/reward", 1.9, static hand =>
    {
        hand.Run(Struck.MusicBox, 0, 0.09, "C5 E5 G5 C6", 0.6f);
        hand.Play(Strings.FeltPiano with { Gain = 0.6f }, 0.27, "C4", 0.4f, 1);
        // Comes 10 ms after the C4, so the two piano notes are slightly rolled under the run's
        // last note at 0.27.
        hand.Play(Strings.FeltPiano with { Gain = 0.6f }, 0.28, "G4", 0.4f, 1);
    }, room: 1.1);

    /// <summary>A lid, and what shines under it.</summary>
    public static readonly SoundClip Box = Effect.Of("gain/box", 1.6, static hand =>
    {
        hand.Play(Struck.Wood, 0, "C4", 0.7f);
        hand.Breathe(0.04, 0.25, 300, 900, 2.5f, 0.3f, 0.6f);
        hand.Run(Struck.Glockenspiel, 0.26, 0.06, "D6 G6 A6 D7", 0.45f);
    }, room: 1);

    public static readonly SoundClip Made = Effect.Of("gain/made", 1.1, static hand =>
    {
        hand.Play(Struck.Wood, 0, "E4", 0.6f);
        hand.Play(Struck.Wood, 0.13, "E4", 0.5f);
        hand.Play(Struck.Wood, 0.26, "B4", 0.6f);
        hand.Play(Struck.Kalimba, 0.4, "B5", 0.6f);
    });

    public static readonly SoundClip Gift = Effect.Of("gain/gift", 1.1, static hand =>
    {
        hand.Breathe(0, 0.14, 2600, 4200, 0.8f, 0.22f);
        // Starts 0.02 s before the first rustle ends and glides down where that one went up, so
        // the two join without a gap.
        hand.Breathe(0.12, 0.2, 3600, 2000, 0.8f, 0.2f);
        hand.Run(Strings.Ukulele, 0.28, 0.05, "G4 C5 E5", 0.5f);
    });

    /// <summary>One of many: a single note, which rises from gift to gift.</summary>
    public static readonly SoundClip Give = Effect.Of("gain/give", 0.6, static hand => hand.Run(Strings.Ukulele, 0, 0.05, "C5", 0.6f));
}
