/*
 * Builds the crafting page of the Event_2_UI screen and the card that covers it once something is
 * made. Build and Done each put together a hidden part, store its object in the screen's fields
 * and return it for placing in the tree. Dish makes one row, which Build hands to Maker.Of as a
 * method rather than as a built row. Both entry points need only the screen itself and may be
 * called in either order.
 */
using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Visits;

/// <summary>What the ladle cooks: rows like those of the bench, and the card that says "it is yours".</summary>
internal static class Ladle
{
    /// <summary>
    /// Dish places needs[0] to needs[2] by hand: a smaller number throws there, and a larger one
    /// fills the slot's arrays with boxes that its row doesn't show.
    /// </summary>
    private const int Needs = 3;

    public static Group Build(Event_2_UI screen)
    {
        screen.basicSlot = Maker.Of(Dish);
        var list = Rows(new ScrollView(), out var rows);
        screen.craftContentsTr = rows.Object;
        var panel = Element(new Group(), list.Filling()).Named("Ladle page").Filling().Hidden();
        screen.craftItemPanel = panel.Object;
        return panel;
    }

    /// <summary>Lies over the page until it is taken.</summary>
    public static Group Done(Event_2_UI screen)
    {
        var tile = ThingTile();
        tile.Button.Interactable = false;
        (screen.accessoryImg, screen.accessoryNameTxt, screen.privateNameTxt) = (tile.Picture, tile.Name, Label());
        var things = FoundThings();
        things.Object.Add(tile);
        var card = FoundCard(Icon(Menus.Pot), Title("local_shop_buy_complete"), screen.privateNameTxt, things, PlainButton("local_common_confirm", screen.OnClickGetCraftReward)).With(
            new TweenPart("CompleteShow", TweenKind.Scale) { From = 0.85, Duration = 0.3, Ease = Ease.OutBack });
        var done = Element(new Group(), Veil(), card).Named("Done").Filling().Hidden().Appears("Made").With(
            new TweenPart("CompleteShow", TweenKind.Fade) { From = 0, To = 1, Duration = 0.2 },
            new TweenPart("CompleteHide", TweenKind.Fade) { From = 1, To = 0, Duration = 0.15 });
        screen.completeCraftPop = done.Object;
        return done;
    }

    private static EventCraftSlot Dish()
    {
        // ToArray matters: the boxes are read four times for the slot's arrays and again for the
        // row, and a lazy query would make new ones at each reading.
        var needs = Enumerable.Range(0, Needs).Select(static _ => Need(40)).ToArray();
        var slot = new EventCraftSlot
        {
            readyCraftTypeImg = Icon((Sprite?)null, 92),
            readyCraftChaImg = Icon((Sprite?)null),
            readySetNameTxt = Heading(),
            lockInfoTxt = Label("", Align.MiddleLeft),
            craftMaterialColor = NeedParts.Colors,
            elementBoxs = [.. needs.Select(static need => need.Object)],
            elementIcons = [.. needs.Select(static need => need.Picture)],
            elementCountTxts = [.. needs.Select(static need => need.Have)],
            elementNeedTxts = [.. needs.Select(static need => need.Needed)],
        };
        var face = Face(slot.readyCraftChaImg, 106);
        // The slot has to exist before this button and the craft button, as both call its methods.
        var who = PaperButton(Icon(Signs.Question), slot.OnClickPreview, 42).Named("Who is it").Pinned(Align.UpperRight, -6, -6).Apart();
        (slot.readyCraftCha, slot.previewBtn) = (face.Object, who.Object);
        var row = LeftRow(14, needs[0], needs[1], needs[2]);
        slot.readyCraftBox = row.Object;
        slot.craftBtn = PlainButton("local_event_2_craft", slot._CompleteCraft, width: 136, height: 84).Named("Cook");
        var picture = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 24) }, slot.readyCraftTypeImg, face, who).Sized(118, 118);
        return ListRow(picture, Column(10, slot.readySetNameTxt, row, slot.lockInfoTxt), slot.craftBtn).With(slot).Object.Get<EventCraftSlot>()!;
    }
}
