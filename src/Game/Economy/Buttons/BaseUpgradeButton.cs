/// <summary>A button with a price.</summary>
public abstract partial class BaseUpgradeButton : Component
{
    public virtual bool Interactive { get; set; }

    public event Action? onUpdate;

    public void Init(E_MoneyType moneyType, Action onUpgrade)
    {
        Interactive = true;
        onUpdate += onUpgrade;
    }

    protected virtual void _OnUpgrade() => onUpdate?.Invoke();
}
