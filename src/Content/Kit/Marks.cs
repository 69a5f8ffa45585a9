namespace Tindra.Content;

/// <summary>Icons, counters, bars and badges.</summary>
public static partial class Kit
{
    public static Image Icon(Sprite? sprite, float size = 48) => Element(new Image { Sprite = sprite }).Sized(size, size).Named("Icon").Untouched();

    /// <summary>By sheet and name, as the game asks for it.</summary>
    public static Image Icon(string sheet, string name, float size = 48) => Icon(Assets.Sprite(sheet, name), size);

    /// <summary>A photo with round corners and a fine rim.</summary>
    public static Image Photo(Image picture, float size = 134)
    {
        (picture.KeepsShape, picture.Radius) = (false, 19);
        var frame = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 19) }, picture.Filling()).Sized(size, size).Named("Photo").Untouched();
        return frame.Add(Element(new Image { Sprite = new LinePaper(Theme.Shadow.WithAlpha(0.09f), 19, 2, Stitched: false) }).Filling().Untouched());
    }

    /// <summary>Money at the top of the screen: its icon on the left, the amount in the room beside it.</summary>
    public static Image Counter(Image icon, float width, params ReadOnlySpan<SceneObject?> texts)
    {
        var counter = Element(new Image { Sprite = new CardPaper(Theme.Paper, 26) }, icon.Sized(46, 46), Column(-6, texts)).Sized(width, 52).Named("Counter");
        return counter.With(new LineGroup(vertical: false) { Padding = new Edges(3, 0, 12, 2), Spacing = new Vector2(5), Align = Align.MiddleLeft });
    }

    /// <summary>The red mark that says that something waits here; with a number when there is a text. It sits on the upper right corner of what it is added to.</summary>
    public static Image Badge(Label? number = null)
    {
        if (number is null)
        {
            return Element(new Image { Sprite = new BadgePaper(Theme.Alert) }).Sized(20, 20).Named("Badge").Untouched().Apart().Pinned(Align.UpperRight, -4, -4);
        }

        (number.Color, number.Size, number.Font) = (Color.White, 17, Font.Title);
        var badge = Element(new Image { Sprite = new BadgePaper(Theme.Alert) }, number.FitWidth()).Sized(27, 27).Named("Badge").Untouched().Apart().FitWidth().Pinned(Align.UpperRight, -7, -7);
        return badge.With(new LineGroup(vertical: false) { Padding = new Edges(7, 0), Align = Align.MiddleCenter });
    }

    /// <summary>How far something has come. The game sets its value; nobody drags it.</summary>
    public static Slider Progress(float width = 0, Color? color = null, float value = 0, float height = 12)
    {
        var bar = Element(new Image { Sprite = new BarPaper(color ?? Theme.Good) }).Filling().Untouched();
        var slider = new Slider { Bar = bar, Value = value, Interactable = false };
        Element(new Image { Sprite = new PlainPaper(Theme.PaperShade.Darker(0.07f), 100) }, bar).Sized(width, height).Named("Progress").Untouched().With(slider);
        return slider;
    }
}

/// <summary>A spot on a white rim.</summary>
internal sealed record BadgePaper(Color Color) : Drawing
{
    public override float Margin => 10;

    public override void Paint(Pen pen, float width, float height)
    {
        var radius = Math.Min(width, height) / 2;
        pen.Shadow(-2.5f, -2.5f, width + 2.5f, height + 2.5f, radius + 2.5f, 2, 3);
        pen.Fill(-2.5f, -2.5f, width + 2.5f, height + 2.5f, radius + 2.5f, Theme.Paper);
        pen.Fill(0, 0, width, height, radius, Color);
    }
}

/// <summary>The filled part of a progress bar, with a line of light. Never shorter than it is high.</summary>
internal sealed record BarPaper(Color Color) : Drawing
{
    public override float Margin => 12;

    public override void Paint(Pen pen, float width, float height)
    {
        width = Math.Max(width, height);
        pen.Fill(0, 0, width, height, height / 2, Color);
        pen.Fill(height * 0.42f, height * 0.2f, width - height * 0.42f, height * 0.43f, height * 0.12f, Color.White.WithAlpha(0.43f));
    }
}
