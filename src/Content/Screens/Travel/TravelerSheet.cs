/*
 * Builds the screen for one traveler in the world: a low sheet with name, way and a favourite
 * heart, a button on each side to change the traveler, and one below to close. Build shares the
 * work between the screen component, which closes and turns, and its happiness part, which holds
 * the labels and the hearts. Favorite and Turn connect their buttons to these two.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Travel;

/// <summary>A sheet of paper below the traveler that the camera looks at. Between its parts the world can be turned.</summary>
internal static class TravelerSheet
{
    private const float Width = 470;

    // Units below the sheet for the way back.
    private const float Bottom = 132;

    [Template("prefabs/ui/menu/TargetViewDetailUI")]
    private static SceneObject Build()
    {
        var screen = new TargetViewDetailUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle };
        var part = screen.targetViewUI_HappinessLevel = new TargetViewDetailUI_HappinessLevel { ratingIcon = Icon((Sprite?)null, 40) };
        var (name, way) = (Title(), Label());
        (name.MinSize, way.MinSize) = (24, 14);
        (part.nameText, part.wayText) = (Told(name), Told(way));
        // The 92 on each side is the sheet's padding of 32 plus the 60 of the rating icon or the
        // heart. That leaves 470 - 184 = 286 for the words, so the three change together.
        var words = Column(2, name, way).Sized(Width - 2 * 92, 0);
        // The happiness part gets an element of its own below the row, although its icon, texts
        // and heart stand in the row.
        var sheet = StitchedCard(Width, Row(0, Element(new Group(), part.ratingIcon).Sized(60, 60), words, Favorite(part)), Element(part).Named("Happiness"))
            .Named("Sheet").Pinned(Align.LowerCenter, 0, Bottom);
        sheet.Object.Get<LineGroup>()!.Padding = new Edges(32, 24, 32, 28);
        return Screen(
            screen,
            Element(new Group(),
                sheet,
                Turn(screen, isPrevious: true).Pinned(Align.LowerLeft, 24, Bottom + 28),
                Turn(screen, isPrevious: false).Pinned(Align.LowerRight, 24, Bottom + 28),
                BackButton(new ButtonEX(screen.Close), Icon(Signs.Close)).Pinned(Align.LowerCenter, 0, 34)).Named("Body").InMiddle().SlidesUp(360));
    }

    /// <summary>A heart that is full for one traveler only.</summary>
    private static ButtonEX Favorite(TargetViewDetailUI_HappinessLevel part)
    {
        // Two equal hearts lie in one place, and only the colour tells them apart. Both are kept
        // as objects, so that the full one can be shown over the pale one.
        var (empty, full) = (Icon(Menus.Heart, 46), Icon(Menus.Heart, 46));
        empty.Color = Color.White.WithAlpha(0.28f);
        (part.favoritesEmptyObj, part.favoritesObj) = (empty.Object, full.Object);
        (part.favoritesAniObj, part.favoritesEmptyAniObj) = (Hearts(9, 190), Hearts(2, 60));
        // The button is made apart and then attached to the heart's element. Returning it is
        // enough to place that element in the row.
        var button = new ButtonEX(part.OnClcikBtnFavorites);
        Element(new TouchArea(), empty, full, part.favoritesAniObj, part.favoritesEmptyAniObj).Named("Favorite").Sized(60, 60).With(button, new UIButtonScale());
        return button.Sounds("Switch");
    }

    /// <summary>
    /// The count and speed set the mood: 9 fast hearts for the full one, 2 slow ones for the empty.
    /// Both start hidden.
    /// </summary>
    private static SceneObject Hearts(int count, float speed) =>
        Element(new Burst { Sprites = [Menus.Heart], Count = count, Size = 22, Speed = speed, Fall = 260, AutoPlay = true }).Hidden().Object;

    /// <summary>
    /// One method makes both buttons. The flag picks the arrow and the name, and the click passes
    /// it on to tell the screen which way to go.
    /// </summary>
    private static ButtonEX Turn(TargetViewDetailUI screen, bool isPrevious) =>
        Shortcut(Icon(isPrevious ? Signs.Back : Signs.Forward), () => screen.OnClickBtnTargetChange(isPrevious), Theme.Sand).Named(isPrevious ? "Previous" : "Next");
}
