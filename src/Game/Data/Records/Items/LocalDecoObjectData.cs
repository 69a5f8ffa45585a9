namespace DataObject;

/// <summary>One decoration that the player owns.</summary>
public sealed class LocalDecoObjectData
{
    /// <summary>Its own number, never given twice.</summary>
    public int idx;

    /// <summary>Which decoration it is.</summary>
    public int id;

    /// <summary>Standing on the island.</summary>
    public bool isBuild;

    public LocalCoordVector3 pos = new();
    public float rot;
}

public sealed class LocalCoordVector3
{
    public float x, y, z;

    /// <summary>Keeps two decimals, rounded up.</summary>
    public void SetValue(float fX, float fY, float fZ)
    {
        x = Round(fX);
        y = Round(fY);
        z = Round(fZ);
    }

    private static float Round(float value) => MathF.Ceiling(value * 100f) * 0.01f;
}
