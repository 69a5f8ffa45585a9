/// <summary>Fetches the published announcements with their pictures.</summary>
public partial class BannerController : Component
{
    /// <summary>
    /// OnList fills and sorts this list. GetBannerData hands out the list itself, so a reload also
    /// empties it for whoever still holds it.
    /// </summary>
    private readonly List<BannerData> _bannerInfoList = [];
    private readonly List<WebRequest> _downloads = [];
    /// <summary>
    /// Counts banners that are not finished, not requests: a banner with an icon may need two
    /// requests but counts once.
    /// </summary>
    private int _checkDownLoadCnt;

    /// <summary>The list or its pictures are on their way.</summary>
    private bool _isDownloadingInfo;

    /// <summary>Something can be shown: the picture of the first one is here.</summary>
    public bool IsBannerInfoExist() => WASServerClient.Instance.IsConnectNetwork() && _bannerInfoList.Count > 0 && _bannerInfoList[0].bannerImg is not null;

    /// <summary>In the order in which they are shown.</summary>
    public List<BannerData> GetBannerData() => _bannerInfoList;

    /// <summary>After a change of the language.</summary>
    public void RedownloadBannerImage() => _SendWASPacket();

    protected override void OnStarted() => _SendWASPacket();

    protected override void OnPaused(bool paused)
    {
        // Coming back to the game retries only when no load is running and the list is empty or
        // lacks a picture. A missing icon alone starts nothing.
        if (!paused && !_isDownloadingInfo && WASServerClient.Instance.IsConnectServerAble() && (_bannerInfoList.Count == 0 || _bannerInfoList.Exists(static banner => banner.bannerImg is null)))
        {
            _SendWASPacket();
        }
    }

    protected override void OnDestroyed() => StopDownloads();

    private void _SendWASPacket()
    {
        // Successive loads share the list and the counter, so earlier requests are cancelled
        // before the list is emptied.
        StopDownloads();
        _bannerInfoList.Clear();
        if (!WASServerClient.Instance.IsConnectServerAble())
        {
            return;
        }

        _isDownloadingInfo = true;
        var folder = Main.Instance.buildType == BuildType.Live ? "live" : "dev";
        _downloads.Add(Host.Current.Web.Get($"{ServerInfo.Instance.GetWasServerIP()}/tindra/{folder}/banner.json", OnList));
    }

    private void StopDownloads()
    {
        foreach (var download in _downloads)
        {
            download.Cancel();
        }

        _downloads.Clear();
        _isDownloadingInfo = false;
    }

    private void OnList(WebReply reply)
    {
        var list = reply.Result == WebResult.Success ? Json.Parse(reply.Text) : default;
        if (!list.IsList)
        {
            Log.Warn($"The announcements cannot be read ({reply.Result} {reply.Status})");
            // Without this reset, OnPaused would take the failed load for a running one and not
            // try again.
            _isDownloadingInfo = false;
            return;
        }

        foreach (var entry in list.Items)
        {
            if (entry.TryRead<BannerData>(out var banner) && banner!.os != BannerData.OtherPhones)
            {
                _bannerInfoList.Add(banner);
            }
        }

        // Descending: orders 10, 30, 20 become 30, 20, 10. Sort is not stable, so banners with
        // equal orders may land either way round.
        _bannerInfoList.Sort(static (one, other) => other.banner_exposure_order.CompareTo(one.banner_exposure_order));
        _DownloadBannerImgs();
    }

    private void _DownloadBannerImgs()
    {
        // Set to the full number before the first request, so that an early answer cannot bring
        // the count to zero while others are still to be asked for.
        _checkDownLoadCnt = _bannerInfoList.Count;
        foreach (var banner in _bannerInfoList)
        {
            Fetch(banner.ImageUrl(Localization.Instance.currentLanguage), picture =>
            {
                banner.bannerImg = picture;
                // Each banner must reach CountDone once, whether its picture failed, it has no
                // icon, or its icon was answered. The icon is asked for only after the picture has
                // arrived.
                if (picture is null || banner.kr_icon_url.Length == 0)
                {
                    CountDone();
                    return;
                }

                Fetch(banner.kr_icon_url, icon =>
                {
                    banner.iconImg = icon;
                    CountDone();
                });
            });
        }

        // An empty list sends no requests, so no callback would ever end the load.
        if (_checkDownLoadCnt == 0)
        {
            Finish();
        }
    }

    /// <summary>
    /// A failed request passes null to the callback instead of skipping it, so the count still goes
    /// down.
    /// </summary>
    private void Fetch(string address, Action<Sprite?> done) => _downloads.Add(Host.Current.Web.Get(address, reply =>
        done(reply.Result == WebResult.Success ? Sprite.FromFile(address, reply.Bytes) : null)));

    private void CountDone()
    {
        if (--_checkDownLoadCnt == 0)
        {
            Finish();
        }
    }

    private void Finish()
    {
        _isDownloadingInfo = false;
        _downloads.Clear();
        UIManager.Instance.menuUI?.SetBannerBtnOpen();
    }
}
