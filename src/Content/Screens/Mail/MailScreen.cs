using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Mail;

internal static class MailScreen
{
    [Template("prefabs/ui/menu/MailBoxUI")]
    private static SceneObject Build()
    {
        var screen = new MailBoxUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, objectPool = new UIObjectPool { _originObject = Maker.Of(MailRow).Object } };
        var rows = Column(12).With(screen.objectPool);
        rows.Padding = new Edges(4, 4, 4, 10);
        screen.scrollRect = Scroll(rows);
        var empty = Column(14, Icon(Menus.Letter, 110), Body("local_mail_empty")).Apart().Sized(460, 0).Named("Empty").Hidden();
        screen.emptyObj = empty.Object;
        var page = Page(150, PageHead(Menus.Letter, "local_menu_mail"), LongList(screen.scrollRect, rows), empty);
        var back = BackPanel(screen.backButtonPanel = new DynamicBackButtonPanel()).InColumn();
        return Screen(screen, Cover().InColumn(), page.SlidesUp(), back, MailAlone.Build(screen));
    }

    private static MailBoxSlot MailRow()
    {
        var row = new MailBoxSlot { mailText = Body("", Align.MiddleLeft), timeText = Label("", Align.MiddleLeft) };
        row.mailText.Size = 21;
        var (icon, amount) = (Icon((Sprite?)null, 65).At(0, 8), Number("", 21).Sized(98, 0).Pinned(Align.LowerCenter, 0, 4));
        var (gift, plain, idea) = GiftFrame.Build(108, icon, amount);
        (row.rewardIcon, row.rewardAmountText, row.normalObj, row.recipeObj) = ([icon], [amount], [plain], [idea]);
        var open = PlainButton("local_mail_open", row.OnClickBtnGetReward, width: 132, height: 74);
        var opened = Element(new Group(), Icon(Signs.Check, 48)).Sized(132, 74).Named("Opened");
        (row.enableRewardObj, row.disableRewardObj) = (open.Object, opened.Object);
        var badge = Badge();
        row.notificationObj = badge.Object;
        var card = ListRow(gift, Column(4, row.mailText, Row(6, Icon(Signs.Clock, 22), row.timeText)), null).Add(open, opened, badge);
        card.FitHeight().With(row, new ButtonEX(row.OnClickBtnDetail));
        return row;
    }
}
