using Tindra.Content.Models;

namespace Tindra.Content.Travelers;

/// <summary>Everybody who comes to the camp, by name: for the world, and for screens.</summary>
internal static class Everybody
{
    [Templates("Prefabs/Traveler/")]
    private static IEnumerable<(string, Func<SceneObject>)> Themselves() => Each(TravelerBuilder.Build);

    [Templates("Prefabs/Traveler/Preview/")]
    private static IEnumerable<(string, Func<SceneObject>)> Views() => Each(TravelerBuilder.BuildView);

    private static IEnumerable<(string, Func<SceneObject>)> Each(Func<int, SceneObject> build) =>
        Cast.All.Select<KeyValuePair<int, TravelerLook>, (string, Func<SceneObject>)>(one => (one.Value.Name, () => build(one.Key)));
}
