using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>The lamp of a place that sleeps. Its tip sticks out of the clouds and goes with them.</summary>
internal sealed class DarkLamp : Component
{
    // So far its foot is above the ground: deep in the clouds, or low films would see it stand on them.
    private const float Lift = 0.6f;

    private const float Size = 1.35f;

    /// <summary>Behind the highest heap of the clouds, which hides its foot.</summary>
    private const float Behind = 2.8f;

    /// <summary>Clouds that have slid off are flat. From so flat on, the place has a lamp of its own.</summary>
    private const float Flat = 0.85f;

    private static readonly Lazy<Mesh> Shape = new(static () =>
    {
        var mesh = new MeshBuilder { Detail = 0.5f };
        using var _ = mesh.At(Vector3.Zero, scale: PlaceBuilder.ModelScale);
        Lights.TallLamp(mesh, 0x9A8FA8);
        // Nothing in it shines, at night neither.
        return new Mesh([.. mesh.Vertices.Select(static corner => corner.Dark())]);
    });

    private readonly SceneObject _lamp = new("Lamp", new MeshModel(Shape.Value));

    /// <summary>For the blanket of clouds on a place.</summary>
    public static SceneObject Build(int place)
    {
        var dark = new DarkLamp();
        return new SceneObject("Dark lamp", dark) { LocalPosition = new Vector3(PlaceMap.Of(place).LampAside, Lift, Behind), LocalScale = new Vector3(Size) }.Add(dark._lamp);
    }

    protected override void OnUpdate()
    {
        var isAsleep = Object.Parent!.LocalScale.Y > Flat;
        if (_lamp.Active != isAsleep)
        {
            _lamp.Active = isAsleep;
        }
    }
}
