/*
 * Builds the Event_1_UI screen, where pieces of a raincoat come together above three kinds of
 * boxes, with a reward panel for the end. Build creates the screen object and lets Sky, Boxes,
 * Rules and Whole write their parts into its fields. Sky stands at the top; under it the list of
 * boxes and rules and the hidden reward panel fill the same area, so one can take the other's
 * place while the coat stays in view. Odds gives boxes and rules their question buttons, numbered
 * 1 to 4.
 */
using Tindra.Content.Icons;
using Tindra.Content.Screens.Finds;
using Tindra.Content.Sounds;
using UI;

namespace Tindra.Content.Screens.Visits;

/// <summary>The scattered raincoat: its coat on a rainy day, three boxes, and the rules.</summary>
internal static class Raincoat
{
    private const float SkyHeight = 470;

    /// <summary>Units of the page for one of the coat.</summary>
    private const float CoatScale = 1.08f;

    [Template("prefabs/ui/event/Event_1_UI")]
    private static SceneObject Build()
    {
        // scrollRect has to be set here because Rows builds the list in it.
        var screen = new Event_1_UI
        {
            uiOpenType = UIOpenType.Menu, uIDepthType = UIDepthType.Low, priority = 2, IsTouchCanOff = true, backButtonPanel = new MoveFuncButton(), scrollRect = new ScrollView(), landingSound = Heard.As("Sewing"),
            duplicateItemIcon = Maker.Of(static () => FoundScreens.Fly(new TreasureFlyIcon())), flyingPiece = Maker.Of(static () => Icon((Sprite?)null)),
        }.Sounds("Open", "Close");
        var list = Rows(screen.scrollRect, out var rows);
        rows.Object.Add(Boxes(screen), Rules(screen));
        // Only the list, not the whole page: hiding it leaves head, sky and foot standing.
        screen.basicPanel = list.Object;
        var lower = Element(new Group(), list.Filling(), Whole(screen).Filling());
        var offer = PaperButton(Icon(Menus.Gift), () => screen.OnClickEventPackage(0)).Named("Package");
        screen.packageBtnObj = [offer.Object];
        var page = Page(84, PageHead(Coat.Whole, "local_event_1_title"), Sky(screen), lower);
        // Goes into Screen last, after page and foot, so that what flies under flyingParent is not
        // covered by them.
        var above = Element(new Group()).Named("Above").Filling().Apart();
        screen.flyingParent = above.Object;
        return Screen(screen, Cover().InColumn(), page.SlidesUp(), PageFoot(screen.backButtonPanel, screen.Close, offer), above);
    }

    private static Image Sky(Event_1_UI screen)
    {
        // Both arrays start at 0 while pieces are numbered from 1, so piece n lives at n - 1.
        screen.puzzlePieces = new Image[Coat.Pieces];
        screen.seams = new Image[Coat.Pieces];
        var coat = Element(new Image { Sprite = new Coat.Pattern() }).Sized(Coat.Size.X * CoatScale, Coat.Size.Y * CoatScale).Named("Coat").Untouched();
        // Counts down so that piece 1 is added last and lies over its neighbours where they
        // overlap.
        for (var piece = Coat.Pieces; piece > 0; piece--)
        {
            // The coat's pattern is scaled by the same factor: 100 units become 108 on both, so
            // the pieces keep to their outlines.
            var (place, size) = (Coat.PlaceOf(piece) * CoatScale, Coat.SizeOf(piece) * CoatScale);
            var seam = Element(new Image { Sprite = Coat.Seam(piece), Kind = ImageKind.FilledRound }).Filling().Untouched().Named("Seam");
            var cloth = Icon(Coat.Piece(piece), size).At(place.X, place.Y).Named($"Piece {piece}").Hidden().Add(seam);
            (screen.puzzlePieces[piece - 1], screen.seams[piece - 1]) = (cloth, seam);
            coat.Add(cloth);
        }

        screen.endDateTxt = Label("");
        var guest = new ButtonEX(screen.OnClickPreview);
        var face = Face(Icon("traveler", "Pluvo"), 104).Pinned(Align.UpperRight, 18, 18).With(guest, new UIButtonScale()).Named("Who is it");
        // The button sits on a picture, which must take the pointer itself for clicks to arrive.
        face.CatchesPointer = true;
        guest.Sounds();
        return Element(new Image { Sprite = new RainPaper() }, coat, face, Tag(screen.endDateTxt).Pinned(Align.UpperLeft, 18, 18)).Sized(0, SkyHeight).Named("Sky");
    }

