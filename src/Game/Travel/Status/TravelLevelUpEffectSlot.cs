/// <summary>The cheer over an area that gained a level.</summary>
public class TravelLevelUpEffectSlot : WorldPositionFollow
{
    private TweenPart[]? _anims;
    private Action<IPoolObject>? _onReturnObject;

    /// <param name="position">In the world.</param>
    /// <param name="onReturnObject">Called once, when it has ended.</param>
    public void PlayEffect(Vector3 position, Action<IPoolObject> onReturnObject)
    {
        _onReturnObject = onReturnObject;
        (_anims ??= [.. Object.AllBelow<TweenPart>()]).Restart();
        SetTargetPosition(position);
        base.Execute(0);
    }

    public override void Execute(float fElapsed)
    {
        base.Execute(fElapsed);
        if (!_anims!.IsPlaying())
        {
            _onReturnObject?.Invoke(this);
        }
    }
}
