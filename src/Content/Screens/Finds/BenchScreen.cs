/*
 * Builds the bench screen and the button that floats over the maker in the world. Build fills a
 * CraftUI whose rows come from a pool fed by Place. Each row lays Locked, Ready, Busy and Done
 * over one another, all hidden, and each of these builders writes its labels, buttons and outer
 * object into the row's CraftSlot. From then on the slot works through those fields: it fills the
 * texts and shows the face that fits its state. HandedOver adds the popup for a finished piece in
 * the same way.
 */
using Tindra.Content.Icons;
using UI;
using static Tindra.Content.Screens.Economy.CostButtons;

namespace Tindra.Content.Screens.Finds;

/// <summary>Tibor's bench: a row for each place on it, what has just been handed over, and the way there over Tibor.</summary>
internal static class BenchScreen
{
    // In a narrow window the maker stands above the page.
    private const float Top = 640, RowHeight = 178;

    // Of a page's paper.
    private const float Corner = 40;

    /// <summary>
    /// Lies only behind the picture of a row at work; the other faces take PaperShade or white
    /// there, so the colour alone tells the states apart.
    /// </summary>
    private static readonly Color Thinking = Theme.Blue.Lighter(0.55f);

    [Template("prefabs/ui/menu/CraftUI")]
    private static SceneObject Build()
    {
        // craftTypeIcons has no keys, only positions, so a picture may be exchanged but the order
        // has to stay.
        var screen = new CraftUI
        {
            uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, _slotPool = Pool(static () => Place().Object), _backButton = new MoveFuncButton(),
            craftTypeIcons = [Things.Hammer, Things.Hat, Assets.Sprite("accessory", "Scarf"), Things.Glasses, Assets.Sprite("accessory", "Pack"), Things.Shirt, Menus.Travelers, Things.Chest],
        };
        // Two things come back: the list, which goes onto the page, and rows inside it, which take
        // the slots. contentTr has to be the inner one.
        var list = Rows(new ScrollView(), out var rows);
        screen.contentTr = rows.Object;
        // This slot is not from the pool. It is built once, marked, hidden and put among the same
        // rows, so it scrolls and looks like the others.
        screen.tutorialSlot = Place();
        screen.tutorialSlot._isTutorialSlot = true;
        rows.Object.Add(screen.tutorialSlot.Hidden());
        var help = PaperButton(Icon(Signs.Question), screen.ShowGuidePopUp, 46);
        var page = Page(Top, PageHead(Things.Hammer, "local_craft_title", Row(0, Space(0, 1), help)), list);
        return Screen(screen, screen._slotPool, Cover().InColumn(), page.SlidesUp(), PageFoot(screen._backButton, screen.Close), HandedOver(screen));
    }

    /// <summary>Floats over whoever makes things.</summary>
    public static SpecialTravelerUI OverMaker()
    {
        var layer = new SpecialTravelerUI { _graphicContainer = Middle(), _graphicPool = Pool(Way) };
        return Element(layer, layer._graphicPool, layer._graphicContainer).Named("Over the maker").Filling().Apart();
    }

    /// <summary>
    /// Only the disc of 66 scales when pressed and it takes no touches itself; the TouchArea around
    /// it keeps its 80 units, so the target under the finger does not shrink. Both marks start
    /// hidden and are switched through the slot.
    /// </summary>
    private static SceneObject Way()
    {
        var (button, busy, done) = (new ButtonEX(), Icon("lobby", DefsIcon.ICON_DECO_MAKING_IN_PRODUCTION, 30).Pinned(Align.LowerRight, -8, -6), Badge());
        var slot = new SpecialTravelerUI_CraftSlot { slotBtn = button, craftingMarkObj = busy.Hidden().Object, craftEndMarkObj = done.With(Hud.HudScreen.Pop()).Hidden().Object, _positionOffset = new Vector3(0, 3.2f, 0), _reach = 60 };
        // A corner of 33 is half of 66, which makes the square paper round. Change the two
        // together.
        var disc = Element(new Image { Sprite = new CardPaper(Theme.Paper, 33, 5) }, Icon("lobby", DefsIcon.ICON_CRAFT_TRAVELER, 46), busy, done).Sized(66, 66).Untouched().Serves(33, E_QuestTermType.CraftSuccess, E_QuestTermType.GetAccessoryCount)
            .With(new TweenPart("Open", TweenKind.Scale) { From = 0.3, To = 1, Duration = 0.3, Ease = Ease.OutBack });
        return Element(slot, disc).With(new TouchArea(), new Group(), button, new HudPaper { Floats = true }, new UIButtonScale { scaleTarget = disc.Object }).Sized(80, 80).Named("To the bench").Object;
    }

