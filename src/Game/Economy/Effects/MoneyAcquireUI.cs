/*
 * Turns two kinds of message into short effects over the world. Each message takes a slot from the
 * pool for its kind and starts it with a callback that returns it to that same pool. The layer is
 * registered as a game routine, and its Execute passes the elapsed time on to both pools.
 */
using Message;

/// <summary>The layer over the world on which gains rise and areas celebrate a new level.</summary>
public class MoneyAcquireUI : Component, IGameRoutineUpdate
{
    internal SceneObject _container = null!;
    internal UIObjectPool _objectPool = null!;
    internal UIObjectPool _levelUpObjectPool = null!;
    /// <summary>
    /// Kept once, so that a gain does not create a new delegate each time. It is set before the
    /// gain message is listened to.
    /// </summary>
    private Action<IPoolObject> _onReturnSlot = null!;

    public void Execute(float fElapsed)
    {
        _objectPool.Execute(fElapsed);
        _levelUpObjectPool.Execute(fElapsed);
    }

    protected override void OnStarted()
    {
        _onReturnSlot = _objectPool.ReturnObject;
        GamePlayManager.Instance.AddRegistRoutine(this);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MoneyAcquireEffect, _OnMoneyAcquireEffect);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.TravelAreaLevelUpEffectToWorld, _OnLevelUpEffect);
    }

    protected override void OnDestroyed()
    {
        // Each manager is asked for separately, since either may already be gone at teardown.
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.MoneyAcquireEffect, _OnMoneyAcquireEffect);
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.TravelAreaLevelUpEffectToWorld, _OnLevelUpEffect);
        }
    }

    private void _OnMoneyAcquireEffect(IMessage message) => _objectPool.GetObject<MoneyAcquireSlot>(_container).Init((MoneyAcquireEffect)message, _onReturnSlot);

    private void _OnLevelUpEffect(IMessage message) =>
        _levelUpObjectPool.GetObject<TravelLevelUpEffectSlot>(_container).PlayEffect(((TravelAreaLevelUpEffectToWorld)message).Position, _levelUpObjectPool.ReturnObject);
}
