using Tindra.Content.Models;
using Tindra.Content.Whales;

namespace Tindra.Content.Places;

/// <summary>What is always there, so that no view is empty: small rocks with one tree each, birds, and deep below, now and then, the whale.</summary>
internal static class Surroundings
{
    private static readonly Vector3[] Crumbs = [new(-32, -4, -12), new(-46, -3, 2), new(-46, 0, 36), new(46, 0, 22), new(46, 2, 94), new(-45, 1, 95)];

    private static readonly Lazy<Mesh[]> Rocks = new(static () => [.. Crumbs.Select(static (_, i) => Rock(i))]);

    public static SceneObject All()
    {
        var all = new SceneObject("Surroundings");
        for (var i = 0; i < Crumbs.Length; i++)
        {
            all.Add(new SceneObject("Crumb", new MeshModel(Rocks.Value[i])) { LocalPosition = Crumbs[i] });
        }

        return all.Add(
            DeepWhale.Build(),
            Lanterns(),
            Flock.Round(new Vector3(0, 2, 0), new Vector3(14, 3.5f, 19), 34, 5),
            Flock.Round(new Vector3(28, 3, 2), new Vector3(12.5f, 2.5f, 13), 27, 3),
            Flock.Round(new Vector3(0, 8, 65), new Vector3(14, 8.5f, 12.5f), 31, 4));
    }

    /// <summary>Somebody far off lets a lantern go now and then. Many follow once the pier is awake.</summary>
    private static SceneObject Lanterns()
    {
        var lanterns = SkyLanterns.Drifting((new(30, 4, 58), new(22, 9, -3), 110), (new(26, 4, 60), new(-8, 11, 26), 127), (new(34, 4, 62), new(34, 8, 4), 96));
        lanterns.Active = false;
        return new SceneObject("Lanterns", new NightSwitch { targetObject = lanterns }).Add(lanterns);
    }

    private static Mesh Rock(int seed)
    {
        var place = new PlaceBuilder(new Land(Outlines.Oval(4.2f, 3.8f, seed + 12), seed + 12, LandColors.Meadow) { Depth = 3.6f, HasVines = false }, seed + 12) { IsSmall = true };
        using (place.Put(0.2f, 0.2f, seed * 70, 0.85f))
        {
            switch (seed % 3)
            {
                case 0: Plants.RoundTree(place.Mesh, 0xB4DC86); break;
                case 1: Plants.RoundTree(place.Mesh, 0xF8BBC6); break;
                default: Plants.Pine(place.Mesh, 0x7DBF98); break;
            }
        }

        place.Meadow(9, 0xFFFFFF, 0xFFE08A);
        return place.Build().Meshes[0];
    }
}
