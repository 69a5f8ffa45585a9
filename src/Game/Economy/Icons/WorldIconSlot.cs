/// <summary>One icon over something in the world. It appears with its "Open" motions.</summary>
public partial class WorldIconSlot : WorldPositionFollow
{
    internal Image _icon = null!;

    private TweenPart[]? _openTween;

    public SceneObject? Target => _iconInfo?.Target;

    /// <summary>
    /// Null before Init and after Remove, and Target is null with it.
    /// </summary>
    protected WorldIcon.WorldIconInfo? _iconInfo { get; private set; }

    /// <summary>
    /// The info is stored first because _InitInfo may read it and _UpdatePosition takes Target from
    /// it. The object becomes active only after it has been placed, and the motions then restart,
    /// so a reused icon plays them again.
    /// </summary>
    public virtual void Init(WorldIcon.WorldIconInfo info)
    {
        _iconInfo = info;
        _InitInfo();
        _UpdatePosition();
        Object.Active = true;
        (_openTween ??= Object.FindTweens("Open")).Restart();
    }

    public override void Execute(float fElapsed)
    {
        // An icon without info still runs the base step. Only one whose info is set and whose
        // target is no longer alive goes to OnTargetGone, which by default calls Remove; that
        // clears the info, so the next Execute does not come here again.
        if (_iconInfo is null || Target.Alive())
        {
            base.Execute(fElapsed);
        }
        else
        {
            OnTargetGone();
        }
    }

    public virtual void OnClickIcon()
    {
        // CheckNetwork is asked for a GoldBox only; other icon types do nothing here.
        if (_iconInfo?.IconType == WorldIcon.E_IconType.GoldBox && UIManager.Instance.CheckNetwork())
        {
            OnReturnIconUI();
        }
    }

    public void OnReturnIconUI() => _iconInfo?.onReturnIconUI?.Invoke(this);

    /// <summary>Hides the icon; it can be shown again.</summary>
    public override void Remove()
    {
        RemoveTarget();
        _iconInfo = null;
        DefsFunc.SetObjectActive(Object, false);
    }

    protected virtual void _InitInfo() { }

    /// <summary>Whatever the icon stood over has left the world.</summary>
    protected virtual void OnTargetGone() => Remove();

    protected override void _UpdatePosition()
    {
        if (Target.Alive())
        {
            SetTargetPosition(Target.Position + _positionOffset);
            base._UpdatePosition();
        }
    }
}
