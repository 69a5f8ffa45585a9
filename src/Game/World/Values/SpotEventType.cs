/// <summary>What can be sent to a spot.</summary>
public enum SpotEventType
{
    None = -1,
    Enable = 0,
    Disable = 1,
    CallActors = 2,
    NextAction = 3,
    EndLoopAction = 4,
}
