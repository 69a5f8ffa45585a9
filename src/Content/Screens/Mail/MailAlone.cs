/*
 * Builds the popup for a single mail, with its text, gift, amount and buttons, and gives it to the
 * mailbox screen as resultPopup. The popup's component sits on the hidden veil, while the tweens
 * sit on the card, so the veil neither scales nor fades with them.
 */
using Tindra.Content.Icons;

namespace Tindra.Content.Screens.Mail;

/// <summary>One mail with all its words, over the list.</summary>
internal static class MailAlone
{
    public static Image Build(MailBoxUI screen)
    {
        var mail = screen.resultPopup = new MailBoxUI_ResultPopup { mailText = Body(), rewardAmountText = Heading("", Align.MiddleCenter) };
        var gift = Gift(130);
        (mail.rewardIcon, mail.normalObj, mail.recipeObj) = (gift.Picture.At(0, 0), gift.Plain, gift.Idea);
        // Both buttons close through the same handler and differ in their words; as separate
        // objects they can be switched by whether there is a reward.
        var open = PlainButton("local_mail_open", mail.OnClickBtnClose);
        var close = PlainButton("local_common_close", mail.OnClickBtnClose);
        (mail.enableRewardObj, mail.disableRewardObj) = (open.Object, close.Object);
        mail.removeButton = PlainButton("local_mail_remove", mail.OnClickBtnRemoveMail, Theme.Sand);
        var card = Popup(Icon(Menus.Letter), mail.mailText, gift, mail.rewardAmountText, Space(height: 4), Row(20, mail.removeButton, open, close)).With(
            new Group(),
            new TweenPart("Show", TweenKind.Scale) { From = 0.9f, Duration = 0.25, Ease = Ease.OutBack },
            new TweenPart("Show", TweenKind.Fade) { From = 0, Duration = 0.15 },
            new TweenPart("Hide", TweenKind.Scale) { To = 0.94f, Duration = 0.12 },
            new TweenPart("Hide", TweenKind.Fade) { To = 0, Duration = 0.12 });
        return Veil().Add(card).With(mail).Hidden();
    }
}
