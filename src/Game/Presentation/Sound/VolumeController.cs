/// <summary>How loud music and effects are, 0 to 1.</summary>
public partial class VolumeController : Component
{
    public float BGMVolume { get; set; } = 1;

    public float SFXVolume { get; set; } = 1;

    /// <summary>What the sounds of a place leave of the music.</summary>
    public float BGMVolumeRatio { get; set; } = 1;

    public float AmbientVolume { get; set; }
}
