namespace Tindra.Content;

public static partial class Kit
{
    /// <summary>A smaller piece of paper on a page or on the world. Its children stand in a column; without a height it is as high as they are.</summary>
    public static Image Card(float width = 0, float height = 0, Color? color = null, params ReadOnlySpan<SceneObject?> children) =>
        Paper(new CardPaper(color ?? Color.White, Lift: 3), width, height, 16, children).Named("Card");

    /// <summary>A big sheet with a stitched line inside, for everything that speaks to the player.</summary>
    public static Image StitchedCard(float width, params ReadOnlySpan<SceneObject?> children) =>
        Paper(new PanelPaper(38, Stitched: true), width, 0, 34, children).Named("Card");

    /// <summary>Any paper with a column of things on it.</summary>
    public static Image Paper(Drawing paper, float width, float height, Edges padding, params ReadOnlySpan<SceneObject?> children)
    {
        var image = Element(new Image { Sprite = paper }, children).Sized(width, height);
        image.With(new LineGroup(vertical: true) { Padding = padding, Spacing = new Vector2(12), Align = Align.MiddleCenter });
        image.Rect.FitsHeight = height <= 0;
        return image;
    }

    /// <summary>
    /// A popup: a stitched card in the middle of the screen whose round picture sits half above the edge. The card is the "body" that show and hide motions move.
    /// </summary>
    public static Image Popup(Image? face, params ReadOnlySpan<SceneObject?> children)
    {
        var body = StitchedCard(600, children).Named("Body");
        if (face is not null)
        {
            body.Object.Get<LineGroup>()!.Padding = new Edges(34, 74, 34, 34);
            var disc = Element(new Image { Sprite = new CardPaper(Theme.Paper, 56, 5) }, face.Sized(78, 78)).Sized(112, 112).Named("Face").Apart();
            disc.Rect.Anchor(new Vector2(0.5f, 1), new Vector2(0.5f, 1));
            body.Add(disc);
        }

        return body;
    }

    /// <summary>A page in the column at the right edge, with the world beside it; in a narrow window above it. Its foot stays free for the way back.</summary>
    /// <param name="top">Units that stay free above the page in a narrow window.</param>
    public static Image Page(float top, params ReadOnlySpan<SceneObject?> children)
    {
        var page = Element(new Image { Sprite = new PanelPaper(40) }, children).Named("Body").AsPage(top, below: -BelowScreen);
        page.With(new LineGroup(vertical: true) { Padding = new Edges(PageSide, 26, PageSide, BelowScreen + FootHeight), Spacing = new Vector2(12), Align = Align.UpperCenter });
        return page.Add(Handle().Apart());
    }

    /// <summary>By this a page would be pulled up.</summary>
    public static Image Handle() => Plain(Theme.PaperEdge, 68, 7, 3.5f).Pinned(Align.UpperCenter, 0, 13);

    /// <summary>What a page is about, and on the right what else there is to say or do.</summary>
    public static LineGroup PageHead(Sprite icon, string title, Component? more = null)
    {
        var head = Row(14, Icon(icon, 52), Title(title).FitWidth(), more ?? Space(0, 1)).Sized(0, 58).Named("Head");
        head.Padding = new Edges(12, 0);
        return head;
    }

    /// <summary>A plain shape of one color: spots, grooves, lines.</summary>
    public static Image Plain(Color color, float width, float height, float radius = 100) => Element(new Image { Sprite = new PlainPaper(color, radius) }).Sized(width, height).Named("Plain").Untouched();

    /// <summary>Color along the upper or lower edge of the parent that fades towards its middle.</summary>
    public static Image EdgeShade(Color color, bool above, float height)
    {
        var shade = Element(new Image { Sprite = new EdgePaper(color, above) }).Named("Shade").Untouched();
        var edge = above ? 1 : 0;
        shade.Rect.Anchor(new Vector2(0, edge), new Vector2(1, edge));
        shade.Rect.Pivot = new Vector2(0.5f, edge);
        shade.Rect.SizeDelta = new Vector2(0, height);
        return shade;
    }

    /// <summary>A small dark label that is readable over any part of the world.</summary>
    public static Image Tag(Label text)
    {
        (text.Color, text.Size, text.Font) = (Color.White, 15.5f, Font.Label);
        var tag = Element(new Image { Sprite = new PlainPaper(Theme.Ink.WithAlpha(0.8f), 11) }, text.FitWidth()).Sized(0, 22).Named("Tag").Untouched().FitWidth();
        return tag.With(new LineGroup(vertical: false) { Padding = new Edges(9, 0), Align = Align.MiddleCenter });
    }

    private sealed record EdgePaper(Color Color, bool Above) : Drawing
    {
        public override void Paint(Pen pen, float width, float height)
        {
            var clear = Color.WithAlpha(0);
            pen.Glide(0, 0, width, height, 0, Above ? Color : clear, Above ? clear : Color);
        }
    }
}
