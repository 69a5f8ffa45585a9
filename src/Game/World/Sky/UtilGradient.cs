/// <summary>Mixes gradients: the result has the keys of both.</summary>
public static class UtilGradient
{
    public static Gradient Lerp(Gradient a, Gradient b, float t) => Lerp(a, b, t, noAlpha: false, noColor: false);

    public static Gradient LerpNoAlpha(Gradient a, Gradient b, float t) => Lerp(a, b, t, noAlpha: true, noColor: false);

    public static Gradient LerpNoColor(Gradient a, Gradient b, float t) => Lerp(a, b, t, noAlpha: false, noColor: true);

    /// <summary>
    /// The flags choose whose key times are used, not what is mixed. With noAlpha, the alpha is
    /// still blended, but only at the times of color keys.
    /// </summary>
    public static Gradient Lerp(Gradient a, Gradient b, float t, bool noAlpha, bool noColor)
    {
        var times = new List<float>();
        foreach (var one in (ReadOnlySpan<Gradient>)[a, b])
        {
            foreach (var key in noColor ? [] : one.Colors)
            {
                Add(key.At);
            }
        }

        foreach (var one in (ReadOnlySpan<Gradient>)[a, b])
        {
            foreach (var key in noAlpha ? [] : one.Alphas)
            {
                Add(key.At);
            }
        }

        var (colors, alphas) = (new ColorKey[times.Count], new AlphaKey[times.Count]);
        for (var i = 0; i < times.Count; i++)
        {
            // Both gradients are read at each collected time, also where only one has a key: color
            // keys at 0 and 1 in one and at 0.5 in the other give three mixed keys. The alpha key
            // takes its value from the same mixed color.
            var color = Color.Lerp(a.At(times[i]), b.At(times[i]), t);
            (colors[i], alphas[i]) = (new ColorKey(times[i], color), new AlphaKey(times[i], color.A));
        }

        return new Gradient(colors, alphas);

        void Add(float at)
        {
            // A time that both share gives one key, not two.
            if (!times.Contains(at))
            {
                times.Add(at);
            }
        }
    }
}
