namespace Tindra.Content;

/// <summary>Larger parts: list rows, tabs, event buttons, ribbons.</summary>
public static partial class Kit
{
    /// <summary>One thing of a list: its photo, what is said about it, and what can be done.</summary>
    public static Image ListRow(Component photo, LineGroup middle, Component? action, Color? color = null)
    {
        var row = Element(new Image { Sprite = new CardPaper(color ?? Color.White, Lift: 3) }, photo, middle, action).Sized(0, 158).Named("Row");
        return row.With(new LineGroup(vertical: false) { Padding = new Edges(12, 10, 14, 12), Spacing = new Vector2(18), Align = Align.MiddleLeft });
    }

    /// <summary>Something that is going on now: a round icon on paper with a short dark text below.</summary>
    public static ButtonEX EventButton(Image icon, Label text, Action click)
    {
        var button = new ButtonEX(click);
        var disc = Element(new Image { Sprite = new CardPaper(Theme.Paper, 37, 5) }, icon.Sized(46, 46)).Sized(74, 74).Named("Event").With(button, new UIButtonScale());
        disc.Add(Tag(text).Pinned(Align.LowerCenter, 0, -15));
        return button.Sounds();
    }

    /// <summary>The bar at the lower edge of the screen.</summary>
    public static Image TabBar(params ReadOnlySpan<SceneObject?> tabs)
    {
        var bar = Element(new Image { Sprite = new PanelPaper(36) }, Row(0, tabs).Sized(0, 132).Filling(new Edges(9, 0, 9, 50))).Named("TabBar");
        var rect = bar.Rect;
        rect.Anchor(default, new Vector2(1, 0));
        rect.Pivot = default;
        (rect.OffsetMin, rect.OffsetMax) = (new Vector2(-4, -50), new Vector2(4, 132));
        return bar;
    }

    /// <summary>The chosen tab stands on a raised tile, larger.</summary>
    /// <param name="badge">Sits on the icon's corner.</param>
    public static ButtonEX Tab(Image icon, Label text, bool chosen = false, Image? badge = null, Action? click = null)
    {
        var button = new ButtonEX(click ?? (static () => { }));
        (text.Color, text.Font) = (chosen ? Theme.Ink : Theme.InkSoft, Font.Title);
        var tile = chosen ? Element(new Image { Sprite = new ButtonPaper(Theme.Buy.Lighter(0.12f), 34) }).Sized(124, 104).At(0, 36).Untouched() : null;
        var size = chosen ? 78 : 60;
        badge?.Pinned(Align.UpperRight, -7, -4);
        Element(new TouchArea(), tile, icon.Sized(size, size).At(0, chosen ? 39 : 20).Add(badge), text.Sized(126, 0).At(0, -37)).Named("Tab").Sized(0, 132).With(button);
        return button.Sounds();
    }

    /// <summary>Good news across the screen; it fades out towards the sides.</summary>
    public static Image Ribbon(Label title, params ReadOnlySpan<SceneObject?> gains)
    {
        (title.Color, title.Font, title.Size) = (Theme.RibbonTitle, Font.Title, 25);
        return Paper(new RibbonPaper(Theme.Ink.WithAlpha(0.78f)), 720, 134, new Edges(20, 12), title, Row(40, gains)).Named("Ribbon").Untouched();
    }

    /// <summary>An icon and how much of it: on ribbons, in reward lists.</summary>
    public static LineGroup Gain(Image icon, Label amount)
    {
        amount.Color = Color.White;
        return Row(8, icon.Sized(amount.Size * 1.7f, amount.Size * 1.7f), amount.FitWidth()).FitWidth();
    }

    internal sealed record RibbonPaper(Color Cloth) : Drawing
    {
        private static readonly Color Gold = Color.Hex("FFDD9C");

        public override void Paint(Pen pen, float width, float height)
        {
            pen.Ribbon(0, 0, width, height, Cloth);
            pen.Ribbon(0, 5, width, 7, Gold);
            pen.Ribbon(0, height - 7, width, height - 5, Gold);
        }
    }
}
