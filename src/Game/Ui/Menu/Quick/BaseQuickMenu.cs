/// <summary>A column of shortcuts whose motions can be played together.</summary>
public abstract class BaseQuickMenu : Component
{
    private List<UIMotion>? _uiMotion;

    public List<UIMotion> UIMotion => _uiMotion ??= Object.AllBelow<UIMotion>();

    public void SetMotionLock(bool bLock) => UIMotion.ForEach(motion => motion.Lock(bLock));
}
