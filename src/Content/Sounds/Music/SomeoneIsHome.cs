using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Music;

/// <summary>The title and the first hour: small, awake, unhurried. F major.</summary>
internal static class SomeoneIsHome
{
    public static readonly SoundClip Clip = Piece.Of("music/someone-is-home", tempo: 72, eighths: 8, bars: 44, Write);

    private const string Theme = "F4:2 G4:2 C5:4 | A4:3 G4:1 F4:4 | F4:2 G4:2 D5:3 C5:1 | G4:6 r:2";
    private const string Answer = "F4:2 G4:2 C5:4 | A4:2 C5:2 D5:4 | C5:3 A4:1 G4:2 E4:2 | F4:6 r:2";
    private const string ThemeChords = "F Dm7 Bb C";
    private const string AnswerChords = "F Dm7 C7 F";

    private static readonly Instrument Piano = Strings.FeltPiano with { Gain = 0.9f, Pan = -0.1f };
    private static readonly Instrument LeftHand = Strings.FeltPiano with { Gain = 0.68f, Pan = -0.22f };
    private static readonly Instrument Kalimba = Struck.Kalimba with { Gain = 0.8f, Pan = 0.3f };
    private static readonly Instrument Low = Sung.LowStrings with { Gain = 0.11f, Pan = 0.12f };

    private static void Write(Score score)
    {
        // Alone with the piano.
        score.Play(Piano, 0, Theme, 0.6f);
        score.Accompany(LeftHand, 0, ThemeChords, "1:4 5:4", "F2", 0.36f, pedal: true);
        score.Play(Piano, 4, Answer, 0.62f);
        score.Accompany(LeftHand, 4, AnswerChords, "1:2 5:2 10:4", "F2", 0.38f, pedal: true);

        // The kalimba has heard it and tries.
        score.Play(Kalimba, 8, Theme, 0.7f, shift: 12);
        score.Play(Kalimba, 12, Answer, 0.72f, shift: 12);
        score.Accompany(LeftHand, 8, $"{ThemeChords} {AnswerChords}", "1:2 5:2 10:2 5:2", "F2", 0.42f, pedal: true);
        score.Play(Piano, 8, "r:8 | r:4 C5:2 A4:2 | r:8 | r:2 E4:2 G4:2 C5:2 | r:8 | r:8 | r:4 Bb4:4 | A4:8", 0.4f);
        score.Accompany(Low, 12, AnswerChords, "1+5:8", "F2", 0.5f);

        // A look out of the window.
        const string outside = "Dm Bb F C Dm Bb Gm7 C";
        score.Play(Piano, 16, "D5:3 C5:1 A4:4 | D5:2 F5:2 D5:4 | C5:3 A4:1 F4:4 | G4:4 C5:4", 0.68f);
        score.Play(Piano, 20, "D5:3 C5:1 A4:4 | Bb4:2 D5:2 F5:4 | D5:2 Bb4:2 A4:2 G4:2 | C5:6 r:2", 0.74f);
        score.Accompany(LeftHand, 16, outside, "1:2 5:2 8:2 10:2", "F2", 0.44f, pedal: true);
        score.Accompany(Low, 16, outside, "1+5+10:8", "F2", 0.62f);
        score.Play(Kalimba, 20, "r:4 A5:2 F5:2 | r:6 D5:2 | r:4 G5:2 F5:2 | E5:2 G5:2 C6:4", 0.5f);

        // The call goes from one to the other, and climbs.
        score.Play(Kalimba, 24, "Bb4:2 C5:2 F5:4 | r:8 | G4:2 A4:2 D5:4 | r:8", 0.72f, shift: 12);
        score.Play(Piano, 24, "r:8 | A4:2 C5:2 F5:4 | r:8 | C5:2 D5:2 G5:4", 0.6f);
        score.Accompany(LeftHand, 24, "Bb F Gm7 C7", "1+5:8", "F2", 0.4f, pedal: true);
        score.Accompany(Low, 24, "Bb F Gm7 C7", "1+10:8", "F2", 0.5f);

        // Everybody is home.
        score.Play(Piano, 28, "F4+F5:2 G4+G5:2 C5+C6:4 | A4+A5:3 G4+G5:1 F4+F5:4 | F4+F5:2 G4+G5:2 D5+D6:3 C5+C6:1 | G4+G5:6 r:2", 0.66f);
        score.Play(Piano, 32, "A3+F4:2 C4+G4:2 F4+C5:4 | F4+A4:2 A4+C5:2 F4+D5:4 | E4+C5:3 A4:1 G4:2 E4:2 | A3+F4:6 r:2", 0.66f);
        score.Play(Kalimba, 28, "r:4 A5:1 G5:1 F5:2 | r:4 D5:1 F5:1 A5:2 | r:4 F5:1 D5:1 Bb4:2 | r:2 C5:1 E5:1 G5:2 C6:2", 0.5f);
        score.Play(Kalimba, 32, "r:4 A5:1 G5:1 F5:2 | r:4 D5:1 F5:1 A5:2 | r:4 E5:2 Bb4:2 | A4:1 C5:1 F5:2 A5:4", 0.5f);
        score.Accompany(LeftHand, 28, $"{ThemeChords} {AnswerChords}", "1:1 5:1 8:2 10:2 5:2", "F2", 0.46f, pedal: true);
        score.Accompany(Low, 28, $"{ThemeChords} {AnswerChords}", "1+5+10:8", "F2", 0.66f);

        // The kettle, and then nothing for a while.
        score.Play(Piano, 36, "D5:4 C5:4 | A4:6 r:2 | Bb4:4 A4:4 | G4:6 r:2 | F4:2 G4:2 C5:4 | r:8 | G4:4 E4:4 | F4:8", 0.52f);
        score.Accompany(LeftHand, 36, "Bb F Gm7 C F Dm7 C7 F", "1:4 5+10:4", "F2", 0.34f, pedal: true);
        score.Accompany(Low, 36, "Bb F Gm7 C", "1+5:8", "F2", 0.4f);
        score.Play(Kalimba, 41, "F5:2 G5:2 C6:4 | r:8 | r:4 C5:2 A5:2", 0.42f);
    }
}
