using Brambleworks.Sound;

/// <summary>A traveler who only shows itself: it stands where the view wants it and does one thing, with its sound and its tools.</summary>
public class PreviewActor : Component
{
    internal Animator animator = null!;

    /// <summary>Those whose states would act in the world.</summary>
    internal List<Animator> removeBehaviourAnimator = [];
    internal AudioEvent? audioEvent;

    /// <summary>Shown while it does its thing.</summary>
    internal List<SceneObject> hideObject = [];

    /// <summary>Seconds.</summary>
    internal float hideObjectDuration = 2;
    internal Vector3 startPos;
    internal Vector3 startRot = new(0, 180, 0);
    internal Vector3 startScale = Vector3.One;

    private Sequence? _sequence;

    public void Init()
    {
        (Object.LocalEuler, Object.LocalPosition, Object.LocalScale) = (startRot, startPos, startScale);
        foreach (var machine in removeBehaviourAnimator)
        {
            machine.RemoveBehaviors<StateBehavior>();
        }
    }

    public void PlayAnimation(string animationName)
    {
        animator.SetTrigger(AnimatorId.Of(animationName));
        audioEvent?.ForcePlay2D();
        _sequence?.Kill();
        ShowTools(true);
        _sequence = this.Sequence().Interval(hideObjectDuration).Call(() => ShowTools(false));
    }

    public void Disable()
    {
        audioEvent?.Stop();
        _sequence?.Kill();
        ShowTools(false);
    }

    private void ShowTools(bool shown) => hideObject.ForEach(tool => tool.Active = shown);
}
