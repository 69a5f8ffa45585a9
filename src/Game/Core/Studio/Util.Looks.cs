namespace Brambleworks;

/// <summary>What is seen: order of drawing, clips, places on the screen, signs of money.</summary>
public static partial class Util
{
    /// <summary>Higher ones are drawn later.</summary>
    public static void SetRenderQueue(SceneObject obj, int queue)
    {
        foreach (var model in obj.AllBelow<MeshModel>())
        {
            model.Material.Queue = queue;
        }
    }

    /// <summary>Puts a clip in the place of the first one of that name. Without a clip, a list or such a name nothing changes.</summary>
    public static void OverrideClip(List<KeyValuePair<Clip, Clip?>>? overrides, string name, Clip? clip)
    {
        if (clip is not null && overrides?.FindIndex(pair => pair.Key.Name == name) is >= 0 and var at)
        {
            overrides[at] = new(overrides[at].Key, clip);
        }
    }

    /// <summary>Lower left, upper left, upper right, lower right.</summary>
    /// <param name="rect">An element.</param>
    /// <param name="camera">For elements that stand in the world. Those of the screen have pixels for a world.</param>
    public static Vector2[] GetRectTransformScreenCorners(Rect rect, Camera? camera)
    {
        var corners = new Vector3[4];
        rect.WorldCorners(corners);
        return Array.ConvertAll(corners, corner =>
        {
            var seen = camera?.WorldToScreen(corner) ?? corner;
            return new Vector2(seen.X, seen.Y);
        });
    }

    /// <summary>The sign that is written with an amount. The program carries no data of countries, so this knows the money of the languages that it speaks; any other code stands for itself.</summary>
    public static string GetCurrencySymbol(string code) => code.ToUpperInvariant() switch
    {
        "KRW" => "\u20a9",
        "USD" or "TWD" or "HKD" or "SGD" or "AUD" or "CAD" or "MXN" => "$",
        "JPY" or "CNY" => "\u00a5",
        "EUR" => "\u20ac",
        "GBP" => "\u00a3",
        "THB" => "\u0e3f",
        "VND" => "\u20ab",
        "IDR" => "Rp",
        "RUB" => "\u20bd",
        "BRL" => "R$",
        _ => code,
    };
}
