using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Music;

/// <summary>A piece of music that goes round: its last echoes are heard under its first notes.</summary>
internal static class Piece
{
    // Nothing in these instruments lies above half of it.
    private const int Rate = 32000;

    /// <summary>Every piece begins with the lamp call.</summary>
    public static SoundClip Of(string name, double tempo, int eighths, int bars, Action<Score> write) => new(name, bars * eighths * 30 / tempo, tape =>
    {
        write(new Score(tape, tempo, eighths, seed: bars));
        tape.BuildRoom(rings: 1.9, gain: 0.8f);
    })
    {
        Rate = Rate,
        Loops = true,
        Level = Levels.Music,
    };
}
