/// <summary>What a new day brings: the share of running packages, and other things on sale.</summary>
public partial class ShopManager
{
    /// <summary>Pays and draws once a day. On the same day everything stands as it stood.</summary>
    public void CheckNewDay()
    {
        var (save, timer) = (LocalUserInfo.Instance, GameTimer.Instance);
        // The mark of a new day is gone when somebody came only as far as the title. The save remembers.
        var isNewDay = save.IsNewDayForCheckShop || timer.IsSyncTimeServer && save.Shop.saleDay != timer.StartCurrentDayTime();
        if (isNewDay)
        {
            save.Shop.saleDay = timer.StartCurrentDayTime();
            foreach (var entry in GetShopCategoryList(ShopCategoryType.Package))
            {
                (entry as ShopPeriod)?.PaymentPeriodItem();
            }

            save.SaveShopData();
        }

        if (isNewDay || !IsSaleKnown())
        {
            ResetDailyItem();
        }
        else
        {
            ShowSale();
        }

        save.IsNewDayForCheckShop = false;
    }

    /// <summary>Other things: the first half of the places has something to wear, the second half ideas for the workshop.</summary>
    public void ResetDailyItem()
    {
        var (tables, half) = (CSVDataManager.Instance, GetShopCategoryList(ShopCategoryType.DailySale).Count / 2);
        LocalUserInfo.Instance.ResetDailyItem([.. Draw(tables.GetAccessoryDailySaleList(), half), .. Draw(tables.GetRecipeDailySaleList(), half)]);
        ShowSale();
    }

    /// <summary>
    /// Some of them, each by its rate. A number is drawn on the line on which the candidates stand; whoever is taken leaves a gap, and the line grows shorter by its length at the far end.
    /// Once nobody who is left begins on what remains of the line, the rest is drawn by rate alone.
    /// </summary>
    internal static List<int> Draw(List<DailySaleData> candidates, int count)
    {
        var (drawn, random, line) = (new List<int>(), Host.Current.Random, candidates.Sum(static one => one.BoxDropRate));
        while (drawn.Count < count && candidates.Count > 0)
        {
            DailySaleData? found;
            if (candidates.Exists(one => one.BoxDropRateMin < line))
            {
                var place = (float)(random.NextDouble() * line);
                found = candidates.Find(one => one.BoxDropRateMin <= place && place < one.BoxDropRateMax);
            }
            else
            {
                var place = (float)(random.NextDouble() * candidates.Sum(static one => one.BoxDropRate));
                found = candidates.Find(one => (place -= one.BoxDropRate) < 0) ?? candidates[^1];
            }

            if (found is not null)
            {
                drawn.Add(found.Id);
                candidates.Remove(found);
                line -= found.BoxDropRate;
            }
        }

        return drawn;
    }

    /// <summary>Whether everything that was on sale today still exists.</summary>
    private bool IsSaleKnown()
    {
        var (sale, tables) = (LocalUserInfo.Instance.Shop.listDailyAccItem, CSVDataManager.Instance);
        return sale.Count > 0 && sale.Count >= GetShopCategoryList(ShopCategoryType.DailySale).Count && sale.TrueForAll(item => InventoryController.Instance.GetInventoryType(item.id) switch
        {
            InventoryType.Recipe => tables.GetDecoRecipeData(item.id) is not null,
            InventoryType.Accessory => tables.GetAccessoryData(item.id) is not null,
            _ => true,
        });
    }

    private void ShowSale()
    {
        var sale = LocalUserInfo.Instance.Shop.listDailyAccItem;
        foreach (var (place, entry) in GetShopCategoryList(ShopCategoryType.DailySale).Index())
        {
            ((ShopDailyItem)entry).SetDailyItemData(place < sale.Count ? sale[place] : null);
        }

        MessageSender.Instance.ResetDailyAccItem();
    }
}
