using UI;

/// <summary>How a screen comes and goes.</summary>
public abstract partial class UIBase
{
    private Routine? _hide;

    public virtual void OnOpenStart(UIParam? data)
    {
        if (_nowOpening)
        {
            _isActivated = true;
            return;
        }

        StopAll();
        if (Object.IsResting)
        {
            // What waits there belongs to the last opening.
            Object.Active = false;
        }

        Object.Active = true;
        (_nowOpening, _nowClosing) = (true, false);
        _uiBaseData?.callBackOpenStart?.Invoke(this);
        Show();
        Run(_OpenEnd(_showAniTime));
        Play(openSoundPrefab);
        if (IsTouchCanOff)
        {
            TouchManager.Instance.isTravelerCanTouch = false;
        }
    }

    public virtual void OnOpenEnd()
    {
        _uiBaseData?.callBackOpenEnd?.Invoke(this);
        _nowOpening = false;
    }

    /// <summary>Shows an open screen, again if it was hidden.</summary>
    public virtual void Show()
    {
        _hide?.Stop();
        _isActivated = Object.Active = _touches.HearsPointer = true;
        _showAniTime = 0;
        foreach (var motion in _showTweens ?? [])
        {
            _showAniTime = Math.Max(_showAniTime, motion.Show(null));
        }

        if (outFocus)
        {
            // Also when it comes back: what covered it has cleared the view.
            CameraManager.Instance.ToggleBlur(true);
            FitMainScreen();
        }
    }

    /// <summary>Hides the screen without closing it.</summary>
    /// <param name="bPreKeepState">For screens that remember what they show.</param>
    public virtual void Hide(bool bPreKeepState)
    {
        _hide?.Stop();
        if (!Object.Active)
        {
            return;
        }

        // Whoever opens it again from here on wants to see its entrance.
        _nowOpening = _isActivated = _touches.HearsPointer = false;
        PlayHide();
        if (_hideAniTime > 0)
        {
            _hide = After(_hideAniTime, DeactivateIfHidden);
        }
        else
        {
            PutAway();
        }
    }

    /// <summary>Asks the manager to close this screen.</summary>
    public virtual void Close()
    {
        if (outFocus)
        {
            CameraManager.Instance.ToggleBlur(false);
            FitMainScreen();
        }

        UIManager.Instance.Close(uiType);
    }

    public virtual void OnCloseStart(bool bForceHide)
    {
        if (_nowClosing)
        {
            return;
        }

        StopAll();
        (_nowOpening, _nowClosing, _isActivated, _touches.HearsPointer) = (false, true, false, false);
        _uiBaseData?.callBackCloseStart?.Invoke(this);
        if (!Object.IsLive)
        {
            OnCloseEnd();
        }
        else
        {
            if (hideTween && !bForceHide)
            {
                PlayHide();
            }
            else
            {
                _showTweens?.ForEach(static motion => motion.SetNoneState());
            }

            Run(_CloseEnd(_hideAniTime));
        }

        Play(closeSoundPrefab);
        if (IsTouchCanOff)
        {
            TouchManager.Instance.isTravelerCanTouch = true;
        }
    }

    public virtual void OnCloseEnd()
    {
        var request = _uiBaseData;
        request?.callBackCloseEnd?.Invoke(this);
        if (_nowOpening)
        {
            // The callback has opened the screen again.
            return;
        }

        _nowClosing = false;
        Object.Active = false;
        request?.Remove();
        _uiBaseData = null;
        CheckMenuOpenShowInfo();
    }

    public virtual void CheckMenuOpenShowInfo()
    {
        if (CloseAfterMainMenuQuestInfoOpen)
        {
            MessageSender.Instance.MenuOpenShowInfo();
        }
    }

    /// <summary>For the end of an exit that took its time: meanwhile the screen may have been shown again.</summary>
    protected void DeactivateIfHidden()
    {
        if (!_isActivated)
        {
            PutAway();
        }
    }

    /// <summary>A popup that another one covers comes back in the middle of what it was doing.</summary>
    private void PutAway()
    {
        if (uiOpenType == UIOpenType.Popup)
        {
            Object.Rest();
        }
        else
        {
            Object.Active = false;
        }
    }

    /// <summary>Icons in the world would float over the blur. Everything else stays as it is: over a page, the viewfinder or the island there is no main screen to show.</summary>
    private static void FitMainScreen()
    {
        if (UIManager.Instance.menuUI is { } menu)
        {
            menu.ShowMenuComponent(menu.Wanted, true);
        }
    }

    private void PlayHide()
    {
        _hideAniTime = 0;
        foreach (var motion in _showTweens ?? [])
        {
            _hideAniTime = Math.Max(_hideAniTime, motion.Hide(null));
        }
    }

    private IEnumerable<Wait> _OpenEnd(float endTime)
    {
        if (_showTweens is { Count: > 0 } motions)
        {
            yield return Next.Seconds(endTime);
            yield return Next.While(() => motions.Exists(static motion => motion.IsShowPlaying()));
        }

        yield return Next.EndOfFrame;
        OnOpenEnd();
    }

    private IEnumerable<Wait> _CloseEnd(float endTime)
    {
        if (_showTweens is { Count: > 0 } motions)
        {
            yield return Next.Seconds(endTime);
            yield return Next.While(() => motions.Exists(static motion => motion.IsHidePlaying()));
        }

        yield return Next.EndOfFrame;
        OnCloseEnd();
    }
}
