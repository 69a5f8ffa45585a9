public partial class MailDataController
{
    /// <summary>Grants the gift and sends the save to the server, which then counts it as taken.</summary>
    internal void _GetReward(ServerMailInfo serverMailInfo)
    {
        // Notes the mail in the save before anything is granted. RequesstMailGetReward asks
        // HasMail first, so a repeated reply for the same mail does not come here again, and
        // Append uses the same note to show the mail as opened.
        LocalUserInfo.Instance.AddMail(serverMailInfo.global_mail_idx);
        var (id, count) = (serverMailInfo.reward_id, serverMailInfo.quantity);
        switch ((MailReward)serverMailInfo.reward_type)
        {
            case MailReward.Gold or MailReward.Heart or MailReward.Ruby or MailReward.Ticket:
                if (serverMailInfo.reward_type == (int)MailReward.Ruby)
                {
                    LogManager.OnAnalyticsLogEvent("Ruby_Get", "MailBox", count);
                }

                DefsFunc.GetReward((E_RewardType)serverMailInfo.reward_type, (BigInteger)count, 0);
                break;
            case MailReward.Item:
                GetItem(id, count);
                break;
            // This guarded case must stand before the plain Package case. A package that the save
            // already lists as bought leaves the method here and grants nothing.
            case MailReward.Package when LocalUserInfo.Instance.GetPackageBuyItem(id) is not null:
                return;
            case MailReward.Package:
                GetPackage(id);
                break;
            case MailReward.Deco:
                DecoObjectController.Instance.AddDecoObject(id, count);
                break;
        }

        // The server gives no gift twice. It must not hear of this one before the disk has it.
        LocalUserInfo.Instance.SaveAllData();
        Host.Current.Stores.Flush();
        WASServerClient.Instance.UpdateUserInfo(null);
    }

    /// <summary>What comes with a show of its own leaves the mailbox and is seen in the world.</summary>
    internal void ProductionBuyCompletePackageData(ShopProductData productData)
    {
        // The products have already been bought through BuyShopProductList when GetPackage calls
        // this. Only these three types have a show; others leave the mailbox open.
        switch (productData.product_type)
        {
            case E_ShopProductType.WhaleSkin:
                ShowWhale();
                break;
            case E_ShopProductType.LandMark:
                if (!LandmarkController.Instance.IsHaveLandmark(productData.product_id))
                {
                    ShowLandmark(productData.product_id, productData.amount);
                }

                break;
            case E_ShopProductType.Traveler:
                // The guest must be in the table, have an id above CHECK_VIP_ID and not be with
                // the player yet. An id equal to the constant does not count. If one condition
                // fails, the mailbox stays open.
                if (CSVDataManager.Instance.GetTravelerData(productData.product_id) is { id: > ConstantValue.CHECK_VIP_ID } guest && !TravelerController.Instance.IsHaveTraveler(guest.id))
                {
                    CloseMailBox();
                    TravelerController.Instance.InviteVipTravler(guest, false, true);
                }

                break;
        }
    }

    private static void CloseMailBox() => UIManager.Instance.Close(E_UIType.MailBoxUI, false, true);

    private static void ShowWhale()
    {
        CloseMailBox();
        EnvironmentObjectController.Instance.AppearBigWhale(0);
    }

    private static void ShowLandmark(int id, int level)
    {
        CloseMailBox();
        LandmarkController.Instance.AddLandmark(id, level);
    }

    private static void GetItem(int id, int count)
    {
        var save = LocalUserInfo.Instance;
        var item = CSVDataManager.Instance.GetEtcData(id);
        // value_scale means something different for each type: the talent to raise, the number of
        // the whale skin or the id of the landmark. An id missing from the table gives 0 here and
        // a null type below, which ends in the default case.
        var value = (int)(item?.value_scale ?? 0);
        switch (item?.item_type)
        {
            case ItemType.Talent:
                BaseCampController.Instance.TalentLevelUp(value, 1);
                break;
            case ItemType.Whale_Skin:
                // Skins are ranked by number and only the highest is kept. With skin 3 in the
                // save, a gift of 2 changes nothing, while a gift of 4 is stored, saved and shown.
                if (save.Shop.whale < value)
                {
                    save.Shop.whale = value;
                    save.SaveShopData();
                    ShowWhale();
                }

                break;
            case ItemType.LandMark:
                // A landmark the player already has is neither opened again nor shown, and the
                // mailbox stays open.
                if (!LandmarkController.Instance.IsHaveLandmark(value))
                {
                    save.OpenLandMark(value, 1);
                    ShowLandmark(value, 1);
                }

                break;
            case ItemType.EventMaterial:
                // Counts only while the pot event exists; otherwise nothing is added. The material
                // goes in under its fixed id, not under the id in the mail.
                if (EventController.Instance._CheckEventExist(EventController.PotId))
                {
                    InventoryController.Instance.AddItem(ConstantValue.EVENT_2_MATERIAL_ID, count, false);
                }

                break;
            default:
                DefsFunc.GetReward(E_RewardType.Item, count, id, true);
                break;
        }
    }

    private void GetPackage(int id)
    {
        var tables = CSVDataManager.Instance;
        // Leaves before anything is bought, as the product group is known only from the shop's
        // row. _GetReward then goes on to its saving steps.
        if (tables.GetShopData(id) is not { } package)
        {
            Log.Error($"A mail brings package {id}, which the shop does not have");
            return;
        }

        var products = tables.GetShopProductList(package.product_group_id);
        ShopManager.Instance.BuyShopProductList(products);
        LocalUserInfo.Instance.BuyPackageItem(id);
        // Marks the shop's own entry as bought. Entries of type ShopPeriod are left as they are.
        if (ShopManager.Instance.GetShopBase(package.category, id) is ShopPackage entry and not ShopPeriod)
        {
            entry.SetPurchase(true);
        }

        // Runs after the whole purchase is recorded, because a show closes the mailbox and acts on
        // the world.
        foreach (var product in products)
        {
            ProductionBuyCompletePackageData(product);
        }
    }
}
