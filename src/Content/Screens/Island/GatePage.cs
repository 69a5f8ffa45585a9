/*
 * Builds the page for inviting travelers: a row of seats on top, a scrolling list of cards below
 * and a button that confirms. Build gives the TravelerInviteUI two pools, one making cards for the
 * list and one making faces for the seats, and the two containers they belong in. Both kinds are a
 * TravelerInviteSlot with the same click handler. Gate fills the arrays for the locked seats.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Island;

/// <summary>At the Gatekeeper's bell: who is on the island, and who has time.</summary>
internal static class GatePage
{
    /// <summary>
    /// Seat is the grid cell, the size of a face and, halved, the rounding of a place, so these
    /// change together. Seven seats with gaps of 10 take 7 * 84 + 6 * 10 = 648 units.
    /// </summary>
    private const float Top = 84, Seat = 84;
    private const int Seats = 7;

    [Template("prefabs/ui/menu/TravelerInviteUI")]
    private static SceneObject Build()
    {
        var screen = new TravelerInviteUI
        {
            uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, scrollRect = new ScrollView(), _backButton = new MoveFuncButton(),
            travelerPool = Pool(static () => Card().Object), invitedPool = Pool(static () => Face().Object),
        };
        // The container for the cards comes back through the out argument. The height of 226 is
        // the one Card gives itself, so change both together.
        var people = People(screen.scrollRect, 226, out var cards);
        screen.travelerContentTr = cards.Object;
        var nobody = EmptyList(Things.TeaCup, "local_invite_empty");
        screen._emptyObj = nobody.Object;
        // The words for an empty list are laid over the list and handed to the screen as
        // _emptyObj.
        people.OverPicture(screen.scrollRect, new GateView(), 260).Add(nobody);
        var call = PlainButton("local_invite_title", screen.OnClickBtnInvited, width: 210, height: 76).Tagged("Tag_DecoInviteConfirmBtn").Sounds("Bell").Serves(30, E_QuestTermType.DecoInviteTraveler);
        screen.selectButtonObj = call.Object;
        var page = Page(Top, PageHead(Menus.Travelers, "local_deco_2_name", Row(0, Space(0, 1), HelpButton(screen.OnClickBtnTooltip))), Gate(screen), Between(Label("local_invite_others")), people);
        // The pools are part of the screen as well, ahead of what is seen.
        return Screen(screen, screen.travelerPool, screen.invitedPool, Cover().InColumn(), page.SlidesUp(), PageFoot(screen._backButton, screen.Close, call));
    }

    /// <summary>Seven places in a row; who is chosen sits on them, and later ones wait for more island.</summary>
    private static Component Gate(TravelerInviteUI screen)
    {
        // Two grids from the same function, so a face in the second lies exactly on the place with
        // the same index in the first. The second starts empty and is drawn over the first.
        var (seats, chosen) = (Places(), Places());
        screen.invitedContentTr = chosen.Object;
        (screen.emptyLockObj, screen.emptyLockDescText) = (new SceneObject[Seats], new LocalFont[Seats]);
        // Each place gets its own lock and words, stored under its index. Both arrays have one
        // entry per seat and are full when the loop ends.
        for (var i = 0; i < Seats; i++)
        {
            var words = Text("", Font.Label, 15, Theme.InkSoft);
            var closed = Element(new Image { Sprite = new PlainPaper(Theme.PaperShade.Darker(0.05f), Seat / 2) }, Icon(Signs.Lock, 30).At(0, 17), words.Sized(78, 22).At(0, -9)).Named("Closed").Filling();
            (screen.emptyLockObj[i], screen.emptyLockDescText[i]) = (closed.Object, Told(words));
            seats.Object.Add(Element(new Image { Sprite = new LinePaper(Theme.InkFaint, Seat / 2, 3) }, closed).Named("Place"));
        }

        // The height is 84 + 32 = 116, which leaves 16 above and below the seats.
        return Element(new Image { Sprite = new PlainPaper(Theme.PaperShade, 26) }, seats, chosen).Sized(0, Seat + 32).Named("At the gate");

        static GridGroup Places()
        {
            // Fills the bar instead of fitting its height to the cells; only so can the middle
            // alignment center the row.
            var grid = Grid(Seats, Seat, Seat, 10).Filling();
            (grid.Align, Rect.On(grid.Object).FitsHeight) = (Align.MiddleLeft, false);
            grid.Padding = new Edges(20, 0, 0, 0);
            return grid;
        }
    }

    private static TravelerInviteSlot Card()
    {
        // The card's name may shrink from 22 to 15 to stay beside the level icon.
        var slot = new TravelerInviteSlot { typeColor = [Theme.Ink, Theme.Income], travelerIcon = Element(new Image()), levelIcon = Icon((Sprite?)null, 30) };
        var name = Text("", Font.Title, 22, Theme.Ink);
        name.MinSize = 15;
        slot.nameText = Told(name);
        var chosen = Element(new Image { Sprite = new LinePaper(Theme.Good, 25, 5, Stitched: false) }, Icon(Signs.Check, 40).Pinned(Align.UpperRight, 10, 10)).Named("Chosen").Filling(new Edges(-3)).Untouched();
        slot.selectObj = chosen.Object;
        return Element(slot, Element(new Image { Sprite = new CardPaper(Color.White, 22, 3) }).Filling().Untouched(), Photo(slot.travelerIcon, 138).At(0, 22), Row(6, slot.levelIcon, name.FitWidth()).At(0, -82), chosen)
            .Named("Traveler").Sized(218, 226).With(new TouchArea(), new ButtonEX(slot.OnClickBtnTraveler), new UIButtonScale()).Serves(22, E_QuestTermType.DecoInviteTraveler, out slot._questMark);
    }

    private static TravelerInviteSlot Face()
    {
        var slot = new TravelerInviteSlot { travelerIcon = Element(new Image()) };
        // Kit has to be named here, because plain Face would mean this method, which takes no
        // arguments. The closing cross is only a picture: the whole face is the button.
        return Element(slot, Kit.Face(slot.travelerIcon, Seat).Filling(), Icon(Signs.Close, 24).Pinned(Align.UpperRight, -2, -2))
            .Named("Guest").Sized(Seat, Seat).With(new TouchArea(), new ButtonEX(slot.OnClickBtnTraveler), new UIButtonScale());
    }
}
