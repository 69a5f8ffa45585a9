/// <summary>The layer on which gained currencies fly to their counters.</summary>
public partial class MoneyAcquireIconEffectUI : Component
{
    public void Init() { }
}
