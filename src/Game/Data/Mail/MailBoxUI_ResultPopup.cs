/// <summary>One mail alone, over the list. Closing it opens the envelope.</summary>
public class MailBoxUI_ResultPopup : Component
{
    internal SceneObject enableRewardObj = null!;
    internal SceneObject disableRewardObj = null!;
    internal Button removeButton = null!;
    internal Label mailText = null!;
    internal SceneObject recipeObj = null!;
    internal SceneObject normalObj = null!;
    internal Label rewardAmountText = null!;
    internal Image rewardIcon = null!;

    private MailBoxUI _mailBoxUI = null!;
    private MailBoxSlot _mailBoxSlot = null!;
    /// <summary>
    /// Not null while the closing animation runs. Both ways of closing check it, so that only one
    /// closing is under way.
    /// </summary>
    private Routine? _closeCoroutine;
    private TweenPart[] _openAnimations = [];
    private TweenPart[] _closeAnimations = [];

    public void Init(MailBoxUI mailBoxUI, MailBoxSlot mailBoxSlot)
    {
        Object.Active = true;
        _openAnimations.Restart();
        (_mailBoxUI, _mailBoxSlot) = (mailBoxUI, mailBoxSlot);
        var mail = mailBoxSlot.mailInfo;
        mailText.Text = mailBoxSlot.mailText.Text;
        MailLook.ShowFrame(mail, [recipeObj], [normalObj]);
        rewardAmountText.Text = MailLook.Name(mail);
        rewardIcon.Sprite = MailLook.Icon(mail);
        InfoUpdate(mail);
    }

    public void InfoUpdate(ServerMailInfo mail)
    {
        var isOpened = mail.state != 0;
        (enableRewardObj.Active, disableRewardObj.Active, removeButton.Interactable) = (!isOpened, isOpened, isOpened);
    }

    public void OnClickBtnClose()
    {
        // Without this, a second tap during the animation could ask for the same gift again.
        if (_closeCoroutine is not null)
        {
            return;
        }

        // Closing an unopened mail is what asks for its gift. The popup does not wait for the
        // reply; the slot in the list is updated when it comes.
        if (_mailBoxSlot.mailInfo.state == 0)
        {
            _mailBoxUI.OnClickBtnGetReward(_mailBoxSlot);
        }

        Close();
    }

    public void OnClickBtnRemoveMail() => _mailBoxUI.OnClickBtnRemoveMail(_mailBoxSlot);

    protected override void OnCreated() => (_openAnimations, _closeAnimations) = (Object.FindTweens("Show"), Object.FindTweens("Hide"));

    protected override void OnEnabled() => MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MailRemove, OnMailRemove);

    protected override void OnDisabled()
    {
        // The popup can be hidden in the middle of its animation, as when the mailbox is opened
        // anew. A routine left in the field would make OnClickBtnClose return early the next time.
        _closeCoroutine?.Stop();
        _closeCoroutine = null;
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.MailRemove, OnMailRemove);
        }
    }

    /// <summary>
    /// Closes on the removal of any mail, without comparing it to the one shown. It calls Close
    /// directly, so no gift is asked for.
    /// </summary>
    private void OnMailRemove(IMessage message)
    {
        if (_closeCoroutine is null)
        {
            Close();
        }
    }

    private void Close()
    {
        _closeAnimations.Restart();
        _closeCoroutine = Run(Steps());

        IEnumerable<Wait> Steps()
        {
            // At least one frame passes before the end, so Close has stored the routine before
            // these steps clear the field.
            do
            {
                yield return Next.Frame;
            }
            while (_closeAnimations.IsPlaying());

            // Cleared before the object is hidden, because OnDisabled would otherwise stop this
            // routine from inside itself.
            _closeCoroutine = null;
            Object.Active = false;
        }
    }
}
