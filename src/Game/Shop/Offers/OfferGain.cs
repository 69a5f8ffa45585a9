/// <summary>One line of what comes along with an offer.</summary>
public sealed class OfferGain : Component
{
    internal Image icon = null!;
    internal Label titleText = null!;
    internal Label descText = null!;

    public void Init(Sprite? picture, string title, string desc)
    {
        (icon.Sprite, titleText.Text, descText.Text) = (picture, title, desc);
        descText.Object.Active = desc.Length > 0;
    }
}
