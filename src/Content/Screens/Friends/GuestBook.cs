/*
 * Builds the popup with two headed grids of traveler cards in one scrolling column, below three
 * icon tabs. Build creates one TravelerBookUI and fills its fields with the same objects it lays
 * out, so the screen can later reach every list and heading by field. Tabs adds to that same
 * instance and sends clicks back to it.
 */
using Tindra.Content.Icons;
using Tindra.Content.Screens.Travel;
using UI;

namespace Tindra.Content.Screens.Friends;

/// <summary>Everybody on cards: whoever is here, and silhouettes of whoever is not yet.</summary>
internal static class GuestBook
{
    [Template("prefabs/ui/menu/TravelerBookUI")]
    private static SceneObject Build()
    {
        var screen = new TravelerBookUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, scroll = new ScrollView(), invitedPool = Pool(Card), notInvitedPool = Pool(Card) };
        var (here, away) = (Cards(), Cards());
        (screen.invitedListTr, screen.notInvitedListTr) = (here.Object, away.Object);
        var (hereTitle, awayTitle) = (Between(Label("local_book_here")), Between(Label("local_book_away")));
        (screen.invitedTxtTr, screen.notInvitedTxtTr) = (hereTitle.Object, awayTitle.Object);
        var all = Column(12, hereTitle, here, awayTitle, away);
        all.Padding = new Edges(0, 4, 0, 10);
        var page = Page(150, PageHead(Menus.Book, "local_menu_book", Row(0, Space(0, 1), HelpButton(screen.OnClickBtnTooltip))), Tabs(screen), LongList(Scroll(screen.scroll, all), all), screen.invitedPool, screen.notInvitedPool);
        return Screen(screen, Cover().InColumn(), page.SlidesUp(), BackPanel(screen.backButtonPanel = new DynamicBackButtonPanel()).InColumn());

        static GridGroup Cards() => Grid(3, TravelerCard.Width, TravelerCard.Height);

        static SceneObject Card() => TravelerCard.Build().Object;
    }

    /// <summary>How happy they are, what they wish for, what they wear.</summary>
    private static Image Tabs(TravelerBookUI screen)
    {
        // ToArray runs the Select once. Without it each of the three passes below would build new
        // tabs, and the screen would hold objects that are not in the groove.
        var tabs = new[] { Menus.Heart, Menus.Gift, Things.Hat }.Select((icon, index) =>
        {
            var tab = IconTab(() => screen.OnClickBtnInfoChanage(index));
            tab.Picture.Sprite = icon;
            tab.Picture.Add(Badge().Sized(17, 17).Hidden());
            return tab;
        }).ToArray();
        (screen.infoOnButtonObj, screen.buttonAlramObj) = ([.. tabs.Select(static tab => tab.Chosen)], [.. tabs.Select(static tab => tab.Picture.Object.Children[0])]);
        return TabGroove([.. tabs]);
    }
}
