/// <summary>How the world looks in one weather. The gradients run from day to night.</summary>
public class WeatherElement
{
    internal WeatherType weatherType;
    internal Gradient directionalLightColor = new();
    internal Gradient ambientColor = new();
    internal Gradient fogColor = new();
    internal Gradient waterShallowColor = new();
    internal Gradient waterDeapColor = new();

    /// <summary>What falls or stands in the sky meanwhile.</summary>
    internal AttachObject? effectPrefab;

    public void PrepareResource()
    {
        // Two at most: the old one leaves slowly while the same weather comes again.
        if (effectPrefab is not null)
        {
            InstancePoolManager.Instance.RegistPool(effectPrefab, 1, increasementable: true, 1);
        }
    }

    /// <summary>Takes the gradients themselves, not copies.</summary>
    internal void Take(WeatherElement other) =>
        (directionalLightColor, ambientColor, fogColor, waterShallowColor, waterDeapColor)
        = (other.directionalLightColor, other.ambientColor, other.fogColor, other.waterShallowColor, other.waterDeapColor);

    /// <summary>Takes gradients between its own and those of another one.</summary>
    internal void Blend(WeatherElement to, float share)
    {
        directionalLightColor = UtilGradient.Lerp(directionalLightColor, to.directionalLightColor, share);
        ambientColor = UtilGradient.Lerp(ambientColor, to.ambientColor, share);
        fogColor = UtilGradient.Lerp(fogColor, to.fogColor, share);
        waterShallowColor = UtilGradient.Lerp(waterShallowColor, to.waterShallowColor, share);
        waterDeapColor = UtilGradient.Lerp(waterDeapColor, to.waterDeapColor, share);
    }
}
