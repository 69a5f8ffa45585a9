/*
 * Shows one bar for each announcement whose picture has arrived and fits the window's height to
 * their number. Opening takes the list from the banner controller, or closes at once if nothing
 * can be shown. Bars come from a pool, or are copied from a template when the pool is empty. When
 * closing ends, the bars go back, the player's choice is stored and the tutorial is checked. Init
 * has to run before the first opening, because it hides the template and ties the back button to
 * Close.
 */
using UI;

/// <summary>The announcements. It opens by itself once a day, or every time until the player says otherwise.</summary>
public class BannerUI : UIBase
{
    internal Group canvasGroup = null!;

    /// <summary>As high as there are bars.</summary>
    internal Rect[] popRectTransform = [];

    /// <summary>"Do not show again."</summary>
    internal Toggle bannerToggle = null!;

    /// <summary>For one bar, two bars and so on; the last one serves all longer lists.</summary>
    internal float[] popUpHeight = [];
    internal BannerInfoBar originInfoBar = null!;
    internal SceneObject bannerInfoBarContentsTr = null!;
    internal DynamicBackButtonPanel backButtonPanel = null!;

    private readonly List<BannerInfoBar> _infoBarList = [];
    private readonly Queue<BannerInfoBar> _infoBarPool = [];

    public override void Init()
    {
        originInfoBar.Object.Active = false;
        backButtonPanel.Init(Close);
    }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        canvasGroup.Alpha = 1;
        // The stored value is the reverse of the toggle: 1, also the default, leaves it off, and 0
        // turns it on. OnCloseEnd writes it back the same way.
        bannerToggle.Value = Host.Current.Stores.Plain.Get(DefsString.bannerOn, 1) != 1;
        // The check requires the picture of the first banner, which guarantees _SetBanner at least
        // one bar.
        if (GamePlayManager.Instance.bannerController is not { } banners || !banners.IsBannerInfoExist())
        {
            Close();
            return;
        }

        backButtonPanel.DoShowBackButton();
        _SetBanner(banners.GetBannerData());
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        backButtonPanel.DoHideBackButton();
    }

    public override void OnCloseEnd()
    {
        base.OnCloseEnd();
        TakeBarsBack();
        Host.Current.Stores.Plain.Set(DefsString.bannerOn, bannerToggle.Value ? 0 : 1);
        LocalUserInfo.Instance.IsNewDayForBanner = false;
        UIManager.Instance.CheckTutorial();
    }

    private static Action? TapOn(BannerData banner)
    {
        // The type is tested first, so click_move matters only for other types. The message is
        // picked at the tap, in the language of that moment. Null leaves the bar without an
        // action.
        if (banner.type == BannerData.OpensAddress)
        {
            return () => Open(banner.Message(Localization.Instance.currentLanguage));
        }

        return banner.click_move == BannerData.OpensShop ? static () => UIManager.Instance.menuUI?.OnClickOpenShop() : null;
    }

    /// <summary>The text comes from outside: only pages of the web are opened.</summary>
    private static void Open(string address)
    {
        if (address.StartsWith("https://", StringComparison.OrdinalIgnoreCase) || address.StartsWith("http://", StringComparison.OrdinalIgnoreCase))
        {
            Pages.Open(address);
        }
        else
        {
            Log.Warn($"An announcement leads to \"{address}\", which is no page");
        }
    }

    private void TakeBarsBack()
    {
        foreach (var bar in _infoBarList)
        {
            bar.Object.Active = false;
            _infoBarPool.Enqueue(bar);
        }

        _infoBarList.Clear();
    }

    private void _SetBanner(List<BannerData> banners)
    {
        // Whoever opens the open window again sees every announcement once.
        TakeBarsBack();
        foreach (var banner in banners)
        {
            if (banner.bannerImg is not null)
            {
                var bar = _infoBarPool.TryDequeue(out var idle) ? idle : originInfoBar.Copy(bannerInfoBarContentsTr);
                bar.Object.Active = true;
                // Asks for the last place, so that reused bars follow the order of the list and
                // not their former places.
                bar.Object.SiblingIndex = int.MaxValue;
                bar.Init(banner, TapOn(banner));
                _infoBarList.Add(bar);
            }
        }

        // With three heights, two bars take index 1, and five bars take index 2, the last. The
        // index needs at least one bar, as zero would give -1.
        var height = popUpHeight[Math.Min(_infoBarList.Count, popUpHeight.Length) - 1];
        foreach (var rect in popRectTransform)
        {
            rect.Size = new Vector2(rect.Width, height);
        }
    }
}
