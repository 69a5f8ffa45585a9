namespace Tindra.Content;

/// <summary>Things that are set: switches, choices, sliders.</summary>
public static partial class Kit
{
    /// <summary>On or off.</summary>
    public static Toggle Switch(bool on = false)
    {
        var lit = Groove(Theme.Good, Knob().Pinned(Align.MiddleRight, 3)).Filling().Untouched();
        var toggle = new Toggle { Mark = lit, Value = on };
        SwitchFace(Knob().Pinned(Align.MiddleLeft, 3), lit).With(toggle);
        return toggle;
    }

    /// <summary>A switch that the game turns by showing and hiding its side "on".</summary>
    public static ButtonEX Switch(out SceneObject on, Action click)
    {
        var knob = GlidingSwitch(click);
        on = new SceneObject("On", new KnobMark(knob));
        knob.Object.Add(on);
        return knob.Object.Get<ButtonEX>()!;
    }

    /// <summary>A switch whose knob glides: 0 is off, 1 is on. The game moves it.</summary>
    public static Slider GlidingSwitch(Action click)
    {
        var knob = Knob();
        var lit = Groove(Theme.Good).Filling().Untouched();
        lit.Alpha = 0;
        var (slider, button) = (new Slider { Handle = knob.Rect, Interactable = false }, new ButtonEX(click));
        slider.Changed.Always(share => lit.Alpha = share);
        SwitchFace(lit, Element(new Group(), knob).Filling(new Edges(21, 0))).With(slider, button);
        button.Sounds("Switch");
        return slider;
    }

    /// <summary>A box to tick.</summary>
    public static Toggle CheckBox(bool on = false)
    {
        var check = Icon(Icons.Signs.Check, 40).At(2, 3);
        var toggle = new Toggle { Mark = check, Value = on };
        TickBox(toggle, check, 44);
        return toggle;
    }

    /// <summary>The frame of a box to tick, for a toggle of a screen's own.</summary>
    public static void TickBox(Toggle toggle, Image mark, float size)
    {
        var edge = Element(new Image { Sprite = new LinePaper(Theme.Sand.Lighter(0.35f), size * 0.27f, 3, Stitched: false) }).Filling().Untouched();
        Element(new Image { Sprite = new PlainPaper(Color.White, size * 0.27f) }, edge, mark).Sized(size, size).Named("Box").With(toggle);
    }

    /// <summary>A value that the player drags.</summary>
    public static Slider SlideBar(float value = 0, float width = 0, Color? color = null)
    {
        var bar = Element(new Image { Sprite = new BarPaper(color ?? Theme.Blue) }).Untouched();
        var groove = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade.Darker(0.07f), 100) }, bar.Filling()).Filling(new Edges(0, 15)).Untouched();
        var knob = Element(new Image { Sprite = new CardPaper(Color.White, 18, 3) }).Sized(36, 36).Untouched();
        knob.Rect.Anchor(new Vector2(0, 0.5f), new Vector2(0, 0.5f));
        var slider = new Slider { Bar = bar, Handle = knob.Rect, Value = value };
        Element(new TouchArea(), groove, knob).Sized(width, 42).Named("SlideBar").With(slider);
        return slider;
    }

    /// <summary>A groove in which choices lie side by side.</summary>
    public static Image Choices(params ReadOnlySpan<SceneObject?> choices)
    {
        var groove = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade.Darker(0.04f), 100) }, choices).Sized(0, 46).Named("Choices").FitWidth();
        return groove.With(new LineGroup(vertical: false) { Padding = new Edges(4), Spacing = new Vector2(4), Align = Align.MiddleLeft });
    }

    /// <summary>One of some choices. Its tile shows while it is chosen; the game switches it.</summary>
    public static ButtonEX Choice(Label text, Image tile, Action? click = null, float width = 80)
    {
        var button = new ButtonEX(click ?? (static () => { }));
        (text.Font, text.Size) = (Font.Title, 21);
        Element(new TouchArea(), tile.Filling(), text.Filling()).Sized(width, 38).Named("Choice").With(button);
        return button.Sounds("Switch");
    }

    /// <summary>The white tile of the chosen one.</summary>
    public static Image Tile() => Element(new Image { Sprite = new CardPaper(Color.White, 19, 2) }).Named("Tile").Untouched().With(new FadesIn());

    /// <summary>The game's sliding back button, at the lower edge of a large window.</summary>
    public static DynamicBackButtonPanel BackPanel(DynamicBackButtonPanel panel)
    {
        panel.backButtonImg = Icon(Icons.Signs.Back);
        panel.backButton = BackButton(new ButtonEX(), panel.backButtonImg);
        panel.backButton.Object.Rect!.Anchor(new Vector2(0.5f, 0), new Vector2(0.5f, 0));
        panel.backButtonPanelCanvasGroup = new Group();
        panel.offSetY = 16;
        return Element(panel, panel.backButton).With(panel.backButtonPanelCanvasGroup, new Lamplight()).Named("BackPanel").Filling().Apart();
    }

    private static Image SwitchFace(params ReadOnlySpan<SceneObject?> parts) => Groove(Theme.PaperShade.Darker(0.1f), parts).Sized(82, 42).Named("Switch");

    private static Image Groove(Color color, params ReadOnlySpan<SceneObject?> parts) => Element(new Image { Sprite = new PlainPaper(color, 100) }, parts);

    private static Image Knob() => Element(new Image { Sprite = new CardPaper(Color.White, 18, 2) }).Sized(36, 36).Untouched();
}
