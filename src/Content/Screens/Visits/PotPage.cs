/*
 * Builds the whole Event_2_UI screen: a page with a pot tab and a crafting tab, and over it the
 * card layer and the card for a finished craft. Build creates the screen object first, because the
 * helpers write their labels, buttons and panels into its fields. PotCards.Build comes next, then
 * Pot and Ladle.Build for the two panels, and Ladle.Done at the end. Feed serves both the pot tab
 * and the card layer. The films of both pots land in the one dictionary of eventAniBox, under
 * different names.
 */
using Tindra.Content.Icons;
using Tindra.Content.Screens.Hud;
using Tindra.Content.Sounds;
using UI;

namespace Tindra.Content.Screens.Visits;

/// <summary>A pot full of moon: the page with the pot in a night of its own, two errands, and the ladle.</summary>
internal static class PotPage
{
    private const float PotSize = 210;

    // The help page about the pot.
    private const int Help = 21;

    [Template("prefabs/ui/event/Event_2_UI")]
    private static SceneObject Build()
    {
        // eventAniBox and bottomBtn must be set from the start: PotCards.Build and Pot add films
        // to the first, and WordTabs takes the second.
        var screen = new Event_2_UI
        {
            uiOpenType = UIOpenType.Menu, uIDepthType = UIDepthType.Low, priority = 2, IsTouchCanOff = true, backButtonPanel = new MoveFuncButton(), bottomBtn = new MenuTab(),
            maginPotDialougeSound = Heard.As("Murmur"), cardSound = Heard.As("Card"), refusedSound = Heard.As("Refused"), eventAniBox = new EventAniBox(),
        }.Sounds("Steam", "Close");
        var (moon, ruby) = (Number("", 23), Number("", 23));
        // Has to come before the page's own labels are put in front of those it assigns: index 0
        // is the page, index 1 the card layer. Called later, it would replace both arrays, and the
        // page's counters would no longer be in them.
        var stage = PotCards.Build(screen);
        screen.eventMoneyTxt = [moon, .. screen.eventMoneyTxt];
        screen.rubyTxt = [ruby, .. screen.rubyTxt];
        var tabs = WordTabs(screen.bottomBtn, "local_event_2_tab_pot", "local_event_2_tab_craft");
        // Needs WordTabs to have run: Mark picks the tab by index from bottomBtn, 0 for the pot
        // and 1 for crafting.
        Mark(0, Badge(), E_AlarmType.EventQuest);
        Mark(1, PayMark(), E_AlarmType.EventCraft);
        var title = Title("local_event_2_title");
        (title.Align, title.MinSize) = (Align.MiddleLeft, 18);
        // Money has its room first.
        var head = Row(10, Icon(Menus.Pot, 52), title, Counter(Icon(Things.Moon), 104, moon), Counter(Icon(Menus.Ruby), 112, ruby)).Sized(0, 58).Named("Head");
        head.Padding = new Edges(12, 0);
        var page = Page(84, head, tabs, Element(new Group(), Pot(screen), Ladle.Build(screen)).Named("Panels"));
        page.With(
            new TweenPart("MagicPotHide", TweenKind.Move) { To = (0, -1250), Duration = 0.3, Ease = Ease.InCubic },
            new TweenPart("MagicPotShow", TweenKind.Move) { From = (0, -1250), Duration = 0.45, Ease = Ease.OutCubic });
        // Arguments are evaluated from left to right, so package 0 enters packageBtnObj before
        // package 1; swapping the calls would swap the entries too.
        var offers = Row(8, Offer(0), Offer(1)).FitWidth();
        var basic = Element(new Group(), Cover().InColumn(), page.SlidesUp(), PageFoot(screen.backButtonPanel, screen.Close, offers)).Named("Page").Filling();
        screen.basicPanel = basic.Object;
        return Screen(screen, screen.eventAniBox.Object(), basic, stage, Ladle.Done(screen));

        void Mark(int tab, Image mark, E_AlarmType what) => screen.bottomBtn._menuButtonList[tab].Object.Add(mark.Following(what).Pinned(Align.UpperRight, 14, 10));

        ButtonEX Offer(int index)
        {
            var offer = PaperButton(Icon(index == 0 ? Things.Moon : Menus.Gift), () => screen.OnClickEventPackage(index)).Named($"Package {index + 1}");
            screen.packageBtnObj = [.. screen.packageBtnObj, offer.Object];
            return offer;
        }
    }

    /// <summary>The money that one feeds it with, below the words.</summary>
    public static ButtonEX Feed(Event_2_UI screen, bool isRestart, float width, float height)
    {
        // The price starts empty and is reached through magicValueTxt. Button and price are
        // appended in the same call, which keeps the two lists in step. PotCards.Build runs before
        // Pot, so "Feed again" is added ahead of "Feed". Neither field may be null, or the spread
        // throws.
        var price = ButtonText("", 23);
        var button = Press(new ButtonEX(() => screen.OnClickDoMagic(isRestart)), Theme.Buy, width, height, ButtonText("local_event_2_feed", 25), Row(5, Icon(Things.Moon, 28), price.FitWidth())).Named(isRestart ? "Feed again" : "Feed");
        screen.doMagicBtn = [.. screen.doMagicBtn, button];
        screen.magicValueTxt = [.. screen.magicValueTxt, price];
        return button;
    }

    private static SceneObject Object(this EventAniBox box) => Element(box).Named("Sequences").Sized(0, 0).Object;

