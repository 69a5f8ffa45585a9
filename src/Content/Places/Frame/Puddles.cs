/*
 * Places at most five puddles on level ground and lets them grow and shrink with the rain. On
 * picks the spots once and hangs them in one inactive group; from then on OnUpdate reads the rain
 * rate from the sky, then shows and scales that group's children. It finds the group as
 * Children[0], so nothing may be added before it.
 */
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Rain collects where the ground is level, and is gone soon after.</summary>
internal sealed class Puddles : Component
{
    private const int Most = 5;

    // World units: half the size of a puddle, and from one to the next.
    private const float Room = 1.15f, Apart = 4.4f;

    private static readonly Lazy<Mesh> Puddle = new(static () => PlaceBuilder.Prop(static mesh => Garden.Puddle(mesh, 0.3f), detail: 0.6f));

    /// <summary>
    /// Starts at -1 so that the first update also counts as a change when the rate is 0.
    /// </summary>
    private float _shown = -1;

    /// <param name="model">The ground.</param>
    public static SceneObject On(PlaceModel model)
    {
        var (all, places) = (new SceneObject("Puddles") { Active = false }, new List<Vector3>());
        // The golden angle visits the whole ground evenly.
        for (var i = 3; i < 160 && places.Count < Most; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The root spreads spots evenly over the area instead of crowding the middle: i = 40
            // gives 0.92 * 0.5 = 0.46.
            var reach = 0.92f * MathF.Sqrt(i / 160f);
            var edge = model.Land.Edge(MathF.Atan2(sin, cos) * 180 / MathF.PI, reach);
            var place = model.At(edge.X, edge.Z);
            if (IsLevel(model, place) && places.TrueForAll(other => Vector3.Distance(other, place) > Apart))
            {
                places.Add(place);
                all.Add(new SceneObject("Puddle", new MeshModel(Puddle.Value) { CastsShadow = false }) { LocalPosition = place + new Vector3(0, 0.05f, 0), LocalEuler = new Vector3(0, i * 37 % 50 - 25, 0) });
            }
        }

        return new SceneObject("Rain", new Puddles()).Add(all);
    }

    protected override void OnUpdate()
    {
        var rain = Scenery.Current.Sky.Float("_RainLerpRate");
        if (rain == _shown)
        {
            return;
        }

        _shown = rain;
        var all = Object.Children[0];
        all.Active = rain > 0.05f;
        for (var i = 0; i < all.Children.Count; i++)
        {
            all.Children[i].LocalScale = new Vector3(rain, 1, rain);
        }
    }

    /// <summary>
    /// Tests eight points on a circle of Room, then the middle. One that is not walkable, or a rim
    /// point more than 0.035 higher or lower, rules the place out.
    /// </summary>
    private static bool IsLevel(PlaceModel model, Vector3 place)
    {
        for (var side = 0; side < 8; side++)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.PI / 4);
            var (x, z) = (place.X + cos * Room, place.Z + sin * Room);
            if (!model.IsWalkable(x, z) || MathF.Abs(model.Height(x, z) - place.Y) > 0.035f)
            {
                return false;
            }
        }

        return model.IsWalkable(place.X, place.Z);
    }
}
