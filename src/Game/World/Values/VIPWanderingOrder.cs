/// <summary>How a special guest chooses where its round goes on.</summary>
public enum VIPWanderingOrder
{
    Order,
    RandomNoRepeat,
    AllRandom,
}
