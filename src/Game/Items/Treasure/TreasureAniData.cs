/// <summary>One motion of what pops into the bag's button: there, a rest, and away again.</summary>
public sealed class TreasureAniData
{
    /// <summary>From the button, in pixels of the screen.</summary>
    internal Vector3 startV;

    /// <summary>Size or strength at the start and after the first phase.</summary>
    internal float startF = 1, endF = 1;

    /// <summary>Seconds of the three phases.</summary>
    internal float aniTime1, aniTime2, aniTime3;
    internal Ease easeType1, easeType2;

    public float GetTime() => aniTime1 + aniTime2 + aniTime3;
}
