/// <summary>An icon of a menu button, and its color while the button's page has nothing to offer.</summary>
public sealed record IconElement(Image Icon, Color NoneIconColor);
