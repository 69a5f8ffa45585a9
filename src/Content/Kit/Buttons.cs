namespace Tindra.Content;

/// <summary>Buttons. All of them sink and shrink when pressed. A button of a class of its own comes in first: <c>Press(new UpgradeButton_Click(), ...)</c>.</summary>
public static partial class Kit
{
    /// <summary>A colored button with anything on it, in a column.</summary>
    public static T Press<T>(T button, Color color, float width, float height, params ReadOnlySpan<SceneObject?> children) where T : Button =>
        Face(button, color, width, height).Add(children).With(new LineGroup(vertical: true) { Padding = new Edges(14, 4, 14, 10), Spacing = new Vector2(2), Align = Align.MiddleCenter }).Lettered(color);

    /// <summary>White letters become ink where they would not stand out from the button's color, and while the button is grey.</summary>
    public static T Lettered<T>(this T button, Color face) where T : Button
    {
        var texts = button.Object.AllBelow<Label>();
        var (usual, grey) = (Theme.LettersOn(face), Theme.LettersOn(Theme.Disabled));
        foreach (var text in texts)
        {
            text.Color = usual.WithAlpha(text.Color.A);
        }

        button.Letters = new PressLetters([.. texts], usual, grey);
        return button;
    }

    /// <summary>The same for a button whose paper the game tints.</summary>
    public static T Dyed<T>(this T button) where T : Button => button.With(new DyedLetters(button.Object.Get<Image>()!, [.. button.Object.AllBelow<Label>()]));

    /// <summary>An empty colored button; what is put on it stands where it says.</summary>
    public static T Face<T>(T button, Color color, float width, float height) where T : Button
    {
        var radius = Math.Min(28, height * 0.36f);
        var face = Element(new Image { Sprite = new ButtonPaper(color, radius) }).Sized(width, height).Named(typeof(T).Name);
        button.PressedSprite = new ButtonPaper(color, radius, Pressed: true);
        button.DisabledSprite = new ButtonPaper(Theme.Disabled, radius);
        face.With(button, new UIButtonScale());
        return button.Sounds();
    }

    /// <summary>One line of text on it. Sand for the safe choice, blue for the wished one.</summary>
    public static ButtonEX PlainButton(string text, Action click, Color? color = null, float width = 0, float height = 80) => PlainButton(ButtonText(text), click, color, width, height);

    public static ButtonEX PlainButton(Label text, Action click, Color? color = null, float width = 0, float height = 80)
    {
        // Long translations take two lines rather than tiny letters.
        (text.Wraps, text.MinSize, text.Rect.FitsHeight) = (true, 15, false);
        return Press(new ButtonEX(click), color ?? Theme.Buy, width, height, text);
    }

    /// <summary>What it costs, and below it what one gets.</summary>
    public static ButtonEX PriceButton(Image money, Label price, Label? note, Action click, Color? color = null, float width = 164, float height = 116) =>
        PriceButton(new ButtonEX(click), money, price, note, color, width, height);

    public static T PriceButton<T>(T button, Image money, Label price, Label? note, Color? color = null, float width = 164, float height = 116) where T : Button =>
        Press(button, color ?? Theme.Buy, width, height, Row(6, money.Sized(36, 36), price.FitWidth()), note);

    /// <summary>An icon on a round colored button, with a light spot behind it: the shortcuts at the side.</summary>
    public static ButtonEX Shortcut(Image icon, Action click, Color? color = null) => Shortcut(new ButtonEX(click), icon, color);

    public static T Shortcut<T>(T button, Image icon, Color? color = null) where T : Button =>
        Face(button, color ?? Theme.Blue, 66, 69).Add(Plain(Color.White.WithAlpha(0.35f), 52, 52).At(0, 2.5f), icon.Sized(43, 43).At(0, 2.5f));

    /// <summary>Back to where one came from; it stands in the middle below a page.</summary>
    public static ButtonEX BackButton(Action click) => BackButton(new ButtonEX(click), Icon(Icons.Signs.Back));

    public static T BackButton<T>(T button, Image icon) where T : Button =>
        Face(button, Theme.Sand, 140, 76).Add(Plain(Color.White.WithAlpha(0.35f), 52, 52).At(0, 3), icon.Sized(42, 42).At(0, 3));

    /// <summary>An icon alone that can be pressed.</summary>
    public static ButtonEX IconButton(Image icon, Action click, float size = 52)
    {
        var button = new ButtonEX(click);
        icon.CatchesPointer = true;
        icon.Sized(size, size).With(button, new UIButtonScale());
        return button.Sounds();
    }

    /// <summary>The round question mark of a screen: opens its help page.</summary>
    /// <param name="page">One of <c>GuidePopUpData</c>.</param>
    public static ButtonEX HelpButton(int page) =>
        HelpButton(() => ShowHelp(page));

    public static void ShowHelp(int page) => UIManager.Instance.Show(E_UIType.GuidePopUpUI, new UI.UIParamGuideData(page, null));

    public static ButtonEX HelpButton(Action click, float size = 46) => PaperButton(Icon(Icons.Signs.Question), click, size);

    /// <summary>The shop has something for this. It shows only while that can be had.</summary>
    public static ConnectPackageButton PackageLink(float size = 54)
    {
        var link = new ConnectPackageButton();
        PaperButton(Icon(Icons.Menus.Shop), link.OnClick, size).Named("Package").Hidden().With(link);
        return link;
    }

    /// <summary>Paper with an icon, round, for the counters' row and the corners of cards.</summary>
    public static ButtonEX PaperButton(Image icon, Action click, float size = 52)
    {
        var button = new ButtonEX(click);
        Element(new Image { Sprite = new CardPaper(Theme.Paper, size / 2) }, icon.Sized(size * 0.7f, size * 0.7f)).Sized(size, size).Named("PaperButton").With(button, new UIButtonScale());
        return button.Sounds();
    }
}
