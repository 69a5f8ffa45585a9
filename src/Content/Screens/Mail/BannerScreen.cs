/*
 * Builds the news popup: a scrolling column of pictures, a check box for not showing it again
 * today, and a back panel. Picture makes the one bar that the screen keeps as its origin for the
 * others, and the column is where they belong.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Mail;

/// <summary>News from the people who make the game: pictures that can be tapped.</summary>
internal static class BannerScreen
{
    private const float Bar = 200;
    private const float Gap = 14;
    private const float Corner = 22;

    [Template("prefabs/ui/menu/BannerUI")]
    private static SceneObject Build()
    {
        var screen = new BannerUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, canvasGroup = new Group(), originInfoBar = Maker.Of(Picture) };
        var pictures = Column(Gap);
        screen.bannerInfoBarContentsTr = pictures.Object;
        var list = Scroll(pictures).Sized(0, Bar);
        screen.popRectTransform = [Rect.On(list.Object)];
        // Heights for the list, not for the card: 200, 414 and 628 show one, two or three bars
        // with their gaps. The last, 682, leaves 40 of a fourth bar in view, a sign that the list
        // scrolls.
        screen.popUpHeight = [Bar, 2 * Bar + Gap, 3 * Bar + 2 * Gap, 3.2f * Bar + 3 * Gap];
        screen.bannerToggle = CheckBox();
        var card = Popup(Icon(Menus.Gift), Title("local_menu_news"), list, Row(12, screen.bannerToggle, Label("local_news_not_today", Align.MiddleLeft)), Space(0, 76));
        card.Add(BackPanel(screen.backButtonPanel = new DynamicBackButtonPanel()));
        // Must follow the line above, where the panel is created and put into the field.
        screen.backButtonPanel.offSetY = 34;
        return Screen(screen, Element(screen.canvasGroup, Veil().Fades(), card.Pops()).Filling());
    }

    private static BannerInfoBar Picture()
    {
        var bar = new BannerInfoBar { bannerImg = Element(new Image { Radius = Corner }).Filling().Untouched() };
        bar.bannerBtn = new ButtonEX();
        Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, Corner) }, bar.bannerImg).Sized(0, Bar).Named("News").With(bar, bar.bannerBtn, new UIButtonScale());
        return bar;
    }
}
