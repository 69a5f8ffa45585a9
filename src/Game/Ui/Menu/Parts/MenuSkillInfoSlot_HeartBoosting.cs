/// <summary>How much of the happy time is left.</summary>
public class MenuSkillInfoSlot_HeartBoosting : MenuSkillInfoSlot
{
    // Seconds between two looks at the clock.
    private const float UpdateTerm = 0.5f;

    private HeartBoostingHandler _handler = null!;
    /// <summary>
    /// The time left is never below 0, so -1 differs from any of it and the first update writes the
    /// text.
    /// </summary>
    private int _shownSeconds = -1;

    public override void Init()
    {
        base.Init();
        _handler = MoneyDataController.Instance.HeartBoosting;
        // The boost may already be running, so the state is read here; the messages tell only of
        // later changes.
        if (_handler.IsBoosting)
        {
            Open();
        }
        else
        {
            Close();
        }

        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.HeartBoostingStart, _OnStart);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.HeartBoostingStop, _OnStop);
    }

    public override void Remove()
    {
        MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.HeartBoostingStart, _OnStart);
        MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.HeartBoostingStop, _OnStop);
    }

    public override void Open()
    {
        base.Open();
        // Written at once, so that an old time does not stand until the next look at the clock.
        _UpdateInfo();
        Object.Active = true;
    }

    public override void Close()
    {
        base.Close();
        Object.Active = false;
    }

    public override void Execute(float fElapsed)
    {
        if (!_bOpen)
        {
            return;
        }

        _fUpdateTimer += fElapsed;
        if (_fUpdateTimer >= UpdateTerm)
        {
            // Subtracting keeps the surplus: at 0.6 the text is checked and 0.1 counts towards the
            // next look.
            _fUpdateTimer -= UpdateTerm;
            _UpdateInfo();
        }
    }

    private void _UpdateInfo()
    {
        // The cast drops fractions and Math.Max holds an ended boost at 0. With 125.9 seconds left
        // it is 125, written as "02" and "05".
        var left = Math.Max(0, (int)_handler.RemainBoostingTime);
        // The clock is read twice a second, but the text is set only when the whole second has
        // changed.
        if (left != _shownSeconds)
        {
            _shownSeconds = left;
            _tfInfo.SetLocalizedText("local_heartboosting_happytime", (left / 60).ToString("D2"), (left % 60).ToString("D2"));
        }
    }

    private void _OnStart(IMessage message) => Open();

    private void _OnStop(IMessage message) => Close();
}
