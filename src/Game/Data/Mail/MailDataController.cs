using Brambleworks;
using UI;

/// <summary>The player's mails. A list from the server is good for ten minutes; then the next look into the mailbox asks for it again.</summary>
public partial class MailDataController : SingletonMB<MailDataController>, IGameController, IGameRoutineUpdate
{
    /// <summary>Seconds.</summary>
    private const double ListLife = 600;

    private readonly List<ServerMailInfo> _mailList = [];
    private Routine? _getMailInfoCoroutine;

    public IReadOnlyList<ServerMailInfo> mailList => _mailList;

    /// <summary>The list must be asked for before it is shown.</summary>
    public bool IsGetMaillInfo { get; private set; } = true;

    public void Init() => SetGetMailInfo(true);

    public void SyncData() { }

    public void Release()
    {
        SetGetMailInfo(true);
        _mailList.Clear();
    }

    public SceneObject GetGameObject() => Object;

    public void Execute(float fElapsed) { }

    /// <param name="isGetMail">True: the list is old. False: it has just come.</param>
    public void SetGetMailInfo(bool isGetMail)
    {
        _getMailInfoCoroutine?.Stop();
        _getMailInfoCoroutine = null;
        IsGetMaillInfo = isGetMail;
        if (!isGetMail)
        {
            _getMailInfoCoroutine = Run(_StartMailTimer());
        }
    }

    /// <param name="isForceInfo">Also when the list is fresh; it is asked for again at the next look all the same.</param>
    public void RequesstMailInfo(bool isForceInfo)
    {
        if (!isForceInfo && !IsGetMaillInfo)
        {
            return;
        }

        Ask(ServerAPI.MailBox_Get_Info, new MailBoxGetInfo(LocalUserInfo.Instance.Shop.isSubscribe ? 1 : 0), reply =>
        {
            _mailList.Clear();
            var known = Append(reply["new_mails"]);
            known |= Append(reply["mails"]);
            _NewMailCheck();
            if (known)
            {
                // The server has not heard of a gift, or has forgotten it. The save tells.
                WASServerClient.Instance.UpdateUserInfo(null);
            }

            MessageSender.Instance.MailGetMailList();
            if (!isForceInfo)
            {
                SetGetMailInfo(false);
            }
        });
    }

    /// <summary>Opens a mail: the server marks it, and its gift is granted here.</summary>
    public void RequesstMailGetReward(int mailIdx) => Ask(ServerAPI.MailBox_Get_Item, new MailBoxGetItem(mailIdx), reply =>
    {
        if (Replace(reply, "update_mail") is { } mail && !LocalUserInfo.Instance.HasMail(mail.global_mail_idx))
        {
            _GetReward(mail);
            MessageSender.Instance.MailGetReward(mail);
        }

        _NewMailCheck();
    });

    public void RequesstMailRemove(int mailIdx) => Ask(ServerAPI.MailBox_Delete_Item, new MailBoxGetItem(mailIdx), reply =>
    {
        if (Replace(reply, "delete_mail") is { } mail)
        {
            MessageSender.Instance.MailRemove(mail);
        }

        _NewMailCheck();
    });

    protected override void OnStarted() => GamePlayManager.Instance.AddRegistRoutine(this);

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }
    }

    private static void Ask(string path, BaseRequest request, Action<Parsed> use)
    {
        if (!WASServerClient.Instance.IsConnectNetwork())
        {
            return;
        }

        UIManager.Instance.Show(E_UIType.LoadingUI, new UIParamLoading(Color.Clear));
        WASServerClient.Instance.SendWasPacket(path, request, Use, Failed);

        void Use(Parsed reply)
        {
            try
            {
                use(reply);
            }
            finally
            {
                UIManager.Instance.Close(E_UIType.LoadingUI);
            }
        }

        static bool Failed(Parsed? reply)
        {
            UIManager.Instance.Close(E_UIType.LoadingUI);
            return false;
        }
    }

    /// <summary>True when the save has the gift of one that the server holds for unopened.</summary>
    private bool Append(Parsed mails)
    {
        var known = false;
        foreach (var item in mails.Items)
        {
            if (item.TryRead<ServerMailInfo>(out var mail))
            {
                if (mail!.state == 0 && LocalUserInfo.Instance.HasMail(mail.global_mail_idx))
                {
                    mail.state = 1;
                    known = true;
                }

                _mailList.Add(mail);
            }
        }

        return known;
    }

    private ServerMailInfo? Replace(Parsed reply, string changed)
    {
        _mailList.Clear();
        Append(reply["mails"]);
        return reply[changed].TryRead<ServerMailInfo>(out var mail) ? mail : null;
    }

    private void _NewMailCheck() => GamePlayManager.Instance.GameAlarmController?.UpdateAlarm(E_AlarmType.Mail, _mailList.Count(static mail => mail.state == 0));

    private IEnumerable<Wait> _StartMailTimer()
    {
        yield return Seconds(ListLife);
        IsGetMaillInfo = true;
        _getMailInfoCoroutine = null;
    }
}
