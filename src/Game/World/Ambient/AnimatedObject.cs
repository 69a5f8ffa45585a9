/// <summary>A thing that moves when it is told to.</summary>
public class AnimatedObject : Component
{
    internal Animator? animationController;

    public void SetTrigger(int hashId) => animationController?.SetTrigger(hashId);
}
