using Tindra.Content.Models;

namespace Tindra.Content.Sounds;

/// <summary>What travelers do, and how it sounds to somebody who looks closely.</summary>
internal static class DeedSounds
{
    private static readonly IReadOnlyDictionary<string, string> Names = new Dictionary<string, string>
    {
        ["Catch"] = "Splash",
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
    /// <param name="traveler">Whose state it is. A template has one volume: everybody has one, or the cup far away would silence the one close by.</param>
    public static MachineState Sounding(this MachineState state, string action, int traveler) =>
        Names.TryGetValue(action, out var name) ? state.With(new PlayAudioEventBehavior { audioEventTemplate = Heard.As(Of(name, traveler)) }) : state;

    [Templates(Heard.Folder)]
    private static IEnumerable<(string, Func<SceneObject>)> All() =>
        Names.Values.Distinct().SelectMany(static name => Cast.All.Keys.Select<int, (string, Func<SceneObject>)>(id => (Of(name, id), () => Assets.Build(Heard.Folder + name)!)));

    private static string Of(string name, int traveler) => $"{name}_{traveler}";
}
