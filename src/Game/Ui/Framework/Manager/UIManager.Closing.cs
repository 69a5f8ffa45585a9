using UI;

/// <summary>How screens close, hide and come back.</summary>
public partial class UIManager
{
    /// <param name="uiType">The screen.</param>
    /// <param name="bForceHide">Without its closing motion.</param>
    /// <param name="bNextPopup">The popup below comes back.</param>
    public void Close(E_UIType uiType, bool bForceHide = false, bool bNextPopup = true)
    {
        var bringsBack = bNextPopup;
        if (_uiOpenCache.Remove(uiType, out var open))
        {
            bringsBack &= open.uiOpenType == UIOpenType.Popup;
        }

        if (_uiCache.TryGetValue(uiType, out var screen))
        {
            _popupQueue.Remove(screen);
            screen.OnCloseStart(bForceHide);
        }

        if (bringsBack)
        {
            _DeQueuePopup();
        }
    }

    /// <summary>Takes the screen away for good; the next opening makes a new one.</summary>
    public void CloseDestory(E_UIType type)
    {
        _uiOpenCache.Remove(type);
        if (!_uiCache.Remove(type, out var screen))
        {
            return;
        }

        if (screen == tutorialUI)
        {
            (tutorialUI, IsTutorialOn) = (null, false);
        }

        if (screen == menuUI)
        {
            menuUI = null;
        }

        screen.Object.Destroy();
    }

    public void CloseDestory(UIBase uiBase) => CloseDestory(uiBase.uiType);

    /// <summary>Forgets that the screen is open, without closing it.</summary>
    public void RemoveOpenCashe(E_UIType uiType) => _uiOpenCache.Remove(uiType);

    public void RemoveAll()
    {
        foreach (var type in _uiCache.Keys.ToArray())
        {
            CloseDestory(type);
        }

        _popupQueue.Clear();
        _uiOpenCache.Clear();
    }

    /// <summary>Shows an open screen that was hidden.</summary>
    public bool ShowUI(E_UIType eUIType)
    {
        var open = _uiOpenCache.TryGetValue(eUIType, out var screen);
        screen?.Show();
        return open;
    }

    /// <summary>Hides an open screen without closing it.</summary>
    public bool HideUI(E_UIType eUIType, bool bPreKeepState)
    {
        var open = _uiOpenCache.TryGetValue(eUIType, out var screen);
        screen?.Hide(bPreKeepState);
        return open;
    }

    public void HideTopUI() => HideUI(E_UIType.TopUI, false);

    public void ShowTopUI(bool isMusic)
    {
        ShowUI(E_UIType.TopUI);
        MessageSender.Instance.MusicButtonUpdate(isMusic);
    }

    /// <summary>Nothing lies over the main screen any more: all its parts come back, with the counters and the way to the music.</summary>
    internal void ShowHome()
    {
        MessageSender.Instance.MenuComponentUpdate(MenuUI.E_MenuComponent.AllShow);
        ShowTopUI(true);
    }

    /// <summary>For pages with counters over a close look, which has none. An arrival may have ended it: then the main screen comes next.</summary>
    internal void ShowCloseLookOrHome()
    {
        if (IsOpen(E_UIType.TargetViewDetailUI))
        {
            HideTopUI();
        }
        else
        {
            ShowHome();
        }
    }

    /// <summary>The way to the music is there. Pages take it away.</summary>
    internal bool HasMusic => GetUI<TopUI>(E_UIType.TopUI)?.musicButtonObj is { Active: true };

    /// <summary>For screens with prices: a friend's page and the island have put the counters away.</summary>
    /// <returns>Whether they have to go again with the screen.</returns>
    internal bool BringCounters()
    {
        var areAway = !IsActivated(E_UIType.TopUI);
        if (areAway)
        {
            ShowTopUI(false);
        }

        return areAway;
    }

    public void ShowAllUI(List<E_UIType>? exceptUIs, bool bPreKeepState)
    {
        foreach (var (type, screen) in _uiOpenCache.ToArray())
        {
            if (exceptUIs?.Contains(type) != true)
            {
                screen.Object.Active = true;
                screen.Show();
            }
        }
    }

    /// <param name="exceptUIs">These stay as they are.</param>
    /// <param name="hideUIs">These are hidden; all others are closed.</param>
    /// <param name="bPreKeepState">Hidden ones remember what they show.</param>
    /// <param name="forceToHide">Hidden ones go at once.</param>
    public void CloseAndHideUIs(List<E_UIType>? exceptUIs, List<E_UIType>? hideUIs, bool bPreKeepState, bool forceToHide)
    {
        foreach (var (type, screen) in _uiOpenCache.Reverse().ToArray())
        {
            if (exceptUIs?.Contains(type) == true)
            {
                continue;
            }

            if (hideUIs?.Contains(type) != true)
            {
                screen.Close();
            }
            else if (forceToHide)
            {
                screen.Object.Active = false;
            }
            else
            {
                screen.Hide(bPreKeepState);
            }
        }
    }

    /// <summary>The popup below the one that closed is shown again.</summary>
    private void _DeQueuePopup()
    {
        while (_popupQueue.Count > 0 && (!_popupQueue[^1].Alive() || !IsOpen(_popupQueue[^1].uiType)))
        {
            _popupQueue.RemoveAt(_popupQueue.Count - 1);
        }

        if (_popupQueue.Count == 0)
        {
            FadeTopMenu(1);
            return;
        }

        var top = _popupQueue[^1];
        top.Show();
        top.OnUpdateUI(top.BaseData!);
        _UpdateMenuUI(top.uiType);
    }
}
