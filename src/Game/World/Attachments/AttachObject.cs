using Brambleworks;

/// <summary>Something pooled that hangs on a traveler, a spot or a bone for a while.</summary>
public class AttachObject : BaseObject
{
    internal Animator? animationController;

    public void Attach(SceneObject attachPivot) => PluginUtil.AttachTransform(Object, attachPivot);

    /// <summary>Lets go of it: it stays where it is seen.</summary>
    public virtual void Detach() => Object.SetParent(null, keepWorld: true);

    public void SetTrigger(int hashId) => animationController?.SetTrigger(hashId);
}
