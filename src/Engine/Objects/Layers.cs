namespace Tindra.Engine;

/// <summary>Names of the layers that cameras draw and rays hit.</summary>
public static class Layers
{
    public const int Default = 0;
    public const int Interface = 1;
    public const int ModelView = 2;
    public const int All = -1;

    private static readonly string[] Names = ["Default", "UI", "ModelView", "DecoGround", "DecoObject", "DecoObject Floor", "SelectDeco"];

    /// <summary>The number of a layer, -1 when there is none of that name.</summary>
    public static int Find(string name) => Array.IndexOf(Names, name);

    public static int Mask(params ReadOnlySpan<string> names)
    {
        var mask = 0;
        foreach (var name in names)
        {
            mask |= Find(name) is >= 0 and var layer ? 1 << layer : 0;
        }

        return mask;
    }
}
