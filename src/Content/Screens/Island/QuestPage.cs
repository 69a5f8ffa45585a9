/*
 * Lays out the quest popup: a list of quest rows, a strip with dots and presents for finishing
 * them all, and a hidden card that shows what was received. Build creates the screen first and
 * passes it on to Line and Reward, which store their components in it. Quest, Unit and Found are
 * given to Maker.Of as patterns for rows, dots and found things. The builders only wire objects
 * and click methods; names, amounts and states are left to the components.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Island;

/// <summary>Ten quests of the island, and a line of dots that ends in a great present.</summary>
internal static class QuestPage
{
    /// <summary>
    /// Dot also decides where the connecting line begins, so changing it moves the line with it.
    /// </summary>
    private const float Top = 84, Dot = 24, LineHeight = 8;

    [Template("prefabs/ui/menu/DecoQuestUI")]
    private static SceneObject Build()
    {
        // The screen has to exist before the parts below, because they fill its fields and bind
        // its methods to buttons.
        var screen = new DecoQuestUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, _originSlot = Maker.Of(Quest), _backButton = new MoveFuncButton(), _scrollRect = new ScrollView() };
        var list = Rows(screen._scrollRect, out var rows);
        screen._contentParent = rows.Object.Add(screen._originSlot);
        var page = Page(Top, PageHead(Menus.Quest, "local_deco_quest_title", Row(0, Space(0, 1), HelpButton(screen.OnClickQuestHelp))), Line(screen), list);
        // The reward card is the last child, so that it lies over page and foot once it is shown.
        return Screen(screen, Cover().InColumn(), page.SlidesUp(), PageFoot(screen._backButton, screen.Close), Reward(screen));
    }

    private static DecoQuestUI_Slot Quest()
    {
        // One row carries four faces: open and done come from GoalRow, while the next and the
        // locked quest are covers added at the end. The two heights allow a row to be full or
        // small.
        var slot = new DecoQuestUI_Slot { _height = 134, _smallHeight = 82 };
        var row = GoalRow(slot.OnClickGetReward);
        (slot._progress, slot._complete, slot._icon) = (row.Open, row.Done, row.Picture);
        slot._tfQuestName = Told(row.Title);
        (slot._questProgress, slot._tfCount) = (row.Progress, row.Count);
        (slot._btnGetReward, slot._btnDisable) = (row.Reward.Take.Object, row.Reward.Waiting);
        // The button object is also the shortcut mark, so hiding the mark takes the button away
        // with it.
        var way = Way(Signs.Forward, slot.OnClickShorucut).Named("Show me");
        slot._shortcutMark = way.Object;
        row.Open.Add(way);
        // Add puts the button at the end; index 2 moves it to third place among the children of
        // the open face. If GoalRow gains or loses a child before that place, this number has to
        // follow.
        way.Object.SiblingIndex = 2;

        var (first, nextGoal, laterGoal) = (Label(align: Align.MiddleLeft), Goal(), Goal());
        slot._tfPrevQuestDesc = Told(first);
        (slot._questDescs, slot._laterDescs) = ([Told(row.Goal), Told(row.DoneTitle)], [Told(nextGoal), Told(laterGoal)]);
        // The arrays built from these two keep a fixed order: the row's own pictures and amounts
        // first, then next, then later. With two of its own, next would have index 2 and later
        // index 3. Icons and texts must stay in step.
        var (next, later) = (Promise(), Promise());
        slot._nextquest = Pale(Column(2, nextGoal, first), next).Object;
        slot._lock = Pale(laterGoal, later).Object;
        (slot._rewardIcons, slot._rewardTexts) = ([.. row.Reward.Pictures, next.Picture, later.Picture], [.. row.Reward.Amounts, next.Have, later.Have]);
        // The covers are added after the row's own content and fill it, so whichever is shown
        // hides the faces beneath.
        row.Object.Add(slot._nextquest, slot._lock);
        // The slot is attached and at once read back from the same object, which is why the result
        // is taken as never null.
        return row.With(slot).Object.Get<DecoQuestUI_Slot>()!;

        static Label Goal() => Text("", Font.Title, 21, Theme.InkSoft, Align.MiddleLeft);

        static NeedParts Promise()
        {
            // Have and Picture are toned down here, before the slot gets hold of them, so that a
            // promised reward looks different from one within reach.
            var promise = Need(40);
            (promise.Have.Color, promise.Picture.Color) = (Theme.InkSoft, ThingParts.Pale);
            return promise;
        }

        // Puts lock, words and promise in one line over the whole row. It starts hidden, as a
        // fresh row has no state yet.
        static Image Pale(Component words, NeedParts promise) =>
            Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 24) }, Icon(Signs.Lock, 40), words, promise).Filling().Hidden()
                .With(new LineGroup(vertical: false) { Padding = new Edges(34, 0, 36, 0), Spacing = new Vector2(18), Align = Align.MiddleLeft });
    }

    private static Component Line(DecoQuestUI screen)
    {
        // The component is kept in the screen and in a local at once, so the lines below fill the
        // very object that the screen will use.
        var line = screen._totalReward = new DecoQuestUI_TotalReward { _originUnit = Maker.Of(Unit), _startPosition = new Vector2(34, -50), _totalSize = 430 };
        line._listReward = [Present(), Present(), Present()];
        // Takes the place of the presents when all is done. Both are pinned to the right edge: the
        // button covers 12 to 184 from there, the presents 10 to 186. It therefore starts hidden.
        var take = Press(new ButtonEX(line.OnClickGetAllReward), Theme.Good, 172, 92, Icon(Menus.Gift, 44), ButtonNote("local_achievement_take")).Named("All done").Hidden();
        line._objReward = take.Object;
        var presents = Column(4, Text("local_deco_quest_all", Font.Label, 15, Theme.InkSoft), Row(4, [.. line._listReward])).Sized(176, 0).Pinned(Align.MiddleRight, 10);
        var paper = Element(line, line._originUnit, presents, take.Pinned(Align.MiddleRight, 12)).Sized(0, 124).Named("All quests").With(new Image { Sprite = new PlainPaper(Theme.PaperShade, 26) });
        // Can only be set now, because the dots are to hang on the strip itself and that object
        // has just been made.
        line._unitParent = paper.Object;
        return paper;

        static RewardIcon Present()
        {
            // The amount is 20 high and centred 24 from the middle, so it reaches 34 and just
            // stays within half the tile's height of 35.
            var present = new RewardIcon { rewardIcon = Icon((Sprite?)null, 46), rewardValueText = Text("", Font.Title, 16, Theme.Ink) };
            return Element(present, present.rewardIcon.At(0, 10), present.rewardValueText.Sized(56, 20).At(0, -24)).Sized(56, 70);
        }
    }

    private static DecoQuestUI_TotalUnit Unit()
    {
        var unit = new DecoQuestUI_TotalUnit { _size = Dot, _completeColor = Theme.Good, _progressColor = Theme.New };
        // Both lines start with a width of 0 and are handed over by their Rect, so the unit can
        // stretch them. The upper one is white to take on whatever colour the unit gives it.
        var (groove, filled) = (Way(Theme.Paper.Darker(0.12f)), Way(Color.White));
        (unit._lineTransform, unit._line, unit._lineImage) = (groove.Rect, filled.Rect, filled);
        var (done, now) = (Icon(Signs.Check, Dot + 10), Plain(Theme.New, Dot + 6, Dot + 6));
        (unit._complete, unit._objProgress) = (done.Object, now.Object);
        // The order of children is the order of layers: the dot hides the start of the lines, the
        // mark for the current quest (30 wide) covers the dot (24), and the check lies on top.
        return Element(unit, groove, filled, Plain(Theme.Paper, Dot, Dot), now, done).Sized(Dot, Dot).Pinned(Align.UpperLeft);

        // Starts at 23, one unit inside the right edge of the 24 wide dot, so no gap shows between
        // dot and line.
        static Image Way(Color color) => Plain(color, 0, LineHeight).Pinned(Align.MiddleLeft, Dot - 1);
    }

    private static Component Reward(DecoQuestUI screen)
    {
        var reward = screen._rewardUI = new DecoQuestUI_Reward { _originSlot = Maker.Of(Found) };
        var things = FoundThings();
        // Found things are placed in the card's own list, so this must be the same object that
        // FoundCard receives below.
        reward._contentParent = things.Object;
        var card = FoundCard(Icon(Menus.Gift), Title("local_shop_buy_complete"), null, things, PlainButton("local_common_confirm", reward.Close));
        // The two tweens mirror each other, from 0 to 1 and back in 0.2 seconds, and are told
        // apart by their names.
        return Element(reward, Veil(), card).Named("Reward").Filling().Hidden().Appears("QuestDone").With(
            new Group(),
            new TweenPart("Open", TweenKind.Fade) { From = 0, To = 1, Duration = 0.2 },
            new TweenPart("Close", TweenKind.Fade) { From = 1, To = 0, Duration = 0.2 });
    }

    private static DecoQuestUI_RewardSlot Found()
    {
        var slot = new DecoQuestUI_RewardSlot();
        var tile = ThingTile();
        // The tile only shows what was found. No click is bound to it, so its button is switched
        // off.
        tile.Button.Interactable = false;
        (slot._icon, slot._nameText, slot._countText, slot._pieceNameText, slot._materialInfoText) = (tile.Picture, tile.Name, tile.Count, tile.LongName, tile.Worth);
        // The worth text serves twice, as text and as the object to show or hide, so there is no
        // separate frame to keep in step.
        slot._materialObj = tile.Worth.Object;
        slot._recipeObj = Icon(Things.Hammer, 32).Pinned(Align.UpperRight, 7, 7).Object;
        slot._recipeGoldText = Text("", Font.Label, 16, Theme.InkSoft, Align.MiddleLeft);
        slot._recipeGoldObj = Row(3, Icon(Menus.Coin, 20), slot._recipeGoldText).Sized(90, 22).Pinned(Align.UpperLeft, 8, 8).Object;
        // Added after the tile's own parts to lie above them, in opposite corners so that both can
        // be seen at once.
        tile.Object.Add(slot._recipeObj, slot._recipeGoldObj);
        return tile.With(slot).Object.Get<DecoQuestUI_RewardSlot>()!;
    }
}
