using Tindra.Content.Sounds;

namespace Tindra.Content.Screens.Economy;

/// <summary>Buttons that pay. The game sets the price and grays them out when it cannot be paid.</summary>
internal static class CostButtons
{
    /// <summary>Letters of this size leave room for 999.99AA on a button of a list.</summary>
    internal const float LongPrice = 24;

    private const float Roomy = 200;

    /// <param name="button">One for clicks, or one that goes on while it is held.</param>
    /// <param name="note">What one gets, below the price.</param>
    /// <param name="color">While it can be paid.</param>
    public static T CostButton<T>(T button, Label? note, Color? color = null, float width = 164, float height = 116) where T : BaseUpgradeButton
    {
        var radius = Math.Min(28, height * 0.36f);
        var (letters, grey) = (Theme.LettersOn(color ?? Theme.Buy), Theme.LettersOn(Theme.Disabled));
        var (icon, size) = width < Roomy ? (30, LongPrice) : (36, Theme.ButtonText);
        var state = button._buttonState = new BaseUpgradeButtonState
        {
            _moneyIcon = Icon((Sprite?)null, icon),
            _tfValue = ButtonText("", size),
            _tfDescValue = note,
            _ableInfo = new UpgradeButtonStateInfo { sprite = new ButtonPaper(color ?? Theme.Buy, radius), fontColor = letters, fontDescColor = letters },
            _disableInfo = new UpgradeButtonStateInfo { sprite = new ButtonPaper(Theme.Disabled, radius), fontColor = grey, fontDescColor = grey },
        };
        state._tfValue.Color = letters;
        note?.Color = letters;
        state._bg = Element(new Image { Sprite = state._ableInfo.sprite }, Row(5, state._moneyIcon, state._tfValue.FitWidth()), note).Sized(width, height).Named(typeof(T).Name);
        state._bg.With(
            button,
            state,
            new CustomButtonScale(),
            button is IHeldButton ? new RisingSound("Paid", "Raise") : new CustomButtonSound { audioEvent = Heard.As("Paid") },
            new LineGroup(vertical: true) { Padding = new Edges(12, 4, 12, 10), Spacing = new Vector2(2), Align = Align.MiddleCenter });
        return button;
    }
}
