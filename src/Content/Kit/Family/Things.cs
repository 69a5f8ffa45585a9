using Tindra.Content.Icons;

namespace Tindra.Content;

/// <summary>A thing in a list. The game fills and refreshes its parts; what nobody asks for is not there.</summary>
public sealed class ThingParts : Component
{
    /// <summary>Tint of the picture of a thing that one does not have.</summary>
    public static readonly Color Pale = Color.White.WithAlpha(0.4f);

    internal LineGroup Words = null!;

    public required ButtonEX Button { get; init; }

    /// <summary>The paper of what one has.</summary>
    public required SceneObject Owned { get; init; }

    /// <summary>The flat paper of what one does not have yet.</summary>
    public required SceneObject Missing { get; init; }

    public required Image Picture { get; init; }

    public Label Name
    {
        get
        {
            if (field is null)
            {
                field = Word(Theme.Ink);
                Missing.Attach(new Pales(field));
            }

            return field;
        }
    }

    /// <summary>In place of name and count, on two lines.</summary>
    public Label LongName
    {
        get
        {
            if (field is null)
            {
                field = Put(Kit.Text("", Font.Title, 17, Theme.Ink).Sized(Kit.ThingWidth - 14, 44).At(0, -47));
                (field.Wraps, field.MinSize, field.Rect.FitsHeight) = (true, 13, false);
            }

            return field;
        }
    }

    /// <summary>How many: 7, or 1/2.</summary>
    public Label Count => field ??= Word(Theme.Income);

    /// <summary>What it is worth as a gift. The heart goes with its text.</summary>
    public Label Worth
    {
        get
        {
            if (field is null)
            {
                field = Kit.Text("", Font.Label, 16, Theme.InkSoft, Align.MiddleLeft).Sized(60, 20).Pinned(Align.UpperLeft, 32, 8);
                Put(field).Object.Add(Kit.Icon(Menus.Heart, 20).Pinned(Align.MiddleLeft, -22));
            }

            return field;
        }
    }

    /// <summary>Whose it is: a face, or the mark of a kind.</summary>
    public Image Person => field ??= Put(Kit.Icon((Sprite?)null, 36).Pinned(Align.UpperLeft, 6, 6));

    /// <summary>A small way to get it.</summary>
    public Image Way => field ??= Put(Kit.Icon(Things.Hammer, 30).Pinned(Align.UpperRight, 7, 7));

    /// <summary>It is worn, or taken.</summary>
    public Image Tick => field ??= Put(Kit.Icon(Signs.Check, 32).Pinned(Align.UpperRight, 6, 6));

    public Image New => field ??= Put(Kit.NewMark());

    /// <summary>The rim of the chosen one. The game lets it grow and shrink.</summary>
    public Image Chosen
    {
        get
        {
            if (field is null)
            {
                field = Put(Kit.Element(new Image { Sprite = new LinePaper(Theme.Buy, 25, 5, Stitched: false) }).Named("Chosen").Filling(new Edges(-3)).Untouched().Hidden());
                field.Object.SiblingIndex = 2;
            }

            return field;
        }
    }

    /// <summary>One small button in place of the name.</summary>
    public ButtonEX Does(string text, Action click, Color? color = null) =>
        Put(Kit.PlainButton(Kit.ButtonText(text, 19), click, color, 112, 46).Pinned(Align.LowerCenter, 0, 5));

    private Label Word(Color color)
    {
        var word = Kit.Text("", Font.Title, 19, color).FitWidth();
        Words.Object.Add(word);
        return word;
    }

    private T Put<T>(T part) where T : Component
    {
        Object.Add(part);
        return part;
    }

    /// <summary>The name is as pale as the paper that lies below it.</summary>
    private sealed class Pales(Label name) : Component
    {
        protected override void OnEnabled() => name.Color = Theme.InkSoft;

        protected override void OnDisabled() => name.Color = Theme.Ink;
    }
}

public static partial class Kit
{
    public const float ThingWidth = 122;
    public const float ThingHeight = 146;

    /// <summary>Five of these stand side by side on a page: <c>slot._icon = tile.Picture; ... tile.With(slot)</c>.</summary>
    public static ThingParts ThingTile(Action? click = null)
    {
        var tile = new ThingParts
        {
            Button = new ButtonEX(click ?? (static () => { })),
            Owned = Element(new Image { Sprite = new CardPaper(Color.White, 22, 3) }).Named("Owned").Filling().Untouched().Object,
            Missing = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade.Darker(0.02f), 22) }).Named("Missing").Filling().Untouched().Hidden().Object,
            Picture = Icon((Sprite?)null, 84).At(0, 16),
            Words = Row(5).Sized(ThingWidth - 12, 26).At(0, -52),
        };
        Element(new TouchArea(), tile.Owned, tile.Missing, tile.Picture, tile.Words).Named("Thing").Sized(ThingWidth, ThingHeight).With(tile, tile.Button, new UIButtonScale());
        tile.Button.Sounds();
        return tile;
    }

    /// <summary>Somebody's head, round: 38 on a tile, 214 on their own page.</summary>
    /// <param name="picture">The game changes its sprite.</param>
    public static Image Face(Image picture, float size)
    {
        var rim = size > 60 ? 5 : 3;
        (picture.KeepsShape, picture.Radius) = (false, size / 2 - rim);
        return Element(new Image { Sprite = new CardPaper(Theme.Paper, size / 2, size > 60 ? 4 : 2) }, picture.Filling(new Edges(rim)).Untouched()).Sized(size, size).Named("Face").Untouched();
    }

    /// <summary>Nothing here yet, and one sentence about it; in the middle of the page.</summary>
    public static LineGroup EmptyList(Sprite icon, string sentence) => Column(14, Icon(icon, 110), Body(sentence)).Apart().Sized(460, 0).Named("Empty");

    /// <summary>A line with a few words in it, between two parts of a list.</summary>
    public static LineGroup Between(Label text) =>
        Row(14, Element(new Group(), Divider().Filling()).Sized(0, 3), text.FitWidth(), Element(new Group(), Divider().Filling()).Sized(0, 3)).Sized(0, 30).Named("Between");
}
