using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Music;

/// <summary>Night, with much room between the notes. D major.</summary>
internal static class LanternsUp
{
    public static readonly SoundClip Clip = Piece.Of("music/lanterns-up", tempo: 60, eighths: 8, bars: 36, Write);

    private const string Theme = "D4:4 E4:4 | A4:8 | F#4:3 G4:1 F#4:2 E4:2 | D4:2 B3:6";
    private const string Answer = "D4:4 E4:4 | A4:6 B4:2 | A4:3 G4:1 F#4:2 E4:2 | D4:8";
    private const string ThemeChords = "D A G Bm7";
    private const string AnswerChords = "D Bm7 A7 D";

    private static readonly Instrument MusicBox = Struck.MusicBox with { Gain = 0.36f, Pan = 0.16f };
    private static readonly Instrument Vibraphone = Struck.Vibraphone with { Gain = 0.36f, Pan = -0.3f };
    private static readonly Instrument Cello = Sung.Cello with { Gain = 0.125f, Pan = 0.02f };

    private static void Write(Score score)
    {
        // One lantern.
        score.Play(MusicBox, 0, Theme, 0.66f, shift: 12);
        score.Play(MusicBox, 4, Answer, 0.68f, shift: 12);
        score.Accompany(Vibraphone, 0, $"{ThemeChords} {AnswerChords}", "1+5:4 10:4", "A2", 0.42f);

        // The cello has a lower one.
        score.Play(Cello, 8, Theme, 0.62f);
        score.Play(Cello, 12, Answer, 0.66f);
        score.Accompany(Vibraphone, 8, $"{ThemeChords} {AnswerChords}", "1:2 5:2 10:4", "A2", 0.46f);
        score.Play(MusicBox, 8, "r:8 | r:4 E6:2 C#6:2 | r:8 | r:4 A5:2 F#5:2 | r:8 | r:4 F#6:2 D6:2 | r:8 | A5:2 D6:2 F#6:4", 0.46f);

        // They rise, one after the other.
        const string rise = "G A F#m Bm G D Em7 A7";
        score.Play(MusicBox, 16, "B5:4 D6:4 | C#6:6 A5:2 | A5:4 C#6:4 | B5:6 r:2 | B5:2 D6:2 G6:4 | F#6:4 D6:4 | E6:3 D6:1 B5:4 | C#6:6 r:2", 0.66f);
        score.Accompany(Vibraphone, 16, rise, "1:2 5:2 8:2 10:2", "A2", 0.46f);
        score.Play(Cello, 16, "G3:8 | A3:8 | F#3:8 | B3:8 | D4:4 B3:4 | A3:8 | G3:4 B3:4 | A3:8", 0.52f);

        // All of them are up.
        score.Play(MusicBox, 24, Theme, 0.72f, shift: 12);
        score.Play(MusicBox, 28, Answer, 0.72f, shift: 12);
        score.Play(Cello, 24, "F#3:4 A3:4 | C#4:8 | B3:4 D4:4 | D4:2 F#3:6 | F#3:4 A3:4 | D4:6 F#4:2 | E4:4 C#4:4 | D4:8", 0.56f);
        score.Accompany(Vibraphone, 24, $"{ThemeChords} {AnswerChords}", "1:1 5:1 10:2 12:4", "A2", 0.48f);

        // The last one takes its time.
        score.Play(MusicBox, 32, "r:8 | D5:4 E5:4 | A5:8 | r:8", 0.5f);
        score.Accompany(Vibraphone, 32, "G D Em7 A7", "1+5+10:8", "A2", 0.38f);
        score.Play(Cello, 32, "B3:8 | A3:8 | G3:8 | r:8", 0.4f);
    }
}
