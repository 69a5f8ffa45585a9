/// <summary>The place of one stamp.</summary>
public class AttendanceSpeicalRewardChecker
{
    public SceneObject _root = null!;
    public SceneObject _objOff = null!;
    public SceneObject _objOn = null!;
}
