namespace Tindra.Engine;

public enum PressState { Normal, Highlighted, Pressed, Selected, Disabled }

/// <summary>Tints for the states of a button.</summary>
/// <param name="Fade">Seconds, whatever the game's clock does.</param>
public sealed record ColorBlock(Color Normal, Color Highlighted, Color Pressed, Color Selected, Color Disabled, float Multiplier = 1, float Fade = 0.1f)
{
    /// <summary>Changes nothing: the paper's own colors are right.</summary>
    public static ColorBlock None { get; } = new(Color.White, Color.White, Color.White, Color.White, Color.White);

    public Color Of(PressState state)
    {
        var color = state switch
        {
            PressState.Normal => Normal,
            PressState.Highlighted => Highlighted,
            PressState.Pressed => Pressed,
            PressState.Selected => Selected,
            PressState.Disabled => Disabled,
            _ => Color.Black,
        };
        return new Color(color.R * Multiplier, color.G * Multiplier, color.B * Multiplier, color.A * Multiplier);
    }
}

/// <summary>Texts on a button, and their color while it can be used and while it cannot.</summary>
public sealed record PressLetters(Label[] Texts, Color Usual, Color Disabled);

/// <summary>Something that can be pressed: it knows its state and shows it.</summary>
public abstract class Selectable : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    private bool _interactable = true;
    private bool _down;
    private bool _inside;
    private Routine? _fade;
    private Sprite? _usual;

    /// <summary>Off: it shows that it cannot be used. It still covers what lies behind.</summary>
    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (_interactable != value)
            {
                _interactable = value;
                ShowState(instant: false);
            }
        }
    }

    /// <summary>What is tinted; the element's own graphic unless another one is given.</summary>
    public Graphic? Target { get; set; }

    public ColorBlock Colors { get; set; } = ColorBlock.None;

    /// <summary>Shown instead of the usual sprite while pressed.</summary>
    public Sprite? PressedSprite { get; set; }

    public Sprite? DisabledSprite { get; set; }

    public PressLetters? Letters { get; set; }

    public PressState State { get; private set; }

    public bool CanBeUsed => _interactable;

    public virtual void OnPointerDown(PointerData data)
    {
        _down = true;
        ShowState(instant: false);
    }

    public virtual void OnPointerUp(PointerData data)
    {
        _down = false;
        ShowState(instant: false);
    }

    public virtual void OnPointerEnter(PointerData data)
    {
        _inside = true;
        ShowState(instant: false);
    }

    public virtual void OnPointerExit(PointerData data)
    {
        _inside = false;
        ShowState(instant: false);
    }

    /// <summary>The state changed, or must be shown again at once. The base tints the target.</summary>
    protected virtual void OnStateChanged(PressState state, bool instant)
    {
        var target = Target ?? Object.Rect?.Graphic;
        if (target is Image image && (PressedSprite ?? DisabledSprite) is not null)
        {
            if (image.Sprite != PressedSprite && image.Sprite != DisabledSprite)
            {
                _usual = image.Sprite;
            }

            image.Sprite = (state switch { PressState.Pressed => PressedSprite, PressState.Disabled => DisabledSprite, _ => null }) ?? _usual;
        }

        if (Letters is { } letters && letters.Usual != letters.Disabled)
        {
            foreach (var text in letters.Texts)
            {
                text.Color = (state == PressState.Disabled ? letters.Disabled : letters.Usual) with { A = text.Alpha };
            }
        }

        if (target is null || ReferenceEquals(Colors, ColorBlock.None))
        {
            return;
        }

        _fade?.Stop();
        var color = Colors.Of(state);
        if (instant || !Object.IsLive || Colors.Fade <= 0 || target.Color == color)
        {
            target.Color = color;
        }
        else
        {
            _fade = Run(Fade(target, color, Colors.Fade));
        }
    }

    protected internal override void OnEnabled() => ShowState(instant: true);

    protected internal override void OnDisabled() => (_down, _inside) = (false, false);

    internal void ShowState(bool instant)
    {
        if (!HasObject)
        {
            return;
        }

        var state = !CanBeUsed ? PressState.Disabled : _down ? PressState.Pressed : _inside ? PressState.Highlighted : PressState.Normal;
        if (state != State || instant)
        {
            State = state;
            OnStateChanged(state, instant);
        }
    }

    private static IEnumerable<Wait> Fade(Graphic target, Color to, float length)
    {
        var from = target.Color;
        for (var time = 0.0; time < length;)
        {
            yield return Next.Frame;
            time += Time.UnscaledDelta;
            target.Color = Color.Lerp(from, to, (float)(time / length));
        }
    }
}
