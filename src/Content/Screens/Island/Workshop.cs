/*
 * Builds the making page: tabs, a shelf of ideas and a sheet for the chosen idea. Build creates
 * the screen, and the helpers store their components in it, so the screen must come first. Idea is
 * the pattern from which the pool makes tiles. Chosen stacks four faces, one for each state of
 * making, and Done builds the popup for a finished piece. Several buttons carry tags by which the
 * island lessons find them, so a tag has to be renamed in both places.
 */
using Tindra.Content.Icons;
using UI;
using static Tindra.Content.Screens.Economy.CostButtons;

namespace Tindra.Content.Screens.Island;

/// <summary>The Carpenter's page: ideas, and below them the chosen one with what it takes.</summary>
internal static class Workshop
{
    /// <summary>
    /// SheetHeight is used for the sheet and for the shelf's bottom padding, so the last ideas can
    /// be scrolled clear of the sheet.
    /// </summary>
    private const float Top = 84, SheetHeight = 250;

    [Template("prefabs/ui/menu/DecoMakingUI")]
    private static SceneObject Build()
    {
        var screen = new DecoMakingUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, menuTab = new MenuTab(), _backButton = new MoveFuncButton(), slotObjectPool = Pool(static () => Idea().Object) };
        (screen.tabCompleteObj, screen.tabInProductionObj) = (new SceneObject[4], new SceneObject[4]);
        // Mark writes into the two arrays by tab number, so they are made with four places before
        // Mark is handed over. The number of sprites here must match: tabs 0 to 3.
        var tabs = IconTabs(screen.menuTab, new Sprite?[4], Mark);
        // Runs after IconTabs, which has to fill the button list first. The spread walks the list
        // at once, so the marks are in the order of the tabs.
        screen._tabQuestMarks = [.. screen.menuTab._menuButtonList.Select(static tab =>
        {
            tab.Object.Add(Element(new Group()).Filling(new Edges(5)).Serves(20, E_QuestTermType.DecoMaking, out var mark));
            return mark;
        })];
        var shelf = Shelf("local_go_acquire", "local_deco_making_idle", new WorkView());
        shelf.Root.Padding = new Edges(0, 8, 0, SheetHeight);
        (screen.contentTr, screen._lockedTr, screen._lockedTitle, screen._emptyObj) = (shelf.Owned.Object, shelf.Missing.Object, shelf.Heading.Object, shelf.Empty.Object);
        var page = Page(Top, PageHead(Things.Hammer, "local_deco_making_title", Row(0, Space(0, 1), HelpButton(17))), tabs, shelf);
        var chosen = Chosen(screen);
        // Tells the shelf which object covers its lower part. The sheet must therefore be built
        // before this line, and the shelf must contain a RoomBelow, or the assignment fails on
        // null.
        shelf.Object.GetBelow<RoomBelow>()!.Cover = chosen.Object;
        // The order of children decides what lies on top: the sheet over the page, and the popup
        // for a finished piece over everything else.
        return Screen(screen, screen.slotObjectPool, Cover().InColumn(), page.SlidesUp(), chosen, PageFoot(screen._backButton, screen.Close), Done(screen));

