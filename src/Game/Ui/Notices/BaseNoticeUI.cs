/// <summary>What a strip of notices shows. Strips with more to say derive from it.</summary>
public class NoticeParam
{
    public string Desc = "";
}

/// <summary>A strip that shows notices one after another, each with an entrance, a while to read and an exit.</summary>
public class BaseNoticeUI : Component
{
    /// <summary>Seconds to read.</summary>
    internal float _fPlayTime = 2;

    /// <summary>
    /// Those still waiting, in the order they came. The one on show is no longer among them.
    /// </summary>
    private readonly Queue<NoticeParam> _noticeParams = [];
    private TweenPart[]? _openAnimations;
    private TweenPart[]? _closeAnimations;
    private E_NoticeTweenState _tweenState;
    private float _fWaitTimer;

    private enum E_NoticeTweenState
    {
        None = 0,
        OpenPlay = 1,
        WaitPlay = 2,
        ClosePlay = 3,
    }

    public virtual void Init() { }

    public virtual void Remove() { }

    /// <summary>Strips fill in their texts here, then call the base.</summary>
    public virtual void PlayNotice(NoticeParam notice)
    {
        Object.Active = true;
        (_openAnimations ??= Object.FindTweens("Open")).Restart();
        _fWaitTimer = 0;
        // From here OnUpdate leads the strip on. A direct call replaces what is on show at once,
        // while AddNotice waits for its turn.
        _tweenState = E_NoticeTweenState.OpenPlay;
    }

    public void AddNotice(NoticeParam notice)
    {
        // Plays at once only when the strip rests and nothing waits. Otherwise the notice joins
        // the end of the queue, and EndPlayNotice fetches it.
        if (_tweenState == E_NoticeTweenState.None && _noticeParams.Count == 0)
        {
            PlayNotice(notice);
        }
        else
        {
            _noticeParams.Enqueue(notice);
        }
    }

    public void CloseTween()
    {
        (_closeAnimations ??= Object.FindTweens("Close")).Restart();
        _tweenState = E_NoticeTweenState.ClosePlay;
    }

    public void EndPlayNotice()
    {
        // While notices wait, the strip stays on and goes straight to the next entrance. Only with
        // an empty queue does it return to None, which lets AddNotice play directly again.
        if (_noticeParams.Count > 0)
        {
            NextPlayNotice();
            return;
        }

        Object.Active = false;
        _tweenState = E_NoticeTweenState.None;
    }

    /// <summary>
    /// Needs at least one waiting notice, since taking from an empty queue throws. EndPlayNotice
    /// checks the count first.
    /// </summary>
    public void NextPlayNotice() => PlayNotice(_noticeParams.Dequeue());

    protected override void OnUpdate()
    {
        // At most one step per frame: entrance, reading, exit. A strip without "Open" or "Close"
        // motions passes those steps at the next update. With 2 seconds to read and frames of 0.5,
        // the fourth frame of reading reaches 2.0 and starts the exit.
        switch (_tweenState)
        {
            case E_NoticeTweenState.OpenPlay when !UIShowTween.IsPlaying(_openAnimations):
                _tweenState = E_NoticeTweenState.WaitPlay;
                _fWaitTimer = 0;
                break;
            case E_NoticeTweenState.WaitPlay:
                _fWaitTimer += TimeManager.Instance.deltaTime;
                if (_fWaitTimer >= _fPlayTime)
                {
                    CloseTween();
                }

                break;
            case E_NoticeTweenState.ClosePlay when !UIShowTween.IsPlaying(_closeAnimations):
                EndPlayNotice();
                break;
        }
    }
}