    /// <summary>
    /// The slot has to exist first, because the four builders write into it. Since each face fills
    /// the whole row, two faces shown at once would cover each other.
    /// </summary>
    private static CraftSlot Place()
    {
        var slot = new CraftSlot { craftMaterialColor = NeedParts.Colors };
        return Element(slot, Locked(slot), Ready(slot), Busy(slot), Done(slot)).Named("Place").Sized(0, RowHeight);
    }

    /// <summary>
    /// Two rows share this face: one for a place that cannot be opened yet, one for a place that
    /// can be paid for. Neither is hidden by itself, only the face around them, so showing
    /// notOpenBox also needs a choice between notOpenSlotObj and canOpenSlotObj.
    /// </summary>
    private static Group Locked(CraftSlot slot)
    {
        (slot.lockSetNameTxt, slot.lockInfoTxt, slot.unlockTitleTxt) = (Heading(), Label(align: Align.MiddleLeft), Heading());
        (slot.lockSetNameTxt.Color, slot.unlockTitleTxt.Wraps) = (Theme.InkSoft, true);
        var later = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 24) }, Pale(Things.Hammer), Column(6, slot.lockSetNameTxt, slot.lockInfoTxt), Pale(Signs.Lock, 56)).Filling()
            .With(new LineGroup(vertical: false) { Padding = new Edges(20, 0, 40, 0), Spacing = new Vector2(18), Align = Align.MiddleLeft });
        var fee = Need();
        (slot.unlockElementImg, slot.unlockElementTxt, slot._unlockNeedTxt) = (fee.Picture, fee.Have, fee.Needed);
        var pay = PlainButton(ButtonText("local_craft_slot_pay", 21), slot.OnClickUnlockSlot, width: 150, height: 86);
        slot.lockSlotOpenBtn = pay;
        var now = Line(Picture(Icon(Things.Hammer, 76), Theme.PaperShade), Column(10, slot.unlockTitleTxt, Needs(0, fee)), pay);
        (slot.notOpenSlotObj, slot.canOpenSlotObj) = (later.Object, now.Object);
        var face = Face(later, now);
        slot.notOpenBox = face.Object;
        return face;
    }

    private static Group Ready(CraftSlot slot)
    {
        // A real array, not a lazy query: it is walked four times below and has to give the same
        // three parts each time. Index 1 in elementBoxs, elementIcons, elementCountTxts and
        // _elementNeedTxts is therefore always the second need.
        var needs = new[] { Need(42), Need(42), Need(42) };
        (slot.elementBoxs, slot.elementIcons) = ([.. needs.Select(static need => need.Object)], [.. needs.Select(static need => need.Picture)]);
        (slot.elementCountTxts, slot._elementNeedTxts) = ([.. needs.Select(static need => need.Have)], [.. needs.Select(static need => need.Needed)]);
        (slot.readyCraftTypeImg, slot.readySetNameTxt) = (Icon((Sprite?)null, 92), Heading());
        // The same two quest terms stand on the way to the bench, on this button and on the one
        // that takes the finished piece. If a term changes, change it in all three places.
        var make = PlainButton("local_craft_start", slot.StartCraft, width: 150, height: 86).Tagged("Tag_CraftMakeBtn").Serves(30, E_QuestTermType.CraftSuccess, E_QuestTermType.GetAccessoryCount);
        slot.craftBtn = make;
        var face = Face(Line(Picture(slot.readyCraftTypeImg, Theme.PaperShade), Column(12, slot.readySetNameTxt, Needs(10, needs)), make));
        slot.readyCraftBox = face.Object;
        return face;
    }

    private static Group Busy(CraftSlot slot)
    {
        slot.aniBox = new CraftingAniBox();
        // Without a size of its own it is only a point in the picture, 6 above the middle, around
        // which the six icons lie as children of the CraftingAniBox.
        var parts = Element(slot.aniBox).Named("Parts").Sized(0, 0).At(0, 6);
        // The cast gives the collection expression a type, which foreach cannot infer for itself.
        foreach (var part in (ReadOnlySpan<Sprite>)[Materials.Twig, Materials.Petal, Materials.Cork, Signs.Star, Materials.Wool, Materials.Moss])
        {
            parts.Object.Add(Icon(part, 32));
        }

        (slot.remainTimeTxt, slot._remainBar) = (Label(align: Align.MiddleLeft), Progress(color: Theme.Blue, height: 16));
        slot.rubyCompleteBtn = CostButton(new UpgradeButton_Click(), null, width: 150, height: 66).Tagged("Tag_CraftFinishBtn");
        // The lambda is there because the button wants an action without arguments. Film and skips
        // are separate objects on the one button, so the slot can show either.
        var tip = TipButton(ButtonText("local_shop_tip", 22), () => slot._ForceCompleteCraft(true), 150, 64);
        (slot.adCompleteBtn, slot.adFreeObj, slot.adItemObj, slot.adItemAmountText) = (tip.Object, tip.Film, tip.Skips, tip.SkipCount);
        (slot._busyTypeImg, slot._busyNameTxt) = (Icon((Sprite?)null, 84), Heading());
        // The column is 150 wide like the single buttons of the other faces, so the words keep
        // their room when a row changes its state.
        var face = Face(Line(Picture(slot._busyTypeImg, Thinking).Add(parts), Column(8, slot._busyNameTxt, Label("local_craft_busy", Align.MiddleLeft), slot._remainBar, slot.remainTimeTxt), Column(8, slot.rubyCompleteBtn, tip).Sized(150, 0)));
        slot.craftingBox = face.Object;
        return face;
    }

    private static Group Done(CraftSlot slot)
    {
        (slot.completeCraftTypeImg, slot.completeSetNameTxt) = (Icon((Sprite?)null, 92), Heading());
        var take = PlainButton("local_craft_take", slot.Collect, Theme.Good, 150, 86).Tagged("Tag_CraftTakeBtn").Serves(30, E_QuestTermType.CraftSuccess, E_QuestTermType.GetAccessoryCount);
        // Only this face gives Line a colour. Lerp goes 16 percent of the way from white to Good:
        // a channel that is 0.5 in Good becomes 1 - 0.5 * 0.16 = 0.92.
        var face = Face(Line(Picture(slot.completeCraftTypeImg, Color.White), Column(8, slot.completeSetNameTxt, Label("local_craft_ready", Align.MiddleLeft)), take, Color.Lerp(Color.White, Theme.Good, 0.16f)));
        slot.completeBox = face.Object;
        return face;
    }

    /// <summary>In the column, so that one sees it handed over.</summary>
    private static Component HandedOver(CraftUI screen)
    {
        (screen.craftTypeImg, screen.accessoryImg, screen.accessoryNameTxt, screen.privateNameTxt) = (Icon((Sprite?)null), Icon((Sprite?)null, 190), Title(), Label());
        // Confirm calls the same screen.Close as the back button in the foot.
        var card = Popup(screen.craftTypeImg, screen.accessoryNameTxt, Row(screen.accessoryImg), screen.privateNameTxt, PlainButton("local_common_confirm", screen.Close).Sized(300, 80).Tagged("Tag_CraftTakenBtn")).Named("Handed over");
        // The two parts named CompleteShow belong together: the card is fully opaque after 0.2
        // seconds and still grows until 0.3. On the way out it only fades, so its scale stays at
        // 1.
        card.With(
            new TweenPart("CompleteShow", TweenKind.Scale) { From = 0.8, To = 1, Duration = 0.3, Ease = Ease.OutBack },
            new TweenPart("CompleteShow", TweenKind.Fade) { From = 0, To = 1, Duration = 0.2 },
            new TweenPart("CompleteHide", TweenKind.Fade) { From = 1, To = 0, Duration = 0.15 });
        // Beside the world only the page is dimmed, not the sky above it.
        var veil = Element(new Image { Sprite = new PlainPaper(Theme.Ink.WithAlpha(0.3f), Corner) }).Named("Veil").Apart().ByWidth(
            narrow: static veil => veil.Filling(new Edges(0, -Corner)),
            wide: static veil => veil.Filling(new Edges(0, UIManager.TopRow, 0, -Corner)));
        // The veil comes before the card and so lies behind it. Both hang under one hidden group,
        // and showing completeCraftPop brings them together.
        var pop = Element(new Group(), veil, card).InColumn().Hidden().Appears("Made");
        screen.completeCraftPop = pop.Object;
        return pop;
    }

    /// <summary>
    /// Without a colour null goes on to ListRow, which then decides for itself.
    /// </summary>
    private static Image Line(Image picture, LineGroup words, Component action, Color? color = null) => ListRow(picture, words, action, color).Filling();

    /// <summary>
    /// Starts hidden, so a row from the pool shows nothing until its slot has chosen a face.
    /// </summary>
    private static Group Face(params ReadOnlySpan<SceneObject?> parts) => Element(new Group(), parts).Filling().Hidden();

    private static Image Picture(Image thing, Color paper) => Element(new Image { Sprite = new PlainPaper(paper, 24) }, thing).Sized(132, 132).Named("Picture").Untouched();

    private static Image Pale(Sprite sprite, float size = 84)
    {
        var icon = Icon(sprite, size);
        icon.Color = ThingParts.Pale;
        return icon;
    }
}
