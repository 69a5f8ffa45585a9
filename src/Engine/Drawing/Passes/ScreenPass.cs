using System.Numerics;

namespace Tindra.Engine;

/// <summary>A step over the whole picture of the world. It runs while <see cref="Active"/> and its object is live.</summary>
public abstract class ScreenPass : Component
{
    public bool Active { get; set; }

    /// <summary>Values by name for this pass.</summary>
    public Material Material { get; set; } = new("Pass");

    /// <summary>Just before it draws: the place to bring its values up to date.</summary>
    /// <param name="width">Of the picture, in pixels.</param>
    /// <param name="height">Of the picture, in pixels.</param>
    protected internal virtual void Prepare(int width, int height)
    {
    }

    protected internal override void OnEnabled() => Host.Current.Scenery.Passes.Add(this);

    protected internal override void OnDisabled() => Host.Current.Scenery.Passes.Remove(this);
}

/// <summary>Thin lines around things, found in depth and color. Its material has "_OutlineException" (0 draws, 1 does not) and "_Color".</summary>
public class Outline : ScreenPass
{
    public Outline() => Material.Set(Material.Tint, new Color(0.35f, 0.22f, 0.24f));
}

/// <summary>Turns the world into a soft backdrop for a screen.</summary>
public class Blur : ScreenPass;

/// <summary>
/// Sharp at one distance, soft before and behind it. The global values "_CoCParams" (distance, largest circle, largest radius, height by width),
/// "_BokehShare" (of that radius, for this lens) and "_BokehKernel" (42 offsets) tell how; this class fills them from its own.
/// </summary>
public class Bokeh : ScreenPass
{
    private const int Rings = 3, FirstRing = 7;

    // Millimeters of the lens that close looks are made with.
    private const float Portrait = 220;
    private readonly Vector4[] _kernel = new Vector4[42];

    /// <summary>World units ahead of the camera.</summary>
    public float FocusDistance { get; set; } = 10;

    /// <summary>Millimeters.</summary>
    public float FocalLength { get; set; } = 3;

    public float Aperture { get; set; } = 3;

    protected internal override void Prepare(int width, int height)
    {
        var length = FocalLength / 1000;
        var largest = FocalLength / Aperture * length / MathF.Max(0.001f, FocusDistance - length);
        var values = Host.Current.Scenery.Values;
        // From a short lens on nearly everything behind is as unsharp as can be: how much that is follows the lens, too.
        values.Set("_BokehShare", MathF.Max(0.1f, MathF.Pow(FocalLength / Portrait, 1.5f)));
        values.Set("_CoCParams", new Vector4(FocusDistance, largest, MathF.Min(0.05f, 14f / height), height / (float)width));
        var next = 0;
        for (var ring = 1; ring <= Rings; ring++)
        {
            for (var point = 0; point < FirstRing * ring; point++)
            {
                var (sin, cos) = MathF.SinCos(point * MathF.Tau / (FirstRing * ring));
                _kernel[next++] = new Vector4(cos, sin, 0, 0) * ((ring + 1f / FirstRing) / (Rings + 1f / FirstRing));
            }
        }

        values.Set("_BokehKernel", _kernel);
    }
}

/// <summary>Drops that run down the lens.</summary>
public class RainOnLens : ScreenPass
{
    public RainOnLens() => Active = true;

    public float Size { get; set; } = 1;

    public float Speed { get; set; } = 0.25f;

    public float Distortion { get; set; }
}
