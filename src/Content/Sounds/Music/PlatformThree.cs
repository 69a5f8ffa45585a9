using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Music;

/// <summary>Places opening, trains, happy time. G major, on rails.</summary>
internal static class PlatformThree
{
    public static readonly SoundClip Clip = Piece.Of("music/platform-three", tempo: 108, eighths: 8, bars: 64, Write);

    private const string Theme = "G4:1 A4:1 D5:2 B4:2 A4:2 | G4:1 A4:1 E5:2 D5:4 | C5:1 B4:1 A4:2 B4:1 A4:1 G4:2 | A4:6 r:2";
    private const string Answer = "G4:1 A4:1 D5:2 B4:2 A4:2 | G4:1 A4:1 E5:2 G5:4 | F#5:1 E5:1 D5:2 C5:1 B4:1 A4:2 | G4:6 r:2";
    private const string Verse = "G Em Cmaj7 D G C D7 G";

    private static readonly Instrument Guitar = Strings.Guitar with { Gain = 0.24f, Pan = -0.34f };
    private static readonly Instrument Bass = Strings.DoubleBass with { Gain = 0.36f };
    private static readonly Instrument Melodica = Sung.Melodica with { Gain = 0.21f, Pan = 0.14f };
    private static readonly Instrument Second = Sung.Melodica with { Gain = 0.09f, Pan = 0.34f };
    private static readonly Instrument Whistle = Sung.Whistle with { Gain = 0.2f, Pan = -0.06f };
    private static readonly Instrument Brushes = new Brush { Gain = 0.42f, Pan = 0.12f, Room = 0.12f };

    private static void Write(Score score)
    {
        const string rails = "1:1 5+7+10:1 5+7+10:1 5+7+10:1 5:1 5+7+10:1 5+7+10:1 5+7+10:1";
        const string picked = "1:1 7:1 5:1 10:1 5:1 7:1 5:1 10:1";
        const string steps = "1:3 1:1 5:4";
        const string wheels = "d:1 t:1 t:1 t:1 d:1 t:1 t:1 t:1";

        // The platform, still empty: somebody whistles.
        score.Play(Whistle, 0, Theme, 0.62f, shift: 12);
        score.Play(Whistle, 4, Answer, 0.64f, shift: 12);
        score.Accompany(Guitar, 0, Verse, picked, "E3", 0.5f, pedal: true);
        score.Accompany(Bass, 4, "G C D7 G", "1:8", "E1", 0.5f);

        // It moves.
        score.Play(Melodica, 8, Theme, 0.66f);
        score.Play(Melodica, 12, Answer, 0.68f);
        score.Accompany(Guitar, 8, Verse, rails, "E3", 0.46f, strum: 0.009);
        score.Accompany(Bass, 8, Verse, steps, "E1", 0.58f);
        score.Beat(Brushes, 8, 8, wheels, 0.36f);

        // Bridges, then a long bend.
        const string bend = "C D Bm Em Am D G G7 C Cm G E7 Am7 D7 G D7";
        score.Play(Melodica, 16, "E5:3 D5:1 C5:4 | D5:3 E5:1 F#5:4 | F#5:2 D5:2 B4:4 | G4:2 B4:2 E5:4", 0.68f);
        score.Play(Melodica, 20, "C5:2 E5:2 A5:3 G5:1 | F#5:4 D5:4 | B4:2 D5:2 G5:4 | r:2 F5:2 D5:2 B4:2", 0.7f);
        score.Play(Melodica, 24, "E5:3 D5:1 C5:4 | Eb5:3 D5:1 C5:4 | D5:2 B4:2 G4:4 | G#4:2 B4:2 E5:4", 0.72f);
        score.Play(Melodica, 28, "E5:2 C5:2 A4:4 | F#4:2 A4:2 C5:4 | B4:6 r:2 | r:8", 0.68f);
        score.Accompany(Guitar, 16, bend, rails, "E3", 0.48f, strum: 0.009);
        score.Accompany(Bass, 16, bend, steps, "E1", 0.6f);
        score.Beat(Brushes, 16, 15, wheels, 0.4f);
        score.Play(Whistle, 30, "r:4 B5:1 A5:1 G5:2 | A5:6 r:2", 0.55f);

        // Two at the open window.
        score.Play(Whistle, 32, Theme, 0.68f, shift: 12);
        score.Play(Whistle, 36, Answer, 0.7f, shift: 12);
        score.Play(Second, 32, "B4:4 G4:4 | G4:8 | E4:4 G4:4 | F#4:6 r:2 | B4:4 G4:4 | C5:8 | A4:4 F#4:4 | G4:6 r:2", 0.6f);
        score.Accompany(Guitar, 32, Verse, rails, "E3", 0.5f, strum: 0.009);
        score.Accompany(Bass, 32, Verse, "1:2 3:2 5:2 3:2", "E1", 0.56f);
        score.Beat(Brushes, 32, 8, wheels, 0.4f);

        // A tunnel with a lamp in it.
        const string tunnel = "Em C G D Em C Am7 D";
        score.Accompany(Guitar, 40, tunnel, picked, "E3", 0.54f, pedal: true);
        score.Accompany(Bass, 40, tunnel, "1:8", "E1", 0.52f);
        score.Play(Melodica, 40, "r:8 | r:8 | r:8 | r:8 | E4:2 F#4:2 B4:4 | G4:2 A4:2 E5:4 | C5:2 B4:2 A4:2 G4:2 | A4:6 r:2", 0.56f);
        score.Play(Whistle, 40, "B5:6 r:2 | G5:2 A5:2 E6:4 | D6:4 B5:4 | A5:6 r:2", 0.5f);

        // Everybody gets off.
        score.Play(Melodica, 48, Theme, 0.74f);
        score.Play(Melodica, 52, Answer, 0.76f);
        score.Play(Second, 48, "B4:2 r:1 G4:1 G4:2 D4:2 | E4:4 B4:4 | E4:4 G4:2 E4:2 | F#4:6 r:2 | B4:2 r:1 G4:1 G4:2 D4:2 | E4:4 C5:4 | A4:4 F#4:4 | B4:6 r:2", 0.6f);
        score.Play(Whistle, 48, "r:8 | r:4 B5:1 D6:1 G6:2 | r:8 | r:2 A5:1 B5:1 D6:4 | r:8 | r:4 E6:2 C6:2 | r:8 | r:2 B5:1 D6:1 G6:4", 0.46f);
        score.Accompany(Guitar, 48, Verse, rails, "E3", 0.54f, strum: 0.009);
        score.Accompany(Bass, 48, Verse, steps, "E1", 0.62f);
        score.Beat(Brushes, 48, 8, wheels, 0.44f);

        // The engine cools down.
        const string cools = "C G C G Am7 D G D7";
        score.Play(Melodica, 56, "E5:4 C5:4 | D5:6 r:2 | E5:3 D5:1 C5:2 E5:2 | D5:6 r:2 | C5:4 A4:4 | F#4:4 A4:4 | G4:8 | r:8", 0.56f);
        score.Accompany(Guitar, 56, cools, picked, "E3", 0.48f, pedal: true);
        score.Accompany(Bass, 56, cools, "1:8", "E1", 0.48f);
        score.Beat(Brushes, 56, 4, "d:2 t:2 d:2 t:2", 0.3f);
    }
}
