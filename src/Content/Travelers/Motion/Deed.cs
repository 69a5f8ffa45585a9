namespace Tindra.Content.Travelers;

/// <summary>An action of a traveler: the trigger that starts it and how it is done.</summary>
/// <param name="Loops">It goes on until "EndLoop": whoever orders it gives it a duration. Others end by themselves.</param>
internal sealed record Deed(string Trigger, Clip Clip, bool Loops)
{
    /// <summary>What the right hand holds: a name from <see cref="Tools"/>.</summary>
    public string? Tool { get; init; }

    /// <summary>What carries the traveler sets the pace: one hop for each cloud.</summary>
    public bool KeepsTime { get; init; }

    public static Deed Once(string trigger, double seconds, Posing pose) => new(trigger, new BodyClip(seconds, pose), false);

    public static Deed Loop(string trigger, double seconds, Posing pose) => new(trigger, new BodyClip(seconds, pose, loops: true), true);
}
