/// <summary>What packages hold: what it gives at once, what lasts for as long as one has the package, and what is to be seen.</summary>
public partial class ShopManager
{
    /// <summary>Skills of packages that count in this run.</summary>
    private readonly Dictionary<(int Package, int Skill), SkillElement> _packageSkills = [];

    /// <summary>
    /// Products marked only_show are passed over; the others are granted one by one, in the order
    /// of the array.
    /// </summary>
    public void BuyShopProductList(ShopProductData[] products)
    {
        foreach (var product in products)
        {
            if (!product.only_show)
            {
                ProvideShopProductData(product);
            }
        }
    }

    /// <summary>
    /// Pays one product out at purchase. What id and amount mean depends on the type: for a Talent
    /// the amount is levels, for a Skill it is the key of its level data, and for a PuzzlePiece the
    /// id is a visit. Nothing here asks whether it was paid before, so a second call adds ruby,
    /// tickets and items again; ApplyShopPackageData is the one that may be repeated.
    /// </summary>
    public void ProvideShopProductData(ShopProductData product)
    {
        var (save, wallet, id, amount) = (LocalUserInfo.Instance, MoneyDataController.Instance, product.product_id, product.amount);
        switch (product.product_type)
        {
            case E_ShopProductType.Talent:
                BaseCampController.Instance.TalentLevelUp(id, amount);
                break;
            case E_ShopProductType.Ruby:
                LogManager.OnAnalyticsLogEvent("Ruby_Get", "ShopPackage", amount);
                wallet.AddInappRuby(amount, true);
                break;
            case E_ShopProductType.Ticket:
                wallet.AddTicket(amount, true);
                break;
            // An id without a row in the traveler table matches no case, and nothing is saved.
            case E_ShopProductType.Traveler when CSVDataManager.Instance.GetTravelerDataInAll(id) is { } guest:
                save.SaveLocalTravelerData(id, guest);
                break;
            case E_ShopProductType.LandMark:
                save.OpenLandMark(id, amount);
                break;
            case E_ShopProductType.Item:
                InventoryController.Instance.AddItem(id, amount, true);
                break;
            case E_ShopProductType.Skill:
                _ApplyShopPackageSkill(product);
                break;
            case E_ShopProductType.WhaleSkin:
                // A purchase puts the skin on even when its id is lower than the present one;
                // ApplyShopPackageData only goes up.
                save.Shop.whale = id;
                save.SaveShopData();
                break;
            case E_ShopProductType.TravelerTicket:
                wallet.AddVipTicket(id);
                break;
            case E_ShopProductType.PuzzlePiece:
                EventController.Instance.GetPuzzlePiece(id, amount);
                break;
            // The id names the visit, not the item. What goes into the bag is the fixed material,
            // and only if that visit exists.
            case E_ShopProductType.MoonPiece when EventController.Instance._CheckEventExist(id):
                InventoryController.Instance.AddItem(ConstantValue.EVENT_2_MATERIAL_ID, amount, false);
                break;
            case E_ShopProductType.Deco:
                DecoObjectController.Instance.AddDecoObject(id, 1);
                break;
        }
    }

    /// <summary>At every start, and for the subscription every day: nothing counts twice.</summary>
    public void ApplyShopPackageData(ShopProductData product)
    {
        var (save, id) = (LocalUserInfo.Instance, product.product_id);
        switch (product.product_type)
        {
            case E_ShopProductType.Talent:
                RestoreTalents(id);
                break;
            case E_ShopProductType.Skill:
                _ApplyShopPackageSkill(product);
                break;
            // Only a higher id replaces the saved one: with skin 3 saved, a package with skin 2
            // changes nothing and nothing is written.
            case E_ShopProductType.WhaleSkin when save.Shop.whale < id:
                save.Shop.whale = id;
                save.SaveShopData();
                break;
            // Here the id is the ticket's, so the guest is looked up by it and saved under an id
            // of its own. While the ticket is still in the bag this case does not match.
            case E_ShopProductType.TravelerTicket
                when !InventoryController.Instance.IsHaveItem(id) && CSVDataManager.Instance.GetTravelerData(E_TravelerInviteFeeType.Ticket, id) is { } guest:
                // The ticket was torn, so the guest has come.
                save.SaveLocalTravelerData(guest.id, guest);
                break;
        }
    }

