/// <summary>One line of a help page.</summary>
public class GuideInfoBar : Component
{
    internal Image iconImg = null!;
    internal Label infoTxt = null!;

    public void Init(Sprite? icon, string infoStr) => (iconImg.Sprite, infoTxt.Text) = (icon, infoStr);
}
