/*
 * Builds two screens for finds: Flights, where icons rise from the place of a find and drop into
 * the bag, and Haul, a popup card with the things found while away. Both give their screen pools
 * to draw from. Flying and FlyingIdea share Fly, which lays out the icon and sets its times, while
 * Thing turns a common tile into a slot for the card. Only parts, times and distances are set
 * here; the screens and slots play them.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Finds;

/// <summary>How a find gets into the bag, and what was found while nobody was here.</summary>
internal static class FoundScreens
{
    /// <summary>Open during the whole of play. Nothing on it can be touched.</summary>
    [Template("prefabs/ui/menu/TreasureGetUI")]
    private static SceneObject Flights()
    {
        // IntoBag is called once for the top and once for the bottom, so each has its own data.
        // Its stages fit together: scale takes 0.25 + 0.1 + 0.2 = 0.55, fade 0.12 + 0.33 + 0.1 =
        // 0.55, and the fall ends at 0.45, just where the last stage of the fade begins. Whoever
        // changes one time has to look at the others.
        var screen = new TreasureGetUI
        {
            uIDepthType = UIDepthType.High,
            aniMaterialImg = Icon((Sprite?)null, 54).With(new Group()),
            _container = Middle(),
            _slotPool = Pool(Flying),
            _recipeSlotPool = Pool(FlyingIdea),
            delayToInventoryAni = 0.7f,
            // The first half has nearly faded.
            delayToDouble = 0.9f,
            buttonTopAniData = new() { startF = 1.3f, aniTime1 = 0.5f },
            buttonBottomAniData = new() { startF = 1.3f, aniTime1 = 0.5f },
        };
        (screen.topMoveAniData, screen.topScaleAniData, screen.topFadeAniData) = IntoBag();
        (screen.bottomMoveAniData, screen.bottomScaleAniData, screen.bottomFadeAniData) = IntoBag();
        return Screen(screen, screen._slotPool, screen._recipeSlotPool, screen._container, screen.aniMaterialImg);
    }

    [Template("prefabs/ui/menu/TreasureUI")]
    private static SceneObject Haul()
    {
        var screen = new TreasureUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, outFocus = true, _slotPool = Pool(Thing) }.Sounds("Box", "Close");
        var things = FoundThings();
        screen.contentTr = things.Object;
        var take = PlainButton("local_common_confirm", screen.Close);
        screen.closePanelBtn = take;
        var words = Body("");
        screen.words = Told(words);
        var known = Label("local_find_known");
        screen.knownObj = known.Object;
        var card = FoundCard(Icon(Things.Chest), Title("local_find_away"), words, things, take);
        // Two states of one setting. Only the line for "off" is a link that can be touched; "on"
        // is plain text. Neither is hidden here, so the screen has to switch one of them away.
        var (on, off) = (Label("local_find_round_on"), Label("local_find_round_off"));
        (screen.subscribeOnObj, screen.subscribeOffObj) = (on.Object, Link(off, screen.OnClickBtnSubscribe).Object);
        card.Add(known, on, screen.subscribeOffObj);
        // Add puts it at the end, so it is moved up to stand right below the things. With the
        // things at index 3 it gets 4, and the button slides down to 5.
        known.Object.SiblingIndex = things.Object.SiblingIndex + 1;
        return Screen(screen, screen._slotPool, Veil().Fades(), card.Pops());
    }

    /// <summary>It falls into the bag from above.</summary>
    private static (TreasureAniData Move, TreasureAniData Scale, TreasureAniData Fade) IntoBag() => (
        new() { startV = new Vector3(0, 110, 0), aniTime1 = 0.45f, easeType1 = Ease.InQuad },
        new() { startF = 0.6f, endF = 1, aniTime1 = 0.25f, aniTime2 = 0.1f, aniTime3 = 0.2f, easeType1 = Ease.OutBack, easeType2 = Ease.InQuad },
        new() { aniTime1 = 0.12f, aniTime2 = 0.33f, aniTime3 = 0.1f });

    private static SceneObject Flying() => Fly(new TreasureFlyIcon()).Object;

    private static SceneObject FlyingIdea()
    {
        // The coin has to be made before Fly runs, because Fly sets it between picture and count.
        // A plain find passes null there and has no coin.
        var slot = new TreasureRecipeFlyIcon { goldObj = Icon(Menus.Coin, 34).Object };
        return Fly(slot, slot.goldObj).Object;
    }

    /// <summary>Rises from where it was found.</summary>
    internal static T Fly<T>(T slot, SceneObject? gold = null) where T : TreasureFlyIcon
    {
        (slot.materialImg, slot.countTxt) = (Icon((Sprite?)null, 64), WorldText("", 30));
        (slot.height, slot.scaleAniTime, slot.scaleAniEase, slot.fadeAniDelay, slot.fadeAniTime) = (70, 0.3f, Ease.OutBack, 0.8f, 0.35f);
        // Gives back the slot in its own type, so callers can go on with it. By the times above it
        // has grown after 0.3 seconds, begins to fade at 0.8 and is gone at 1.15.
        return Element(slot, Row(6, slot.materialImg, gold, slot.countTxt.FitWidth()).FitWidth()).With(new Group());
    }

    private static SceneObject Thing()
    {
        var tile = ThingTile();
        // The tile is made for lists in which one chooses; here it is only looked at.
        tile.Button.Interactable = false;
        var idea = Element(new Image { Sprite = new CardPaper(Theme.Blue.Lighter(0.6f), 22, 3) }).Named("Idea").Filling().Untouched();
        var (coin, gold) = (Icon(Menus.Coin, 22), Text("", Font.Label, 16, Theme.Ink));
        var brought = Row(3, coin, gold.FitWidth()).FitWidth().Pinned(Align.UpperCenter, 0, 6);
        tile.Object.Add(idea, brought);
        // Added last it would cover the picture and the name. At index 0 it lies behind them as
        // the paper of an idea.
        idea.Object.SiblingIndex = 0;
        // One tile serves both kinds of find. Materials use the owned paper, name, count and
        // worth; ideas use the blue paper, the gold and the long name. The slot has to switch
        // between the two sets when it is used again.
        var slot = new TreasureSlot
        {
            recipeObj = idea.Object, materialObj = tile.Owned, materialImg = tile.Picture, materialNameText = tile.Name, materialCountText = tile.Count, materialInfoText = tile.Worth,
            recipeGoldObj = brought.Object, recipeGoldText = gold, recipeNameText = tile.LongName,
        };
        return tile.With(slot).Object;
    }

    /// <summary>A line of text that leads somewhere.</summary>
    private static Image Link(Label words, Action click)
    {
        var button = new ButtonEX(click);
        var link = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 20) }, words.Filling(new Edges(16, 0))).Sized(430, 52).Named("Corri's round").With(button, new UIButtonScale());
        button.Sounds();
        return link;
    }
}
