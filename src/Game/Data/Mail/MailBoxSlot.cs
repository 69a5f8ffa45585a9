/// <summary>One mail of the list. It goes by itself when its time is over.</summary>
public class MailBoxSlot : Component, IPoolObject
{
    /// <summary>Holds the button that opens the mail.</summary>
    internal SceneObject enableRewardObj = null!;

    /// <summary>Shown once it was opened.</summary>
    internal SceneObject disableRewardObj = null!;
    internal SceneObject notificationObj = null!;
    internal Label mailText = null!;
    internal Label timeText = null!;
    internal SceneObject[] recipeObj = [];
    internal SceneObject[] normalObj = [];
    internal Label[] rewardAmountText = [];
    internal Image[] rewardIcon = [];

    private MailBoxUI _mailBoxUI = null!;
    private ServerMailInfo _mailInfo = null!;
    /// <summary>
    /// The moment the mail ends, in seconds since the Unix epoch, not a length of time.
    /// RemainCoolTime subtracts the game clock from it.
    /// </summary>
    private double _coolTime;
    /// <summary>
    /// The whole seconds last drawn. Execute redraws only when that number changes; -1 cannot equal
    /// a remaining time of zero or more, so setting it forces a redraw on the next Execute.
    /// </summary>
    private int _shownTime = -1;

    public ServerMailInfo mailInfo => _mailInfo;

    /// <summary>Seconds until it is gone.</summary>
    public double RemainCoolTime => _coolTime - GameTimer.Instance.CurrentTime;

    public void Init(MailBoxUI mailBoxUI, ServerMailInfo mail, bool isNew)
    {
        _mailBoxUI = mailBoxUI;
        InfoUpdate(mail);
        mailText.Text = MailLook.Text(mail);
        Array.ForEach(rewardAmountText, text => text.Text = MailLook.Amount(mail));
        MailLook.ShowFrame(mail, recipeObj, normalObj);
        var icon = MailLook.Icon(mail);
        Array.ForEach(rewardIcon, image => image.Sprite = icon);
        notificationObj.Active = isNew;
    }

    public void InfoUpdate(ServerMailInfo mail)
    {
        _mailInfo = mail;
        _shownTime = -1;
        // A mail registered on 2 January 1970 with an expire_date of 7 ends at 86400 + 7 * 86400 =
        // 691200.
        _coolTime = (mail.reg_date - DateTime.UnixEpoch).TotalSeconds + mail.expire_date * (double)TimeSpan.SecondsPerDay;
        var isOpened = mail.state != 0;
        (enableRewardObj.Active, disableRewardObj.Active) = (!isOpened, isOpened);
        if (isOpened)
        {
            notificationObj.Active = false;
        }
    }

    public void Execute(float fElapsed)
    {
        var left = RemainCoolTime;
        if (left < 0)
        {
            // The slot leaves the screen, but the controller's list still holds the mail. Marking
            // that list as old makes the next opening of the mailbox ask the server for a new one.
            _mailBoxUI.ReturnRewardSlot(this);
            MailDataController.Instance.SetGetMailInfo(true);
        }
        else if ((int)left != _shownTime)
        {
            _shownTime = (int)left;
            // In the language of this moment.
            mailText.Text = MailLook.Text(_mailInfo);
            // With 129600 seconds left, 1.5 days is rounded away from zero and shown as 2. Exactly
            // 86400 seconds is not more than a day and takes the clock form.
            timeText.Text = left > TimeSpan.SecondsPerDay
                ? Localization.Instance.GetLocalTextFormat("local_time_day", Math.Round(left / TimeSpan.SecondsPerDay, MidpointRounding.AwayFromZero)) ?? ""
                : TimeManager.Instance.GetTimeStringCombine((int)left, 2);
        }
    }

    public void Remove() { }

    public void ReturnObject(SceneObject parent) => Object.Active = false;

    public void OnClickBtnDetail() => _mailBoxUI.OnClickBtnDetail(this);

    public void OnClickBtnGetReward() => _mailBoxUI.OnClickBtnGetReward(this);
}
