/*
 * Shows the mails of MailDataController as pooled slots and passes the player's taps back to it as
 * requests. Opening the window draws the list at once if it is fresh or there is no connection;
 * otherwise it asks the server, and the slots are built when the message about the new list
 * arrives. Replies to opening and removing a mail come back as messages too, and change single
 * slots. Slots call back into this class when tapped or when their time is over, and a popup shows
 * one mail alone.
 */
using UI;

/// <summary>The list of mails.</summary>
public class MailBoxUI : UIBase
{
    internal UIObjectPool objectPool = null!;
    internal DynamicBackButtonPanel backButtonPanel = null!;
    internal ScrollView scrollRect = null!;
    internal MailBoxUI_ResultPopup resultPopup = null!;

    /// <summary>Shown while there are no mails.</summary>
    internal SceneObject emptyObj = null!;

    /// <summary>
    /// The slots on show, kept in step with the pool: a slot handed back to the pool must leave
    /// this list too, or Find could return one that is no longer in use.
    /// </summary>
    private readonly List<MailBoxSlot> _mailBoxSlotList = [];
    private MailDataController _mailDataController = null!;

    public override void Init()
    {
        backButtonPanel.Init(Close);
        Listen(MessageManager.Instance.AddMessageEvent);
    }

    public override void Remove()
    {
        objectPool.RemoveAll();
        Listen(MessageManager.Instance.RemoveMessageEvent);
    }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        _mailDataController = MailDataController.Instance;
        MessageSender.Instance.MenuComponentUpdate(MenuUI.E_MenuComponent.AllHide);
        backButtonPanel.DoShowBackButton();
        _Init();
        MessageSender.Instance.MusicButtonUpdate(false);
    }

    public override void Execute(float fElapsed) => objectPool.Execute(fElapsed);

    /// <summary>The single mail first, when one is open.</summary>
    public override void Close()
    {
        // The back button ends here too. With the popup open, this call closes only the popup; the
        // window needs another.
        if (resultPopup.Object.Active)
        {
            resultPopup.OnClickBtnClose();
        }
        else
        {
            base.Close();
        }
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        MessageSender.Instance.MenuComponentUpdate(MenuUI.E_MenuComponent.AllShow);
        backButtonPanel.DoHideBackButton();
        ReturnAll();
    }

    public void OnClickBtnGetReward(MailBoxSlot slot) => _mailDataController.RequesstMailGetReward(slot.mailInfo.mail_idx);

    public void OnClickBtnDetail(MailBoxSlot slot) => resultPopup.Init(this, slot);

    /// <summary>Only what was opened can be thrown away.</summary>
    public void OnClickBtnRemoveMail(MailBoxSlot slot)
    {
        if (slot.mailInfo.state == 1)
        {
            _mailDataController.RequesstMailRemove(slot.mailInfo.mail_idx);
        }
    }

    public void ReturnRewardSlot(MailBoxSlot slot)
    {
        _mailBoxSlotList.Remove(slot);
        objectPool.ReturnObject(slot);
    }

    private void _Init()
    {
        resultPopup.Object.Active = false;
        // A fresh list is drawn without a request. In the next branch nothing is drawn yet,
        // because _OnReceiveMailList builds the slots after the reply.
        if (!_mailDataController.IsGetMaillInfo)
        {
            _CreateMailSlot();
        }
        else if (WASServerClient.Instance.IsConnectNetwork())
        {
            _mailDataController.RequesstMailInfo(false);
        }
        else
        {
            // What came earlier can still be read.
            _CreateMailSlot();
            UIManager.Instance.ShowNetworkErrorPop(null);
        }
    }

    private void _CreateMailSlot()
    {
        ReturnAll();
        foreach (var mail in _mailDataController.mailList)
        {
            var slot = objectPool.GetObject<MailBoxSlot>();
            slot.Object.SetParent(objectPool);
            // Objects from the pool may still have an earlier place among their siblings. Moving
            // each one to the end keeps the order of mailList.
            slot.Object.SiblingIndex = int.MaxValue;
            slot.Object.Active = true;
            slot.Init(this, mail, mail.state == 0);
            _mailBoxSlotList.Add(slot);
        }

        scrollRect.VerticalPosition = 1;
        ShowEmpty();
    }

    private void ReturnAll()
    {
        objectPool.ReturnAll();
        _mailBoxSlotList.Clear();
    }

    /// <summary>
    /// Counts the controller's list, not the slots. The controller refills that list from the reply
    /// before it sends MailRemove, so the count is already the new one.
    /// </summary>
    private void ShowEmpty() => emptyObj.Active = _mailDataController.mailList.Count == 0;

    /// <summary>
    /// Takes either the adding or the removing method of MessageManager, so Init and Remove work on
    /// the same three pairs. A message added here is also given up in Remove.
    /// </summary>
    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.MailGetMailList, _OnReceiveMailList);
        how(eMESSAGE_CODE.MailGetReward, _OnReceiveGetReward);
        how(eMESSAGE_CODE.MailRemove, _OnReceiveMailRemove);
    }

    private void _OnReceiveMailList(IMessage message)
    {
        // The listeners stay from Init to Remove, so a list can arrive while the window is closed.
        // It is not drawn then; the next opening does that.
        if (Object.Active)
        {
            _CreateMailSlot();
        }
    }

    private void _OnReceiveGetReward(IMessage message)
    {
        var mail = ((Message.MailBoxGetReward)message).mialInfo;
        // Each reply is read into new mail objects, so slots are matched by mail_idx and not by
        // reference. InfoUpdate then gives the slot the new record; if the slot has gone
        // meanwhile, nothing happens.
        Find(mail)?.InfoUpdate(mail);
    }

    private void _OnReceiveMailRemove(IMessage message)
    {
        if (Find(((Message.MailBoxMailRemove)message).removeMailInfo) is { } slot)
        {
            ReturnRewardSlot(slot);
        }

        if (Object.Active)
        {
            ShowEmpty();
        }
    }

    private MailBoxSlot? Find(ServerMailInfo mail) => _mailBoxSlotList.Find(slot => slot.mailInfo.mail_idx == mail.mail_idx);
}
