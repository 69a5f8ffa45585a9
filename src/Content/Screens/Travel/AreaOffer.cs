/*
 * Builds the popup that offers the next area, and lends its parts to other offers. Offer creates
 * the screen first, fills its fields with texts, reward slots and buttons, and then passes the
 * icon and both buttons to LandCard, which sets them around the given lines. ByWidth places the
 * finished card last, in the middle on narrow screens and to the right on wide ones.
 */
using Tindra.Content.Icons;
using UI;
using static Tindra.Content.Screens.Economy.CostButtons;

namespace Tindra.Content.Screens.Travel;

/// <summary>The next area is offered.</summary>
internal static class AreaOffer
{
    /// <summary>
    /// The slots are all made here in advance, so this is also the number of rewards the row has
    /// room for.
    /// </summary>
    private const int Rewards = 3;

    // Units below the card.
    private const float Foot = 44;

    [Template("prefabs/ui/menu/TravelAreaOpenPopupUI")]
    public static SceneObject Offer()
    {
        var screen = new TravelAreaOpenPopupUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, _icon = Element(new Image()) };
        // The plain labels go into the layout, while the screen gets them wrapped by Told. Both
        // refer to the same label, so a text set through the field appears on the card.
        var (name, later, term, guests) = (Title(), Body(""), Income(23), Number());
        (screen._tfName, screen._tfLater, screen._tfSecValue, screen._tfTindraBonusValue) = (Told(name), Told(later), Told(term), Told(guests));
        screen._tfValue = Income(29);
        screen._listSlot = [.. Enumerable.Range(0, Rewards).Select(static _ => Reward())];
        screen._objTindraBonus = Row(10, Icon(Menus.Travelers, 38), Label("local_place_guests").FitWidth(), guests.FitWidth()).Object;
        screen._btnOpenButton = CostButton(new UpgradeButton_Click(), ButtonNote("local_place_light"), Theme.Good, 256, 104).Tagged("Tag_AreaOpenBtn").Serves(28, E_QuestTermType.TravelAreaOpen, E_QuestTermType.TravelAreaOpenCount);

        var leave = NotNow(screen.Close);
        screen._btnLeave = leave.Object;

        return Screen(screen, Cover(), LandCard(screen._icon, leave, screen._btnOpenButton,
            name,
            later,
            // The first level only. Beside the price it looks like nothing.
            Row(8, Icon(Menus.Coin, 38), screen._tfValue.FitWidth(), term.FitWidth(), Label("local_place_at_first").FitWidth()),
            Row(18, [Label("local_place_brings").FitWidth(), .. screen._listSlot]),
            screen._objTindraBonus).Pops().With(new PageOverWorld { above = 1000 }).ByWidth(
                narrow: static card => card.Pinned(Align.LowerCenter, 0, Foot),
                wide: static card => card.Pinned(Align.LowerRight, 60, Foot)));
    }

    /// <summary>
    /// Two buttons of 256 and the gap of 20 make 532, just what a card of 600 leaves between its
    /// side paddings of 34. A wider button needs a wider card.
    /// </summary>
    public static ButtonEX NotNow(Action leave) => PlainButton("local_common_cancel", leave, Theme.Sand, 256, 104);

    /// <summary>More land is offered. The card stands low, so that the land can be seen above it.</summary>
    public static Image LandCard(Image icon, Component leave, Component price, params ReadOnlySpan<SceneObject?> what)
    {
        var card = StitchedCard(600, [.. what, Space(height: 4), Row(20, leave, price)]).Named("Body");
        // The large padding at the top keeps the first line clear of the picture, which hangs on
        // the middle of the card's upper edge and reaches down into it.
        card.Object.Get<LineGroup>()!.Padding = new Edges(34, 92, 34, 34);
        var picture = Element(new Image { Sprite = new CardPaper(Theme.Paper, 26, 5) }, Photo(icon)).Sized(150, 150).Apart();
        picture.Rect.Anchor(new Vector2(0.5f, 1), new Vector2(0.5f, 1));
        return card.Add(picture).Pinned(Align.LowerCenter, 0, Foot);
    }

    public static BaseCampTierRewardSlot Reward()
    {
        var slot = new BaseCampTierRewardSlot { _icon = Icon((Sprite?)null, 40), _value = Number() };
        // With hands back the row and not the slot, so the slot is fetched from the row's object.
        // It has just been added there, hence the "!".
        return Row(6, slot._icon, slot._value.FitWidth()).FitWidth().With(slot).Object.Get<BaseCampTierRewardSlot>()!;
    }
}
