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
            Translations = new Dictionary<string, string>
            {
                ["ko"] = "등불에게. 기차에서 불빛을 봤어요. 그래서 내렸어요. 봉투에 빨간 것이 들어 있어요. 오는 내내 달그락거렸어요.",
                ["jp"] = "ランプさまへ。汽車から明かりが見えました。それで、おりました。ふうとうに赤いものが入っています。ここまでずっと、カタカタ鳴っていました。",
                ["zh_hans"] = "亲爱的灯：我们在火车上看见了你，就下车了。信封里有个红红的东西。它响了一路。",
                ["zh_hant"] = "親愛的燈：我們在火車上看見你，就下車了。信封裡有個紅紅的東西。它一路響個不停。",
                ["th"] = "ถึงตะเกียง เราเห็นเธอจากบนรถไฟ ก็เลยลงมา ในซองมีอะไรแดง ๆ มันส่งเสียงกุกกักมาตลอดทาง",
                ["vi"] = "Đèn thân mến. Chúng mình thấy bạn từ trên tàu. Thế là chúng mình xuống. Trong phong bì có thứ gì đo đỏ. Nó kêu lạch cạch suốt dọc đường.",
                ["id"] = "Lampu yang baik. Kami melihatmu dari kereta. Lalu kami turun. Ada sesuatu yang merah di amplop ini. Sepanjang jalan ia bergemerincing.",
                ["fr"] = "Chère Lampe, nous t’avons vue du train. Alors nous voilà. Il y a quelque chose de rouge dans l’enveloppe. Ça a cliqueté tout le trajet.",
                ["de"] = "Liebe Lampe, wir haben dich vom Zug aus gesehen. Da sind wir ausgestiegen. Im Umschlag ist etwas Rotes. Es hat den ganzen Weg geklappert.",
                ["es"] = "Querida Lámpara: Te vimos desde el tren. Y nos bajamos. En el sobre hay algo rojo. Hizo ruido todo el camino.",
                ["ru"] = "Здравствуй, Лампа! Мы увидели тебя из поезда и сошли. В конверте что-то красное. Оно гремело всю дорогу.",
                ["pt"] = "Querida Lamparina, vimos você do trem. Aí a gente desceu. Tem uma coisa vermelha no envelope. Ela chacoalhou o caminho todo.",
            },
        },
    ];

    /// <summary>By the end of the field in which the reply has them: "text_jp".</summary>
    public IReadOnlyDictionary<string, string> Translations { get; init; } = new Dictionary<string, string>();

    /// <summary>Days that it waits in the mailbox.</summary>
    public int Days { get; init; } = 30;

    /// <summary>It is given from this day on (UTC).</summary>
    public DateTime From { get; init; } = DateTime.MinValue;

    /// <summary>Players who come later do not get it any more.</summary>
    public DateTime Until { get; init; } = DateTime.MaxValue;

    /// <summary>What the subscription brings every day.</summary>
    internal static MailForAll Daily { get; } = new(0, "Post. One for you. This one hums.", MailReward.Item, 5, 30008)
    {
        Translations = new Dictionary<string, string>
        {
            ["ko"] = "우편이에요. 한 통 왔어요. 이번 편지는 콧노래를 불러요.",
            ["jp"] = "ゆうびんです。あなたに一通。今日のは、鼻歌を歌っています。",
            ["zh_hans"] = "来信了。有一封是你的。这封会哼歌。",
            ["zh_hant"] = "有信。一封是你的。這封會哼歌。",
            ["th"] = "ไปรษณีย์มาแล้ว ของเธอหนึ่งซอง ซองนี้ฮัมเพลงได้",
            ["vi"] = "Thư đây. Một lá cho bạn. Lá này biết ngân nga.",
            ["id"] = "Pos. Satu untukmu. Yang ini bersenandung.",
            ["fr"] = "Courrier. Une lettre pour toi. Celle-ci fredonne.",
            ["de"] = "Post. Einmal für dich. Dieser hier summt.",
            ["es"] = "Correo. Una para ti. Esta tararea.",
            ["ru"] = "Почта. Тебе одно письмо. Оно жужжит.",
            ["pt"] = "Correio. Uma para você. Esta cantarola.",
        },
        Days = 7,
    };
}
