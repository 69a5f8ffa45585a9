/*
 * Writes a slow piece in F major as six parts of eight bars, each a method that plays onto a
 * Score. Clip ties the parts to the letters in Evening. Theirs, Tries, Below and Warm share one
 * tune or one row of chords, so they can sound together in any mixture; Outside and Kettle have
 * their own harmony and bring their own accompaniment.
 */
using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Music;

/// <summary>The title and the first hour: small, awake, unhurried. F major.</summary>
internal static class SomeoneIsHome
{
    // Alone with the piano; the kalimba has heard it and tries; a look out of the window; everybody is home; the kettle. Later the same, in other company.
    private const string Evening = "p lp lk o lpks e s ls lk o lp l lpks e";

    public static readonly SoundClip Clip = Piece.Of(
        "music/someone-is-home", tempo: 72, eighths: 8, Evening, new('p', Theirs), new('k', Tries), new('l', Below), new('s', Warm), new('o', Outside), new('e', Kettle));

    private const string Theme = "F4:2 G4:2 C5:4 | A4:3 G4:1 F4:4 | F4:2 G4:2 D5:3 C5:1 | G4:6 r:2";
    private const string Answer = "F4:2 G4:2 C5:4 | A4:2 C5:2 D5:4 | C5:3 A4:1 G4:2 E4:2 | F4:6 r:2";
    private const string Chords = "F Dm7 Bb C F Dm7 C7 F";

    private static readonly Instrument Piano = Strings.FeltPiano with { Gain = 0.9f, Pan = -0.1f };
    private static readonly Instrument LeftHand = Strings.FeltPiano with { Gain = 0.68f, Pan = -0.22f };
    private static readonly Instrument Kalimba = Struck.Kalimba with { Gain = 0.8f, Pan = 0.3f };
    private static readonly Instrument Low = Sung.LowStrings with { Gain = 0.11f, Pan = 0.12f };

    private static void Theirs(Score score)
    {
        score.Play(Piano, 0, Theme, 0.6f);
        score.Play(Piano, 4, Answer, 0.62f);
    }

    private static void Tries(Score score)
    {
        score.Play(Kalimba, 0, Theme, 0.7f, shift: 12);
        score.Play(Kalimba, 4, Answer, 0.72f, shift: 12);
    }

    /// <summary>
    /// The pedal holds each note to the end of the bar, so the four last 8, 6, 4 and 2 eighths. No
    /// degree 7 is asked for: Dm7 sounds as Dm here.
    /// </summary>
    private static void Below(Score score) => score.Accompany(LeftHand, 0, Chords, "1:2 5:2 10:2 5:2", "F2", 0.42f, pedal: true);

    private static void Warm(Score score) => score.Accompany(Low, 0, Chords, "1+5+10:8", "F2", 0.6f);

    private static void Outside(Score score)
    {
        const string chords = "Dm Bb F C Dm Bb Gm7 C";
        score.Play(Piano, 0, "D5:3 C5:1 A4:4 | D5:2 F5:2 D5:4 | C5:3 A4:1 F4:4 | G4:4 C5:4", 0.68f);
        score.Play(Piano, 4, "D5:3 C5:1 A4:4 | Bb4:2 D5:2 F5:4 | D5:2 Bb4:2 A4:2 G4:2 | C5:6 r:2", 0.74f);
        score.Accompany(LeftHand, 0, chords, "1:2 5:2 8:2 10:2", "F2", 0.44f, pedal: true);
        score.Accompany(Low, 0, chords, "1+5+10:8", "F2", 0.62f);
        // The rests let the kalimba in at the fourth eighth, just as the piano settles on its long
        // A4.
        score.Play(Kalimba, 4, "r:4 A5:2 F5:2 | r:6 D5:2 | r:4 G5:2 F5:2 | E5:2 G5:2 C6:4", 0.5f);
    }

    private static void Kettle(Score score)
    {
        score.Play(Piano, 0, "D5:4 C5:4 | A4:6 r:2 | Bb4:4 A4:4 | G4:6 r:2 | F4:2 G4:2 C5:4 | r:8 | G4:4 E4:4 | F4:8", 0.52f);
        score.Accompany(LeftHand, 0, "Bb F Gm7 C F Dm7 C7 F", "1:4 5+10:4", "F2", 0.34f, pedal: true);
        // Four chords against eight in the left hand: the strings fall silent after the first
        // half.
        score.Accompany(Low, 0, "Bb F Gm7 C", "1+5:8", "F2", 0.4f);
        // Bar 5 is the piano's empty bar; the kalimba fills it with the piano's last three notes,
        // an octave higher.
        score.Play(Kalimba, 5, "F5:2 G5:2 C6:4 | r:8 | r:4 C5:2 A5:2", 0.42f);
    }
}
