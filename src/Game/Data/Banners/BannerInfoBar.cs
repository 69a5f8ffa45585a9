/// <summary>One announcement that can be tapped.</summary>
public class BannerInfoBar : Component
{
    internal Button bannerBtn = null!;
    internal Image bannerImg = null!;

    public void Init(BannerData banner, Action? btnCall)
    {
        bannerImg.Sprite = banner.bannerImg;
        // Bars are reused, so the handler of the former banner goes first. With a null btnCall
        // none takes its place.
        bannerBtn.Clicked.Clear();
        if (btnCall is not null)
        {
            bannerBtn.Clicked.Add(btnCall);
        }
    }
}
