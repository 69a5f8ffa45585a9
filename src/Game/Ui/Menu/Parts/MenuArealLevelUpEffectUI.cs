/*
 * Plays a firework at the position that each area level-up message carries. While enabled it is
 * registered as a game routine, and its Execute drives the pool. Each slot taken from the pool
 * gets the pool's own ReturnObject as callback, so it goes back by itself when its motions end.
 */
using Message;

/// <summary>A little firework over every button that raised a level.</summary>
public class MenuArealLevelUpEffectUI : Component, IGameRoutineLateUpdate
{
    internal SceneObject _container = null!;
    internal UIObjectPool _objectPool = null!;

    public void Execute(float fElapsed) => _objectPool.Execute(fElapsed);

    protected override void OnEnabled()
    {
        GamePlayManager.Instance.AddRegistRoutine(this);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.TravelAreaLevelUpEffect, _OnLevelUp);
    }

    protected override void OnDisabled()
    {
        // Either manager may be gone before this component, so each is checked by itself.
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.TravelAreaLevelUpEffect, _OnLevelUp);
        }
    }

    private void _OnLevelUp(IMessage message)
    {
        var place = ((TravelAreaLevelUpEffect)message).Position;
        var firework = _objectPool.GetObject<MenuArealLevelUpEffectSlot>(_container);
        // Only x and y come from the message; z is set to 0.
        firework.Object.Position = place with { Z = 0 };
        firework.PlayEffect(_objectPool.ReturnObject);
    }
}
