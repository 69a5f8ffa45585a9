/// <summary>One firework. It goes back when its last motion has ended.</summary>
public class MenuArealLevelUpEffectSlot : Component, IPoolObject
{
    private TweenPart[]? _anims;
    private Action<IPoolObject>? _onReturnObject;
    private bool _bPlay;

    public void PlayEffect(Action<IPoolObject> onReturnObject)
    {
        // The motions are gathered at the first play and reused whenever the pool hands this slot
        // out again.
        _anims ??= [.. Object.AllBelow<TweenPart>()];
        _anims.Restart();
        (_bPlay, _onReturnObject) = (true, onReturnObject);
    }

    public virtual void Execute(float fElapsed)
    {
        if (_bPlay && !_anims!.IsPlaying())
        {
            // Lowered before the callback, so one play is handed back once, even though Execute
            // keeps being called.
            _bPlay = false;
            _onReturnObject?.Invoke(this);
        }
    }

    public virtual void Remove() => Object.DestroyNow();

    public virtual void ReturnObject(SceneObject parent)
    {
        Object.SetParent(parent);
        // Switched off until PlayEffect's caller takes it from the pool again.
        Object.Active = false;
    }
}
