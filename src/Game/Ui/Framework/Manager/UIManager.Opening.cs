using UI;

/// <summary>How a screen opens.</summary>
public partial class UIManager
{
    public void Show(
        E_UIType uiType,
        UIParam? uiDataParamObject = null,
        Action<UIBase>? onOpenStart = null,
        Action<UIBase>? onOpenEnd = null,
        Action<UIBase>? onCloseStart = null,
        Action<UIBase>? onCloseEnd = null) =>
        Show(new UIData(uiType, uiDataParamObject, onOpenStart, onOpenEnd, onCloseStart, onCloseEnd));

    /// <param name="uiType">The screen.</param>
    /// <param name="changeOpenType">Menu or popup, for this and later openings, until it is changed again.</param>
    public void Show(
        E_UIType uiType,
        UIOpenType changeOpenType,
        UIParam? uiDataParamObject = null,
        Action<UIBase>? onOpenStart = null,
        Action<UIBase>? onOpenEnd = null,
        Action<UIBase>? onCloseStart = null,
        Action<UIBase>? onCloseEnd = null) =>
        Show(new UIData(uiType, uiDataParamObject, onOpenStart, onOpenEnd, onCloseStart, onCloseEnd), changeOpenType);

    public void Show(UIData ui_data) => Open(ui_data, null);

    public void Show(UIData ui_data, UIOpenType openType) => Open(ui_data, openType);

    private void Open(UIData request, UIOpenType? openType)
    {
        var uiType = request.uiType;
        if ((_uiCache.GetValueOrDefault(uiType) ?? Create(uiType)) is not { } screen)
        {
            return;
        }

        _uiOpenCache.TryAdd(uiType, screen);
        screen.InitUI(request);
        // Tips ask whether the player has seen a screen.
        Host.Current.Stores.Plain.Set(uiType.ToString(), 1);
        screen.uiOpenType = openType ?? screen.uiOpenType;
        if (screen.uiOpenType == UIOpenType.Popup && !isChangeScreen)
        {
            Stack(screen);
        }

        menuUI = screen as MenuUI ?? menuUI;
        tutorialUI = screen as TutorialUI ?? tutorialUI;
        screen.OnOpenStart(request.uiDataParamObject);
        UpdateUIForce(screen);
        _UpdateMenuUI(uiType);
    }

    private UIBase? Create(E_UIType uiType)
    {
        var template = _uiPath.TryGetValue(uiType, out var path) ? Assets.Load<UIBase>(path.Path) : null;
        if (template is null)
        {
            // "The screen cannot be loaded".
            Log.Error($"UI를 로드할 수 없습니다 : {uiType}");
            return null;
        }

        if (template is TutorialUI lessons && lessons.tutorialBook.IsClearAllTutorial())
        {
            return null;
        }

        var screen = template.Copy(uiCanvas);
        screen.Init();
        return _uiCache[uiType] = screen;
    }

    /// <summary>A popup hides the one below it. One that is opened again while it is on top just goes on.</summary>
    private void Stack(UIBase popup)
    {
        if (!IsOpenPopup())
        {
            _popupQueue.Add(popup);
        }
        else if (_popupQueue[^1] is var top && top != popup)
        {
            top.Hide(false);
            _popupQueue.Add(popup);
        }
    }

    /// <summary>Puts an opened screen above its equals, and the black screen above all.</summary>
    private void UpdateUIForce(UIBase opened)
    {
        if (_uiOpenCache.Remove(opened.uiType))
        {
            _uiOpenCache.Add(opened.uiType, opened);
        }

        if (opened.forceTop)
        {
            opened.Object.SiblingIndex = int.MaxValue;
        }
        else
        {
            // Sorting keeps equals in their order, so the latest lies on top. Below them all stays the background of the start.
            var place = 1;
            foreach (var screen in _uiOpenCache.Values.Order(Comparer<UIBase>.Create(_CompareUIDepth)))
            {
                screen.Object.SiblingIndex = place++;
            }
        }

        if (blackScreenUI is not null)
        {
            blackScreenUI.Object.SiblingIndex = int.MaxValue;
        }
    }

    private static int _CompareUIDepth(UIBase a, UIBase b) =>
        a.forceTop != b.forceTop ? a.forceTop.CompareTo(b.forceTop)
        : a.uIDepthType != b.uIDepthType ? a.uIDepthType.CompareTo(b.uIDepthType)
        : a.priority.CompareTo(b.priority);

    /// <summary>The counters at the top stand back behind some popups.</summary>
    private static void _UpdateMenuUI(E_UIType uiType) => FadeTopMenu(
        uiType is E_UIType.AdBoostingUI or E_UIType.OptionUI or E_UIType.MoneyRewardUI_GiftGold or E_UIType.MoneyRewardUI_Offline or E_UIType.QuestUI ? 0.3f : 1);

    private static void FadeTopMenu(float alpha) => MessageSender.Instance.MenuComponenetAlphaUpdate(MenuUI.E_MenuComponent.TopMenu, alpha);
}
