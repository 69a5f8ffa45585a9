namespace Tindra.Content.Sounds;

/// <summary>What travelers do, and how it sounds to somebody who looks closely.</summary>
internal static class DeedSounds
{
    private static readonly IReadOnlyDictionary<string, string> Names = new Dictionary<string, string>
    {
        ["Cleaning"] = "Sweep",
        ["Cooking"] = "Stir",
        ["Diving"] = "Splash",
        ["Drinking"] = "Cup",
        ["Fishing"] = "Cast",
        ["Greeting"] = "Hum",
        ["Hunting"] = "Swish",
        ["Lighting"] = "Match",
        ["Observing"] = "Lens",
        ["OrderDrink"] = "Cup",
        ["OrderLantern"] = "Match",
        ["Planting"] = "Dig",
        ["Playing"] = "Strum",
        ["Shoveling"] = "Dig",
        ["Stump"] = "Knock",
        ["Swimming"] = "Splash",
        ["Teatime"] = "Cup",
        ["Umbrella"] = "Umbrella",
        ["Watering"] = "Water",
    };

    /// <summary>Gives a state the sound of its action, if it has one.</summary>
    public static MachineState Sounding(this MachineState state, string action) =>
        Names.TryGetValue(action, out var name) ? state.With(new PlayAudioEventBehavior { audioEventTemplate = Heard.As(name) }) : state;
}
