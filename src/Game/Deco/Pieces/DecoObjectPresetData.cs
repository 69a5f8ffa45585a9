/// <summary>A piece that comes with the island.</summary>
public sealed class DecoObjectPresetData
{
    public int id;

    /// <summary>It stands there already; otherwise it lies in the bag.</summary>
    public bool isBuild;

    public Vector3 position;

    /// <summary>Degrees.</summary>
    public float rotation;
}
