namespace Tindra.Engine;

/// <summary>How a surface is drawn. Colors are painted into the mesh; a material changes the whole of it by values.</summary>
/// <param name="name">What it is for. Code looks some up by a part of their name, such as <see cref="NightEmission"/>.</param>
public sealed class Material(string name) : ShaderValues
{
    /// <summary>A tint over the painted colors.</summary>
    public const string Tint = "_Color";

    /// <summary>The name part of materials whose lamps and windows light up at night, from "_NightThreshold" on, over "_NightEdge".</summary>
    public const string NightEmission = "NightEmission";

    /// <summary>0 whole, 1 dissolved.</summary>
    public const string BlendPower = "_BlendPower";

    public string Name => name;

    /// <summary>Models whose first material has a higher one are drawn later, 0 to 32767.</summary>
    public int Queue { get; set; }

    internal bool LightsUp { get; } = name.Contains(NightEmission, StringComparison.Ordinal);

    /// <summary>Another one of the same name with the same values.</summary>
    public Material Copy()
    {
        var copy = new Material(name) { Queue = Queue };
        copy.CopyFrom(this);
        return copy;
    }
}
