using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Music;

/// <summary>Night, with much room between the notes. D major.</summary>
internal static class LanternsUp
{
    // One lantern; the cello has a lower one; they rise, one after the other; all of them are up. The last one takes its time.
    private const string Evening = "b vb vc r vbc l v cb vb r vbc l";

    public static readonly SoundClip Clip = Piece.Of("music/lanterns-up", tempo: 60, eighths: 8, Evening, new('b', One), new('c', Lower), new('v', Light), new('r', Rise), new('l', Last));

    private const string Theme = "D4:4 E4:4 | A4:8 | F#4:3 G4:1 F#4:2 E4:2 | D4:2 B3:6";
    private const string Answer = "D4:4 E4:4 | A4:6 B4:2 | A4:3 G4:1 F#4:2 E4:2 | D4:8";

    private static readonly Instrument MusicBox = Struck.MusicBox with { Gain = 0.36f, Pan = 0.16f };
    private static readonly Instrument Vibraphone = Struck.Vibraphone with { Gain = 0.36f, Pan = -0.3f };
    private static readonly Instrument Cello = Sung.Cello with { Gain = 0.125f, Pan = 0.02f };

    private static void One(Score score)
    {
        score.Play(MusicBox, 0, Theme, 0.66f, shift: 12);
        score.Play(MusicBox, 4, Answer, 0.68f, shift: 12);
    }

    private static void Lower(Score score)
    {
        score.Play(Cello, 0, Theme, 0.62f);
        score.Play(Cello, 4, Answer, 0.66f);
    }

    private static void Light(Score score) => score.Accompany(Vibraphone, 0, "D A G Bm7 D Bm7 A7 D", "1:2 5:2 10:4", "A2", 0.46f);

    private static void Rise(Score score)
    {
        score.Play(MusicBox, 0, "B5:4 D6:4 | C#6:6 A5:2 | A5:4 C#6:4 | B5:6 r:2 | B5:2 D6:2 G6:4 | F#6:4 D6:4 | E6:3 D6:1 B5:4 | C#6:6 r:2", 0.66f);
        score.Accompany(Vibraphone, 0, "G A F#m Bm G D Em7 A7", "1:2 5:2 8:2 10:2", "A2", 0.46f);
        score.Play(Cello, 0, "G3:8 | A3:8 | F#3:8 | B3:8 | D4:4 B3:4 | A3:8 | G3:4 B3:4 | A3:8", 0.52f);
    }

    /// <summary>Four bars, and then nothing for a while.</summary>
    private static void Last(Score score)
    {
        score.Play(MusicBox, 0, "r:8 | D5:4 E5:4 | A5:8 | r:8", 0.5f);
        score.Accompany(Vibraphone, 0, "G D Em7 A7", "1+5+10:8", "A2", 0.38f);
        score.Play(Cello, 0, "B3:8 | A3:8 | G3:8 | r:8", 0.4f);
    }
}
