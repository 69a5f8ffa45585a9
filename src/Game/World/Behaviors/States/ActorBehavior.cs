using Brambleworks.Actor;

/// <summary>What a state of a traveler's animation does to that traveler.</summary>
public abstract class ActorBehavior : StateBehavior
{
    private const int Spare = 5;

    protected BaseActor? _target;

    public virtual void Init(BaseActor actor) => _target = actor;

    /// <summary>Makes sure that copies of a template are at hand.</summary>
    internal static void Register(AttachObject? template)
    {
        if (template is not null)
        {
            InstancePoolManager.Instance.RegistPool(template, Spare, true, 1);
        }
    }
}
