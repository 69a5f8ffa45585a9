/*
 * Makes one clip per instrument, each with the same three notes, so that their sounds can be
 * compared.
 */
using Tindra.Content.Sounds;
using Tindra.Content.Sounds.Effects;
using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Gallery;

/// <summary>The lamp call, played by everybody in turn.</summary>
internal static class InstrumentPage
{
    public static SoundClip[] Calls { get; } =
    [
        Call("felt piano", Strings.FeltPiano, 4), Call("kalimba", Struck.Kalimba, 5), Call("low strings", Sung.LowStrings, 3),
        Call("ukulele", Strings.Ukulele, 4), Call("clarinet", Sung.Clarinet, 4), Call("glockenspiel", Struck.Glockenspiel, 6),
        Call("guitar", Strings.Guitar, 3), Call("double bass", Strings.DoubleBass, 1), Call("melodica", Sung.Melodica, 4),
        Call("whistling", Sung.Whistle, 5), Call("music box", Struck.MusicBox, 5), Call("vibraphone", Struck.Vibraphone, 4),
        Call("cello", Sung.Cello, 3), Call("flute", Sung.Flute, 5), Call("pad", Sung.Pad, 4),
    ];

    /// <summary>
    /// The octave is that of the first two notes and suits the instrument's range: the double bass
    /// with 1 plays F1, G1, C2.
    /// </summary>
    private static SoundClip Call(string name, Instrument instrument, int octave) => new($"instrument/{name}", 3.4, tape =>
    {
        var hand = new Hand(tape, 1);
        hand.Play(instrument, 0, $"F{octave}", 0.6f, 0.5);
        hand.Play(instrument, 0.6, $"G{octave}", 0.6f, 0.5);
        // Octave numbers change at C, so the next one up keeps the call rising: G4 to C5 is a
        // fourth up, while C4 would fall a fifth.
        hand.Play(instrument, 1.2, $"C{octave + 1}", 0.7f, 1);
    })
    {
        Level = Levels.Effect,
    };
}
