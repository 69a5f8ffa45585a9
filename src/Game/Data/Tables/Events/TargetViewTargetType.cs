/// <summary>
/// Tells which kind of thing a preview id in EventData refers to.
/// </summary>
public enum TargetViewTargetType
{
    Traveler = 0,
    Travel = 1,
    LandMark = 2,
    DecoObject = 3,
}
