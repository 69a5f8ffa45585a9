using UI;

/// <summary>Leads from another screen to an offer of the shop. Without one it hides.</summary>
public class ConnectPackageButton : Component
{
    private Action? _open;

    /// <param name="pathInType">From where.</param>
    /// <param name="itemId">The entry's id.</param>
    /// <param name="closeMenuUI">The main screen makes way meanwhile.</param>
    public void Init(PackageSubscribePathInType pathInType, int itemId, bool closeMenuUI)
    {
        var row = CSVDataManager.Instance.GetShopData(itemId);
        var entry = row is null ? null : ShopManager.Instance.GetShopBase(row.category, itemId);
        _open = entry switch
        {
            ShopSubscribe => () => Open(E_UIType.SubscribePopupUI, new UIParamShopSubscribeData(pathInType, entry), closeMenuUI),
            ShopPackage { IsAlreadyPurchased: false } when CSVDataManager.Instance.PackageUnlockCheck(itemId) => () => Open(E_UIType.PackagePopupUI, new UIParamShopPackageData(pathInType, entry), closeMenuUI),
            _ => null,
        };
        Object.Active = _open is not null;
    }

    public void OnClick() => _open?.Invoke();

    public void Close() => Object.Active = false;

    private static void Open(E_UIType screen, UIParam offer, bool closeMenuUI)
    {
        var screens = UIManager.Instance;
        if (!screens.CheckNetwork())
        {
            return;
        }

        // Over a page it has made way already.
        closeMenuUI &= screens.menuUI is { Wanted: not MenuUI.E_MenuComponent.AllHide };
        if (closeMenuUI)
        {
            screens.menuUI?.ShowMenuComponent(MenuUI.E_MenuComponent.AllHide, true);
        }

        screens.Show(screen, offer, onCloseEnd: _ =>
        {
            if (closeMenuUI)
            {
                screens.menuUI?.ShowMenuComponent(MenuUI.E_MenuComponent.AllShow, true);
            }
        });
    }
}
