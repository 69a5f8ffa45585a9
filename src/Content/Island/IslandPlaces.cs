/*
 * Builds two templates for each island part, under the same name in two folders: the place itself
 * and the preview that offers it. Build puts an empty ground holder, the stroll points and either
 * a sound or an opening film under one root; Preview shows the land in the first look with a pivot
 * for its button. Parts are described in island coordinates, while stroll points and pivot are
 * placed relative to the part's middle, so Middle is subtracted on the way.
 */
using DefsValue;
using Tindra.Content.Places;
using Tindra.Content.Sounds;

namespace Tindra.Content.Island;

/// <summary>The parts of the island as the game opens them, and as it offers them.</summary>
internal static class IslandPlaces
{
    // Above all places to travel to.
    private const int FirstPlaceId = 100;

    [Templates("Prefabs/DecoPlace/Place/")]
    private static IEnumerable<(string, Func<SceneObject>)> Places() => IslandMap.Parts.Select<IslandPart, (string, Func<SceneObject>)>(static part => (part.Template, () => Build(part)));

    [Templates("Prefabs/DecoPlace/Preview/")]
    private static IEnumerable<(string, Func<SceneObject>)> Previews() => IslandMap.Parts.Select<IslandPart, (string, Func<SceneObject>)>(static part => (part.Template, () => Preview(part)));

    private static SceneObject Build(IslandPart part)
    {
        var (ground, whole) = (new SceneObject("Ground"), new SceneObject("Whole"));
        var place = new DecoPlaceObject { _startPosition = part.Middle, _groundParent = ground, ground = part.Plots };
        whole.Add(new SceneObject("Land stand").Add(ground));
        var root = new SceneObject(part.Name, place).Add(whole, Stroll(part));
        if (part.Level == 1)
        {
            root.Add(new SceneObject("Sound", PlaceEvents.Island()) { LocalPosition = new Vector3(3, 0, -3) });
        }
        else
        {
            IslandFilms.Open(part, place, root, whole);
        }

        return root;
    }

    /// <summary>Where guests stop. Pieces cover some of these points and free them again.</summary>
    private static SceneObject Stroll(IslandPart part)
    {
        const float apart = 1.7f;
        var (points, place) = (new List<WanderingPoint>(), FirstPlaceId + part.Level);
        // Starts 1 inside the near edge and stops 0.6 before the far one, as the columns do. The
        // Orchard, 8.5 by 12, gets 5 columns and 7 rows to try.
        for (var z = part.Land.Min.Y + 1; z < part.Land.Max.Y - 0.6f; z += apart)
        {
            for (var x = part.Land.Min.X + 1; x < part.Land.Max.X - 0.6f; x += apart)
            {
                // Waves of at most 0.4 break up the grid without any chance in it, so each build
                // gives the same points.
                var at = new Vector2(x + 0.4f * MathF.Sin(z * 2.1f), z + 0.4f * MathF.Cos(x * 1.7f));
                // Only the first plot counts, so the Lookout's strip towards the Doorstep gets no
                // stops.
                if (part.Plots[0].Has(at))
                {
                    points.Add(new WanderingPoint(place, 1, points.Count, new Vector3(at.X, part.Land.Height, at.Y) - part.Middle));
                }
            }
        }

        // Half the diagonal, so a circle around the middle reaches the corners: about 7.35 for the
        // Orchard.
        var reach = (part.Land.Max - part.Land.Min).Length() / 2;
        return new SceneObject("Stroll", new WanderingArea { groupIndex = ConstantValue.DECO_ISLAND_GROUP_ID, placeId = place, areaId = 1, range = reach, wanderingPoints = Strolls.Mixed(points) });
    }

    /// <summary>It waits in the mist beside the island.</summary>
    private static SceneObject Preview(IslandPart part)
    {
        var pivot = new SceneObject("Offer") { LocalPosition = part.Offer - part.Middle };
        var preview = new DecoPlacePreview { startPosition = part.Middle, camPreviewInfo = new(part.View, PlaceCameras.Down, 40), _uiPivot = pivot };
        return new SceneObject($"{part.Name} to come", preview).Add(pivot, IslandGround.Model(part, Look.All[0]).Show());
    }
}