    /// <summary>
    /// Shows what was bought: windows close first so that the world can be seen, then the guest,
    /// landmark or whale appears. Guests and landmarks that are there already match no case, so the
    /// shop stays open for them.
    /// </summary>
    public void ProductionBuyCompleteProductData(ShopProductData product)
    {
        var id = product.product_id;
        switch (product.product_type)
        {
            case E_ShopProductType.Traveler when id > ConstantValue.CHECK_VIP_ID && !TravelerController.Instance.IsHaveTraveler(id) && CSVDataManager.Instance.GetTravelerDataInAll(id) is { } guest:
                ClearView();
                UIManager.Instance.HideTopUI();
                TravelerController.Instance.InviteVipTravler(guest, false, true);
                break;
            case E_ShopProductType.LandMark when !LandmarkController.Instance.IsHaveLandmark(id):
                ClearView();
                LandmarkController.Instance.AddLandmark(id, product.amount);
                break;
            case E_ShopProductType.WhaleSkin:
                UIManager.Instance.Close(E_UIType.InventoryUI, bNextPopup: false);
                UIManager.Instance.Close(E_UIType.ShopUI);
                // The camera flies to the whale only in normal play and when it is not in its
                // target view. The whale itself appears in either case.
                if (GamePlayManager.Instance.PlayMode == GamePlayMode.Normal && !CameraManager.Instance.targetViewController.IsTargetView)
                {
                    CameraManager.Instance.cameraMoveController.MoveWhaleCameraView();
                }

                EnvironmentObjectController.Instance.AppearBigWhale(0);
                break;
        }
    }

    private static void ClearView()
    {
        UIManager.Instance.Close(E_UIType.TravelerUI);
        UIManager.Instance.Close(E_UIType.ShopUI);
        UIManager.Instance.menuUI?.ShowMenuComponent(MenuUI.E_MenuComponent.AllHide, true);
    }

    /// <summary>Talents keep their gifts in the save. Only what is missing of all packages together comes back.</summary>
    private static void RestoreTalents(int id)
    {
        foreach (var talent in BaseCampController.Instance.GetTalentElementEnumerator())
        {
            // An id of -1 stands for all talents. Example: the packages give 3 and 2 levels, the
            // save holds 3, so 5 - 3 = 2 are added. The next call finds 0 missing and does
            // nothing, which is why this may run once for each package.
            if ((id is -1 || id == (int)talent.TalentType) && GiftsOf((int)talent.TalentType) - talent.BonusLevel is > 0 and var missing)
            {
                talent.BonusLevelUp(missing);
            }
        }
    }

    /// <summary>
    /// Bonus levels that one talent should have from everything owned now, added up from the tables
    /// and not from the save, so that RestoreTalents can compare the two.
    /// </summary>
    private static int GiftsOf(int talent)
    {
        var (save, tables) = (LocalUserInfo.Instance, CSVDataManager.Instance);
        // The subscription's rows count by the saved flag even without a purchase entry; && binds
        // before ||, so the flag matters for that category only.
        var owned = tables.ShopData.Where(row => save.GetPackageBuyItem(row.id) is not null || row.category == ShopCategoryType.Subscribe && save.Shop.isSubscribe);
        return owned.SelectMany(row => tables.GetShopProductList(row.product_group_id))
            .Where(product => product.product_type == E_ShopProductType.Talent && (product.product_id == talent || product.product_id == -1))
            .Sum(static product => product.amount);
    }

    private void _ApplyShopPackageSkill(ShopProductData product)
    {
        var skills = SkillController.Instance;
        // The key holds the group as well as the skill, so two packages can each bring the same
        // skill, but one package brings it once. When there is no element nothing is recorded, and
        // a later call may try again.
        if (_packageSkills.ContainsKey((product.group_id, product.product_id)) || skills.GetSkillElement(product.product_id) is not { } element)
        {
            return;
        }

        element.SetOwner(E_SkillOwner.ShopPackage, product.group_id);
        // The amount is the key of the level table here, read at level 1; without a row the effect
        // is 0. Owner and value are set before AddSkillEffect gets the element.
        element.SetLevelData(CSVDataManager.Instance.GetSkillLevelData(product.amount, 1)?.effect_value ?? 0);
        _packageSkills.Add((product.group_id, product.product_id), element);
        skills.AddSkillEffect(element);
    }

    /// <summary>
    /// Takes back skills only; levels and items stay. The pair is removed together with its
    /// element, so a second call, or a product that never registered a skill, does nothing.
    /// </summary>
    private void EndShopPackageData(ShopProductData product)
    {
        if (_packageSkills.Remove((product.group_id, product.product_id), out var element))
        {
            SkillController.Instance.RemoveSkillElement(element);
        }
    }
}
