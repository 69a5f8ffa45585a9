using Brambleworks;

/// <summary>What all elements share that float over the world, and the flight of what was gained.</summary>
public class GlobalFactor : Singleton<GlobalFactor>
{
    /// <summary>Seconds from the place of the gain to the counter.</summary>
    public float MoneyAcquireIconTimeScale = 1;
    public EaseType MoneyAcquireIconEaseType = EaseType.Linear;

    /// <summary>Distance ahead of the camera plus its field of view at which elements have their full size.</summary>
    public float DefalutCameraScaleOffset = 95;

    /// <summary>The same sum below which they hide.</summary>
    public float DefalutCameraAlphaValue = 65;
    public float FollowUIScaleMinValue = 0.5f;
    public float FollowUIScaleMaxValue = 1;

    /// <summary>Seconds until the quest is shown again.</summary>
    public int ScreenChangeQuestInfoTimer = 180;
}
