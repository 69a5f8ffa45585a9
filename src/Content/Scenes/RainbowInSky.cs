using static Tindra.Engine.MachineWords;

namespace Tindra.Content.Scenes;

/// <summary>A solid toy rainbow from cloud to cloud. It stands between two rows of places and cuts none.</summary>
internal static class RainbowInSky
{
    private const float Depth = 51;
    private static readonly Vector2 Reach = new(18.5f, 15.5f);
    private static readonly Lazy<Mesh> Bow = new(Bands);

    public static AttachObject Build()
    {
        var animator = new Animator(Rising);
        var rainbow = new AttachObject { animationController = animator };
        _ = new SceneObject("Rainbow", rainbow, animator).Add(
            new SceneObject("Bow", new MeshModel(Bow.Value) { CastsShadow = false }) { LocalPosition = new Vector3(1, -10 - Reach.Y, Depth) });
        return rainbow;
    }

    private static Machine Rising()
    {
        Vector3 below = new(1, -10 - Reach.Y, Depth), up = below with { Y = -10 };
        var rise = new NodeClip(1).Move("Bow", Channel.LocalPosition, (0, below), (1, up));
        var sink = new NodeClip(1).Move("Bow", Channel.LocalPosition, (0, up), (1, below));
        return new Machine(Layer("Way", State("Away"), State("Up", rise).FromAny("ChangeIn", blend: 0), State("Down", sink).FromAny("ChangeOut", blend: 0.3)));
    }

    private static Mesh Bands()
    {
        const int steps = 40;
        Hue[] bands = [0xF9A3A0, 0xFBC38F, 0xFDE59B, 0xB4E0A4, 0x9FD4EC, 0xBBB5EA];
        var points = new Vector3[steps + 1, bands.Length + 1];
        for (var step = 0; step <= steps; step++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * step / steps);
            for (var band = 0; band <= bands.Length; band++)
            {
                var radius = 1 - band * 0.036f;
                points[step, band] = new Vector3(-cos * Reach.X * radius, sin * Reach.Y * radius, 0);
            }
        }

        var mesh = new MeshBuilder { Glow = 1.35f };
        mesh.Grid(points, (_, band) => bands[Math.Min(band, bands.Length - 1)], closed: false, smooth: false);
        return mesh.Build();
    }
}
