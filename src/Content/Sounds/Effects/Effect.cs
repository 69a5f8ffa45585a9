using Tindra.Content.Sounds.Instruments;

namespace Tindra.Content.Sounds.Effects;

/// <summary>A short sound that something in the game makes.</summary>
internal static class Effect
{
    public static SoundClip Of(string name, double seconds, Action<Hand> make, double room = 0.7) => new(name, seconds, tape =>
    {
        make(new Hand(tape, seed: name.Length * 31 + name[^1]));
        tape.BuildRoom(room, gain: 0.7f);
        // Whatever still rings fades, and is never cut.
        tape.Left.AsSpan().Close(tape.Rate, seconds * 0.4);
        tape.Right.AsSpan().Close(tape.Rate, seconds * 0.4);
    })
    {
        Level = Levels.Effect,
    };
}
