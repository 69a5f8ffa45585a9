/// <summary>The game's button. The second tap of a double tap does not click.</summary>
public partial class ButtonEX : Button
{
    public ButtonEX() { }

    public ButtonEX(Action click) : base(click) { }

    public void SetInteractable(bool enable) => Interactable = enable;

    public override void OnPointerClick(PointerData data)
    {
        if (data.Clicks <= 1)
        {
            base.OnPointerClick(data);
        }
    }
}
