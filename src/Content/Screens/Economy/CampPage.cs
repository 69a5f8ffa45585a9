/*
 * Builds the camp's page: head, level card, next step and the list of landmarks, from top to
 * bottom. Build creates the Menu_BaseCamp first, then Level and Next fill its fields while they
 * make their parts. Through these fields the page's class reaches the texts, the gauge and the
 * objects of each state.
 */
using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Economy;

/// <summary>The camp's page. The main menu places it on its paper and lends it the room between the page's edge and its foot.</summary>
internal static class CampPage
{
    /// <summary>
    /// Shared by the strips, the button and the element that holds them. They cover the same room,
    /// so the landmarks below stay in place when one replaces another.
    /// </summary>
    private const float NextHeight = 134;

    [Template(Hud.MenuPanel.Pages + nameof(E_MainMenuType.BaseCamp))]
    public static SceneObject Build()
    {
        var page = new Menu_BaseCamp { _orinSlot = Maker.Of(LandmarkPage.Landmark) };
        page._parentTransform = Column(12);
        page._scrollRect = Scroll(new CustomScrollRect(), page._parentTransform);
        // Must exist before Next is called, because Next puts it into its element; made later, the
        // field would not be filled yet.
        page._levelUpEffect = Element(new Burst { Sprites = [Menus.Heart, Signs.Star], Count = 16, Speed = 420, AutoPlay = true }).With(new AutoDisableObj()).Hidden().Object;
        var landmarks = LongList(page._scrollRect, page._parentTransform, Theme.Paper);
        return Element(page, Late(PageHead(Menus.Camp, "local_camp_title"), 0), Late(Level(page), 0.05f), Late(Next(page), 0.1f), Late(landmarks, 0.15f)).Named("Camp page").Filling()
            .With(new LineGroup(vertical: true) { Spacing = new Vector2(14) }).Object;
    }

    /// <summary>Swiped, a part moves later than those above it.</summary>
    private static T Late<T>(T part, float offset) where T : Component => part.With(new MainMenuInOutSlot { _offset = offset });

    /// <summary>The level, and what the next one brings.</summary>
    private static Image Level(Menu_BaseCamp page)
    {
        // Stored in the page here, but it enters the tree only as a component of the card below.
        var head = page._basecampLevelInfo = new BaseCampLevelInfo();
        var (level, next, value) = (Title(), Label(), Income(30));
        (head._tfLevel, head._tfNextLevel, head._tfNextValue) = (Told(level), Told(next), Told(value));
        (level.Align, level.Rect.Pivot) = (Align.MiddleLeft, new Vector2(0, 0.5f));
        // Scale and fade share a name, so they belong together. Start shrinks the old level to 0.6
        // while it fades, from 0.2 to 0.45 seconds; End lets the new one settle from 1.3 to 1.
        level.With(
            new TweenPart("Start", TweenKind.Scale) { To = 0.6, Duration = 0.25, Ease = Ease.InQuad, Delay = 0.2 },
            new TweenPart("Start", TweenKind.Fade) { To = 0, Duration = 0.25, Delay = 0.2 },
            new TweenPart("End", TweenKind.Scale) { From = 1.3, To = 1, Duration = 0.35, Ease = Ease.OutBack },
            new TweenPart("End", TweenKind.Fade) { From = 0, To = 1, Duration = 0.2 });
        var bonus = Column(0, Row(8, Icon(Menus.Coin, 32), value.FitWidth()).FitWidth(), Label("local_camp_bonus"));
        // Coin, value and label lie in one object, so the level info can reach them together.
        head._objNextValue = bonus.Object;
        var card = Card(0, 0, Color.White,
            Element(new Image { Sprite = new CampView() }).Sized(0, 118).Untouched(),
            Row(16,
                level,
                // Below the next level: what it will add, not what there is.
                Column(0, next, bonus).Sized(250, 0)).Sized(0, 96)).With(head);
        // The card is made with height 0 and takes its real height from its content: the picture
        // of 118 and the row of 96.
        card.Rect.FitsHeight = true;
        return card;
    }

    /// <summary>One of three: a place that is missing, hearts that are missing, or the button.</summary>
    private static Group Next(Menu_BaseCamp page)
    {
        var place = Text("", Font.Title, Theme.Heading, Theme.InkSoft);
        page._tfNeedTravelArea = Told(place);
        page._objNeedTravelAreal = Strip(Row(14, Icon(Things.Cloud, 54), place.FitWidth()).FitWidth()).Object;
        // The number is stored in the page's field on its way into the row, so the page writes to
        // the very text that is shown. The button's price below does the same.
        page._objNeedHeart = Strip(
            Row(10, Label("local_camp_hearts", Align.MiddleLeft), Icon(Menus.Heart, 30), (page._tfNeedHeart = Number()).FitWidth()),
            page._levelUpGage = Progress(color: Theme.Alert.Lighter(0.15f), height: 18),
            Label("local_camp_hearts_away")).Object;
        page._objLevelUp = Press(new ButtonEX(page.OnClickBaseCampEnvLevelUp), Theme.Buy, 0, NextHeight,
            ButtonText("local_camp_raise"),
            Row(8, Icon(Menus.Heart, 34), (page._tfUpgradeHeart = ButtonText("", 26)).FitWidth()).FitWidth()).Filling().Named("Raise the camp").Tagged("Tag_CampLevelBtn").Serves(28, E_QuestTermType.EnvironmentLevel).Object;
        // All three states are put in, one upon the other, and the page holds an object for each.
        // The burst comes last, so it is drawn over them.
        var next = Element(new Group(), page._objNeedTravelAreal, page._objNeedHeart, page._objLevelUp, page._levelUpEffect).Named("Next level").Sized(0, NextHeight);
        page._nextLevel = next.Object;
        return next;
    }

    /// <summary>
    /// Width 0 does not last: Filling stretches the strip over the element that holds it.
    /// </summary>
    private static Image Strip(params ReadOnlySpan<SceneObject?> parts) =>
        Paper(new CardPaper(Color.White, Lift: 3), 0, NextHeight, new Edges(26, 14), parts).Filling();
}
