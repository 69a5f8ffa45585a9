using Brambleworks.Interaction;

namespace Brambleworks.Actor;

/// <summary>
/// The body of a traveler. It has at most one partner: a spot, another traveler, or the registry while it only wanders. Where it goes stands on a stack, the current
/// move on top; what it does stands in a queue.
/// </summary>
public partial class BaseActor : InteractiveObject, IDayTimeUpdater
{
    private const int SpareUmbrellas = 5, SpareSteps = 10;

    internal Animator? animationController;
    internal NavPathAI? pathFollower;
    internal DetailGroup? lodGroup;

    /// <summary>How far from this one a partner stands to greet it.</summary>
    internal float actorInteractionDistance = 2;

    internal BaseObject? footStepEffectTemplate;
    internal AttachPart? umbrellaTemplate;

    private CapsuleCollider? _collider;
    private HappinessLevel? _happinessLevel;
    private SceneObject? _home;
    private bool _initialized;

    /// <summary>Null before <see cref="Init"/>.</summary>
    public ActorPrivateData? PrivateData { get; private set; }

    /// <summary>It came during this run. Others go and greet it.</summary>
    public bool IsNewbie { get; private set; }

    public int actorId => PrivateData?.tableData.id ?? 0;

    /// <inheritdoc cref="NavPathAI.targetViewOffset"/>
    public Vector3 targetViewOffset => pathFollower?.targetViewOffset ?? default;

    public HappinessLevel HappinessLevel
    {
        get
        {
            if (_happinessLevel is null)
            {
                _happinessLevel = new HappinessLevel();
                _happinessLevel.Init(this);
            }

            return _happinessLevel;
        }
    }

    public override float IntractionRange => PrivateData?.statData.interaction_range ?? 0;

    /// <summary>Whoever has met it does not meet it again.</summary>
    public override float InteractionInterval => float.MaxValue;

    public override InteractionType InteractionObejctType => InteractionType.Actor;

    /// <summary>Others may come and greet it.</summary>
    public virtual bool EnableActorInteraction => true;

    public virtual void UpdateDayTime(float time) { }

    public virtual void Init(ActorPrivateData data, bool isNewbie)
    {
        (PrivateData, IsNewbie) = (data, isNewbie);
        _home = Object.Parent;
        TakeLastLod();
        Prepare(umbrellaTemplate, SpareUmbrellas);
        Prepare(footStepEffectTemplate, SpareSteps);
        InitAnimator();
        UpdateLowerState(LowerBodyState.Standing);
        pathFollower ??= Get<NavPathAI>() ?? Object.Attach(new NavPathAI());
        pathFollower.NavPathAIInit(this);
        if ((_collider ??= Get<CapsuleCollider>()) is { } collider)
        {
            collider.Radius = 1;
        }

        InitSkill();
        _initialized = true;

        static void Prepare(BaseObject? template, int spare)
        {
            if (template is not null)
            {
                InstancePoolManager.Instance.RegistPool(template, spare, true, 1);
            }
        }
    }

    /// <summary>It walks about and takes part in what others do.</summary>
    public virtual void OnEnableInteraction()
    {
        var registry = InteractiveObjectManager.Instance;
        registry.AddActor(this);
        EnableInteractionBounding(true);
        Join();
    }

    public virtual void OnDisableInteraction()
    {
        InteractiveObjectManager.Instance.RemoveActor(this);
        EnableInteractionBounding(false);
    }

    /// <summary>Every behavior of the animation learns whom it serves; again whenever the body is switched on, because they are new then.</summary>
    public virtual void InitAnimator()
    {
        foreach (var behavior in animationController?.Behaviors<ActorBehavior>() ?? [])
        {
            behavior.Init(this);
        }
    }

    protected override void OnEnabled()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.DeactiveUseSkill, _OnPlaySkillAnimation);
        }

        if (_initialized)
        {
            InitAnimator();
        }
    }

    protected override void OnDisabled()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.DeactiveUseSkill, _OnPlaySkillAnimation);
        }
    }

    protected override void OnDestroyed()
    {
        if (InteractiveObjectManager.CheckInstance)
        {
            InteractiveObjectManager.Instance.ReleaseWanderingPoint(this);
            OnDisableInteraction();
        }
    }

    protected override void OnUpdate()
    {
        var delta = TimeManager.Instance.deltaTime;
        EaseBody(delta);
        StepAside(delta);
        StepSeat(delta);
        StepMove();
        StepWaiting();
        StepAction();
    }

    /// <summary>Whoever comes later finds something to do at once; those of the start are dealt out together.</summary>
    private protected void Join()
    {
        if (InteractiveObjectManager.Instance.IsInitialized && _interacted is null && _moveCommandStack.Count == 0 && _actionCommandQueue.Count == 0)
        {
            Resume(CurNavGroupId);
            if (_actionCommandQueue.Count == 0)
            {
                PlayWandering();
            }
        }
    }

    /// <summary>Back among the others, as large as in its template.</summary>
    private protected void GoHome()
    {
        if (Object.Parent != _home || Object.LocalScale != Vector3.One)
        {
            PluginUtil.AttachTransformSetWorldScaleInit(Object, _home.Alive() ? _home : null);
        }
    }
}
