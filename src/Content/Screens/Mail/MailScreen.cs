/*
 * Builds the mailbox: a list of mails under a picture, a note for when it is empty, a back panel
 * and the popup for one mail. MailRow makes the row from which the object pool takes its copies,
 * and the pool is attached to the container of the rows. MailAlone gets the screen itself, because
 * it fills a field of it.
 */
using Tindra.Content.Icons;
using UI;

namespace Tindra.Content.Screens.Mail;

internal static class MailScreen
{
    [Template("prefabs/ui/menu/MailBoxUI")]
    private static SceneObject Build()
    {
        var screen = new MailBoxUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, objectPool = new UIObjectPool { _originObject = Maker.Of(MailRow).Object } };
        var list = Rows(screen.scrollRect = new ScrollView(), out var rows);
        rows.With(screen.objectPool);
        var empty = EmptyList(Menus.Letter, "local_mail_empty").Hidden();
        screen.emptyObj = empty.Object;
        var page = Page(150, PageHead(Menus.Letter, "local_menu_mail"), list.OverPicture(screen.scrollRect, new MailView(), 420), empty);
        var back = BackPanel(screen.backButtonPanel = new DynamicBackButtonPanel()).InColumn();
        return Screen(screen, Cover().InColumn(), page.SlidesUp(), back, MailAlone.Build(screen));
    }

    private static MailBoxSlot MailRow()
    {
        var row = new MailBoxSlot { mailText = Body("", Align.MiddleLeft), timeText = Label("", Align.MiddleLeft) };
        row.mailText.Size = 21;
        var gift = Gift();
        (row.rewardIcon, row.rewardAmountText, row.normalObj, row.recipeObj) = ([gift.Picture], [gift.Amount], [gift.Plain], [gift.Idea]);
        var open = PlainButton("local_mail_open", row.OnClickBtnGetReward, width: 132, height: 74);
        // As large as the button, 132 by 74, so the row keeps its layout when the mark takes the
        // button's place.
        var opened = Element(new Group(), Icon(Signs.Check, 48)).Sized(132, 74).Named("Opened");
        (row.enableRewardObj, row.disableRewardObj) = (open.Object, opened.Object);
        var badge = Badge();
        row.notificationObj = badge.Object;
        var card = ListRow(gift, Column(4, row.mailText, Row(6, Icon(Signs.Clock, 22), row.timeText)), null).Add(open, opened, badge);
        // The whole card is a button for the details, while the smaller one within it fetches the
        // reward.
        card.FitHeight().With(row, new ButtonEX(row.OnClickBtnDetail));
        return row;
    }
}
