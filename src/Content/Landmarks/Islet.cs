using Tindra.Content.Models;

namespace Tindra.Content.Landmarks;

/// <summary>Composes a landmark on its bit of land. Lengths are world units, and the front looks to -z, where the player is.</summary>
internal sealed class Islet(int seed, LandColors? colors = null)
{
    private readonly PlaceBuilder _place = new(new Land(Outlines.Oval(7, 6.5f, seed, 0.7f), seed, colors ?? LandColors.Meadow) { Depth = 5.4f, HasVines = false }, seed);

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

    /// <inheritdoc cref="PlaceBuilder.Light"/>
    public Islet Light(Vector3 at, float reach = 7, Action<MeshBuilder>? build = null)
    {
        _place.Light(at.X, at.Z, at.Y, reach, build);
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
