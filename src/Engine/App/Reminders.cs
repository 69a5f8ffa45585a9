namespace Tindra.Engine;

public sealed record Reminder(int Id, string Title, string Text, double Due);

/// <summary>Messages for later. The system shows them while the player looks elsewhere; after the program ended nothing comes.</summary>
public sealed class Reminders
{
    private readonly Host _host;
    private readonly List<Reminder> _waiting = [];

    internal Reminders(Host host) => _host = host;

    public IReadOnlyList<Reminder> Waiting => _waiting;

    /// <summary>The same id again replaces the earlier one.</summary>
    public void Add(int id, string title, string text, double secondsFromNow)
    {
        Cancel(id);
        _waiting.Add(new Reminder(id, title, text, _host.RealTime + secondsFromNow));
    }

    public void Cancel(int id) => _waiting.RemoveAll(reminder => reminder.Id == id);

    public void CancelAll() => _waiting.Clear();

    /// <summary>For the window, now and then, also while the game is paused: shows what is due, or drops it when the player is here anyway.</summary>
    public void Step()
    {
        for (var i = _waiting.Count - 1; i >= 0; i--)
        {
            var reminder = _waiting[i];
            if (reminder.Due > _host.RealTime)
            {
                continue;
            }

            _waiting.RemoveAt(i);
            if (_host.Paused || !_host.Focused)
            {
                _host.Device.Doors.Notify(reminder.Title, reminder.Text);
            }
        }
    }
}
