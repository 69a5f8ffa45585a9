/// <summary>A column of shortcuts whose motions can be played together.</summary>
public abstract class BaseQuickMenu : Component
{
    private List<UIMotion>? _uiMotion;

    public List<UIMotion> UIMotion => _uiMotion ??= Object.AllBelow<UIMotion>();

    public void SetMotionLock(bool bLock) => UIMotion.ForEach(motion => motion.Lock(bLock));

    /// <param name="onReturnComplete">Once for each motion; at once when there is none.</param>
    public void ShowMotion(Action? onReturnComplete) => Play(onReturnComplete, static (motion, end) => motion.Show(end));

    /// <inheritdoc cref="ShowMotion"/>
    public void HideMotion(Action? onReturnComplete) => Play(onReturnComplete, static (motion, end) => motion.Hide(end));

    private void Play(Action? onReturnComplete, Action<UIMotion, Action?> play)
    {
        UIMotion.ForEach(motion => play(motion, onReturnComplete));
        if (UIMotion.Count == 0)
        {
            onReturnComplete?.Invoke();
        }
    }
}
