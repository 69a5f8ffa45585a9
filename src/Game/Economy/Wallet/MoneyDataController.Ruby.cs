using System.Globalization;

/// <summary>Ruby, bought and earned, and tickets. Their counters always show the balance itself.</summary>
public partial class MoneyDataController
{
    private int _freeRuby, _inappRuby, _ticket;

    public int GetTotalRuby() => Sum(_inappRuby, _freeRuby);

    public int GetTotalTicket() => _ticket;

    /// <summary>Tickets for special guests are things in the bag.</summary>
    public int GetVipTicket(int id) => InventoryController.Instance.GetItem(id)?.Count ?? 0;

    /// <param name="value">Ruby that was earned.</param>
    /// <param name="bImmediateUpdate">The counter moves now.</param>
    public void AddFreeRuby(int value, bool bImmediateUpdate)
    {
        _freeRuby = Sum(_freeRuby, value);
        RubyChanged(bImmediateUpdate);
    }

    /// <param name="value">Ruby that was bought.</param>
    /// <param name="bImmediateUpdate">The counter moves now.</param>
    public void AddInappRuby(int value, bool bImmediateUpdate)
    {
        _inappRuby = Sum(_inappRuby, value);
        RubyChanged(bImmediateUpdate);
    }

    /// <summary>Earned ruby goes first.</summary>
    public void UseRuby(int value, bool bImmediateUpdate)
    {
        _freeRuby -= value;
        if (_freeRuby < 0)
        {
            (_inappRuby, _freeRuby) = (_inappRuby + _freeRuby, 0);
        }

        RubyChanged(bImmediateUpdate);
    }

    public void AddTicket(int value, bool bImmediateUpdate)
    {
        _ticket = Sum(_ticket, value);
        LocalUserInfo.Instance.User.ticket = Text(_ticket);
        LocalUserInfo.Instance.SaveLocalUserData();
        MessageSender.Instance.ChangeTicket();
        if (bImmediateUpdate)
        {
            MessageSender.Instance.UpdateTicket();
        }
    }

    public void UseTicket(int value, bool bImmediateUpdate) => AddTicket(-value, bImmediateUpdate);

    public void AddVipTicket(int id)
    {
        InventoryController.Instance.AddItem(id, 1, false);
        MessageSender.Instance.UpdateVipTicket();
    }

    public void UseVipTicket(int id)
    {
        InventoryController.Instance.RemoveItem(id, 1);
        MessageSender.Instance.UpdateVipTicket();
    }

    /// <summary>Stops at the largest number instead of beginning anew below nothing.</summary>
    private static int Sum(int one, int other) => (int)Math.Clamp((long)one + other, int.MinValue, int.MaxValue);

    private static string Text(int amount) => amount.ToString(CultureInfo.InvariantCulture);

    private void RubyChanged(bool bImmediateUpdate)
    {
        var save = LocalUserInfo.Instance;
        (save.User.freeCash, save.User.inappCash) = (Text(_freeRuby), Text(_inappRuby));
        save.SaveLocalUserData();
        MessageSender.Instance.ChangeRuby();
        if (bImmediateUpdate)
        {
            MessageSender.Instance.UpdateRuby();
        }
    }
}
