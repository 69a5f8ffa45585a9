using Tindra.Content.Models;

namespace Tindra.Content.Landmarks;

/// <summary>Composes a landmark on its bit of land. Lengths are world units, and the front looks to -z, where the player is.</summary>
internal sealed class Islet(int seed, LandColors? colors = null)
{
    /// <summary>All landmarks have the same lamp, so one call draws all of them.</summary>
    private static readonly Lazy<Mesh> Flame = new(static () => PlaceBuilder.Prop(static mesh =>
    {
        mesh.Glow = 1.95f;
        mesh.Blob(new(0.14f, 0.155f, 0.14f), static d => ((Hue)0xFFDC96).Lighter(0.5f - 0.4f * MathF.Abs(d.Y)), null, 16);
        mesh.Glow = 0;
        mesh.Lamp(0.7f, 4);
    }, 0.6f));

    private readonly PlaceBuilder _place = new(new Land(Outlines.Oval(7, 6.5f, seed, 0.7f), seed, colors ?? LandColors.Meadow) { Depth = 5.4f, HasVines = false }, seed) { IsSmall = true };

    /// <summary>Something that never moves by itself.</summary>
    public Islet Body(Action<MeshBuilder> build)
    {
        using var _ = _place.Mesh.At(Vector3.Zero);
        build(_place.Mesh);
        return this;
    }

    /// <summary>Something that moves, around the point where it is held.</summary>
    public Islet Part(string name, Vector3 at, Action<MeshBuilder> build, float turn = 0, bool shades = true)
    {
        _place.Part(name, at.X, at.Z, build, turn, 1 / PlaceBuilder.ModelScale, room: 0, lift: at.Y, shades: shades);
        return this;
    }

    /// <summary>The lamp, which the film lights last.</summary>
    public Islet Light(Vector3 at)
    {
        _place.Part(PlaceBuilder.LampLight, at.X, at.Z, Flame.Value, lift: at.Y);
        return this;
    }

    /// <param name="room">Around the middle nothing grows.</param>
    /// <param name="petals">Of the flowers around it.</param>
    public PlaceModel Build(float room, params Hue[] petals)
    {
        _place.Keep(0, 0, room);
        _place.Meadow(12, petals);
        return _place.Build();
    }
}