    private static LineGroup Boxes(Event_1_UI screen)
    {
        screen.currentKeyTxt = ButtonText("", 25);
        // The tweens sit on the key picture alone, so the button and its number keep still.
        var key = Icon(Things.Key, 34).With(
            new TweenPart("GetKey", TweenKind.Scale) { From = 1.7, Duration = 0.5, Ease = Ease.OutBack },
            new TweenPart("UseKey", TweenKind.Rotate) { From = (0, 0, 70), Duration = 0.35, Ease = Ease.OutCubic });
        screen.keyBtn = Press(new ButtonEX(screen.OnClickNormalBox), Theme.Buy, 0, 62, Row(6, key, screen.currentKeyTxt.FitWidth()));

        var tip = TipButton(ButtonText("local_shop_tip", 24), screen.OnClickSilverBox, 0, 62);
        (screen.adBtn, screen.adFreeObj, screen.adItemObj, screen.adItemAmountText) = (tip.Button, tip.Film, tip.Skips, tip.SkipCount);

        var price = ButtonText("", 25);
        screen.rubyPriceTxt = [price];
        screen.rubyBtn = Press(new ButtonEX(screen.OnClickGoldBox), Theme.Buy, 0, 62, Row(6, Icon(Menus.Ruby, 32), price.FitWidth()));
        // Each note is stored in its field and passed on in the same expression, so the screen
        // writes to the very label that the card shows.
        return Row(12,
            Box(1, "Box_plain", "local_event_normalbox", screen.keyRemainTimeTxt = Note(), screen.keyBtn.Named("Plain box")),
            Box(2, "Box_silver", "local_event_silverbox", screen.adRemainTimeTxt = Note(), screen.adBtn.Named("Silver box")),
            Box(3, "Box_gold", "local_event_goldbox", screen.rubyRemainTxt = Note(), screen.rubyBtn.Named("Gold box")));

        Image Box(int kind, string picture, string name, Label note, ButtonEX button)
        {
            var title = Heading(name, Align.MiddleCenter);
            (title.Size, title.MinSize) = (23, 15);
            var card = Card(0, 262, null, Icon("Event_1", picture, 100), title, note, button);
            card.Object.Get<LineGroup>()!.Padding = new Edges(12, 12, 12, 14);
            card.Object.Get<LineGroup>()!.Spacing = new Vector2(6);
            return card.Add(Odds(screen, kind).Pinned(Align.UpperRight, 6, 6).Apart());
        }

        static Label Note()
        {
            var note = Label();
            note.MinSize = 13;
            return note;
        }
    }

    /// <summary>What may be inside.</summary>
    private static ButtonEX Odds(Event_1_UI screen, int kind) => PaperButton(Icon(Signs.Question), () => screen.OnClickBoxRateInfo(kind), 40).Named($"Odds {kind}");

    private static Image Rules(Event_1_UI screen)
    {
        // The card shows them in the order 2, 0, 1, 3, so a text's index is not its place on the
        // screen; go by the index when filling them.
        screen.detailTxt = [Rule(), Rule(), Rule(), Rule()];
        // The last one tells of pieces that come twice.
        return Card(0, 0, null, screen.detailTxt[2], screen.detailTxt[0], screen.detailTxt[1], Row(8, screen.detailTxt[3], Odds(screen, 4)));

        static Label Rule()
        {
            var rule = Label("", Align.MiddleLeft);
            rule.Wraps = true;
            return rule;
        }
    }

    /// <summary>Somebody knocks.</summary>
    private static Group Whole(Event_1_UI screen)
    {
        (screen.rewardDescTxt, screen.rewardTakeTxt) = (Body(), ButtonText());
        // The two RewardShow parts share a name and are meant to overlap: started together, the
        // fade is done after 0.3 seconds and the scale after 0.4.
        var card = Card(0, 0, null, Row(Face(Icon("traveler", "Pluvo"), 190)), screen.rewardDescTxt, Space(height: 4), PlainButton(screen.rewardTakeTxt, screen.GetReward, width: 320).Named("Take")).With(
            new Group(),
            new TweenPart("RewardShow", TweenKind.Scale) { From = 0.7, Duration = 0.4, Ease = Ease.OutBack },
            new TweenPart("RewardShow", TweenKind.Fade) { From = 0, To = 1, Duration = 0.3 },
            new TweenPart("RewardHide", TweenKind.Fade) { From = 1, To = 0, Duration = 0.25 });
        card.Object.Get<LineGroup>()!.Padding = new Edges(40, 36);
        var whole = Element(new Group(), card.Sized(640, 0)).Named("Whole").Hidden();
        screen.rewardPanel = whole.Object;
        return whole.Appears("Unfold");
    }

    /// <summary>It rains a little, as forecast.</summary>
    private sealed record RainPaper : Drawing
    {
        public override void Paint(Pen pen, float width, float height)
        {
            pen.ClipTo(0, 0, width, height, 26);
            pen.Glide(0, 0, width, height, 0, Color.Hex("8FB2CE"), Color.Hex("B5CFDD"));
            for (var drop = 0; drop < 46; drop++)
            {
                // Scatters the drops by index, the same at each repaint. Drop 8: 776 % 701 = 75
                // puts x at 75 / 701, about 0.107 of the width, and 472 % 467 = 5 puts y at about
                // 0.011 of the height.
                var (x, y) = (drop * 97 % 701 / 701f * width, drop * 59 % 467 / 467f * height);
                // Path text needs a decimal point; in a culture that writes 3,5 the numbers would
                // be misread, hence the invariant one. The second step of the stroke runs through
                // 16, 21 and 26.
                pen.Stroke(string.Create(System.Globalization.CultureInfo.InvariantCulture, $"M{x} {y} l-5 {16 + drop % 3 * 5}"), 2.6f, Color.White.WithAlpha(0.28f));
            }
        }
    }
}
