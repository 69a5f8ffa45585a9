namespace Tindra.Content.Sounds.Instruments;

/// <summary>One note as a player thinks of it.</summary>
/// <param name="Hertz">Its pitch.</param>
/// <param name="Held">Seconds until the finger leaves.</param>
/// <param name="Force">0 to 1.</param>
/// <param name="Rate">Samples a second.</param>
/// <param name="Chance">No two notes are quite alike.</param>
internal readonly record struct Note(float Hertz, double Held, float Force, int Rate, Random Chance)
{
    /// <summary>Around 1, at most so far away.</summary>
    public float About(float spread) => 1 + (Chance.NextSingle() * 2 - 1) * spread;
}

/// <summary>Turns notes into sound. It remembers nothing, so one is enough for all pieces.</summary>
internal abstract record Instrument
{
    /// <summary>How loud it stands among the others.</summary>
    public float Gain { get; init; } = 1;

    /// <summary>-1 left to 1 right.</summary>
    public float Pan { get; init; }

    /// <summary>How much of the room is heard with it.</summary>
    public float Room { get; init; } = 0.3f;

    /// <summary>Seconds from the touch to silence.</summary>
    public abstract double Lasts(Note note);

    /// <param name="sound">Silent and as long as the note lasts.</param>
    /// <param name="note">What to play.</param>
    public abstract void Play(Span<float> sound, Note note);
}
