using Tindra.Content.Places;
using static Tindra.Content.Sounds.Heard;

namespace Tindra.Content.Sounds;

/// <summary>What each place sounds like. Every place has events of its own, for the end of a place ends its events.</summary>
internal static class PlaceEvents
{
    // Units: a place is about 10 wide, and the camera never looks exactly at its middle.
    private const float Reach = 16;
    private const float Middle = 7;

    /// <summary>Nothing for a place that has no sounds yet.</summary>
    public static AmbientSoundArea? Area(PlaceFacts place) => place.Sounds is null ? null : new AmbientSoundArea
    {
        commonEvents = [Heard.As($"Place_{place.Id}")!],
        dayEvents = [Heard.As($"Place_{place.Id}_Day")!],
        nightEvents = [Heard.As($"Place_{place.Id}_Night")!],
        range = Reach,
        maxVolumeRange = Middle,
    };

    [Templates(Folder)]
    private static IEnumerable<(string, Func<SceneObject>)> All() => PlaceMap.All.SelectMany<PlaceFacts, (string, Func<SceneObject>)>(static place => place.Sounds is not { } sounds ? [] :
    [
        ($"Place_{place.Id}", () => Place(sounds.Always)),
        ($"Place_{place.Id}_Day", () => Place(sounds.Day)),
        ($"Place_{place.Id}_Night", () => Place(sounds.Night)),
    ]);

    private static SceneObject Place(SoundClip clip) => Always(clip, MixerGroupType.Ambient, fade: 1);
}
