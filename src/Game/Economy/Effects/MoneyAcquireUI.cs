using Brambleworks;
using Message;

/// <summary>The layer over the world on which gains rise and areas celebrate a new level.</summary>
public class MoneyAcquireUI : Component, IGameRoutineUpdate
{
    internal SceneObject _container = null!;
    internal UIObjectPool _objectPool = null!;
    internal UIObjectPool _levelUpObjectPool = null!;

    public void Execute(float fElapsed)
    {
        _objectPool.Execute(fElapsed);
        _levelUpObjectPool.Execute(fElapsed);
    }

    protected override void OnStarted()
    {
        GamePlayManager.Instance.AddRegistRoutine(this);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MoneyAcquireEffect, _OnMoneyAcquireEffect);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.TravelAreaLevelUpEffectToWorld, _OnLevelUpEffect);
    }

    protected override void OnDestroyed()
    {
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

    private void _OnMoneyAcquireEffect(IMessage message) => Take<MoneyAcquireSlot>(_objectPool).Init((MoneyAcquireEffect)message, _objectPool.ReturnObject);

    private void _OnLevelUpEffect(IMessage message) =>
        Take<TravelLevelUpEffectSlot>(_levelUpObjectPool).PlayEffect(((TravelAreaLevelUpEffectToWorld)message).Position, _levelUpObjectPool.ReturnObject);

    private T Take<T>(UIObjectPool pool) where T : Component
    {
        var slot = pool.GetObject<T>();
        slot.Object.SetParent(_container);
        slot.Object.Active = true;
        return slot;
    }
}
