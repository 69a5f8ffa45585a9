/// <summary>The mixer's groups; they are found by these names.</summary>
public enum MixerGroupType
{
    None = 0,
    BGM = 1,
    SFX = 2,

    /// <summary>The music makes way for it.</summary>
    DuckBGM = 3,
    Ambient = 4,
}
