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

    [Template(Folder + "Place_1")]
    private static SceneObject Camp() => Place(PlaceSounds.Camp);

    [Template(Folder + "Place_1_Day")]
    private static SceneObject CampDay() => Place(PlaceSounds.CampDay);

    [Template(Folder + "Place_1_Night")]
    private static SceneObject CampNight() => Place(PlaceSounds.CampNight);

    [Template(Folder + "Place_2")]
    private static SceneObject Meadow() => Place(PlaceSounds.Meadow);

    [Template(Folder + "Place_2_Day")]
    private static SceneObject MeadowDay() => Place(PlaceSounds.MeadowDay);

    [Template(Folder + "Place_2_Night")]
    private static SceneObject MeadowNight() => Place(PlaceSounds.MeadowNight);

    [Template(Folder + "Place_3")]
    private static SceneObject Station() => Place(PlaceSounds.Station);

    [Template(Folder + "Place_3_Day")]
    private static SceneObject StationDay() => Place(PlaceSounds.StationDay);

    [Template(Folder + "Place_3_Night")]
    private static SceneObject StationNight() => Place(PlaceSounds.StationNight);

    [Template(Folder + "Place_4")]
    private static SceneObject Garden() => Place(PlaceSounds.Garden);

    [Template(Folder + "Place_4_Day")]
    private static SceneObject GardenDay() => Place(PlaceSounds.GardenDay);

    [Template(Folder + "Place_4_Night")]
    private static SceneObject GardenNight() => Place(PlaceSounds.GardenNight);

    [Template(Folder + "Place_5")]
    private static SceneObject Pond() => Place(PlaceSounds.Pond);

    [Template(Folder + "Place_5_Day")]
    private static SceneObject PondDay() => Place(PlaceSounds.PondDay);

    [Template(Folder + "Place_5_Night")]
    private static SceneObject PondNight() => Place(PlaceSounds.PondNight);

    [Template(Folder + "Place_6")]
    private static SceneObject Field() => Place(PlaceSounds.Field);

    [Template(Folder + "Place_6_Day")]
    private static SceneObject FieldDay() => Place(PlaceSounds.FieldDay);

    [Template(Folder + "Place_6_Night")]
    private static SceneObject FieldNight() => Place(PlaceSounds.FieldNight);

    private static SceneObject Place(SoundClip clip) => Always(clip, MixerGroupType.Ambient, fade: 1);
}
