/*
 * Fills a window with one shop entry handed over on opening, and passes the purchase on to that
 * entry. OnOpenStart stores the parameter in _offer, writes the texts, then lets the products
 * decide between a turning model and a flat icon and fills one line per product. Buy and
 * OnCloseStart read _offer later, as do the derived windows, so an override of OnOpenStart has to
 * call the base before it touches the offer. The top bar is hidden on opening, and OnCloseStart
 * brings it back to suit what is open by then.
 */
using UI;

/// <summary>One entry of the shop in detail: who or what it is, what comes along, and one price. The entry itself completes the purchase.</summary>
public abstract class ShopOfferUI : UIBase
{
    /// <summary>Turns under the pointer.</summary>
    internal TravelerModelView modelView = null!;

    /// <summary>Shown when nobody comes along.</summary>
    internal Image packageIcon = null!;
    internal Label titleText = null!;
    internal Label descText = null!;
    internal Label priceText = null!;

    /// <summary>Copied for each thing that comes along.</summary>
    internal OfferGain gainOrigin = null!;
    internal SceneObject gainParent = null!;

    /// <summary>
    /// Kept from one opening to the next. The list only grows, and lines that are not needed are
    /// switched off.
    /// </summary>
    private readonly List<OfferGain> _gains = [];

    /// <summary>
    /// Null until the first OnOpenStart, then replaced at each opening; closing leaves it set.
    /// </summary>
    protected UIParamShopOffer _offer = null!;

    public override void Init() { }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        // Any other kind of parameter throws here, and null fails on the next line, so the caller
        // must hand over an offer.
        _offer = (UIParamShopOffer)data!;
        var (row, texts) = (_offer.entry.shopData, Localization.Instance);
        (titleText.Text, descText.Text, priceText.Text) = (texts.GetLocalText(row.local_name), texts.GetLocalText(row.local_desc), _offer.entry.PriceText());
        var products = CSVDataManager.Instance.GetShopProductList(row.product_group_id);
        ShowGuest(row, products);
        ShowGains(products);
        UIManager.Instance.HideTopUI();
    }

    public override void OnCloseStart(bool bForceHide)
    {
        base.OnCloseStart(bForceHide);
        if (!EventController.Instance.IsWithoutCounters)
        {
            // The music note belongs to the main screen alone. What the offer was opened from may be gone: the whale's new skin closes the shop to be seen.
            var screens = UIManager.Instance;
            // Home means no popup, no event window, and a menu that exists with its main menu
            // closed; without a menu this is false.
            var isHome = !screens.IsOpenPopup() && !screens.IsOpen(E_UIType.EventUI) && screens.menuUI is { IsMainMenuOpen: false };
            // The && binds first: away from home, a Direct offer gives true only once the shop is
            // closed, and an offer from Traveler, Event or Shop gives false.
            screens.ShowTopUI(isHome || _offer.pathInType == PackageSubscribePathInType.Direct && !screens.IsOpen(E_UIType.ShopUI));
        }
    }

    protected void Buy()
    {
        // Without a network nothing is bought, and the shop closes along with the offer.
        if (UIManager.Instance.CheckNetwork())
        {
            _offer.entry.BuyItem();
        }
        else
        {
            Close();
            UIManager.Instance.Close(E_UIType.ShopUI);
        }
    }

    /// <summary>The guest who comes along, or whose ticket does.</summary>
    private static TravelerData? GuestOf(ShopProductData product) => product.product_type switch
    {
        E_ShopProductType.TravelerTicket => CSVDataManager.Instance.GetTravelerData(E_TravelerInviteFeeType.Ticket, product.product_id),
        E_ShopProductType.Traveler => CSVDataManager.Instance.GetTravelerDataInAll(product.product_id),
        _ => null,
    };

    private void ShowGuest(ShopData row, ShopProductData[] products)
    {
        // The first product that leads to a guest wins; later ones are not looked at.
        var guest = products.Select(GuestOf).FirstOrDefault(static guest => guest is not null);
        // Null without a guest and also when no prefab is loaded, so in both cases the icon takes
        // the model's place.
        var model = guest is null ? null : ResourceManager.Instance.LoadAsset(guest.view_assets_bundle, guest.view_prefab);
        (modelView.Object.Active, packageIcon.Object.Active) = (model is not null, model is null);
        packageIcon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(row.atlas, row.product_icon);
        if (model is not null)
        {
            // A model is only loaded for a guest, so guest cannot be null here.
            modelView.Init(guest!.id, model);
        }
    }

    private void ShowGains(ShopProductData[] products)
    {
        // After an offer with five products, one with three adds no copies, and the loop below
        // hides the last two.
        while (_gains.Count < products.Length)
        {
            _gains.Add(gainOrigin.Copy(gainParent));
        }

        for (var i = 0; i < _gains.Count; i++)
        {
            _gains[i].Object.Active = i < products.Length;
            if (i < products.Length)
            {
                var (picture, title, desc) = Describe(products[i]);
                _gains[i].Init(picture, title, desc);
            }
        }
    }

    private static (Sprite?, string, string) Describe(ShopProductData product)
    {
        var texts = Localization.Instance;
        // Only an item whose row has WaitsInShop set gets its name from WholeName; everything else
        // uses the product's own text.
        var name = product.product_type == E_ShopProductType.Item && CSVDataManager.Instance.GetEtcData(product.product_id) is { WaitsInShop: true } hours ? DefsString.WholeName(hours) : texts.GetLocalText(product.local_name);
        // Kinds whose amount is worth telling. It is added to the name only above 1: an amount of
        // 3 gives "+3", an amount of 1 leaves the name alone.
        var counts = product.product_type is E_ShopProductType.Ruby or E_ShopProductType.Ticket or E_ShopProductType.Item or E_ShopProductType.MoonPiece or E_ShopProductType.Talent;
        // The order matters: for a guest one has already, the text about round runs goes before
        // the product's own description, and the skill is used only when that description is
        // empty.
        var desc = GuestOf(product) is { } guest && TravelerController.Instance.IsHaveTraveler(guest.id) ? texts.GetLocalText("local_shop_round_runs")
            : product.local_desc.Length > 0 ? texts.GetLocalText(product.local_desc) : SkillOf(product);
        return (ResourceManager.Instance.LoadSpriteFromAtlas(product.icon_path, product.icon_name), counts && product.amount > 1 ? texts.GetLocalTextFormat("local_common_pair", name, $"+{product.amount}") ?? "" : name, desc);
    }

    private static string SkillOf(ShopProductData product) => GuestOf(product) is { } guest ? SkillOf(guest) : "";

    /// <summary>What a special guest can do, in one line.</summary>
    internal static string SkillOf(TravelerData guest)
    {
        // An empty text comes back for guests of other grades and for unknown skills, and
        // OfferGain then hides its description.
        if (guest.grade != E_TravelerGrade.Vip || SkillController.Instance.GetSkillElement(guest.skill_effect_type_id) is not { } skill)
        {
            return "";
        }

        // The value is that of skill level 1, or 0 when that level has no row.
        var value = CSVDataManager.Instance.GetSkillLevelData(guest.skill_group_id, 1)?.effect_value ?? 0;
        return DefsFunc.GetSkillEffectDesc(skill, value).ReplaceLineEndings(" ");
    }
}
