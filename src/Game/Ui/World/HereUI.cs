/// <summary>A hand at something in the world that a quest has led to. It goes with that, or after a while.</summary>
public class HereUI : WorldPositionFollow, IGameRoutineLateUpdate
{
    // Seconds.
    private const float Stays = 12;

    private SceneObject? _target;
    private float _left;

    /// <summary>
    /// A second call while the hand is shown moves it to the new target and starts the 12 seconds
    /// again.
    /// </summary>
    public void Show(SceneObject target)
    {
        (_target, _left, Object.Active) = (target, Stays, true);
        // Places it now, so that it isn't seen at its old place until the next Execute.
        _UpdatePosition();
        PlayPositionFollow();
    }

    public override void Execute(float fElapsed)
    {
        _left -= fElapsed;
        if (_left > 0 && _target is { IsLive: true })
        {
            base.Execute(fElapsed);
        }
        else
        {
            _target = null;
            // This also ends the calls of Execute, because OnDisabled takes the hand off the
            // manager's list.
            Object.Active = false;
        }
    }

    protected override void _UpdatePosition()
    {
        // Without a living target the base is not called either, and the hand stays where it was.
        if (_target.Alive())
        {
            SetTargetPosition(_target.Position + _positionOffset);
            base._UpdatePosition();
        }
    }

    protected override void OnEnabled() => GamePlayManager.Instance.AddRegistRoutine(this);

    protected override void OnDisabled()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }
    }
}
