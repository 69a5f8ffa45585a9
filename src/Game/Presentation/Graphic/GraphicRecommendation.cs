/*
 * Guesses the first quality preset from the device's model and memory, for GraphicOption to store
 * when nothing is stored yet. ForThisDevice also changes state on the way: it turns special
 * effects off and may rule out bokeh. Of does the guessing from its two arguments alone.
 */
using System.Globalization;

/// <summary>A first guess at what a device can draw. Nobody is started with the highest quality.</summary>
internal static class GraphicRecommendation
{
    private const int MuchMemory = 4096;
    private const float OldestSystemWithBokeh = 8;

    /// <summary>Special effects wait until the player wants them.</summary>
    public static GraphicOptionFlag ForThisDevice()
    {
        GraphicManager.Instance.ChangeSpecialEffect(false);
        var device = App.Device;
        // Needs at least four words and a plain number as the third: "7.1" is below 8 and rules
        // bokeh out, while "7.1.2" does not parse and changes nothing.
        if (device.System.Split(' ') is { Length: > 3 } system && float.TryParse(system[2], CultureInfo.InvariantCulture, out var version) && version < OldestSystemWithBokeh)
        {
            CameraManager.Instance.SetPossibleBokeh(false);
        }

        return Of(device.Model, device.MemoryMegabytes);
    }

    internal static GraphicOptionFlag Of(string model, int memory)
    {
        var words = model.Split(' ');
        if (!Array.Exists(words, static word => word.Contains("samsung", StringComparison.Ordinal)))
        {
            return Medium(memory >= MuchMemory);
        }

        if (Array.Find(words, static word => word.Contains("SM", StringComparison.Ordinal)) is not { } series)
        {
            return GraphicOptionFlag.Low;
        }

        // Joins the digits of the second word; without a second word or digits it is 0, which ends
        // as Low for both numbered series.
        var number = words.Length > 1 && int.TryParse(string.Concat(words[1].Where(char.IsAsciiDigit)), CultureInfo.InvariantCulture, out var found) ? found : 0;
        return Medium(series switch
        {
            _ when series.Contains("-A", StringComparison.OrdinalIgnoreCase) => number >= 900,
            _ when series.Contains("-G", StringComparison.OrdinalIgnoreCase) => number >= 950,
            _ => memory > MuchMemory,
        });
    }

    private static GraphicOptionFlag Medium(bool isMedium) => isMedium ? GraphicOptionFlag.Medium : GraphicOptionFlag.Low;
}
