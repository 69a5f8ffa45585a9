using Tindra.Content.Places;
using Tindra.Content.Sounds.Places;
using static Tindra.Content.Sounds.Heard;

namespace Tindra.Content.Sounds;

/// <summary>What each place sounds like. Every place has events of its own, for the end of a place ends its events.</summary>
internal static class PlaceEvents
{
    // Units: a place is about 10 wide, and the camera never looks exactly at its middle.
    private const float Reach = 16;
    private const float Middle = 7;

    /// <summary>Nothing for a place that has no sounds yet.</summary>
    public static AmbientSoundArea? Area(PlaceFacts place) => place.Sounds is null ? null : Area($"Place_{place.Id}");

    /// <summary>Grass and wind; the rest is up to the player.</summary>
    public static AmbientSoundArea Island() => Area("Island");

    private static AmbientSoundArea Area(string name) => new()
    {
        commonEvents = [Heard.As(name)!],
        dayEvents = [Heard.As($"{name}_Day")!],
        nightEvents = [Heard.As($"{name}_Night")!],
        range = Reach,
        maxVolumeRange = Middle,
    };

    [Templates(Folder)]
    private static IEnumerable<(string, Func<SceneObject>)> All() =>
        [.. PlaceMap.All.SelectMany(static place => place.Sounds is { } sounds ? Of($"Place_{place.Id}", sounds) : []), .. Of("Island", new(MeadowSounds.Always, MeadowSounds.Day, MeadowSounds.Night))];

    private static (string, Func<SceneObject>)[] Of(string name, PlaceSounds sounds) => [(name, () => Place(sounds.Always)), ($"{name}_Day", () => Place(sounds.Day)), ($"{name}_Night", () => Place(sounds.Night))];

    private static SceneObject Place(SoundClip clip) => Always(clip, MixerGroupType.Ambient, fade: 1);
}
