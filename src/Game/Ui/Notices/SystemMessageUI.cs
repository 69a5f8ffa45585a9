using Brambleworks.Sound;
using UI;

/// <summary>A short message that goes by itself.</summary>
public class SystemMessageUI : UIBase
{
    internal Label messageText = null!;

    /// <summary>Of good news, and of reasons why something cannot be done.</summary>
    internal AudioEvent? newsSound, refusedSound;

    // Seconds.
    internal float closeTime = 1.6f;

    private SystemMessageUIData? _messageData;
    private Sequence? _closing;

    public override void Init()
    {
        SoundManager.Instance?.LoadEvent(newsSound);
        SoundManager.Instance?.LoadEvent(refusedSound);
    }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        UpdateUI(data);
    }

    /// <summary>Every message has its full time, and its closing action runs once: a new message ends the one before.</summary>
    public void UpdateUI(UIParam? data)
    {
        _closing?.Kill();
        EndMessage();
        _messageData = data as SystemMessageUIData;
        if (_messageData is null)
        {
            Close();
            return;
        }

        messageText.Text = _messageData.context;
        SoundManager.Instance?.PlayEvent(_messageData.IsGoodNews ? newsSound : refusedSound);
        _closing = this.Sequence().Interval(closeTime).Call(DoClose);
    }

    public void DoClose()
    {
        EndMessage();
        // The end of one message may have brought the next.
        if (_messageData is null)
        {
            Close();
        }
    }

    protected override void OnDestroyed() => _closing?.Kill();

    private void EndMessage()
    {
        var ended = _messageData;
        _messageData = null;
        ended?.closeAction?.Invoke();
    }
}
