/// <summary>Leads to the book of travelers, and says when one of them has written.</summary>
public class QuickMenu_TravelerBook : UIShowTween
{
    internal Button _btn = null!;

    /// <summary>
    /// Nothing is cached: each call of UpdateMenu asks the tutor again, so the entry can turn up in
    /// the middle of a session.
    /// </summary>
    private static bool IsReadable => Tutor.IsFirstChapterOver;

    public virtual void UpdateMenu()
    {
        var shown = QuickMenuUI.AreGuestsOpen && IsReadable;
        // Compares with the object's own flag, so an entry that is already on is not shown a
        // second time.
        if (shown == Object.Active)
        {
            return;
        }

        _btn.Interactable = shown;
        if (shown)
        {
            ForceShow();
        }
        else
        {
            // The object goes off only in the callback. Until that runs, Object.Active stays true.
            Hide(() => Object.Active = false);
        }
    }

    public void ForceShow()
    {
        Object.Active = true;
        SetNoneState();
        Show(null);
        _btn.Interactable = true;
    }

    protected override void OnCreated()
    {
        if (!IsReadable)
        {
            Object.Active = false;
        }
    }

    protected override void OnEnabled()
    {
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.TravelerHappinessLevelUp, _OnLetter);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.TravelerLetterReward, _OnLetter);
        // Letters that came while this was disabled sent their messages to nobody here, so the
        // alarm is worked out afresh on every enabling.
        _UpdateAlarm();
    }

    protected override void OnDisabled()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.TravelerHappinessLevelUp, _OnLetter);
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.TravelerLetterReward, _OnLetter);
        }
    }

    private static void _OnLetter(IMessage message) => _UpdateAlarm();

    private static void _UpdateAlarm()
    {
        var alarms = GamePlayManager.Instance.GameAlarmController!;
        // Cleared first, so that a search without a hit leaves no alarm behind. The first traveler
        // with a letter ends the search: three waiting letters still give one call with 1.
        alarms.RemoveAlarm(E_AlarmType.TravelerAlarm);
        foreach (var traveler in TravelerController.Instance.travelerDic.Values)
        {
            if (TravelerController.Instance.IsTravelerLetterAlarm(traveler))
            {
                alarms.UpdateAlarm(E_AlarmType.TravelerAlarm, 1);
                return;
            }
        }
    }
}
