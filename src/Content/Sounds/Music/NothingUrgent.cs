using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Music;

/// <summary>An ordinary good day. C major, a waltz that nobody has to dance.</summary>
internal static class NothingUrgent
{
    public static readonly SoundClip Clip = Piece.Of("music/nothing-urgent", tempo: 96, eighths: 6, bars: 72, Write);

    private const string Theme = "C5:2 D5:2 G5:2 | E5:4 D5:2 | C5:2 A4:2 E5:2 | D5:6";
    private const string Answer = "C5:2 D5:2 G5:2 | A5:4 G5:2 | E5:2 D5:2 B4:2 | C5:5 r:1";
    private const string Verse = "C Am Fmaj7 G C F G C";

    private static readonly Instrument Ukulele = Strings.Ukulele with { Gain = 0.23f, Pan = -0.32f };
    private static readonly Instrument Clarinet = Sung.Clarinet with { Gain = 0.25f, Pan = 0.08f };
    private static readonly Instrument Second = Sung.Clarinet with { Gain = 0.17f, Pan = 0.3f };
    private static readonly Instrument Glockenspiel = Struck.Glockenspiel with { Gain = 0.17f, Pan = 0.36f };
    private static readonly Instrument Brushes = new Brush { Gain = 0.42f, Pan = 0.1f, Room = 0.15f };

    private static void Write(Score score)
    {
        const string waltz = "1:2 5+7+10:2 5+7+10:2";
        const string picked = "1:1 5:1 7:1 10:1 7:1 5:1";

        // The day begins.
        score.Play(Clarinet, 0, Theme, 0.58f);
        score.Play(Clarinet, 4, Answer, 0.62f);
        score.Accompany(Ukulele, 0, Verse, picked, "G3", 0.5f, pedal: true);
        score.Accompany(Ukulele, 8, Verse, waltz, "G3", 0.52f, strum: 0.012);
        score.Play(Clarinet, 8, Theme, 0.64f);
        score.Play(Clarinet, 12, Answer, 0.66f);
        score.Play(Glockenspiel, 8, "r:6 | r:4 E6:2 | r:6 | B5:2 D6:2 G6:2 | r:6 | r:4 C6:2 | r:6 | E6:2 G6:4", 0.6f);
        score.Beat(Brushes, 8, 8, "d:2 t:2 t:2", 0.42f);

        // Down to the well and back, the long way.
        const string well = "F G Em Am F G C C7 F Fm C Am D7 D7 G G7";
        score.Play(Clarinet, 16, "A5:3 G5:1 F5:2 | G5:4 D5:2 | G5:3 F5:1 E5:2 | E5:4 C5:2", 0.66f);
        score.Play(Clarinet, 20, "F5:3 E5:1 D5:2 | B4:2 D5:2 F5:2 | E5:6 | r:2 G4:2 C5:2", 0.64f);
        score.Play(Clarinet, 24, "A4:2 C5:2 F5:2 | Ab4:2 C5:2 F5:2 | E5:4 G5:2 | C5:4 A4:2", 0.7f);
        score.Play(Clarinet, 28, "F#5:3 E5:1 D5:2 | A4:4 C5:2 | B4:4 D5:2 | G4:2 A4:2 B4:2", 0.66f);
        score.Accompany(Ukulele, 16, well, waltz, "G3", 0.54f, strum: 0.012);
        score.Beat(Brushes, 16, 16, "d+s:2 t:2 t:1 t:1", 0.42f);
        score.Play(Second, 24, "F4:6 | F4:6 | G4:6 | E4:6 | A4:6 | F#4:6 | G4:6 | F4:6", 0.5f);

        // Somebody has found the little bells.
        score.Play(Glockenspiel, 32, Theme, 0.8f, shift: 12);
        score.Play(Glockenspiel, 36, Answer, 0.82f, shift: 12);
        score.Play(Second, 32, "E4:6 | C4:4 E4:2 | A4:6 | G4:4 B4:2 | E4:6 | F4:4 A4:2 | G4:4 F4:2 | E4:6", 0.6f);
        score.Accompany(Ukulele, 32, Verse, picked, "G3", 0.54f, pedal: true);
        score.Beat(Brushes, 32, 8, "d:2 t:2 r:2", 0.36f);

        // A bench in the sun.
        const string bench = "Am F C G Am F Dm7 G7";
        score.Accompany(Ukulele, 40, bench, picked, "G3", 0.58f, pedal: true);
        score.Play(Clarinet, 40, "r:6 | r:6 | r:6 | r:6 | A4:2 B4:2 E5:2 | C5:4 A4:2 | D5:3 C5:1 A4:2 | B4:6", 0.56f);
        score.Play(Glockenspiel, 40, "r:2 C6:2 E6:2 | r:2 A5:2 C6:2 | r:2 G5:2 C6:2 | D6:6", 0.5f);

        // Home, with more people than before.
        score.Play(Clarinet, 48, Theme, 0.72f);
        score.Play(Clarinet, 52, Answer, 0.74f);
        score.Play(Second, 48, "E4:2 G4:2 C5:2 | C5:4 A4:2 | A4:4 C5:2 | B4:6 | E4:2 G4:2 C5:2 | F5:4 C5:2 | B4:2 G4:2 F4:2 | E4:5 r:1", 0.6f);
        score.Accompany(Ukulele, 48, Verse, waltz, "G3", 0.6f, strum: 0.012);
        score.Play(Glockenspiel, 48, "G6:2 r:4 | r:4 C6:2 | r:6 | D6:2 G6:4 | G6:2 r:4 | r:4 A6:2 | r:6 | C6:2 E6:2 G6:2", 0.54f);
        score.Beat(Brushes, 48, 16, "d+s:2 t:2 t:1 t:1", 0.46f);
        score.Play(Clarinet, 56, "A4:2 C5:2 F5:2 | Ab4:2 C5:2 F5:2 | E5:4 G5:2 | C5:4 A4:2 | F5:3 E5:1 D5:2 | B4:2 D5:2 G5:2 | C5:6 | r:6", 0.68f);
        score.Accompany(Ukulele, 56, "F Fm C Am Dm7 G7 C C", waltz, "G3", 0.54f, strum: 0.012);

        // Nothing urgent.
        score.Accompany(Ukulele, 64, "F C F C Dm7 G C G7", picked, "G3", 0.48f, pedal: true);
        score.Play(Clarinet, 64, "r:6 | G4:2 A4:2 E5:2 | r:6 | G4:2 A4:2 C5:2 | D5:4 C5:2 | B4:6 | C5:6 | r:6", 0.52f);
        score.Play(Glockenspiel, 64, "C6:2 D6:2 A6:2 | r:6 | C6:2 D6:2 F6:2 | r:6 | r:6 | r:6 | r:2 E6:2 G6:2", 0.5f);
    }
}
