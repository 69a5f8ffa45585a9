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
    /// <param name="place">The number of the place.</param>
    public static AmbientSoundArea? Area(int place) => Heard.As($"Place_{place}") is not { } always ? null : new AmbientSoundArea
    {
        commonEvents = [always],
        dayEvents = [Heard.As($"Place_{place}_Day")!],
        nightEvents = [Heard.As($"Place_{place}_Night")!],
        range = Reach,
        maxVolumeRange = Middle,
    };

    [Templates(Folder)]
    private static IEnumerable<(string, Func<SceneObject>)> All() =>
    [
        ("Place_1", static () => Place(PlaceSounds.Camp)),
        ("Place_1_Day", static () => Place(PlaceSounds.CampDay)),
        ("Place_1_Night", static () => Place(PlaceSounds.CampNight)),
        ("Place_2", static () => Place(PlaceSounds.Meadow)),
        ("Place_2_Day", static () => Place(PlaceSounds.MeadowDay)),
        ("Place_2_Night", static () => Place(PlaceSounds.MeadowNight)),
        ("Place_3", static () => Place(PlaceSounds.Station)),
        ("Place_3_Day", static () => Place(PlaceSounds.StationDay)),
        ("Place_3_Night", static () => Place(PlaceSounds.StationNight)),
        ("Place_4", static () => Place(PlaceSounds.Garden)),
        ("Place_4_Day", static () => Place(PlaceSounds.GardenDay)),
        ("Place_4_Night", static () => Place(PlaceSounds.GardenNight)),
        ("Place_5", static () => Place(PlaceSounds.Pond)),
        ("Place_5_Day", static () => Place(PlaceSounds.PondDay)),
        ("Place_5_Night", static () => Place(PlaceSounds.PondNight)),
        ("Place_6", static () => Place(PlaceSounds.Field)),
        ("Place_6_Day", static () => Place(PlaceSounds.FieldDay)),
        ("Place_6_Night", static () => Place(PlaceSounds.FieldNight)),
    ];

    private static SceneObject Place(SoundClip clip) => Always(clip, MixerGroupType.Ambient, fade: 1);
}
