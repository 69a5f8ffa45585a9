/*
 * Builds three shop popups, each around a screen object that is made first, since the helpers
 * write labels into it and its methods serve as click handlers. Package and Round go through Card,
 * which fills the fields common to ShopOfferUI and passes the pieces on to OfferCard. HappyTime
 * has a fixed picture and fixed gains, so it calls OfferCard directly. Parts that OfferCard has no
 * place for are added after it returns, when the card and its button row exist.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Shop;

/// <summary>Offers in the middle: packages, Corri's round, happy time.</summary>
internal static class Offers
{
    private const int ViewWidth = 540;
    private const int ViewHeight = 300;

    [Template("prefabs/ui/menu/PackagePopupUI")]
    private static SceneObject Package()
    {
        var screen = new PackagePopupUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle };
        var time = Row(6, Icon(Signs.Clock, 22), screen.remainTimeText = Label("", Align.MiddleLeft).FitWidth()).FitWidth();
        screen.remainTimeObj = time.Object;
        // Price also stores the button's label in screen.priceText; the call that builds the
        // button is what fills that field.
        var card = Card(screen, new PackageModelView(), Label("local_shop_nothing_charged"), PlainButton("local_common_cancel", screen.Close, Theme.Sand), Price(screen, screen.OnClickBtnBuy));
        card.Add(time.Pinned(Align.UpperRight, 48, 46).Apart());
        return Screen(screen, Veil().Fades(), card.Pops());
    }

    [Template("prefabs/ui/menu/SubscribePopupUI")]
    private static SceneObject Round()
    {
        var screen = new SubscribePopupUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle };
        // Two versions of the small line and of the main button, one pair for each state of the
        // round. The arrays below group them by state, so a part added for one state belongs in
        // the matching array.
        var (before, while_) = (Small("local_shop_subscribe_aos"), Small("local_shop_round_goes"));
        var (begin, end) = (Price(screen, screen.OnClickBtnSubscribe), PlainButton("local_shop_round_end", screen.OnClickBtnEnd, Theme.Rose));
        (screen.notSubscribeObj, screen.subscribeObj) = ([before.Object, begin.Object], [while_.Object, end.Object]);
        var card = Card(screen, new SubscribeModelView(), before, PlainButton("local_common_cancel", screen.Close, Theme.Sand), begin);
        card.Add(while_);
        // Add puts the line at the very end of the card. Moving it right behind its counterpart
        // gives both the same place: with the first at index 3, this one goes to 4.
        while_.Object.SiblingIndex = before.Object.SiblingIndex + 1;
        // The button has a parent only once Card has placed it, so this must come after that call.
        // Both buttons then share one row.
        begin.Object.Parent!.Add(end);
        card.Add(Row(12, Link("local_option_terms", screen.OnClickBtnTermsOfServiceOpenURL), Link("local_shop_round_privacy", screen.OnClickBtnPrivacyPolicyOpenURL)));
        return Screen(screen, Veil().Fades(), card.Pops());

        static ButtonEX Link(string name, Action click) => PlainButton(ButtonText(name, 18), click, Theme.Sand, 170, 46);
    }

    [Template("prefabs/ui/menu/AdBoostingUI")]
    private static SceneObject HappyTime()
    {
        var screen = new AdBoostingUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle };
        var tip = TipButton(ButtonText("local_shop_tip", 26), screen.OnClickAdsBoosting);
        (screen._adsButton, screen._adFreeObj, screen._adItemObj, screen._adItemAmountText) = (tip.Button, tip.Film, tip.Skips, tip.SkipCount);
        var use = ButtonNote("local_common_use").Hidden();
        screen._useObj = use.Object;
        // Two price buttons, one that pays and one for when that can't be done, which ignores
        // clicks. In the icon and text arrays below, index 0 belongs to the paying button and
        // index 1 to the other; keep both arrays in that order.
        var (pays, short_) = (Money(Theme.Buy, screen.OnClickAdsBoosting, use), Money(Theme.Disabled, static () => { }));
        short_.Button.Interactable = false;
        (screen._normalButton, screen._disableButton, screen._priceIcon, screen._priceText) = (pays.Button, short_.Button, [pays.Icon, short_.Icon], [pays.Amount, short_.Amount]);
        // This row is also kept as an object of its own, so it can be shown or hidden apart from
        // the other two gains.
        var pocket = Gain(Menus.Gift, "local_happy_pocket", screen._value03 = Number("", 26));
        screen._pocketObj = pocket.Object;
        var gains = Column(8,
            Gain(Menus.Heart, "local_happy_sooner", screen._value01 = Number("", 26)),
            Gain(Things.Flower, "local_happy_more", screen._value02 = Number("", 26)),
            pocket);
        screen._boostingTime = Heading("", Align.MiddleCenter);
        var picture = Element(new Image { Sprite = Assets.Sprite("Guide", "Guide_11"), KeepsShape = false, Radius = 22 });
        var card = OfferCard(picture, Title("local_shop_13_name"), screen._boostingTime, gains, null, PlainButton("local_common_cancel", screen.Close, Theme.Sand), tip.Button);
        // OfferCard takes just one price button, so the other two join the row of the tip button
        // afterwards, through its parent. Before OfferCard has run there is no such parent.
        tip.Button.Object.Parent!.Add(pays.Button.Serves(28, E_QuestTermType.ObservationMission), short_.Button);
        tip.Button.Serves(28, E_QuestTermType.ObservationMission);
        card.Add(HelpButton(11).Pinned(Align.UpperLeft, 40, 40).Apart(), (screen._packageButton = PackageLink(46)).Pinned(Align.UpperRight, 40, 40).Apart());
        return Screen(screen, Veil().Fades(), card.Pops());
    }

    private static Image Card(ShopOfferUI screen, TravelerModelView view, Label small, ButtonEX leave, ButtonEX price)
    {
        (screen.modelView, screen.packageIcon) = (view, Icon((Sprite?)null, 210));
        // The icon and the model window share one picture area, so an offer can show either of
        // them there.
        var picture = Element(new TouchArea(), ModelWindow(view, ViewWidth, ViewHeight), screen.packageIcon);
        var gains = Column(8);
        (screen.titleText, screen.descText, screen.gainOrigin, screen.gainParent) = (Title(), Body(), Maker.Of(GainLine), gains.Object);
        return OfferCard(picture, screen.titleText, screen.descText, gains, small, leave, price);
    }

    /// <summary>
    /// Passed to Maker.Of as a function, so rows can be made in the number an offer needs. It
    /// returns the component rather than the row; With ties the two together, and without it the
    /// gain would have no row on the screen.
    /// </summary>
    private static OfferGain GainLine()
    {
        var gain = new OfferGain { icon = Icon((Sprite?)null), titleText = Heading(), descText = Shelves.Words() };
        GainRow(gain.icon, gain.titleText, gain.descText).With(gain);
        return gain;
    }

    private static Image Gain(Sprite icon, string words, Label value)
    {
        var name = Heading(words);
        (name.Size, name.Wraps, name.MinSize) = (23, true, 17);
        return ThinRow(Icon(icon), name, value.FitWidth());
    }

    private static ButtonEX Price(ShopOfferUI screen, Action click) => PlainButton(screen.priceText = ButtonText(), click);

    /// <summary>
    /// Hands back the icon and the amount next to the button, because HappyTime stores those of
    /// both buttons in paired arrays.
    /// </summary>
    private static (ButtonEX Button, Image Icon, Label Amount) Money(Color color, Action click, Label? note = null)
    {
        var (icon, amount) = (Icon((Sprite?)null, 38), ButtonText("", 27));
        return (Press(new ButtonEX(click), color, 0, 80, Row(8, icon, amount.FitWidth()), note), icon, amount);
    }

    private static Label Small(string text)
    {
        var small = Label(text);
        small.Wraps = true;
        return small;
    }
}
