/// <summary>Hours: what comes in by itself in that time, at once.</summary>
public abstract class Shop_Ticket : Shop_Item
{
    public abstract E_MoneyType Money { get; }

    /// <summary>What it brings now.</summary>
    public BigInteger Worth() => PerSecond * (BigInteger)ItemScale;

    /// <summary>
    /// Income of one second; Worth multiplies it by ItemScale cut to whole seconds, so 50 a second
    /// and 7200 seconds give 360000.
    /// </summary>
    protected abstract BigInteger PerSecond { get; }

    public override void BuyComplete()
    {
        // Worked out once, so that Add and the flying icons use the same amount even if the rate
        // changes in between.
        var worth = Worth();
        // Takes a ticket from the bag, or else ruby or a ready tip; on false nothing has been
        // spent and nothing is added.
        if (!UseItem())
        {
            return;
        }

        Add(worth);
        FlyFromShelf(Money, worth);
        QuestController.Instance.UpdateQuest(E_QuestTermType.UseTimeTicket, 0);
        Bought();
        Upload();
        Notify();
    }

    protected abstract void Add(BigInteger amount);
}

public sealed class Shop_GoldTicket : Shop_Ticket
{
    protected override string PaidFor => "GoldTicket";

    public override E_MoneyType Money => E_MoneyType.Gold;

    protected override BigInteger PerSecond => MoneyDataController.Instance.GetGoldPerSecond();

    protected override void Add(BigInteger amount) => MoneyDataController.Instance.AddGold(amount, false);
}

public sealed class Shop_HeartTicket : Shop_Ticket
{
    protected override string PaidFor => "HeartTicket";

    public override E_MoneyType Money => E_MoneyType.Heart;

    /// <summary>
    /// Counts as hearts per second, since Worth multiplies it by seconds.
    /// </summary>
    protected override BigInteger PerSecond => MoneyDataController.Instance.GetBaseHeartProduct();

    protected override void Add(BigInteger amount) => MoneyDataController.Instance.AddHeart(amount, false);
}
