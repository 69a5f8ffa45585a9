using Brambleworks.Actor;

/// <summary>An accessory on a traveler. It is drawn as finely as the body.</summary>
public partial class AccessoryPart : AttachPart
{
    /// <summary>One for each level of detail; nothing where it is not seen.</summary>
    internal MeshModel?[] rendererLODs = new MeshModel?[DetailGroup.LevelCount];

    /// <summary>Goes by itself after <see cref="despawnTime"/>.</summary>
    internal bool isInstantAccessoryPart;

    /// <summary>Seconds of game time.</summary>
    internal float despawnTime;

    private AccessoryElement? _curInfo;
    private Routine? _fading;

    /// <summary>0 for what is no accessory of the game's tables.</summary>
    public int AccessoryId => _curInfo?.Id ?? 0;

    public void Init(AccessoryElement element) => _curInfo = element;

    public override void AttachActor(BaseActor actor, bool playAnimation, bool isInstant)
    {
        _owner = actor;
        actor.AttachAccesory(this, playAnimation, isInstantAccessoryPart);
        actor.AddLODPart(rendererLODs);
        if (isInstantAccessoryPart)
        {
            // Not on itself: what is covered would wait for ever.
            _fading = InstancePoolManager.Instance.Run(_DelayDespawn(despawnTime));
        }
    }

    protected override void OnDestroyed()
    {
        _fading?.Stop();
        base.OnDestroyed();
    }

    protected override void Drop(BaseActor owner)
    {
        _fading?.Stop();
        if (isInstantAccessoryPart)
        {
            owner.DetachInstantAccessory(this, pivot);
        }
        else if (owner.GetAttachPart(pivot) == this)
        {
            owner.DetachAccessory(pivot, true);
        }

        owner.RemoveLODPart(rendererLODs);
    }
}
