using DataObject;

namespace Tindra.Tests;

/// <summary>
/// An account of its own. Whatever the player gets or pays has to be in the save together with the mark that says so, in the same frame:
/// then no moment is a bad one for the power to go. After each start the save has to be one that the disk can have kept, and the account goes on from there.
/// </summary>
internal sealed class Books
{
    // Seconds of play that a save may be behind after a power cut: it is written once a second.
    private const double Behind = 1.3;

    // Seconds without play that are time away.
    private const double Gap = 60;

    private readonly List<(double Moment, long Sum)> _past = [];
    private readonly Dictionary<string, string> _texts = [];
    private TestGame _game = null!;
    private bool _isListening, _isFind;
    private Holdings? _last;
    private double _born;

    /// <summary>Something was taken or paid just now.</summary>
    public bool IsMoment { get; private set; }

    public List<string> Faults { get; } = [];

    /// <summary>Later lessons bring what is missing, and only that. The first chest is a present.</summary>
    private static bool IsLent => UIManager.Instance.tutorialUI?.GetCurrrentTutorialId() > ConstantValue.TUTORIAL_OPEN_TREASURE_BOX_END_ID;

    /// <summary>Seconds in all runs together.</summary>
    private double Moment => _game.Host.RealTime;

    /// <summary>Before the game starts: what the disk has kept.</summary>
    /// <param name="game">Not begun yet.</param>
    /// <param name="wasDamaged">An older save may have taken the place of the last one.</param>
    public void Open(TestGame game, bool wasDamaged)
    {
        _game = game;
        (_isFind, _isListening) = (false, false);
        _texts.Clear();
        var kept = Kept();
        if (kept is null)
        {
            if (_last is not null && !wasDamaged && _past[^1].Moment - _born > Behind)
            {
                Fault($"there is no save any more: {string.Join(", ", _game.Host.Stores.Protected.Keys)}. Before: {string.Join(", ", new Holdings().To(_last))}");
            }

            _last = null;
            return;
        }

        var at = _past.FindLastIndex(past => past.Sum == kept.Sum());
        if (_last is { } before && at < 0)
        {
            Fault($"the disk has a save that never was. Since then: {string.Join(", ", kept.To(before))}");
        }
        else if (_last is not null && !wasDamaged && _past[^1].Moment - _past[at].Moment > Behind)
        {
            Fault($"the save is {_past[^1].Moment - _past[at].Moment:F1} s old. Since then: {string.Join(", ", kept.To(_last))}");
        }

        if (at >= 0)
        {
            _past.RemoveRange(at + 1, _past.Count - at - 1);
        }

        _last = kept;
    }

    /// <summary>After every frame.</summary>
    public void Look()
    {
        IsMoment = false;
        if (_past.Count > 0)
        {
            _past[^1] = _past[^1] with { Moment = Moment };
        }

        if (LocalUserInfo.Instance is not { IsLoaded: true, User.first_login: 1 } save || !HasChanged())
        {
            return;
        }

        Listen();
        // What is done after the frame's save comes to the disk with the next one.
        var now = save.IsWritten ? Holdings.Of(save.GetCloudData()) : Kept()!;
        if (_last is { } before)
        {
            Compare(before, now);
        }
        else
        {
            _born = Moment;
        }

        (_last, _isFind) = (now, false);
        var sum = now.Sum();
        if (_past.Count == 0 || _past[^1].Sum != sum)
        {
            _past.Add((Moment, sum));
        }
    }

    /// <summary>Nothing may wait in memory for a later occasion: the power goes now. What came after the save of this frame is written with the next one, all of it.</summary>
    public void CheckAllIsWritten()
    {
        if (LocalUserInfo.Instance is not { IsLoaded: true, User.first_login: 1, IsWritten: true } save)
        {
            return;
        }

        var wallet = MoneyDataController.Instance;
        if (GamePlayManager.Instance is { IsGamePlay: true } && (_last!.Gold != wallet.GetTotalLocalGold() || _last.Hearts != wallet.GetTotalLocalHeart()))
        {
            Fault($"the wallet has {wallet.GetTotalLocalGold()} gold and {wallet.GetTotalLocalHeart()} hearts, the save {_last.Gold} and {_last.Hearts}");
        }

        if (Kept() is { } kept && Holdings.Of(save.GetCloudData()) is var now && kept.Sum() != now.Sum())
        {
            Fault($"not written: {string.Join(", ", kept.To(now))}");
        }
    }

