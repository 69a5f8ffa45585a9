using Message;

/// <summary>
/// The layer on which what was gained flies to its counter. The wallet has the whole amount at once; each icon that lands moves the counter by its share,
/// so a gain can be spent when it has arrived. Nothing at all is a gain that nobody sees.
/// </summary>
public partial class MoneyAcquireIconEffectUI : Component, IGameRoutineLateUpdate
{
    /// <summary>A point in the middle of the screen. Everything flies in its units.</summary>
    internal SceneObject _graphicsContainer = null!;
    internal UIObjectPool _objectPool = null!;
    internal UIObjectPool _objectTextPool = null!;

    /// <summary>The counters.</summary>
    internal SceneObject _goldTrans = null!, _heartTrans = null!, _rubyTrans = null!, _ticketTrans = null!;

    public void Init()
    {
        GamePlayManager.Instance.AddRegistRoutine(this);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MoneyAcquireIconEffect, _OnMoneyAcquireIconEffect);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MoneyAcquireTextEffect, _OnMoneyAcquireTextEffect);
    }

    public void Execute(float fElapsed)
    {
        _objectPool.Execute(fElapsed);
        _objectTextPool.Execute(fElapsed);
    }

    protected override void OnDestroyed()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.MoneyAcquireIconEffect, _OnMoneyAcquireIconEffect);
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.MoneyAcquireTextEffect, _OnMoneyAcquireTextEffect);
        }
    }

    private void _OnMoneyAcquireIconEffect(IMessage message)
    {
        var gain = (MoneyAcquireIconEffect)message;
        if (gain.value <= 0)
        {
            return;
        }

        // What has no counter flies to the middle of the screen and is worth nothing there.
        var counter = Counter(gain.moneyType);
        if (gain.isUpdateMoney && counter is not null)
        {
            DefsFunc.GetRewardAcquire(DefsFunc.CreateRewardInfo(Reward(gain.moneyType), gain.value, 0), bAfterEffectAcquire: true);
        }

        var start = gain.isNotConvertStartPosition ? gain.vStartPosition : _graphicsContainer.ToLocal(gain.vStartPosition);
        var end = counter is null ? default : _graphicsContainer.ToLocal(counter.Position);
        var icons = (int)BigInteger.Min(Math.Max(1, gain.effectCount), gain.value);
        var share = gain.value / icons;
        for (var i = 0; i < icons; i++)
        {
            var value = i < icons - 1 ? share : gain.value - share * (icons - 1);
            _objectPool.GetObject<MoneyAcquireIconSlot>(_graphicsContainer).Init(gain.moneyType, value, Flat(start), Flat(end), i, counter, _objectPool.ReturnObject);
        }

        if (!gain.isEmptyText)
        {
            ShowText(gain.moneyType, gain.value, start);
        }
    }

    /// <summary>The amount alone.</summary>
    private void _OnMoneyAcquireTextEffect(IMessage message)
    {
        var gain = (MoneyAcquireTextEffect)message;
        ShowText(gain.moneyType, gain.value, gain.vStartPosition);
    }

    private void ShowText(E_MoneyType money, BigInteger value, Vector3 place) =>
        _objectTextPool.GetObject<MoneyAcquireTextSlot>(_graphicsContainer).Init(money, value, Flat(place), _objectTextPool.ReturnObject);

    private static Vector2 Flat(Vector3 place) => new(place.X, place.Y);

    private static E_RewardType Reward(E_MoneyType money) => money switch
    {
        E_MoneyType.Gold => E_RewardType.Gold,
        E_MoneyType.Heart => E_RewardType.Heart,
        E_MoneyType.Ruby => E_RewardType.Ruby,
        _ => E_RewardType.Ticket,
    };

    private SceneObject? Counter(E_MoneyType money) => money switch
    {
        E_MoneyType.Gold => _goldTrans,
        E_MoneyType.Heart => _heartTrans,
        E_MoneyType.Ruby => _rubyTrans,
        E_MoneyType.Ticket => _ticketTrans,
        _ => null,
    };
}
