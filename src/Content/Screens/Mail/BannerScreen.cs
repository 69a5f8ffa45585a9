using UI;

namespace Tindra.Content.Screens.Mail;

/// <summary>News from the people who make the game: pictures that can be tapped.</summary>
internal static class BannerScreen
{
    private const float Bar = 200;
    private const float Gap = 14;

    [Template("prefabs/ui/menu/BannerUI")]
    private static SceneObject Build()
    {
        var screen = new BannerUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, canvasGroup = new Group(), originInfoBar = Maker.Of(Picture) };
        var pictures = Column(Gap);
        screen.bannerInfoBarContentsTr = pictures.Object;
        var list = Scroll(pictures).Sized(0, Bar);
        screen.popRectTransform = [Rect.On(list.Object)];
        screen.popUpHeight = [Bar, 2 * Bar + Gap, 3 * Bar + 2 * Gap, 3.5f * Bar + 3 * Gap];
        screen.bannerToggle = CheckBox();
        var card = StitchedCard(640, Title("local_menu_news"), list, Row(12, screen.bannerToggle, Label("local_news_not_today", Align.MiddleLeft)));
        var all = Element(screen.canvasGroup, Veil().Fades(), card.Pops()).Filling();
        return Screen(screen, all, BackPanel(screen.backButtonPanel = new DynamicBackButtonPanel()));
    }

    private static BannerInfoBar Picture()
    {
        var bar = new BannerInfoBar { bannerImg = Element(new Image()).Filling().Untouched() };
        bar.bannerBtn = new ButtonEX();
        Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 22) }, bar.bannerImg).Sized(0, Bar).Named("News").With(bar, bar.bannerBtn, new UIButtonScale());
        return bar;
    }
}
