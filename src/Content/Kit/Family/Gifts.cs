using Tindra.Content.Icons;

namespace Tindra.Content;

/// <summary>A thing or money on a small piece of paper.</summary>
public sealed class GiftParts : Component
{
    /// <summary>The usual paper, and the blue one of ideas for the workshop. The game shows the one that fits.</summary>
    public required SceneObject Plain { get; init; }

    public required SceneObject Idea { get; init; }

    public required Image Picture { get; init; }

    public required Label Amount { get; init; }
}

/// <summary>For a tip that is heard, or for something that skips it. The game shows one of the two signs.</summary>
public sealed class TipParts : Component
{
    public required ButtonEX Button { get; init; }

    public required SceneObject Film { get; init; }

    public required SceneObject Skips { get; init; }

    public required Label SkipCount { get; init; }
}

/// <summary>Something for sale. It stands on a <see cref="Kit.Board"/>.</summary>
public sealed class GoodsParts : Component
{
    /// <summary>For a tip, and for money: as on all other buttons once the paper has them.</summary>
    public static readonly Color[] Tints = [Color.Hex("FFAA88"), Color.Hex("7A8DDF")];

    public required Image Picture { get; init; }

    public required Label Name { get; init; }

    public required ButtonEX Buy { get; init; }

    /// <summary>The button's paper; the game tints it with one of <see cref="Tints"/>.</summary>
    public required Image BuyPaper { get; init; }

    public required Image PriceIcon { get; init; }

    public required Label Price { get; init; }

    /// <summary>Below the price, where it is none but how many one has.</summary>
    public required Label PriceNote { get; init; }

    /// <summary>A tip pays for it.</summary>
    public required SceneObject Film { get; init; }

    public Image Badge => field ??= Put(Kit.Badge());

    /// <summary>Sold out, or owned already: pale, with these words in place of the price.</summary>
    public SceneObject Over(string words) =>
        Put(Kit.Element(new Image { Sprite = new PlainPaper(Theme.Paper.WithAlpha(0.5f), 22) }, Kit.Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 21) }, Kit.Text(words, Font.Title, 20, Theme.InkSoft).Filling(new Edges(8, 0)))
            .Sized(192, 62).Pinned(Align.LowerCenter, 0, 5)).Named("Over").Filling(new Edges(5)).Hidden()).Object;

    private T Put<T>(T part) where T : Component
    {
        Object.Add(part);
        return part;
    }
}

public static partial class Kit
{
    // Paper of buttons that the game tints; its light and shade stay.
    internal static readonly Color Undyed = Color.Hex("E6E6E6");

    public static GiftParts Gift(float size = 108)
    {
        var gift = new GiftParts
        {
            Plain = Sheet(Theme.PaperShade).Named("Plain").Object,
            Idea = Sheet(Theme.Blue.Lighter(0.6f)).Named("Idea").Hidden().Object,
            Picture = Icon((Sprite?)null, size * 0.6f).At(0, size * 0.08f),
            Amount = Number("", size * 0.2f).Sized(size - 10, 0).Pinned(Align.LowerCenter, 0, size * 0.04f),
        };
        return Element(gift, gift.Plain, gift.Idea, gift.Picture, gift.Amount).Named("Gift").Sized(size, size);

        Image Sheet(Color color) => Element(new Image { Sprite = new PlainPaper(color, size * 0.18f) }).Filling().Untouched();
    }

    /// <summary>Orange: it wants a moment of the player's time, never money.</summary>
    public static TipParts TipButton(Label text, Action click, float width = 0, float height = 80)
    {
        (text.Wraps, text.MinSize, text.Rect.FitsHeight, text.Rect.FitsWidth) = (true, 15, false, true);
        var film = Icon(Signs.Film, height < 60 ? 28 : 38);
        var (count, left) = (ButtonText("", height < 70 ? 19 : 22), ButtonText("local_common_left", height < 70 ? 13 : 15));
        // As wide as the word is in any language: long ones beside it would press it together.
        var skips = Column(0, Row(3, Icon(Signs.Skip, height < 70 ? 26 : 32), count.FitWidth()), left).Sized(height < 70 ? 54 : 62, 0).Hidden();
        var row = Row(8, film, skips, text).Filling(new Edges(14, 2, 14, 8));
        row.Object.Rect!.FitsHeight = false;
        var tip = new TipParts { Button = Face(new ButtonEX(click), Theme.Ad, width, height), Film = film.Object, Skips = skips.Object, SkipCount = count };
        return tip.Button.Add(row).Lettered(Theme.Ad).With(tip).Object.Get<TipParts>()!;
    }

    public static GoodsParts Goods(Action? buy = null)
    {
        var (icon, price, note, film) = (Icon((Sprite?)null, 32), ButtonText("", 23), ButtonText("", 14), Icon(Signs.Film, 32).Hidden());
        var words = Column(-5, price.FitWidth(), note.FitWidth().Hidden()).FitWidth();
        var button = Press(new ButtonEX(buy ?? (static () => { })), Undyed, 190, 58, Row(6, icon, film, words)).Dyed().Pinned(Align.LowerCenter, 0, 12);
        var paper = button.Object.Get<Image>()!;
        paper.Color = GoodsParts.Tints[1];
        var goods = new GoodsParts
        {
            Picture = Icon((Sprite?)null, 104).Pinned(Align.UpperCenter, 0, 12),
            Name = Text("", Font.Title, 21, Theme.Ink).Sized(198, 0).At(0, -23),
            Buy = button,
            BuyPaper = paper,
            PriceIcon = icon,
            Price = price,
            PriceNote = note,
            Film = film.Object,
        };
        return Element(goods, Element(new Image { Sprite = new CardPaper(Color.White, 22, 3) }).Named("Paper").Filling().Untouched(), goods.Picture, goods.Name, button).Named("Goods").Sized(218, 228);
    }

    /// <summary>A wooden shelf with up to three goods on it.</summary>
    public static LineGroup Board(LineGroup goods) =>
        Column(-5, goods, Element(new Image { Sprite = new PlankPaper() }).Sized(0, 20).Named("Plank").Untouched());

    private sealed record PlankPaper : Drawing
    {
        private static readonly Color Wood = Color.Hex("C99C6E");

        public override float Margin => 14;

        public override void Paint(Pen pen, float width, float height)
        {
            pen.Shadow(0, 0, width, height, 6, 5, 6);
            pen.Fill(0, 0, width, height, 6, Wood.Darker(0.22f));
            pen.Fill(0, 0, width, height * 0.6f, 6, Wood);
            pen.Fill(8, 2.5f, width - 8, 5, 1, Color.White.WithAlpha(0.3f));
        }
    }
}
