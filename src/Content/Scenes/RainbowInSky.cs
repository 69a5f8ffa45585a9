using Tindra.Content.Models;
using static Tindra.Engine.MachineWords;

namespace Tindra.Content.Scenes;

/// <summary>A solid toy rainbow from cloud to cloud: each foot stands in one of its own, also for who looks down on it. It stands between two rows of places and cuts none. A wider one stands behind the last row.</summary>
internal static class RainbowInSky
{
    // Its top is seen from home between the counters and the trees.
    private const float Depth = 51, Middle = -16.5f;
    private static readonly Vector2 Reach = new(17, 14.5f);
    private static readonly Vector3 Up = new(1, Middle, Depth), Below = Up - new Vector3(0, 24, 0);

    // Share of the reach that a band takes, and how far the ends go on straight down.
    private const float Band = 0.042f, Leg = 3;

    private static readonly Vector3 FarUp = new(0, -4, 168), FarBelow = FarUp - new Vector3(0, 24, 0), FarSize = new(2.5f, 1.07f, 1);
    private static readonly Lazy<Mesh> Bands = new(Shape);

    public static AttachObject Build()
    {
        var animator = new Animator(Rising);
        var rainbow = new AttachObject { animationController = animator };
        _ = new SceneObject("Rainbow", rainbow, animator).Add(
            Bow("Bow", Below, Vector3.One, 4),
            Bow("Far bow", FarBelow, FarSize, 7.5f));
        return rainbow;
    }

    /// <param name="cloud">Size of those below its feet.</param>
    private static SceneObject Bow(string name, Vector3 place, Vector3 size, float cloud)
    {
        var bow = new SceneObject(name).Add(new SceneObject("Bands", new MeshModel(Bands.Value) { CastsShadow = false }) { LocalScale = size });
        bow.LocalPosition = place;
        for (var side = -1; side <= 1; side += 2)
        {
            // Before the middle of the bands: clouds are soft against what stands in them, and its end would be seen.
            bow.Add(new SceneObject("Cloud", new CloudModel(CloudShapes.Mist(cloud, 3 + side, 1))) { LocalPosition = new Vector3(side * size.X * Reach.X * (1 - 3 * Band), -Leg / 2, -cloud / 2) });
        }

        return bow;
    }

    private static Machine Rising()
    {
        var rise = new NodeClip(1).Move("Bow", Channel.LocalPosition, (0, Below), (1, Up)).Move("Far bow", Channel.LocalPosition, (0, FarBelow), (1, FarUp));
        var sink = new NodeClip(1).Move("Bow", Channel.LocalPosition, (0, Up), (1, Below)).Move("Far bow", Channel.LocalPosition, (0, FarUp), (1, FarBelow));
        return new Machine(Layer("Way", State("Away"), State("Up", rise).FromAny("ChangeIn", blend: 0), State("Down", sink).FromAny("ChangeOut", blend: 0.3)));
    }

    private static Mesh Shape()
    {
        const int steps = 40;
        Hue[] bands = [0xF58E8C, 0xFBB574, 0xFDDF7E, 0xA2DB90, 0x84C8EE, 0xAEA2EA];
        var points = new Vector3[steps + 3, bands.Length + 1];
        for (var step = -1; step <= steps + 1; step++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * Math.Clamp(step, 0, steps) / steps);
            var leg = step is < 0 or > steps ? Leg : 0;
            for (var band = 0; band <= bands.Length; band++)
            {
                var radius = 1 - band * Band;
                points[step + 1, band] = new Vector3(-cos * Reach.X * radius, sin * Reach.Y * radius - leg, 0);
            }
        }

        var mesh = new MeshBuilder { Glow = 1.35f };
        mesh.Grid(points, (_, band) => bands[Math.Min(band, bands.Length - 1)], closed: false, smooth: false);
        return mesh.Build();
    }
}
