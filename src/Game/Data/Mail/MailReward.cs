/// <summary>What lies in a mail's envelope. The numbers are the server's, not those of other rewards.</summary>
public enum MailReward
{
    Gold = 1,
    Heart = 2,
    Ruby = 3,
    Ticket = 4,
    Item = 5,
    Package = 6,
    Deco = 7,
}
