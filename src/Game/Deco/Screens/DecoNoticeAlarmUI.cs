/// <summary>A short line that comes and goes by itself.</summary>
public class DecoNoticeAlarmUI : Component
{
    // Seconds.
    private const double Coming = 0.2, Staying = 2.2, Going = 0.4;

    internal LocalFont _message = null!;
    internal Group _group = null!;

    private Sequence? _seq;

    /// <summary>A new one begins from the beginning.</summary>
    public void Play(string localKey)
    {
        Object.Active = true;
        _message.SetLocalizedText(localKey);
        _seq?.Kill();
        _group.Alpha = 0;
        _seq = this.Sequence().Append(_group.FadeTo(1, Coming)).Interval(Staying).Append(_group.FadeTo(0, Going)).Call(() => Object.Active = false);
    }
}
