namespace Tindra.Server;

/// <summary>What can lie in an envelope.</summary>
public enum MailReward
{
    Gold = 1,
    Hearts = 2,
    Ruby = 3,
    Tickets = 4,
    Item = 5,
    Package = 6,
    Decoration = 7,
}

/// <summary>A mail that every player gets once.</summary>
/// <param name="Id">Above 0, and never used twice: it tells who has the mail already.</param>
/// <param name="Text">English; the other languages read it too until somebody translates it.</param>
/// <param name="Item">Which item, package or decoration.</param>
public sealed record MailForAll(int Id, string Text, MailReward Reward, int Amount, int Item = 0)
{
    public static IReadOnlyList<MailForAll> Usual { get; } =
    [
        new(1, "Dear Lamp. We saw you from the train. We got off. There is something red in this envelope. It rattled the whole way.", MailReward.Ruby, 30),
    ];

    /// <summary>Days that it waits in the mailbox.</summary>
    public int Days { get; init; } = 30;

    /// <summary>It is given from this day on (UTC).</summary>
    public DateTime From { get; init; } = DateTime.MinValue;

    /// <summary>Players who come later do not get it any more.</summary>
    public DateTime Until { get; init; } = DateTime.MaxValue;

    /// <summary>What the subscription brings every day.</summary>
    internal static MailForAll Daily { get; } = new(0, "Post. One for you. This one hums.", MailReward.Item, 5, 30008) { Days = 7 };
}
