/// <summary>What the picture may cost. The numbers are stored.</summary>
[Flags]
public enum GraphicOptionFlag
{
    QualityLow = 0,
    QualityMedium = 1,
    QualityHigh = 2,
    Frame30 = 4,
    Frame45 = 8,
    Frame60 = 16,
    Vignette = 32,
    Tonemapping = 64,
    WhiteBalance = 128,
    DepthOfField = 256,

    /// <summary>Not read yet.</summary>
    None = 512,
    Low = DepthOfField | Tonemapping | Frame45,
    Medium = DepthOfField | Tonemapping | Frame60 | QualityMedium,
    High = DepthOfField | Tonemapping | Frame60 | QualityHigh,
}
