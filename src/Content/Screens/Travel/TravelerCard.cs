/*
 * Builds a traveler's card: photo and name above, and below them one spot shared by three views
 * and a waiting text. Build creates the component with its slots first, then sets the views from
 * them and stacks these in the same group. Wish extends Place, so materials and accessories have
 * the same base and differ in size and marks.
 */
using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Travel;

/// <summary>A traveler on a card, for lists of everybody: three of them side by side.</summary>
internal static class TravelerCard
{
    /// <summary>
    /// The size is public so that a list can plan its grid with the same numbers.
    /// </summary>
    public const float Width = 218;
    public const float Height = 276;

    /// <summary>
    /// Both counts are bound by the 194 width of the views: three places of 50 with gaps of 8 take
    /// 166, five of 34 with gaps of 4 take 186. One more of either would not fit.
    /// </summary>
    private const int Wishes = 3;
    private const int Clothes = 5;

    public static TravelerUI_TravelerSlot Build()
    {
        var card = new TravelerUI_TravelerSlot
        {
            canvasGroup = new Group(),
            awayColor = Color.Hex("231A26"),
            typeColor = [Theme.Ink, Theme.Income],
            levelColor = [Theme.Blue, Theme.Good, Theme.Sand, Theme.Ad, Theme.Rose, Theme.Buy],
            slotBtn = new ButtonEX(),
            materials = [.. Enumerable.Range(0, Wishes).Select(static _ => Wish())],
            accessories = [.. Enumerable.Range(0, Clothes).Select(static _ => Place(34))],
        };
        card.shadowImgObj = Element(new Image { Sprite = new CardPaper(Color.White, Lift: 3) }).Filling().Untouched().Object;
        card.lineImgObj = Element(new Image { Sprite = new LinePaper(Theme.InkFaint, 24, 3) }).Filling(new Edges(3)).Untouched().Object;
        card.alarm = Element(new Group(), Badge()).Filling().Object;
        card.actorImg = Element(new Image());

        var name = Text("", Font.Title, 23, Theme.Ink);
        name.MinSize = 15;
        card.actorNameTxt = Told(name);
        card.nameMarkImg = Icon((Sprite?)null, 30).At(-82, -34);
        var waits = Text("", Font.Label, 17, Theme.Ink);
        (waits.Wraps, waits.MinSize) = (true, 13);
        card.awayTxt = Told(waits);
        // The order is the index by which a view is chosen: 0 happiness, 1 materials, 2
        // accessories. The rows take the places made above, so those must exist by now.
        card.infoObj = [Happiness(card).Object, Row(8, [.. card.materials]).Object, Row(4, [.. card.accessories]).Object];
        var views = Element(new Group()).Sized(194, 54).At(0, -92);
        foreach (var view in card.infoObj)
        {
            // Each view is stretched over the group after it is added, since filling refers to the
            // parent. The views overlap, so one at a time should be visible.
            views.Object.Add(view);
            Rect.On(view).Fill();
        }

        // Added last, the waiting text lies above the views in the same spot.
        views.Add(waits.Filling());
        return Element(card, card.shadowImgObj, card.lineImgObj, Photo(card.actorImg, 138).At(0, 56), card.nameMarkImg, name.Sized(150, 30).At(0, -34), views, card.alarm)
            .Named("Traveler").Sized(Width, Height).With(
                card.canvasGroup, new TouchArea(), card.slotBtn, new UIButtonScale(), new TweenPart("Flip", TweenKind.Scale) { From = (0, 1, 1), Duration = 0.3, Ease = Ease.OutBack });
    }

    private static Group Happiness(TravelerUI_TravelerSlot card)
    {
        card.exp = Progress(164, Color.White, height: 14);
        // This is the bar inside the progress element and not a second image, so a colour set here
        // tints the bar itself. The cast requires that bar to be an Image.
        card.imgExp = (Image)card.exp.Bar!;
        card.objMax = Icon(Signs.Star, 40).Object;
        return Element(new Group(), card.exp, card.objMax);
    }

    /// <summary>What lies in the bag can be given away.</summary>
    private static TravelerCardPlace Wish()
    {
        var place = Place(50);
        (place._asked, place._gift) = (Friends.Wishes.Asked(15).Object, Badge().Sized(17, 17).Object);
        // Both marks are added after Place has finished, so they lie over the background and the
        // icon.
        place.Object.Add(place._asked);
        place.Object.Add(place._gift);
        return place;
    }

    private static TravelerCardPlace Place(float size)
    {
        // All measures follow from the size: at 50 the icon is 40 and the corner 15, at 34 they
        // are 27.2 and 10.2.
        var place = new TravelerCardPlace { group = new Group(), icon = Icon((Sprite?)null, size * 0.8f) };
        place.background = Plain(Theme.PaperShade, size, size, size * 0.3f).Object;
        return Element(place, place.background, place.icon).Sized(size, size).With(place.group);
    }
}
