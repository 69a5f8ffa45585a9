using UI;

/// <summary>The shop's window: tips heard, then one shelf below the other. Whatever costs something is asked for in a sheet at its foot.</summary>
public class ShopUI : UIBase
{
    /// <summary>From the top.</summary>
    internal ShopCategoryBase[] categoryBases = [];
    internal AdPointRewardUI _adPoint = null!;
    internal ScrollView _scrollRect = null!;
    internal MoveFuncButton _backButtonPanel = null!;
    internal ShopUI_PurchasePopup _purchasePopup = null!;

    /// <summary>Leads to something free that lies further down.</summary>
    internal SceneObject _furtherObj = null!;

    // Seconds.
    private const double GlideTime = 0.7;

    // Units of a shelf that must be in view before it counts as seen.
    private const float Seen = 100;

    private E_UIType _preUIType;

    /// <summary>What was to be seen of the main screen before the shop lay over it. Over another page that is nothing.</summary>
    private (MenuUI.E_MenuComponent Parts, bool HasMusic)? _mainScreen;
    private bool _hasBroughtCounters;
    private Tween? _scrollSequence;
    private float _second;

    /// <summary>Something has changed, perhaps while another popup lay over the shop.</summary>
    private bool _isOld;

    public override void Init()
    {
        _backButtonPanel.Init();
        _purchasePopup.Object.Active = false;
        Listen(MessageManager.Instance.AddMessageEvent);
    }

    public override void Remove() => Listen(MessageManager.Instance.RemoveMessageEvent);

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        // Finds lead here also over the shop itself: then it knows already what it covers, and adds what has come back below it since.
        var isFirst = _mainScreen is null;
        var (parts, hasMusic) = _mainScreen ?? default;
        _mainScreen = (parts | (UIManager.Instance.menuUI?.Wanted ?? default), hasMusic || UIManager.Instance.HasMusic);
        MessageSender.Instance.MenuComponentUpdate(MenuUI.E_MenuComponent.AllHide);
        MessageSender.Instance.MusicButtonUpdate(false);
        _hasBroughtCounters |= UIManager.Instance.BringCounters() && isFirst;
        _backButtonPanel.DoShowBackButton(true);
        InfoUpdate();
        Object.Rect!.LayOutNow();
        _scrollSequence?.Kill();
        _scrollRect.Position = new Vector2(0, 1);
        if (data is UIParamShopData { } way)
        {
            _preUIType = way.uiType;
            GlideTo(way.categoryType);
        }
    }

    public override void Execute(float fElapsed)
    {
        if (_isOld && IsActivated)
        {
            InfoUpdate();
        }

        _furtherObj.Appear(FreeFurtherDown() is not null);
        _second += fElapsed;
        if (_second >= 1 && IsActivated)
        {
            _second %= 1;
            Array.ForEach(categoryBases, static shelf => shelf.Excute());
        }
    }

    /// <summary>It slides below a pointer that has just used something, and a second press is meant for that.</summary>
    public void OnClickBtnBack()
    {
        if (!_purchasePopup.IsJustUsed)
        {
            Close();
        }
    }

    /// <summary>The sheet first, when it is open.</summary>
    public override void Close()
    {
        if (_purchasePopup.IsOpen)
        {
            _purchasePopup.OnClickBtnClose();
        }
        else
        {
            base.Close();
        }
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        _purchasePopup.OnClickBtnClose();
        _backButtonPanel.DoHideBackButton();
        // Whatever had put them away may be gone: an arrival ends a close look. The main screen keeps them.
        if (_hasBroughtCounters && (UIManager.Instance.IsOpenPopup() || UIManager.Instance.IsOpen(E_UIType.EventUI)))
        {
            UIManager.Instance.HideTopUI();
        }

        _hasBroughtCounters = false;

        if (_preUIType == E_UIType.MenuUI && _mainScreen is var (parts, hasMusic))
        {
            // Whatever lay below may have gone meanwhile, and has brought back what it had put away.
            MessageSender.Instance.MusicButtonUpdate(hasMusic || UIManager.Instance.HasMusic);
            MessageSender.Instance.MenuComponentUpdate(parts | (UIManager.Instance.menuUI?.Wanted ?? default));
        }

        _mainScreen = null;
    }

    public ShopItemBase? Find(ShopCategoryType category, int shopId) => Array.Find(categoryBases, shelf => shelf.shopCategoryType == category)?.Find(shopId);

    public void InfoUpdate()
    {
        _isOld = false;
        _adPoint.UpdatePoint();
        Array.ForEach(categoryBases, static shelf => shelf.InfoUpdate());
        _purchasePopup.InfoUpdate();
    }

    public void OnClickFurther()
    {
        if (FreeFurtherDown() is { } shelf)
        {
            _scrollSequence?.Kill();
            GlideTo(shelf.shopCategoryType);
        }
    }

    private ShopCategoryBase? FreeFurtherDown()
    {
        var end = _scrollRect.Content!.AnchoredPosition.Y + ViewHeight - Seen;
        foreach (var shelf in categoryBases)
        {
            if (shelf.Object.Active && shelf.IsSomethingFree && Top(shelf) > end)
            {
                return shelf;
            }
        }

        return null;
    }

    private void GlideTo(ShopCategoryType category)
    {
        if (Array.Find(categoryBases, shelf => shelf.shopCategoryType == category && shelf.Object.Active) is not { } shelf || _scrollRect.Content is not { } list)
        {
            return;
        }

        var top = Math.Min(Top(shelf), Math.Max(0, list.Height - ViewHeight));
        _scrollSequence = list.Object.SlideTo(list.AnchoredPosition with { Y = top }, GlideTime, Ease.OutQuart);
    }

    private float ViewHeight => (_scrollRect.Viewport ?? _scrollRect.Object.Rect!).Height;

    /// <summary>In units from the list's upper edge.</summary>
    private static float Top(ShopCategoryBase shelf) => -shelf.Object.Rect!.AnchoredPosition.Y - shelf.Object.Rect.High.Y;

    private void Listen(Action<eMESSAGE_CODE, Action<IMessage>> how)
    {
        how(eMESSAGE_CODE.ShopItemOpenPurchasePopup, _OnAsked);
        how(eMESSAGE_CODE.ChangeRuby, _OnChange);
        how(eMESSAGE_CODE.ShopPriceUpdate, _OnChange);
        how(eMESSAGE_CODE.ShopAdsActive, _OnChange);
        how(eMESSAGE_CODE.ResetDailyAccItem, _OnNewDay);
    }

    private void _OnAsked(IMessage message)
    {
        if (IsActivated)
        {
            _purchasePopup.Init(((Message.ShopItemOpenPurchasePopup)message).shopBase);
        }
    }

    private void _OnChange(IMessage message) => _isOld = true;

    /// <summary>What was asked about is no longer there.</summary>
    private void _OnNewDay(IMessage message)
    {
        if (_purchasePopup is { IsOpen: true, Entry: ShopDailyItem })
        {
            _purchasePopup.OnClickBtnClose();
        }

        _OnChange(message);
    }
}
