namespace Tindra.Content;

/// <summary>Texts. One that begins with "local_" is a key and follows the chosen language.</summary>
public static partial class Kit
{
    /// <summary>The one big line of a screen.</summary>
    public static Label Title(string text = "") => Text(text, Font.Title, Theme.Title, Theme.Ink);

    /// <summary>The name of a thing: rows, cards.</summary>
    public static Label Heading(string text = "", Align align = Align.MiddleLeft) => Text(text, Font.Title, Theme.Heading, Theme.Ink, align);

    /// <summary>A short note beside or below something.</summary>
    public static Label Label(string text = "", Align align = Align.MiddleCenter) => Text(text, Font.Label, Theme.Small + 1, Theme.InkSoft, align);

    /// <summary>Running text; it breaks into lines.</summary>
    public static Label Body(string text = "", Align align = Align.MiddleCenter)
    {
        var label = Text(text, Font.Body, 24, Theme.Ink.Lighter(0.12f), align);
        label.Wraps = true;
        return label;
    }

    /// <summary>An amount.</summary>
    public static Label Number(string text = "", float size = 25, Align align = Align.MiddleCenter) => Text(text, Font.Title, size, Theme.Ink, align);

    /// <summary>Gold that comes in.</summary>
    public static Label Income(float size, Align align = Align.MiddleCenter) => Text("", Font.Title, size, Theme.Income, align);

    /// <summary>White text straight on the world.</summary>
    public static Label WorldText(string text = "", float size = 24)
    {
        var label = Text(text, Font.Title, size, Color.White);
        label.Rim = Theme.Ink.WithAlpha(0.85f);
        return label;
    }

    /// <summary>Text on a colored button, which makes it ink where white would not stand out.</summary>
    public static Label ButtonText(string text = "", float size = Theme.ButtonText) => Text(text, Font.Title, size, Color.White);

    /// <summary>The smaller line below a button's text.</summary>
    public static Label ButtonNote(string text = "") => Text(text, Font.Label, 19, Color.White.WithAlpha(0.92f));

    public static Label Text(string text, Font font, float size, Color color, Align align = Align.MiddleCenter)
    {
        var label = Element(new Label { Font = font, Size = size, Color = color, Align = align, Text = text }).Named("Text").FitHeight();
        if (text.StartsWith("local_", StringComparison.Ordinal))
        {
            label.With(new LocalFont { _tfText = label, _localKey = text });
        }

        return label;
    }

    /// <summary>A text that the game chooses and every language says in its own way.</summary>
    public static LocalFont Told(Label label)
    {
        var text = new LocalFont { _tfText = label };
        label.With(text);
        return text;
    }
}
