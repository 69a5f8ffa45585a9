using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Music;

/// <summary>One part of a piece: eight bars that are played once, and heard whenever the evening asks for them.</summary>
/// <param name="Name">Its letter in the evening.</param>
/// <param name="Write">Writes its notes, from bar 0 on.</param>
internal readonly record struct Part(char Name, Action<Score> Write);

/// <summary>A piece of music as a long evening of itself: its parts come, rest, and meet in other company. Then it goes round.</summary>
internal static class Piece
{
    // Nothing that one would miss in these instruments lies above half of it.
    private const int Rate = 24000;

    private const int Bars = 8;

    // Decibels by which parts that meet are louder than one after the other.
    private const float Together = 1.3f;

    // Seconds in which the last notes of a part and their echoes die away.
    private const double Rings = 2;

    /// <summary>Every piece begins with the lamp call.</summary>
    /// <param name="name">"music/lanterns-up".</param>
    /// <param name="tempo">Quarters a minute.</param>
    /// <param name="eighths">Of one bar.</param>
    /// <param name="evening">A word for each eight bars: the letters of all parts that play.</param>
    /// <param name="parts">In any order.</param>
    public static SoundClip Of(string name, double tempo, int eighths, string evening, params Part[] parts)
    {
        var (phrase, phrases) = (Bars * eighths * 30 / tempo, evening.Split(' '));
        return new(name, phrases.Length * phrase, tape =>
        {
            for (var i = 0; i < parts.Length; i++)
            {
                parts[i].Write(new Score(tape, tempo, eighths, seed: i, Place(i)));
            }

            tape.BuildRoom(rings: 1.9, gain: 0.8f);
        })
        {
            Passages = [.. phrases.SelectMany((playing, at) => playing.Select(letter => new Passage(at * phrase, Place(Array.FindIndex(parts, part => part.Name == letter)), phrase + Rings)))],
            Rate = Rate,
            Loops = true,
            Level = Levels.Music - Together,
        };

        double Place(int part) => part * (phrase + Rings);
    }
}
