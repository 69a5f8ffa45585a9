namespace Tindra.Engine;

/// <summary>A mesh of many things while it comes together.</summary>
internal sealed class MeshPart
{
    private byte _things;

    public List<Vertex> Corners { get; } = [];

    public List<LampLight> Lamps { get; } = [];

    public void Add(ReadOnlySpan<Vertex> corners, bool isThing)
    {
        // More than a corner can tell apart stay where they are, like the ground.
        isThing &= _things < byte.MaxValue;
        _things += (byte)(isThing ? 1 : 0);
        foreach (var corner in corners)
        {
            Corners.Add(isThing ? corner with { Thing = _things } : corner);
        }
    }

    public void Add(MeshPart other)
    {
        var before = _things;
        foreach (var corner in other.Corners)
        {
            var thing = corner.Thing > 0 && corner.Thing + before <= byte.MaxValue ? (byte)(corner.Thing + before) : (byte)0;
            _things = Math.Max(_things, thing);
            Corners.Add(corner with { Thing = thing });
        }

        Lamps.AddRange(other.Lamps);
    }

    public Mesh Build() => new(Corners, Lamps);
}