    private static Group Pot(Event_2_UI screen)
    {
        var pot = PotFigure.Make(PotSize);
        var sequences = screen.eventAniBox.eventDirectorDictionary;
        (sequences["BasicMagicPotOpen"], sequences["BasicMagicPotIdle"], sequences["BasicMagicPotClose"]) = (PotFigure.Wakes(pot.Object), PotFigure.Idles(pot.Object, PotSize), PotFigure.Hopes(pot.Object));
        screen.endDateTxt = Label("");
        var story = WorldText("local_event_2_desc", 21);
        (story.Wraps, story.MinSize) = (true, 15);
        var night = Element(new Image { Sprite = new NightPaper() },
            pot.At(0, -38),
            story.Sized(500, 56).Pinned(Align.UpperCenter, 0, 52),
            Tag(screen.endDateTxt).Pinned(Align.UpperLeft, 18, 18),
            Row(8, PaperButton(Number("%", 22).AsPicture(), screen.OnClickMagicPotRateInfo, 46).Named("Odds"), PaperButton(Icon(Signs.Question), () => screen.OnClickGuidePopUpUI(Help), 46).Named("Help")).FitWidth().Pinned(Align.UpperRight, 14, 14))
            .Named("Night");
        var leftovers = Label("local_event_2_leftovers");
        leftovers.MinSize = 14;
        // The panel names slots 0 and 1 by hand; a third errand would have to be added there as
        // well.
        screen.eventQuestSlots = [Errand(), Errand()];
        var panel = Element(new LineGroup(vertical: true) { Spacing = new Vector2(10), Align = Align.UpperCenter },
            night, Feed(screen, isRestart: false, 300, 92), leftovers, Errands(screen), screen.eventQuestSlots[0], screen.eventQuestSlots[1]).Filling();
        var group = Element(new Group(), panel).Named("Pot page").Filling();
        screen.magicPotPanel = group.Object;
        return group;
    }

    /// <summary>
    /// Lets letters stand where a button takes a picture: the label fills an image without a
    /// sprite.
    /// </summary>
    private static Image AsPicture(this Label text) => Element(new Image()).Add(text.Filling());

    private static LineGroup Errands(Event_2_UI screen)
    {
        (screen.refreshRubyTxt, screen.refreshFreeTxt, screen.refreshRemainTimeTxt) = (ButtonText("", 20), ButtonText("local_event_2_quest_free", 20), Label("", Align.MiddleRight));
        var price = Row(4, Icon(Menus.Ruby, 24), screen.refreshRubyTxt.FitWidth()).FitWidth();
        screen.refreshRubyObj = price.Object;
        var words = ButtonText("local_event_2_quest_new", 20);
        words.MinSize = screen.refreshFreeTxt.MinSize = screen.refreshRemainTimeTxt.MinSize = 13;
        screen.refreshBtn = Face(new ButtonEX(screen.OnClickRefreshEventQuest), Theme.Sand, 250, 52).Named("New errands");
        // The price and the word for free are both in the face; each has its own field, so one can
        // be shown without the other.
        var face = Row(8, words, price, screen.refreshFreeTxt.FitWidth()).Filling(new Edges(14, 2, 14, 8));
        face.Object.Rect!.FitsHeight = false;
        screen.refreshBtn.Add(face).Lettered(Theme.Sand);
        return Row(12, Heading("local_event_2_quests"), screen.refreshRemainTimeTxt, screen.refreshBtn).Sized(0, 54);
    }

    private static EventQuestSlot Errand()
    {
        // Made before the row because GoalRow needs its OnClickGetReward. The row's parts then go
        // into the slot's fields, the slot is added to the row, and the slot is returned, so
        // callers get its type and not the row's.
        var slot = new EventQuestSlot();
        var row = GoalRow(slot.OnClickGetReward);
        (slot.questIcon, slot.nameText, slot.descText, slot.questSlider, slot.countText) = (row.Picture, row.Title, row.Goal, row.Progress, row.Count);
        (slot.rewardIcon, slot.rewardValueText, slot.canGetBg, slot.notGetBg) = (row.Reward.Pictures, row.Reward.Amounts, row.Reward.Take.Object, row.Reward.Waiting);
        (slot.rewardBtnObj, slot.compeleteObj, slot.completeText) = (row.Open, row.Done, row.DoneTitle);
        return row.With(slot).Object.Get<EventQuestSlot>()!;
    }

    /// <summary>Wherever the pot stands, it is night.</summary>
    private sealed record NightPaper : Drawing
    {
        public override void Paint(Pen pen, float width, float height)
        {
            pen.ClipTo(0, 0, width, height, 26);
            pen.Glide(0, 0, width, height, 0, Color.Hex("4F5B9E"), Color.Hex("A983B4"));
            pen.Halo(width / 2, height * 0.64f, height * 0.62f, Color.Hex("FFDFA0").WithAlpha(0.3f));
            pen.Put(Things.Moon, width * 0.1f, height * 0.48f, 46, -12);
            for (var star = 0; star < 14; star++)
            {
                // The remainders scatter the stars by index, so each repaint gives the same sky.
                // Star 4: 4 * 173 + 60 = 752, less 640 is 112, and 112 / 640 puts it at 0.175 of
                // the width. Dividing by 640f and 190f keeps the fraction; whole numbers would
                // give 0. Sizes run through 3, 4.6 and 6.2.
                pen.Star((star * 173 + 60) % 640 / 640f * width, 96 + star * 67 % 190 / 190f * height * 0.45f, 3 + star % 3 * 1.6f, Color.Hex("FFE9B8").WithAlpha(0.85f), 0);
            }
        }
    }
}
