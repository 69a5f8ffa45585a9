/// <summary>How today's present is taken and shown.</summary>
public partial class AttendanceController
{
    // Seconds without touches.
    private const float BeforeResult = 0.5f;
    private const float BetweenResults = 0.1f;

    /// <summary>The guest whom the round brings lives here already.</summary>
    private bool _hadTraveler;

    /// <summary>
    /// Equal, not at least: the count grows by one with each present, so this holds only after the
    /// one that reaches the need. With a need of 4 the fourth present brings the special reward and
    /// a fifth does not bring it again.
    /// </summary>
    private bool IsSpecialDue => CurrentRewardCount == NeedCountForSpecial;

    /// <summary>Nothing happens when it is taken already.</summary>
    public void GetReward()
    {
        // The order matters: IsAttendanceReward also answers true when the list has no entry for
        // Day, which keeps Today from indexing past its end.
        if (AttendanceData is null || IsAttendanceReward() || Today() is not { } present)
        {
            return;
        }

        // Raised before IsSpecialDue is asked below, so that today's present counts towards the
        // special one.
        CurrentRewardCount++;
        _localUserInfo.Attendance.lastGetRewardTime = Now;
        // From here on IsAttendanceReward answers true, which stops a second claim and changes the
        // button's name in AttendanceUI.
        _localUserInfo.Attendance.rewardList[Day].getReward = 1;
        _localUserInfo.SaveAttendanceData();
        if (IsSpecialDue)
        {
            GetSpecialReward(AttendanceSpeicalReward!);
        }

        // The present is given at once; the result screen that follows half a second later only
        // shows it.
        DefsFunc.GetRewardAcquire(DefsFunc.CreateRewardInfo(present.item_type, present.item_amount, present.item_id), bAfterEffectAcquire: true);
        GamePlayManager.Instance.GameAlarmController?.RemoveAlarm(E_AlarmType.Attendance);
        // Stays blocked until ShowResult lifts it, so the player cannot leave between the claim
        // and its result.
        UIManager.Instance.SetBlockBackButton(true);
        Then(BeforeResult, () => ShowResult(present));
        WASServerClient.Instance.UpdateUserInfo(null);
    }

    /// <summary>A block of its own for the touches: the call must come whoever else blocks them meanwhile.</summary>
    private void Then(float seconds, Action call)
    {
        UIManager.Instance.blackScreenUI?.DoTransparentBlock(seconds, null);
        After(seconds, call);
    }

    private AttendanceDailyRewardData? Today() => CSVDataManager.Instance.GetAttendanceDailyRewardData(_localUserInfo.Attendance.rewardList[Day].id);

    private void GetSpecialReward(AttendanceSpecialReward special)
    {
        if (special.ItemType == AttendanceSpecialItemType.RandomAccessory)
        {
            DefsFunc.GetReward(E_RewardType.Item, special.Amount, special.ItemId, true);
            return;
        }

        // Kept in a field because ShowSpecial runs later, when a new guest is already in the save,
        // and still has to take the same branch as here.
        _hadTraveler = TravelerController.Instance.IsHaveTraveler(special.ItemId);
        if (_hadTraveler)
        {
            // A guest who already lives here is replaced by rubies, in the amount the table gives
            // for this round.
            DefsFunc.GetRewardAcquire(DefsFunc.CreateRewardInfo(E_RewardType.Ruby, AttendanceData!.replace_ruby_count, 0), bAfterEffectAcquire: true);
        }
        else if (CSVDataManager.Instance.GetTravelerData(special.ItemId) is { } guest)
        {
            // Whatever happens before the arrival: the guest is in the save.
            _localUserInfo.SaveLocalTravelerData(guest.id, guest);
        }
    }

    private void ShowResult(AttendanceDailyRewardData present)
    {
        var screens = UIManager.Instance;
        screens.SetBlockBackButton(false);
        screens.Close(E_UIType.AttendanceUI);
        // At midnight the next round may begin below the result.
        var (special, ruby) = (AttendanceSpeicalReward!, AttendanceData!.replace_ruby_count);
        // Whether a special reward follows is settled now, not when the result closes. On an
        // ordinary morning Then is null, and closing the result leads on to the first screens of
        // the day.
        Show(new AttendanceResultUIData(present.item_type, present.item_amount, present.item_id) { Then = IsSpecialDue ? () => ShowSpecial(special, ruby) : null });
    }

    private void ShowSpecial(AttendanceSpecialReward special, int ruby)
    {
        if (special.ItemType == AttendanceSpecialItemType.RandomAccessory)
        {
            // This second result carries no Then, so the chain ends when it is closed.
            Then(BetweenResults, () => Show(new AttendanceResultUIData(E_RewardType.Item, special.Amount, special.ItemId)));
        }
        else if (_hadTraveler)
        {
            Then(BetweenResults, () => Show(new AttendanceResultUIData(E_RewardType.Ruby, ruby, 0)));
        }
        else if (CSVDataManager.Instance.GetTravelerData(special.ItemId) is { } guest)
        {
            // A new guest gets no result screen: menu and top bar make way, and the arrival itself
            // is the showing.
            MessageSender.Instance.MenuComponentUpdate(MenuUI.E_MenuComponent.AllHide);
            UIManager.Instance.menuUI?.OnClickCloseMainMenu(false);
            UIManager.Instance.HideTopUI();
            TravelerController.Instance.InviteVipTravler(guest, false, true);
        }
    }

    private static void Show(AttendanceResultUIData result) => UIManager.Instance.Show(E_UIType.AttendanceResultUI, result);
}
