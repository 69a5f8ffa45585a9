using UI;

/// <summary>Escape: closes what lies on top, and asks at last whether to leave the game.</summary>
public partial class UIManager
{
    public void ClosePopupQueue()
    {
        if (IsOpenPopup())
        {
            _popupQueue[^1].BackKey();
        }
    }

    private void _UpdateBackKey()
    {
        // During a film nobody would see what opens or closes.
        if (_blockBackKey || !canvasGroup.CatchesPointer || !Host.Current.Pointer.Back)
        {
            return;
        }

        if (!Tutor.MayGoBack)
        {
            _ShowClosePopUp(UIOpenType.Menu);
        }
        else if (IsActivated(E_UIType.NarrationUI) && !IsActivated(E_UIType.CommonPopUpUI))
        {
            // Whatever else is open has made way for its words.
            _uiOpenCache[E_UIType.NarrationUI].BackKey();
        }
        else if (IsOpenPopup())
        {
            ClosePopupQueue();
        }
        else if (IsActivated(E_UIType.TitleUI))
        {
            _ShowClosePopUp(UIOpenType.Popup);
        }
        else if (IsActivated(E_UIType.EventUI))
        {
            _uiOpenCache[E_UIType.EventUI].BackKey();
        }
        else if (IsActivated(E_UIType.MenuUI) && _uiOpenCache[E_UIType.MenuUI].BackKey())
        {
            // While something goes or comes, it may lead to what must be seen, such as a guest who arrives.
            if (blackScreenUI is not { IsBlocking: true } && !_uiCache.Values.Any(static screen => screen.IsClosing))
            {
                _ShowClosePopUp(UIOpenType.Popup);
            }
        }
        else if (IsActivated(E_UIType.TopUI))
        {
            _uiOpenCache[E_UIType.TopUI].BackKey();
        }
    }

    private void _ShowClosePopUp(UIOpenType openType)
    {
        if (_uiOpenCache.TryGetValue(E_UIType.CommonPopUpUI, out var popup))
        {
            // Not a plain closing: what stands behind the popup's buttons may have to happen, such as a restart.
            popup.BackKey();
            return;
        }

        var title = Localization.Instance.GetLocalText("local_game_exit_title");
        var question = new UIParamCommonData(title, Localization.Instance.GetLocalText("local_game_exit_desc"), false, title, "", App.Quit, null);
        Show(E_UIType.CommonPopUpUI, openType, question);
    }
}