        Component Mark(int tab)
        {
            // Both signs share one small square, with the badge after the hammer so that it stays
            // visible if both are on.
            var (done, busy) = (Badge(), Icon(Things.Hammer, 26));
            (screen.tabCompleteObj[tab], screen.tabInProductionObj[tab]) = (done.Object, busy.Object);
            return Element(new Group(), busy, done).Sized(26, 26);
        }
    }

    private static DecoObjectSlot Idea()
    {
        var slot = new DecoObjectSlot { _notOpenColor = ThingParts.Pale };
        // The tile needs the slot's click method, and the slot needs the tile's parts, so the slot
        // is created first and filled afterwards.
        var tile = ThingTile(slot.OnClickSelect);
        (slot.openObj, slot.notOpenObj, slot.openObjectIcon, slot.itemCountText, slot.selectLineObj) = (tile.Owned, tile.Missing, tile.Picture, tile.Count, tile.Chosen.Object);
        (slot.PossibleIconObj, slot.completeObj, slot.inProductionObj) = (PayMark().Object, Badge().Object, tile.Way.Object);
        // Only the pay mark and the badge are added here. The sign for work in progress is
        // tile.Way, which the tile already brings along.
        tile.Object.Add(slot.PossibleIconObj, slot.completeObj);
        tile.Serves(22, E_QuestTermType.DecoMaking, out slot._questMark);
        return tile.With(slot).Object.Get<DecoObjectSlot>()!;
    }

    private static Component Chosen(DecoMakingUI screen)
    {
        // The sheet goes into the screen and into a local, so what is filled in below is the sheet
        // that the screen steers.
        var sheet = screen.decoMakingSlot = new DecoMakingSlot { decoIcon = Icon((Sprite?)null, 112), maxColor = [Theme.InkSoft, Theme.Income] };
        var (name, count) = (Heading(), Text("", Font.Title, 20, Theme.InkSoft));
        (sheet.decoNameText, sheet.itemCountText) = (Told(name), count);
        // The order is fixed: 0 not open, 1 ready, 2 in production, 3 complete. The casts below
        // rely on these positions, and swapping two entries would make them throw.
        sheet.stateBases = [new DecoMakingSlot_NotOpen(), new DecoMakingSlot_Ready(), new DecoMakingSlot_InProduction(), new DecoMakingSlot_Complete()];
        var picture = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 24) }, sheet.decoIcon).Sized(140, 140).Untouched();
        // The faces fill the same group and so lie on top of each other. The shared height of 172
        // keeps the sheet from jumping when the state changes.
        var faces = Element(new Group(), NotFound(sheet.stateBases[0]), Ready((DecoMakingSlot_Ready)sheet.stateBases[1]), Busy((DecoMakingSlot_InProduction)sheet.stateBases[2]), Finished((DecoMakingSlot_Complete)sheet.stateBases[3]));
        var words = Column(6, LeftRow(8, name.FitWidth(), count.FitWidth()), faces.Sized(0, 172));
        // Hidden at first, because no idea is chosen when the page opens.
        return Sheet(SheetHeight, picture, words).Hidden().With(sheet);
    }

    private static Component NotFound(Component face) => Element(face, Body("local_go_acquire").Filling()).Filling();

    private static Component Ready(DecoMakingSlot_Ready face)
    {
        // The arrays below are all drawn from these three, so one index means the same material in
        // objects, icons, amounts and needs.
        var needs = new[] { Need(), Need(), Need() };
        (face.materialObj, face.materialIcon) = ([.. needs.Select(static need => need.Object)], [.. needs.Select(static need => need.Picture)]);
        (face.materialAmountText, face._materialNeedText, face.materialColor) = ([.. needs.Select(static need => need.Have)], [.. needs.Select(static need => need.Needed)], NeedParts.Colors);
        // Text and object of the tip are handed over separately: one to write in, the other to
        // show or hide.
        var tip = Label();
        (face.tipText, face.tipObj) = (Told(tip), tip.Object);
        // There are two buttons for one action, and the face gets both to switch between. This one
        // carries the lesson tag and the quest mark, so lessons point only at a button that can be
        // used.
        var able = PlainButton("local_deco_making_start", face.OnClickBtnInProduction, width: 240, height: 72).Tagged("Tag_DecoBeginBtn").Serves(30, E_QuestTermType.DecoMaking);
        // Looks disabled but calls the same method as the other, so that method also receives
        // clicks while something is still missing.
        var unable = PlainButton("local_deco_making_start", face.OnClickBtnInProduction, Theme.Disabled, 240, 72).Named("Not yet");
        (face.productionObj, face.notProductionObj) = (able.Object, unable.Object);
        return Element(face, Column(8, Needs(16, needs), LeftRow(12, able, unable, tip.Sized(200, 0))).Filling()).Filling();
    }

    private static Component Busy(DecoMakingSlot_InProduction face)
    {
        var (time, bar) = (Text("", Font.Title, 19, Theme.InkSoft, Align.MiddleRight), Progress(height: 18));
        (face.remainTimeText, face._remainBar) = (Told(time), bar);
        // The button is kept in the face because its price is to be filled in later; here it gets
        // only its caption and size.
        face._rubyButton = CostButton(new UpgradeButton_Click(), ButtonNote("local_craft_faster"), width: 190, height: 86).Tagged("Tag_DecoFinishBtn");
        // The returned button brings its own film sign, skip sign and skip count, and the face
        // takes them over to choose which of them is seen.
        var tip = TipButton(ButtonText("local_veiw_ad", 21), face.OnClickBtnAdComplete, 210, 80);
        (face.adButtonObj, face.adFreeObj, face.adItemObj, face.adItemAmountText) = (tip.Object, tip.Film, tip.Skips, tip.SkipCount);
        return Element(face, Column(14, Row(12, bar, time.FitWidth()), LeftRow(14, face._rubyButton, tip)).Filling()).Filling();
    }

    /// <summary>
    /// Needs no fields of its own: the words are fixed, and the one button goes straight to the
    /// method of the state.
    /// </summary>
    private static Component Finished(DecoMakingSlot_Complete face) =>
        Element(face, Column(14, Body("local_deco_making_done"), PlainButton("local_craft_take", face.OnClickBtnComplete, Theme.Good, 240, 76).Tagged("Tag_DecoTakeBtn").Serves(30, E_QuestTermType.DecoMaking)).Filling()).Filling();

    private static Component Done(DecoMakingUI screen)
    {
        var done = screen.completePopup = new DecoMakingCompletePopup { decoIcon = Icon((Sprite?)null, 190) };
        var name = Title();
        done.decoNameText = Told(name);
        // This click goes to the screen, while confirming goes to the popup. The button's object
        // is also given to the popup, which can thus leave it out.
        var place = PlainButton("local_deco_title", screen.OnClickPlace).Sized(240, 80).Named("Place it");
        done.placeObj = place.Object;
        var card = Popup(Icon(Things.Hammer), name, Row(done.decoIcon), Body("local_shop_buy_complete"),
            Row(14, PlainButton("local_common_confirm", done.OnClickBtnClose, Theme.Sand).Sized(220, 80).Tagged("Tag_DecoTakenBtn"), place));
        // The tween sits on the card alone, so the card grows from 0.8 while the veil behind it
        // stands still.
        return Element(done, Veil(), card.With(new TweenPart("CompleteShow", TweenKind.Scale) { From = 0.8, Duration = 0.3, Ease = Ease.OutBack })).Named("Done").Filling().Hidden();
    }
}
