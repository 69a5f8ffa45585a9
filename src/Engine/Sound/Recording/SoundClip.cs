namespace Tindra.Engine;

/// <summary>A sound as a recipe: how long it is, and who plays it onto a tape. It never changes, so anybody may share it; its samples belong to the run.</summary>
/// <param name="name">Unlike all others, with the shelf it stands on: "ui/open".</param>
/// <param name="seconds">Its length, known before it is recorded.</param>
/// <param name="record">Plays the sound. Runs on a background thread, at most once for each edition of the recipes.</param>
public sealed class SoundClip(string name, double seconds, Action<Tape> record)
{
    private readonly Action<Tape> _record = record;

    public string Name { get; } = name;

    public double Seconds { get; } = seconds;

    /// <summary>What is heard when, if the recording is not played from its beginning to its end. Several may sound at once, and each as often as it likes.</summary>
    public IReadOnlyList<Passage> Passages { get; init; } = [];

    /// <summary>Samples a second. Sounds without much above half of it may have fewer.</summary>
    public int Rate { get; init; } = Mix.Rate;

    /// <summary>Its end goes over into its beginning.</summary>
    public bool Loops { get; init; }

    /// <summary>How loud it becomes, in decibels below full scale (<see cref="Loudness"/>).</summary>
    public float Level { get; init; } = -20;

    /// <summary>Plays the recipe now, and brings it to its loudness.</summary>
    public Tape Record()
    {
        var tape = Passages.Count == 0 ? new Tape(Seconds, Rate, Loops) : new Tape(Passages.Max(static passage => passage.From + passage.Seconds), Rate, loops: false);
        _record(tape);
        tape.Finish(Level);
        return tape;
    }

    /// <summary>All that is heard from its beginning to its end, for whoever wants to look at it.</summary>
    public Tape Perform()
    {
        var tape = Record();
        if (Passages.Count == 0)
        {
            return tape;
        }

        var whole = new Tape(Seconds, Rate, Loops);
        foreach (var passage in Passages)
        {
            var (at, from) = ((int)(passage.At * Rate), (int)(passage.From * Rate));
            for (var i = 0; i < (int)(passage.Seconds * Rate); i++)
            {
                whole.Left[(at + i) % whole.Frames] += tape.Left[from + i];
                whole.Right[(at + i) % whole.Frames] += tape.Right[from + i];
            }
        }

        return whole;
    }

    public override string ToString() => Name;
}

/// <summary>A part of a recording and its moment. It ends with silence.</summary>
/// <param name="At">Seconds from the beginning of the clip.</param>
/// <param name="From">Seconds from the beginning of the recording.</param>
/// <param name="Seconds">Its length.</param>
public readonly record struct Passage(double At, double From, double Seconds);
