/*
 * Ten parts of eight bars each are written once and then combined by the words of Evening. Clip
 * hands the part methods to Piece.Of, which places each part on the tape and lists when it is
 * heard. Day, Bells and Company fit the chords of Verse, which Plucked and Turning play, so those
 * can be layered. ToTheWell, AndBack, Bench and Nothing bring their own chords and must not meet
 * them.
 */
using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Music;

/// <summary>An ordinary good day. C major, a waltz that nobody has to dance.</summary>
internal static class NothingUrgent
{
    // The day begins; down to the well and back, the long way; somebody has found the little bells; a bench in the sun; home, with more people than before.
    private const string Evening = "pc wcb w xb yb pg pgh p n wcb wchb z p pg wgb xb y pc n pch w xb yb wcghb wcb z";

    /// <summary>
    /// At this tempo a word lasts 8 * 6 * 30 / 96 = 15 seconds, and the 26 words 390. Each letter
    /// in Evening needs its part here; a part's place in the list also sets its seed and its spot
    /// on the tape. The instruments below are initialised after this field, so the part methods may
    /// only run later, when the tape is written.
    /// </summary>
    public static readonly SoundClip Clip = Piece.Of(
        "music/nothing-urgent",
        tempo: 96,
        eighths: 6,
        Evening,
        new('c', Day),
        new('g', Bells),
        new('h', Company),
        new('p', Plucked),
        new('w', Turning),
        new('b', Steps),
        new('x', ToTheWell),
        new('y', AndBack),
        new('n', Bench),
        new('z', Nothing));

    /// <summary>
    /// Each bar must add up to six eighths, and Theme fills four, so Answer starts at bar 4.
    /// </summary>
    private const string Theme = "C5:2 D5:2 G5:2 | E5:4 D5:2 | C5:2 A4:2 E5:2 | D5:6";
    private const string Answer = "C5:2 D5:2 G5:2 | A5:4 G5:2 | E5:2 D5:2 B4:2 | C5:5 r:1";
    private const string Waltz = "1:2 5+7+10:2 5+7+10:2";
    private const string Picked = "1:1 5:1 7:1 10:1 7:1 5:1";
    /// <summary>
    /// One chord to a bar, eight in all.
    /// </summary>
    private const string Verse = "C Am Fmaj7 G C F G C";

    private static readonly Instrument Ukulele = Strings.Ukulele with { Gain = 0.23f, Pan = -0.32f };
    private static readonly Instrument Clarinet = Sung.Clarinet with { Gain = 0.25f, Pan = 0.08f };
    /// <summary>
    /// Softer and further right than the first clarinet, so the two voices stay apart.
    /// </summary>
    private static readonly Instrument Second = Sung.Clarinet with { Gain = 0.17f, Pan = 0.3f };
    private static readonly Instrument Glockenspiel = Struck.Glockenspiel with { Gain = 0.17f, Pan = 0.36f };
    private static readonly Instrument Brushes = new Brush { Gain = 0.42f, Pan = 0.1f, Room = 0.15f };

    private static void Day(Score score)
    {
        score.Play(Clarinet, 0, Theme, 0.64f);
        score.Play(Clarinet, 4, Answer, 0.66f);
    }

    private static void Bells(Score score)
    {
        // The same notes as Day, so in "wcghb" the bells double the clarinet.
        score.Play(Glockenspiel, 0, Theme, 0.8f, shift: 12);
        score.Play(Glockenspiel, 4, Answer, 0.82f, shift: 12);
    }

    private static void Company(Score score) => score.Play(Second, 0, "E4:6 | C4:4 E4:2 | A4:6 | G4:4 B4:2 | E4:6 | F4:4 A4:2 | G4:4 F4:2 | E4:6", 0.6f);

    private static void Plucked(Score score) => score.Accompany(Ukulele, 0, Verse, Picked, "G3", 0.52f, pedal: true);

    private static void Turning(Score score) => score.Accompany(Ukulele, 0, Verse, Waltz, "G3", 0.54f, strum: 0.012);

    private static void Steps(Score score) => score.Beat(Brushes, 0, 8, "d+s:2 t:2 t:1 t:1", 0.42f);

    private static void ToTheWell(Score score)
    {
        score.Play(Clarinet, 0, "A5:3 G5:1 F5:2 | G5:4 D5:2 | G5:3 F5:1 E5:2 | E5:4 C5:2", 0.66f);
        score.Play(Clarinet, 4, "F5:3 E5:1 D5:2 | B4:2 D5:2 F5:2 | E5:6 | r:2 G4:2 C5:2", 0.64f);
        // C7 at the end leads into the F that opens AndBack, which follows each time in Evening.
        score.Accompany(Ukulele, 0, "F G Em Am F G C C7", Waltz, "G3", 0.54f, strum: 0.012);
    }

    private static void AndBack(Score score)
    {
        score.Play(Clarinet, 0, "A4:2 C5:2 F5:2 | Ab4:2 C5:2 F5:2 | E5:4 G5:2 | C5:4 A4:2", 0.7f);
        score.Play(Clarinet, 4, "F#5:3 E5:1 D5:2 | A4:4 C5:2 | B4:4 D5:2 | G4:2 A4:2 B4:2", 0.66f);
        // Fm carries the clarinet's Ab4 in the second bar; G7 leads back to the C of Verse.
        score.Accompany(Ukulele, 0, "F Fm C Am D7 D7 G G7", Waltz, "G3", 0.54f, strum: 0.012);
        score.Play(Second, 0, "F4:6 | F4:6 | G4:6 | E4:6 | A4:6 | F#4:6 | G4:6 | F4:6", 0.5f);
    }

    private static void Bench(Score score)
    {
        score.Accompany(Ukulele, 0, "Am F C G Am F Dm7 G7", Picked, "G3", 0.58f, pedal: true);
        // Four bars of rest leave the first half to the glockenspiel, which stops when the
        // clarinet enters.
        score.Play(Clarinet, 0, "r:6 | r:6 | r:6 | r:6 | A4:2 B4:2 E5:2 | C5:4 A4:2 | D5:3 C5:1 A4:2 | B4:6", 0.56f);
        score.Play(Glockenspiel, 0, "r:2 C6:2 E6:2 | r:2 A5:2 C6:2 | r:2 G5:2 C6:2 | D6:6", 0.5f);
    }

    private static void Nothing(Score score)
    {
        score.Accompany(Ukulele, 0, "F C F C Dm7 G C G7", Picked, "G3", 0.48f, pedal: true);
        score.Play(Clarinet, 0, "r:6 | G4:2 A4:2 E5:2 | r:6 | G4:2 A4:2 C5:2 | D5:4 C5:2 | B4:6 | C5:6 | r:6", 0.52f);
        // The bells fill the bars where the clarinet rests, then answer its long C5 in the
        // seventh; the eighth is left to the ukulele.
        score.Play(Glockenspiel, 0, "C6:2 D6:2 A6:2 | r:6 | C6:2 D6:2 F6:2 | r:6 | r:6 | r:6 | r:2 E6:2 G6:2", 0.5f);
    }
}
