/// <summary>A package. One that belongs to a visit goes with it.</summary>
public sealed class PackagePopupUI : ShopOfferUI
{
    internal SceneObject remainTimeObj = null!;
    internal Label remainTimeText = null!;

    private float _second;

    private bool IsVisitors => _offer.entry.shopData.product_item_type == ShopProductItemType.Event_Package;

    public override void OnOpenStart(UI.UIParam? data)
    {
        base.OnOpenStart(data);
        remainTimeObj.Active = IsVisitors;
        // Starting at a full second makes the first Execute after opening write the time at once.
        _second = 1;
    }

    public override void Execute(float fElapsed)
    {
        _second += fElapsed;
        if (_second >= 1 && IsActivated && IsVisitors)
        {
            // Keeps the fraction beyond the second: 1.25 leaves 0.25, and after a long frame 3.5
            // leaves 0.5 with a single refresh.
            _second %= 1;
            OfferTime.Show(remainTimeText, _offer.entry.shopData.etc_value);
        }
    }

    public void OnClickBtnBuy()
    {
        // The visit can end while the window stands open, so its time is checked again at the
        // click.
        if (IsVisitors && !OfferTime.IsOn(_offer.entry.shopData.etc_value))
        {
            Close();
        }
        else
        {
            Buy();
        }
    }
}
