using Stillwater.Tutorial;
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

        if (_CheckBackKeyInTutorial())
        {
            _ShowClosePopUp(UIOpenType.Menu);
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
            _ShowClosePopUp(UIOpenType.Popup);
        }
        else if (IsActivated(E_UIType.TopUI))
        {
            _uiOpenCache[E_UIType.TopUI].BackKey();
        }
    }

    /// <summary>Steps of the tutorial that could not go on if their screen closed.</summary>
    private bool _CheckBackKeyInTutorial()
    {
        if (!IsTutorialOn || !tutorialUI.Alive())
        {
            return false;
        }

        var book = tutorialUI.tutorialBook;
        return !LocalUserInfo.Instance.IsClearedTutorial(ConstantValue.TUTORIAL_BASECAMP_ID)
            || Runs(book, ConstantValue.TUTORIAL_HAPPY_LEVEL_UP_ID, E_UIType.TargetViewDetailUI, E_UIType.TravelerBookUI)
            || Runs(book, ConstantValue.TUTORIAL_INVITE_CRAFT_FRIENT_ID, E_UIType.TravelerUI)
            || Runs(book, ConstantValue.TUTORIAL_DO_CRAFT_ID, E_UIType.CraftUI)
            || Runs(book, ConstantValue.TUTORIAL_EQUIP_ACCESSORY_ID, E_UIType.TargetViewDetailUI, E_UIType.ItemAccessoryUI)
            || tutorialUI.GetCurrrentTutorialId() is >= ConstantValue.TUTORIAL_DECO_START and <= ConstantValue.TUTORIAL_DECO_END;
    }

    private bool Runs(TutorialBook book, int page, params ReadOnlySpan<E_UIType> screens)
    {
        foreach (var screen in screens)
        {
            if (book.IsTutorialOn(page) && IsActivated(screen))
            {
                return true;
            }
        }

        return false;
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
