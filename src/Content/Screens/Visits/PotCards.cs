/*
 * Builds the layer on which the pot deals out reward cards and offers three places for them. Build
 * makes a second pot, registers its films under the names RewardMagicPotAction and
 * RewardMagicPotIdle, and fills the screen's fields with labels, card positions and buttons;
 * Places, Speech and Card supply the pieces. The screen's eventAniBox must exist beforehand. Build
 * assigns the money labels as fresh arrays, and PotPage puts its own in front afterwards, so this
 * has to run first.
 */
using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Visits;

/// <summary>What the pot remembers: cards that bob above it in the dim world, and three places for those that one takes.</summary>
internal static class PotCards
{
    private const float PotSize = 190;
    /// <summary>
    /// Step leaves 28 between cards (198 - 170) and 20 between the places, which are 8 wider than a
    /// card; a wider card needs a wider Step.
    /// </summary>
    private const float CardWidth = 170, CardHeight = 212, Step = 198;

    // From the middle of the screen.
    private const float PotY = -78, PlacesY = -332, FootY = -556;

    public static Group Build(Event_2_UI screen)
    {
        var pot = PotFigure.Make(PotSize);
        var sequences = screen.eventAniBox.eventDirectorDictionary;
        (sequences["RewardMagicPotAction"], sequences["RewardMagicPotIdle"]) = (PotFigure.Eats(pot.Object, PotSize), PotFigure.Idles(pot.Object, PotSize));
        screen.basicRewardCard = Maker.Of(Card);
        var cards = Element(new Group()).Named("Cards").Sized(0, 0);
        screen.cardContentsTr = cards.Object;
        // With PotY at -78 this is -8, which is 25 below the top edge of a pot 190 high, so cards
        // set out from within the pot's outline.
        screen.cardStartPos = new Vector2(0, PotY + 70);
        // Two rows of three, in columns Step apart. The middle card of a row sits 12 to 18 higher
        // than its neighbours, and the rows lie 230 to 234 apart, so cards 212 high don't overlap.
        screen.cardEndPos = [new(-Step, 440), new(0, 452), new(Step, 438), new(-Step, 206), new(0, 222), new(Step, 204)];
        screen.rubySlotColor = [Theme.Alert.Lighter(0.6f), Color.White];

        var (moon, ruby) = (Number("", 23), Number("", 23));
        (screen.eventMoneyTxt, screen.rubyTxt) = ([moon], [ruby]);
        var money = Row(10, Counter(Icon(Things.Moon), 112, moon), Counter(Icon(Menus.Ruby), 120, ruby)).FitWidth().Pinned(Align.UpperLeft, 16, 16);

        var again = PotPage.Feed(screen, isRestart: true, 250, 84).With(
            new TweenPart("RewardBottomShow", TweenKind.Scale) { From = 0, To = 1, Duration = 0.35, Delay = 0.4, Ease = Ease.OutBack });
        var foot = Element(new Group(), BackButton(screen.Close).Named("Leave the cards"), again.At(214, 0)).Named("Foot").Sized(0, 0).At(0, FootY);
        var stage = Element(new Group(), Veil(0.45f), Glow().At(0, PotY), pot.At(0, PotY), Places(screen), cards, Speech(screen), foot, money).Named("Cards of the pot").Filling().Hidden().With(
            new TweenPart("RewardShow", TweenKind.Fade) { From = 0, To = 1, Duration = 0.35 });
        screen.eventRewardPanel = stage.Object;
        return stage;
    }

    private static Image Glow() => Element(new Image { Sprite = new GlowPaper() }).Sized(900, 900).Untouched();

    private static Group Places(Event_2_UI screen)
    {
        screen.normalSlotBtn = Place(1, ButtonText("local_event_2_slot_free", 24));
        (screen.rubySlot1Txt, screen.rubySlot2Txt) = (ButtonText("", 25), ButtonText("", 25));
        (screen.rubySlot1Btn, screen.rubySlot2Btn) = (Place(2, screen.rubySlot1Txt), Place(3, screen.rubySlot2Txt));
        return Element(new Group(),
            Frame().At(-Step, PlacesY), Frame().At(0, PlacesY), Frame().At(Step, PlacesY),
            screen.normalSlotBtn.At(-Step, PlacesY), screen.rubySlot1Btn.At(0, PlacesY), screen.rubySlot2Btn.At(Step, PlacesY)).Named("Places").Sized(0, 0);

        // The number goes to OnClickRewardCardSlot and also chooses the look: 1 gets Theme.Good
        // and no ruby, 2 and 3 get Theme.Buy with a ruby before the words. Each call captures its
        // own number, so the three handlers stay distinct.
        ButtonEX Place(int number, Label words)
        {
            // The whole place can be touched; its pill says what it costs.
            var color = number == 1 ? Theme.Good : Theme.Buy;
            words.Color = Theme.LettersOn(color);
            var pill = Element(new Image { Sprite = new ButtonPaper(color, 20) }, Row(5, number == 1 ? null : Icon(Menus.Ruby, 30), words.FitWidth()).At(0, 3)).Sized(146, 56).Untouched();
            var button = new ButtonEX(() => screen.OnClickRewardCardSlot(number));
            Element(new TouchArea(), pill).Sized(CardWidth + 8, CardHeight + 8).Named($"Place {number}").With(button, new UIButtonScale());
            return button.Sounds();
        }

        static Image Frame() => Element(new Image { Sprite = new PlainPaper(Theme.Ink.WithAlpha(0.2f), 24) }, Element(new Image { Sprite = new LinePaper(Color.White.WithAlpha(0.85f), 24, 3) }).Filling().Untouched())
            .Sized(CardWidth + 8, CardHeight + 8).Untouched();
    }

    private static Image Speech(Event_2_UI screen)
    {
        var words = Body();
        screen.magicPotDialogueTxt = Told(words);
        var bubble = Bubble(null, words, 230, 0.2f).At(206, PotY + 60).Hidden();
        screen.magicPotDialogueObj = bubble.Object;
        return bubble;
    }

    private static EventRewardCard Card()
    {
        // The paper starts without a sprite; gradePaper holds the three to choose from, alike in
        // shape and different in colour.
        var card = new EventRewardCard
        {
            gradePaper = [new CardPaper(Theme.Paper, 22, 5), new CardPaper(Color.Hex("D9E8F8"), 22, 5), new CardPaper(Color.Hex("FBE7A6"), 22, 5)],
            paper = Element(new Image()).Filling().Untouched(),
            iconImg = Icon((Sprite?)null, 92).At(0, 24),
            nameTxt = Text("", Font.Title, 22, Theme.Ink),
            countTxt = Text("", Font.Title, 22, Theme.Income),
        };
        var stitches = Element(new Image { Sprite = new LinePaper(Theme.Stitch, 15, 2.4f) }).Filling(new Edges(9)).Untouched();
        // The row of name and count is 150 wide and centred 66 below the middle, clear of the
        // icon, whose lower edge is at 24 - 46 = -22.
        return Element(card, card.paper, stitches, card.iconImg, Row(6, card.nameTxt.FitWidth(), card.countTxt.FitWidth()).Sized(CardWidth - 20, 0).At(0, -66)).Named("Card").Sized(CardWidth, CardHeight);
    }

    private sealed record GlowPaper : Drawing
    {
        public override void Paint(Pen pen, float width, float height) => pen.Halo(width / 2, height / 2, width / 2, Color.Hex("FFE3A8").WithAlpha(0.34f));
    }
}
