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
/// <param name="Text">English, also for languages without a text of their own.</param>
/// <param name="Item">Which item, package or decoration.</param>
public sealed record MailForAll(int Id, string Text, MailReward Reward, int Amount, int Item = 0)
{
    public static IReadOnlyList<MailForAll> Usual { get; } =
    [
        new(1, "Dear Lamp. We saw you from the train. We got off. There is something red in this envelope. It rattled the whole way.", MailReward.Ruby, 30)
        {
            Korean = "등불에게. 기차에서 불빛을 봤어요. 그래서 내렸어요. 봉투에 빨간 것이 들어 있어요. 오는 내내 달그락거렸어요.",
            Japanese = "ランプさんへ。汽車から明かりが見えました。それで、おりました。ふうとうに赤いものが入っています。ここまでずっと、カタカタ鳴っていました。",
            Simplified = "亲爱的灯：我们在火车上看见了你，就下车了。信封里有个红红的东西。它响了一路。",
            Traditional = "親愛的燈：我們在火車上看見你，就下車了。信封裡有個紅紅的東西。它一路響個不停。",
        },
    ];

    public string? Korean { get; init; }

    public string? Japanese { get; init; }

    public string? Simplified { get; init; }

    public string? Traditional { get; init; }

    /// <summary>Days that it waits in the mailbox.</summary>
    public int Days { get; init; } = 30;

    /// <summary>It is given from this day on (UTC).</summary>
    public DateTime From { get; init; } = DateTime.MinValue;

    /// <summary>Players who come later do not get it any more.</summary>
    public DateTime Until { get; init; } = DateTime.MaxValue;

    /// <summary>What the subscription brings every day.</summary>
    internal static MailForAll Daily { get; } = new(0, "Post. One for you. This one hums.", MailReward.Item, 5, 30008)
    {
        Korean = "우편이에요. 한 통 왔어요. 이번 편지는 콧노래를 불러요.",
        Japanese = "ゆうびんです。あなたに一通。今日のは、鼻歌を歌っています。",
        Simplified = "来信了。有一封是你的。这封会哼歌。",
        Traditional = "有信。一封是你的。這封會哼歌。",
        Days = 7,
    };
}
