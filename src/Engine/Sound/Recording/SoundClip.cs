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

    /// <summary>Samples a second. Sounds without much above half of it may have fewer.</summary>
    public int Rate { get; init; } = Mix.Rate;

    /// <summary>Its end goes over into its beginning.</summary>
    public bool Loops { get; init; }

    /// <summary>How loud it becomes, in decibels below full scale (<see cref="Loudness"/>).</summary>
    public float Level { get; init; } = -20;

    /// <summary>Plays the recipe now, and brings it to its loudness.</summary>
    public Tape Record()
    {
        var tape = new Tape(Seconds, Rate, Loops);
        _record(tape);
        tape.Finish(Level);
        return tape;
    }

    public override string ToString() => Name;
}
