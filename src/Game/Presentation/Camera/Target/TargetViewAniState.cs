/// <summary>Where the close look is on its way.</summary>
public enum TargetViewAniState
{
    StartAni = 0,
    StopAni = 1,
    AniEnd = 2,
}