    /// <summary>Chests in the world go with the game: none of them can be opened again after a start. Only the lesson's can.</summary>
    private void Listen()
    {
        if (!_isListening && GamePlayManager.Instance is { IsGamePlay: true })
        {
            _isListening = true;
            MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.OpenTreasureBox, _ => _isFind = !UIManager.Instance.IsTutorialOn);
        }
    }

    private void Compare(Holdings before, Holdings now)
    {
        var changes = before.To(now).ToArray();
        var gains = now.Goods.Where(good => good.Value > before.Goods.GetValueOrDefault(good.Key)).ToArray();
        var isPaid = before.Goods.Any(good => good.Value > now.Goods.GetValueOrDefault(good.Key)) || now.Gold < before.Gold || now.Hearts < before.Hearts;
        var isMarked = now.LastPlay - before.LastPlay > Gap || now.Marks.Any(mark => mark.Value != before.Marks.GetValueOrDefault(mark.Key));
        IsMoment = gains.Length > 0 || isPaid || isMarked;
        if (now.Gold < 0 || now.Hearts < 0 || now.Goods.Values.Any(static count => count < 0))
        {
            Fault($"below nothing: {string.Join(", ", changes)}");
        }

        if (gains.Length > 0 && !isPaid && !isMarked && !IsLent && !_isFind)
        {
            Fault($"given without a mark: {string.Join(", ", changes)}");
        }

        // A start only puts times and tables right.
        foreach (var (good, count) in GamePlayManager.Instance is { IsGamePlay: true } ? Dues.Between(before, now) : [])
        {
            var got = good.Kind switch
            {
                "gold" => now.Gold - before.Gold,
                "hearts" => now.Hearts - before.Hearts,
                _ => now.Goods.GetValueOrDefault(good) - before.Goods.GetValueOrDefault(good),
            };
            if (got < count)
            {
                Fault($"{good.Kind} {good.Id}: {count} are due, {got} came: {string.Join(", ", changes)}");
            }
        }
    }

    private void Fault(string text) => Faults.Add($"{Moment:F1} s: {text}\non the screen: {(_game.Host.Frame > 0 ? string.Join(", ", UIManager.Instance?.GetAllActivatedUI().Select(static screen => screen.uiType) ?? []) : "nothing yet")}");

    /// <summary>Each change makes a new text.</summary>
    private bool HasChanged()
    {
        var (store, isNew) = (_game.Host.Stores.Protected, false);
        foreach (var section in Sections)
        {
            var text = store.Get(LocalUserInfo.HEAD_TYPE + section, "");
            if (!ReferenceEquals(_texts.GetValueOrDefault(section), text))
            {
                (_texts[section], isNew) = (text, true);
            }
        }

        return isNew;
    }

    private static readonly string[] Sections =
    [
        LocalUserInfo.USER, LocalUserInfo.BASECAMP, LocalUserInfo.TRAVEL, LocalUserInfo.QUEST, LocalUserInfo.ACHIEVEMENT, LocalUserInfo.TRAVELER, LocalUserInfo.LANDMARK, LocalUserInfo.TUTORIAL,
        LocalUserInfo.INVENTORY, LocalUserInfo.CRAFT, LocalUserInfo.SHOP, LocalUserInfo.NEW_EVENT, LocalUserInfo.ATTENDANCE, LocalUserInfo.DECO_OBJECT, LocalUserInfo.DECO_MAKING,
    ];

    /// <summary>Nothing before there is a player.</summary>
    private Holdings? Kept()
    {
        var save = new CloudDataHelper
        {
            User = Read<User>(LocalUserInfo.USER),
            BaseCamp = Read<LocalBaseCampData>(LocalUserInfo.BASECAMP),
            Travel = Read<LocalTravelDataList>(LocalUserInfo.TRAVEL),
            Quest = Read<LocalQuestData>(LocalUserInfo.QUEST),
            Achievement = Read<LocalAchievementDataList>(LocalUserInfo.ACHIEVEMENT),
            Traveler = Read<LocalTravelerDataList>(LocalUserInfo.TRAVELER),
            Landmark = Read<LocalLandmark>(LocalUserInfo.LANDMARK),
            Tutorial = Read<LocalTutorialList>(LocalUserInfo.TUTORIAL),
            Inventory = Read<LocalInventroyList>(LocalUserInfo.INVENTORY),
            Craft = Read<LocalCraftInfoList>(LocalUserInfo.CRAFT),
            Shop = Read<LocalShop>(LocalUserInfo.SHOP),
            NewEvent = Read<LocalNewEvent>(LocalUserInfo.NEW_EVENT),
            Attendance = Read<LocalAttendance>(LocalUserInfo.ATTENDANCE),
            DecoObjectInventory = Read<LocalDecoObjectInventory>(LocalUserInfo.DECO_OBJECT),
            DecoMaking = Read<LocalDecoMakingInfoList>(LocalUserInfo.DECO_MAKING),
        };
        return save.User!.first_login == 1 ? Holdings.Of(save) : null;

        T Read<T>(string section) where T : class, new() => Json.TryRead<T>(_game.Host.Stores.Protected.Get(LocalUserInfo.HEAD_TYPE + section, ""), out var record) ? record! : new T();
    }
}
