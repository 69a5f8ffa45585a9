/*
 * Builds the ticket window: a scrolling list of tickets, with a hidden block of friends under the
 * first one. Build makes one normal ticket at once and wraps the recipes for further tickets and
 * friends in makers. Ticket creates its component first and passes it to Face, Person and Price,
 * which lay out the halves and store in it the parts that change. Normal and VIP tickets share
 * this path but fill different fields.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Travel;

/// <summary>The window of tickets. Whoever tears one invites somebody.</summary>
internal static class TicketWindow
{
    /// <summary>
    /// The three sizes also place the halves, the seam, the scraps and the lock, all measured from
    /// the middle of the ticket. Change them here and the rest follows, apart from the contents,
    /// which have sizes of their own.
    /// </summary>
    private const float Height = 190;
    private const float LeftWidth = 452;
    private const float RightWidth = 212;

    [Template("prefabs/ui/menu/TravelerUI")]
    public static SceneObject Build()
    {
        // The normal ticket is a finished object that goes straight into the column. The other
        // three are makers, so they add nothing to the list until something is made from them.
        var list = new TravelerUI_TicketListView
        {
            normalTicket = Ticket(isVip: false),
            fixedTicket = Maker.Of(static () => Ticket(isVip: false)),
            vipTicket = Maker.Of(static () => Ticket(isVip: true)),
            friendOrigin = Maker.Of(Friend),
        };
        // Two objects are kept: friendList is the bare grid for the tiles, friends the column
        // around it with its caption. The outer one is hidden, which hides the caption too.
        var friends = Grid(5, ThingWidth, ThingHeight);
        (list.friendList, list.friends) = (friends.Object, Column(12, Between(Label("local_book_here")), friends).Hidden().Object);
        list.ticketListContentTr = Column(16, list.normalTicket, list.friends);
        // Room for the halves of the first one to lean.
        list.ticketListContentTr.Padding = new Edges(0, 24, 0, 4);
        list.scroll = Scroll(list.ticketListContentTr);
        var screen = new TravelerUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, _ticketList = list, _canvasGroup = new Group() }.Sounds("Open", "Close");
        // One label serves as a field of the screen and as the right side of the page head. It
        // wraps, since its text is set later and may be long.
        var hint = list.hintText = Label("", Align.MiddleRight);
        hint.Wraps = true;
        var page = Page(150,
            PageHead(Menus.Ticket, "local_ticket_title", Element(new Group(), hint.Filling())),
            Element(list, LongList(list.scroll, list.ticketListContentTr).OverPicture(list.scroll, new StationView(), 420).Filling()));
        // Only the page slides up. The cover and the back panel are its siblings and stay in
        // place, while the canvas group sits on the root and so covers all three.
        return Element(screen, Cover().InColumn(), page.SlidesUp(), BackPanel(screen.backButtonPanel = new DynamicBackButtonPanel()).InColumn()).With(screen._canvasGroup).Filling().Object;
    }

    private static TravelerUI_Friend Friend()
    {
        var friend = new TravelerUI_Friend();
        var tile = ThingTile(friend.OnClick);
        (friend.picture, friend.nameText) = (tile.Picture, tile.Name);
        // The tile is what With returns, so the friend component is fetched back from its object
        // for the maker.
        return tile.With(friend).Object.Get<TravelerUI_Friend>()!;
    }

    /// <summary>Who comes on the left, what it costs on the right, and between them the line where it tears.</summary>
    private static TravelerUI_Ticket Ticket(bool isVip)
    {
        // These arrays are read by index, so their order is part of the contract. Price puts both
        // money icons into the row, coin at 0 and ruby at 1, and neither is hidden here.
        var ticket = new TravelerUI_Ticket
        {
            conditionColor = [Theme.Good.Darker(0.4f), Theme.Ink.Lighter(0.15f)],
            priceColor = [Theme.Ink, Theme.Alert.Darker(0.15f)],
            priceMoneyImg = [Icon(Menus.Coin, 36), Icon(Menus.Ruby, 36)],
        };
        // Each half is shifted by half the width of the other. The left one spans -332 to 120 and
        // the right one 120 to 332, so they meet at 120 and together are 664 wide, centred on
        // zero.
        var left = TicketHalf(left: true, Row(16, Face(ticket), Person(ticket, isVip))).Sized(LeftWidth, Height).At(-RightWidth / 2, 0);
        var right = TicketHalf(left: false, Price(ticket, isVip)).Sized(RightWidth, Height).At(LeftWidth / 2, 0);
        (ticket.leftTicket, ticket.rightTicket) = (left.Rect, right.Rect);
        // The side is the sign of the movement: -1 turns the left half by 7 degrees and moves it
        // by (-12, 5), 1 turns the right half by -7 and moves it by (12, -3). Swapped signs would
        // push the halves into each other.
        left.Tears(-1);
        right.Tears(1);
        // The veil must lie exactly over the face: -332 for the left edge, 26 of margin and 63 for
        // half the face put its middle at -243. At 130 it is 2 wider than the face on each side.
        ticket.disableImgObj = Waiting().Object;
        // Its place is the seam, 226 - 106 = 120, so the scraps fly from where the paper tears.
        ticket.tearEffectObj = Element(new Burst { Sprites = [Scrap], Count = 22, Size = 15, Speed = 300, AutoPlay = true }).At(LeftWidth / 2 - RightWidth / 2, 0).Appears("Ticket").Object;
        ticket.ticketButton = new ButtonEX();
        ticket.packageButton = isVip ? PackageLink().Pinned(Align.UpperRight, 14, 34) : null;
        // Both halves let touches through, and the touch area of the whole catches them. The veil
        // and the scraps come after the halves so that they lie on top.
        var whole = Element(ticket, left.Untouched(), right.Untouched(), ticket.disableImgObj, ticket.tearEffectObj, ticket.packageButton)
            .Named("Ticket").Sized(LeftWidth + RightWidth, Height).With(new TouchArea(), ticket.ticketButton, new UIButtonScale());
        // Only a normal ticket serves the invitation quest. For a VIP ticket questMark is not set
        // here.
        return isVip ? whole : whole.Serves(22, E_QuestTermType.TravelerInvitation, out ticket.questMark);
    }

    /// <summary>The face is pale and the half to tear off locked. The other words stay: they say why.</summary>
    private static Group Waiting() => Element(new Group(),
        Plain(Theme.Paper.WithAlpha(0.6f), 130, 130, 19).At(-(LeftWidth + RightWidth) / 2 + 26 + 63, 0),
        Element(new Image { Sprite = new CardPaper(Theme.Paper, 32, 2) }, Icon(Signs.Lock, 40)).Sized(64, 64).At(LeftWidth / 2 - 7, 40).Untouched()).Named("Waiting");

    private static readonly Sprite Scrap = new("Scrap", static pen => pen.Cut("M12 20 L50 10 L56 44 L20 54Z", Theme.Ad.Lighter(0.3f), 2));

    private static Group Face(TravelerUI_Ticket ticket)
    {
        ticket.tindraImg = Element(new Image());
        var known = Photo(ticket.tindraImg, 126);
        // The outline with the travelers' sign has the same 126 square as the photo and lies over
        // it. It is kept as an object, so that it can be switched off to reveal the face.
        ticket.tindraLineImg = Element(new Image { Sprite = new LinePaper(Theme.InkFaint, 19, 3) }, Icon(Menus.Travelers, 70)).Sized(126, 126).Untouched().Object;
        ticket.markImg = Icon((Sprite?)null, 36).Pinned(Align.UpperRight, -8, -8);
        ticket.baseCampLevelTxt = Text("", Font.Label, 17, Color.White);
        var camp = Row(4, Icon(Menus.Camp, 24), ticket.baseCampLevelTxt.FitWidth()).FitWidth();
        ticket.baseCampImg = Plain(Theme.Ink.WithAlpha(0.6f), 112, 30, 15).Add(camp).Pinned(Align.LowerCenter, 0, 6).Untouched().Object;
        return Element(new Group(), known, ticket.tindraLineImg, ticket.markImg, ticket.baseCampImg).Sized(126, 126);
    }

    private static LineGroup Person(TravelerUI_Ticket ticket, bool isVip)
    {
        var (name, condition) = (Heading(), Label(align: Align.MiddleLeft));
        (ticket.tindraNameTxt, ticket.getConditionTxt) = (Told(name), Told(condition));
        condition.Wraps = true;
        // The check mark starts hidden and stands in the row before the condition.
        var met = Icon(Signs.Check, 22).Hidden();
        ticket.metMark = met.Object;
        ticket.titleText = Column(2, Heading("local_ticket_random"), Note("local_ticket_random_desc")).Object;
        ticket.detailValueTxt = Number("", 20, Align.MiddleLeft);
        ticket.detailValueTxt.Color = Theme.Income;
        var worth = Row(5, Icon(Menus.Coin, 24), Icon(Menus.Heart, 24), ticket.detailValueTxt.FitWidth(), Note("local_ticket_worth"));
        // Null for a normal ticket. The column below is given the empty entry as it is, so
        // anything that reads this field has to expect null.
        ticket.vipSkillTxt = isVip ? Note("") : null;
        // What a special guest can do may take three lines.
        return Column(isVip ? 0 : 4, ticket.titleText, name, ticket.vipSkillTxt, Row(6, met, condition), worth);
    }

    private static Label Note(string text)
    {
        var note = Label(text, Align.MiddleLeft);
        (note.Size, note.Wraps) = (17, true);
        return note;
    }

    private static LineGroup Price(TravelerUI_Ticket ticket, bool isVip)
    {
        // The text may shrink from 29 to 18, because a long price shares a half of 212 with the
        // money icons.
        var price = Number("", 29);
        price.MinSize = 18;
        ticket.priceTxt = Told(price);
        var money = Row(6, ticket.priceMoneyImg[0], ticket.priceMoneyImg[1], price.FitWidth());
        var tear = Label("local_ticket_tear");
        // The two kinds part here. A normal ticket keeps the whole label in tearTxt, a VIP ticket
        // only its LocalFont in ticketTxt, along with the picture and its lock. The fields of the
        // other kind stay unset.
        if (!isVip)
        {
            ticket.tearTxt = tear;
            return Column(8, Icon(Menus.Ticket, 56), money, tear);
        }

        ticket.ticketTxt = tear.Object.Get<LocalFont>();
        ticket.vipTicketLockImg = Icon(Signs.Lock, 34).Pinned(Align.LowerRight).Object;
        // The lock is a child of the ticket picture, so hiding the picture hides the lock as well,
        // while the lock can go alone.
        ticket.vipTicketImg = Icon(Menus.Ticket, 78).Add(ticket.vipTicketLockImg).Object;
        return Column(8, ticket.vipTicketImg, money, tear);
    }

    /// <summary>The halves lean apart before they part.</summary>
    private static void Tears(this Image half, int side) => half.With(
        new TweenPart("TearTicket", TweenKind.Rotate) { To = (0, 0, -7 * side), Duration = 0.35, Ease = Ease.OutCubic },
        new TweenPart("TearTicket", TweenKind.Move) { To = (12 * side, side < 0 ? 5 : -3), Duration = 0.35, Ease = Ease.OutCubic });
}
