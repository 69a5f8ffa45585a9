/// <summary>A reward that grows with time until the player takes it.</summary>
public abstract partial class MoneyTimeReward
{
    public enum E_RewardState
    {
        None = 0,
        CoolTime = 1,
        RewardAble = 2,
        Complete = 3,
    }

    public enum E_RewardType
    {
        None = -1,
        Offline = 0,
        GiftGold = 1,
        GiftHeart = 2,
        TimeGold = 3,
    }

    // Icons that fly to the counter.
    protected const int Icons = 5;

    /// <summary>Told after every look at the state, also when it is the old one.</summary>
    public event Action<E_RewardState>? onChangeState;

    public virtual E_RewardType RewardType => E_RewardType.None;

    public E_RewardState RewardState { get; protected set; }

    /// <summary>When play begins.</summary>
    public abstract void Init();

    public virtual void Remove() { }

    public abstract void Execute(float fElapsed);

    /// <summary>Offers the reward in its popup.</summary>
    public abstract void OpenUI();

    /// <summary>Shows the shortcut at the side, or takes it away.</summary>
    public abstract void UpdateQuickButton();

    public void ChangeRewardState(E_RewardState eState)
    {
        if (eState != RewardState)
        {
            UpdateChangeState(RewardState, eState);
            RewardState = eState;
            UpdateQuickButton();
        }

        onChangeState?.Invoke(RewardState);
    }

    protected static void SaveLocalData() => LocalUserInfo.Instance.SaveLocalData(false, 0);

    /// <summary>Before the state changes.</summary>
    protected virtual void UpdateChangeState(E_RewardState preState, E_RewardState curState) { }
}
