/*
 * Writes a piece in G major as nine parts, each a method that lays eight bars on the Score it is
 * given. Clip pairs every part with a letter, and the words of Evening are made of those letters.
 * Tune, second voice, guitar, bass and brushes fit together because they keep the same eight-bar
 * plan over Verse; Bridges, Bend and Tunnel bring chords of their own. A bar added to one part has
 * to be added to its companions.
 */
using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Music;

/// <summary>Places opening, trains, happy time. G major, on rails.</summary>
internal static class PlatformThree
{
    // The platform, still empty: somebody whistles; it moves; bridges, then a long bend; two at the open window; a tunnel with a lamp in it; everybody gets off.
    private const string Evening = "wp rmb rm x y rwsb wp p t rmb rwmsb wsp p rb x y t wp rmsb rwb t p";

    /// <summary>
    /// The parts go in as methods because static fields are set from top to bottom: Guitar and the
    /// other instruments are still unset while this one is made.
    /// </summary>
    public static readonly SoundClip Clip = Piece.Of(
        "music/platform-three",
        tempo: 108,
        eighths: 8,
        Evening,
        new('w', Somebody),
        new('m', Everybody),
        new('s', Neighbor),
        new('p', Waits),
        new('r', Rolls),
        new('b', Rails),
        new('x', Bridges),
        new('y', Bend),
        new('t', Tunnel));

    /// <summary>
    /// Each bar has to add up to 8, here 1+1+2+2+2, or Score throws a FormatException.
    /// </summary>
    private const string Theme = "G4:1 A4:1 D5:2 B4:2 A4:2 | G4:1 A4:1 E5:2 D5:4 | C5:1 B4:1 A4:2 B4:1 A4:1 G4:2 | A4:6 r:2";
    private const string Answer = "G4:1 A4:1 D5:2 B4:2 A4:2 | G4:1 A4:1 E5:2 G5:4 | F#5:1 E5:1 D5:2 C5:1 B4:1 A4:2 | G4:6 r:2";
    /// <summary>
    /// A plain triad has 12 for its seventh, so 7 is the octave on G but a B on Cmaj7.
    /// </summary>
    private const string Picked = "1:1 7:1 5:1 10:1 5:1 7:1 5:1 10:1";
    private const string Wheels = "d:1 t:1 t:1 t:1 d:1 t:1 t:1 t:1";
    private const string Verse = "G Em Cmaj7 D G C D7 G";

    private static readonly Instrument Guitar = Strings.Guitar with { Gain = 0.24f, Pan = -0.34f };
    private static readonly Instrument Bass = Strings.DoubleBass with { Gain = 0.36f };
    private static readonly Instrument Melodica = Sung.Melodica with { Gain = 0.21f, Pan = 0.14f };
    private static readonly Instrument Second = Sung.Melodica with { Gain = 0.09f, Pan = 0.34f };
    private static readonly Instrument Whistle = Sung.Whistle with { Gain = 0.2f, Pan = -0.06f };
    private static readonly Instrument Brushes = new Brush { Gain = 0.42f, Pan = 0.12f, Room = 0.12f };

    private static void Somebody(Score score)
    {
        score.Play(Whistle, 0, Theme, 0.62f, shift: 12);
        score.Play(Whistle, 4, Answer, 0.64f, shift: 12);
    }

    private static void Everybody(Score score)
    {
        score.Play(Melodica, 0, Theme, 0.68f);
        score.Play(Melodica, 4, Answer, 0.7f);
    }

    private static void Neighbor(Score score) => score.Play(Second, 0, "B4:4 G4:4 | G4:8 | E4:4 G4:4 | F#4:6 r:2 | B4:4 G4:4 | C5:8 | A4:4 F#4:4 | G4:6 r:2", 0.6f);

    private static void Waits(Score score) => score.Accompany(Guitar, 0, Verse, Picked, "E3", 0.5f, pedal: true);

    private static void Rolls(Score score) => Moves(score, Verse);

    private static void Rails(Score score) => score.Beat(Brushes, 0, 8, Wheels, 0.4f);

    /// <summary>Guitar and bass, on rails.</summary>
    private static void Moves(Score score, string chords)
    {
        // Strokes go down, up, down: Score turns the hand after each, and the lone 1 or 5 sets it
        // back, so both halves of the bar start alike.
        score.Accompany(Guitar, 0, chords, "1:1 5+7+10:1 5+7+10:1 5+7+10:1 5:1 5+7+10:1 5+7+10:1 5+7+10:1", "E3", 0.48f, strum: 0.009);
        score.Accompany(Bass, 0, chords, "1:3 1:1 5:4", "E1", 0.6f);
    }

    private static void Bridges(Score score)
    {
        score.Play(Melodica, 0, "E5:3 D5:1 C5:4 | D5:3 E5:1 F#5:4 | F#5:2 D5:2 B4:4 | G4:2 B4:2 E5:4", 0.68f);
        score.Play(Melodica, 4, "C5:2 E5:2 A5:3 G5:1 | F#5:4 D5:4 | B4:2 D5:2 G5:4 | r:2 F5:2 D5:2 B4:2", 0.7f);
        Moves(score, "C D Bm Em Am D G G7");
        score.Beat(Brushes, 0, 8, Wheels, 0.4f);
    }

    private static void Bend(Score score)
    {
        score.Play(Melodica, 0, "E5:3 D5:1 C5:4 | Eb5:3 D5:1 C5:4 | D5:2 B4:2 G4:4 | G#4:2 B4:2 E5:4", 0.72f);
        score.Play(Melodica, 4, "E5:2 C5:2 A4:4 | F#4:2 A4:2 C5:4 | B4:6 r:2 | r:8", 0.68f);
        Moves(score, "C Cm G E7 Am7 D7 G D7");
        // Seven bars, not eight: in the last one the brushes are silent and the melodica rests,
        // which leaves the whistle alone above guitar and bass.
        score.Beat(Brushes, 0, 7, Wheels, 0.4f);
        score.Play(Whistle, 6, "r:4 B5:1 A5:1 G5:2 | A5:6 r:2", 0.55f);
    }

    private static void Tunnel(Score score)
    {
        const string chords = "Em C G D Em C Am7 D";
        score.Accompany(Guitar, 0, chords, Picked, "E3", 0.54f, pedal: true);
        score.Accompany(Bass, 0, chords, "1:8", "E1", 0.52f);
        // The four empty bars count in the swell: the entry in bar 4 gets about 1.04, near the top
        // of an eight-bar arch, where a phrase begun there would get 0.99.
        score.Play(Melodica, 0, "r:8 | r:8 | r:8 | r:8 | E4:2 F#4:2 B4:4 | G4:2 A4:2 E5:4 | C5:2 B4:2 A4:2 G4:2 | A4:6 r:2", 0.56f);
        score.Play(Whistle, 0, "B5:6 r:2 | G5:2 A5:2 E6:4 | D6:4 B5:4 | A5:6 r:2", 0.5f);
    }
}
