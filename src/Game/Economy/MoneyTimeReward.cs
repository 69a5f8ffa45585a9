/// <summary>Gold that gathers over time until the player takes it.</summary>
public abstract partial class MoneyTimeReward
{
    public virtual void OpenUI() { }

    public virtual void UpdateQuickButton() { }
}
