using Brambleworks.Actor;

namespace Brambleworks.Interaction;

/// <summary>A place in the world where travelers do something. Spots may belong to others, which then speak for them.</summary>
public abstract class BaseSpot : InteractiveObject
{
    internal int navGroupId = 1;

    /// <summary>Plays along with what is done here.</summary>
    internal Animator? spotAnimator;

    /// <summary>Whoever likes this comes back sooner.</summary>
    internal TendencyTag favoriteTag = TendencyTag.None;

    internal float interactionRange = 10;

    /// <summary>Seconds of game time until the same traveler may come again.</summary>
    internal float interactionInterval = 120;

    protected bool _isChild;

    public bool IsChildSpot => _isChild;

    public override int CurNavGroupId => navGroupId;

    public override float IntractionRange => interactionRange;

    public override float InteractionInterval => interactionInterval;

    /// <summary>The spot belongs to another one from now on.</summary>
    public virtual void SetParent(BaseSpot parent)
    {
        if (!_isChild && IsRunning)
        {
            // It was there before its parent. Nobody may come to it without being sent.
            Unfile();
        }

        (_isChild, navGroupId) = (true, parent.navGroupId);
    }

    public virtual void UpdateChild() { }

    /// <summary>A spot below this one lets a traveler go.</summary>
    public virtual void ReleaseActorUpward(BaseActor actor, bool force) => ReleaseActor(actor);

    /// <summary>The place has risen: travelers may come.</summary>
    public virtual void Init() { }

    /// <summary>Takes some travelers of a waking group out of the list and puts them here.</summary>
    public virtual void Resume(List<BaseActor> actors) { }

    public virtual void TriggerSpotAnimator(string trigger) => spotAnimator?.SetTrigger(AnimatorId.Of(trigger));

    public virtual void RecvSpotEvent(SpotEventType type)
    {
        if (type is SpotEventType.Enable or SpotEventType.Disable)
        {
            SetActivate(type == SpotEventType.Enable);
        }
    }

    public virtual void SetActivate(bool activation)
    {
        if (Object.IsLive == activation)
        {
            return;
        }

        if (activation)
        {
            Object.Active = true;
            Init();
        }
        else
        {
            ReleaseAll();
            Object.Active = false;
        }
    }

    public virtual void ClearInteraction() { }

    public virtual void SendSpotEvent(SpotEventType type) { }

    /// <summary>Everybody here goes on wandering.</summary>
    public virtual void ReleaseAll() { }

    protected override void OnEnabled()
    {
        if (!_isChild)
        {
            File();
        }
    }

    protected override void OnDisabled()
    {
        if (_isChild || !InteractiveObjectManager.CheckInstance)
        {
            return;
        }

        Unfile();
        if (!IsWorldEnding)
        {
            ReleaseAll();
        }
    }

    /// <summary>Others can find it from now on. Only for spots that belong to nobody.</summary>
    protected virtual void File() => InteractiveObjectManager.Instance.AddSpot(this);

    protected virtual void Unfile() => InteractiveObjectManager.Instance.RemoveSpot(this);

    /// <summary>Then nobody is sent anywhere.</summary>
    protected bool IsWorldEnding => Host.Current.IsQuitting || Object.LoadedIn is { IsUnloading: true } || GamePlayManager.CheckInstance && GamePlayManager.Instance.IsApplicationQuit;

    /// <summary>Puts a traveler onto a spot of this one, as if it had been there for long.</summary>
    protected void _ResumeSpot(ActionSpot spot, BaseActor actor)
    {
        actor.Stop();
        actor.ResetMoveCommand();
        actor.ReserveInteraction(this);
        actor.Object.Place(spot.Object.Position, spot.Object.Rotation);
        actor.UpdateLowerState(spot.state);
        spot.RequestAction(actor);
    }
}
