namespace Tindra.Engine;

/// <summary>A picture of a sheet.</summary>
public sealed class Sprite(string sheet, string name)
{
    public string Sheet => sheet;

    public string Name => name;
}
