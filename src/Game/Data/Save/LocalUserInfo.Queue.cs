using System.Globalization;
using Brambleworks;

public partial class LocalUserInfo
{
    /// <summary>Seconds between two uploads while the game is played.</summary>
    public const int SEVER_SAVE_DEALY = 300;

    private readonly List<string> _saveList = [];
    private double _saveTimer;
    private bool _toldTrouble;

    /// <summary>While the world wakes up, changes wait: what does not start must not take the place of what was stored.</summary>
    internal bool IsHeld { get; set; }

    /// <summary>No change waits for the end of a frame.</summary>
    internal bool IsWritten => _saveList.Count == 0;

    protected override int AfterUpdateOrder => 300;

    private static bool IsPlaying => GamePlayManager.Instance.Alive() && GamePlayManager.Instance.IsGamePlay;

    /// <summary>Once the game pauses or quits no frame may follow: what is asked for then is written at once.</summary>
    public void AddSaveList(string Type, bool immediatelySave)
    {
        if (!IsHeld && (immediatelySave || Host.Current.Paused || Host.Current.IsQuitting))
        {
            _ImmediatelySave(Type);
        }
        else if (!_saveList.Contains(Type))
        {
            _saveList.Add(Type);
        }
    }

    /// <summary>With the gold and hearts that the wallet holds now.</summary>
    public void SaveLocalUserData()
    {
        if (IsPlaying)
        {
            TakeMoney();
        }

        AddSaveList(USER, false);
    }

    public void SaveLocalMoneyData()
    {
        TakeMoney();
        SaveLocalUserData();
    }

    /// <summary>Also stamps the moment from which the time away is counted.</summary>
    /// <param name="immediately">Everything that waits is written in this call.</param>
    /// <param name="adTime">Seconds that an ad may take without counting as time away.</param>
    public void SaveLocalData(bool immediately, float adTime)
    {
        if (IsPlaying)
        {
            TakeMoney();
        }

        if (GameTimer.Instance.IsSyncTimeServer)
        {
            User.lastUpdate = GameTimer.Instance.CurrentTime + adTime;
        }

        if (immediately)
        {
            AddSaveList(USER, true);
            WriteQueue();
        }
        else
        {
            SaveLocalUserData();
        }
    }

    public void SaveAllData()
    {
        _saveList.Clear();
        foreach (var type in _dicSaveFunc.Keys)
        {
            AddSaveList(type, immediatelySave: true);
        }
    }

    protected override void OnAfterUpdate()
    {
        WriteQueue();
        UploadNowAndThen();
        TellTrouble();
    }

    protected override void OnPaused(bool paused)
    {
        if (paused)
        {
            WriteQueue();
        }
    }

    protected override void OnQuitting() => WriteQueue();

    private void _ImmediatelySave(string Type) => _dicSaveFunc[Type]();

    private void WriteQueue()
    {
        while (_saveList.Count > 0 && !IsHeld)
        {
            // Out of the queue first: a section that fails must not keep the others from being written for ever.
            var type = _saveList[0];
            _saveList.RemoveAt(0);
            _ImmediatelySave(type);
        }
    }

    private void TakeMoney()
    {
        if (MoneyDataController.Instance.Alive())
        {
            var wallet = MoneyDataController.Instance;
            (User.gold, User.heart) = (Text(wallet.GetTotalLocalGold(), User.gold), Text(wallet.GetTotalLocalHeart(), User.heart));
        }
    }

    /// <summary>The text before, if it says so already: most of what comes in is gold, and most saves follow another one.</summary>
    private static string Text(BigInteger amount, string before)
    {
        Span<char> text = stackalloc char[NumericalFormatter.Room];
        return amount.TryFormat(text, out var length, provider: CultureInfo.InvariantCulture) && text[..length].SequenceEqual(before) ? before : amount.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>Counts from the first time it is asked. After a long break the first question is answered with yes.</summary>
    internal bool IsUploadDue(double now)
    {
        if (_saveTimer == 0)
        {
            _saveTimer = now;
        }

        if (now - _saveTimer < SEVER_SAVE_DEALY)
        {
            return false;
        }

        _saveTimer = now;
        return true;
    }

    private void UploadNowAndThen()
    {
        if (IsPlaying && WASServerClient.Instance.IsConnectServerAble() && PlatformManager.Instance.IsLogin() && IsUploadDue(Time.Real))
        {
            WASServerClient.Instance.UpdateUserInfo(null);
        }
    }

    /// <summary>Nobody should play for an evening and find nothing of it on the next day.</summary>
    private void TellTrouble()
    {
        if (!_toldTrouble && IsPlaying && Host.Current.Stores.Fails)
        {
            _toldTrouble = true;
            UIManager.Instance.Tell("local_save_trouble_title", "local_save_trouble_desc", null);
        }
    }
}
