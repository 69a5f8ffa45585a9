namespace Brambleworks.Interaction;

/// <summary>What an emotion looks like.</summary>
public sealed class EmotionData
{
    public EmotionType type = EmotionType.None;
    public AttachObject? emotionPrefab;
}
