namespace Tindra.Content;

/// <summary>Things that are on or off.</summary>
public static partial class Kit
{
    private const float SwitchWidth = 84;
    private const float SwitchHeight = 46;

    /// <summary>A switch that the game turns by showing and hiding its "on" side.</summary>
    public static ButtonEX Switch(out SceneObject on, Action click)
    {
        var button = new ButtonEX(click);
        on = Track(Theme.Good).Add(Knob().At(19, 0)).Filling().Object;
        Track(Theme.PaperShade.Darker(0.12f)).Add(Knob().At(-19, 0), on).Sized(SwitchWidth, SwitchHeight).Named("Switch").With(button);
        return button;
    }

    /// <summary>A switch that slides: 0 is off, 1 is on. A press anywhere on it only clicks.</summary>
    public static Slider SlidingSwitch(Action click)
    {
        var knob = Knob();
        var on = Track(Theme.Good).Filling();
        var slider = new Slider { Handle = Rect.On(knob.Object), Interactable = false };
        slider.Changed.Always(share => on.Alpha = share);
        // The knob's middle stays half a knob inside the ends.
        var way = Element(new Group(), knob).Named("Way").Filling(new Edges(SwitchHeight / 2, 0));
        var track = Track(Theme.PaperShade.Darker(0.12f)).Add(on, way).Sized(SwitchWidth, SwitchHeight).Named("Switch");
        on.Alpha = 0;
        track.With(slider, new ButtonEX(click));
        return slider;
    }

    /// <summary>A box with a tick, and what it stands for.</summary>
    public static Toggle CheckBox(Label text)
    {
        var tick = Icon(Icons.Signs.Check, 38);
        var toggle = new Toggle { Mark = tick };
        var box = Element(new Image { Sprite = new CardPaper(Color.White, 14, 2) }, tick).Sized(46, 46).Named("Box").Untouched();
        text.Align = Align.MiddleLeft;
        var row = Row(14, box, text);
        row.With(new TouchArea(), toggle);
        return toggle;
    }

    private static Image Track(Color color) => Element(new Image { Sprite = new PlainPaper(color, SwitchHeight) }).Named("Track");

    private static Image Knob() => Element(new Image { Sprite = new CardPaper(Color.White, 19, 2) }).Sized(38, 38).Named("Knob").Untouched();
}
