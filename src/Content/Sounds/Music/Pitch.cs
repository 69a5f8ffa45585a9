namespace Tindra.Content.Sounds.Music;

/// <summary>Names of notes and chords as numbers: 69 is the A at 440 Hz, a step is half a tone.</summary>
internal static class Pitch
{
    public static float Hertz(int key) => 440 * MathF.Pow(2, (key - 69) / 12f);

    /// <summary>"F#4" or "Bb3".</summary>
    public static int Of(ReadOnlySpan<char> name)
    {
        var (step, length) = Step(name);
        return (int.Parse(name[length..], System.Globalization.CultureInfo.InvariantCulture) + 1) * 12 + step;
    }

    /// <summary>Half tones above C, and how many letters said so.</summary>
    public static (int Step, int Length) Step(ReadOnlySpan<char> name)
    {
        var step = name[0] switch { 'C' => 0, 'D' => 2, 'E' => 4, 'F' => 5, 'G' => 7, 'A' => 9, 'B' => 11, _ => throw new FormatException($"{name} is no note") };
        return name.Length < 2 ? (step, 1) : name[1] switch { '#' => (step + 1, 2), 'b' => (step - 1, 2), _ => (step, 1) };
    }
}

/// <summary>A chord such as "Dm7": its degrees are asked for as musicians count them.</summary>
internal readonly record struct Chord(int Root, int Third, int Fifth, int Seventh)
{
    public static Chord Of(string name)
    {
        var (root, length) = Pitch.Step(name);
        return name[length..] switch
        {
            "" => new Chord(root, 4, 7, 12),
            "m" => new Chord(root, 3, 7, 12),
            "7" => new Chord(root, 4, 7, 10),
            "m7" => new Chord(root, 3, 7, 10),
            "maj7" => new Chord(root, 4, 7, 11),
            "6" => new Chord(root, 4, 7, 9),
            "sus" => new Chord(root, 5, 7, 12),
            _ => throw new FormatException($"{name} is no chord"),
        };
    }

    /// <param name="degree">1, 3, 5, 7, 8; from 10 on an octave higher.</param>
    /// <param name="lowest">No root lies below this key.</param>
    public int Key(int degree, int lowest)
    {
        var root = lowest + ((Root - lowest) % 12 + 12) % 12;
        return root + degree switch { 1 => 0, 3 => Third, 5 => Fifth, 7 => Seventh, 8 => 12, 10 => Third + 12, 12 => Fifth + 12, 15 => 24, _ => throw new FormatException($"A chord has no {degree}") };
    }
}
