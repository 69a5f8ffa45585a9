namespace Tindra.Tests;

/// <summary>The morning's present; and the mailbox and all of the shop, which the player of a month leaves alone, so that nothing but play pays for its places.</summary>
internal sealed class Errands(TestGame game, Random random)
{
    private static UIManager Screens => UIManager.Instance;

    private static bool IsMorning => AttendanceController.Instance is { } mornings && mornings.IsActiveAttendance() && !mornings.IsAttendanceReward();

    public void Run()
    {
        // Its window comes by itself, after others.
        for (var second = 0; second < 10 && IsMorning; second++)
        {
            game.Wait(1);
            game.TryTap("Greet");
        }

        switch (random.Next(5))
        {
            case 0:
                OpenMails();
                break;
            case 1:
                Buy();
                break;
        }
    }

    private void OpenMails()
    {
        Screens.Show(E_UIType.MailBoxUI);
        game.Wait(2);
        foreach (var mail in Screens.Object.AllBelow<MailBoxSlot>(withInactive: false).Where(static mail => mail.enableRewardObj.IsLive))
        {
            mail.OnClickBtnGetReward();
            game.Wait(random.NextDouble());
        }
    }

    /// <summary>Anything that is there and can be paid.</summary>
    private void Buy()
    {
        ShopBase[] shelves = [.. Enum.GetValues<ShopCategoryType>().SelectMany(ShopManager.Instance.GetShopCategoryList).Where(static entry => entry.IsActive() && entry is not ShopOnceBuy { IsAlreadyPurchased: true })];
        if (shelves.Length == 0)
        {
            return;
        }

        var entry = shelves[random.Next(shelves.Length)];
        if (!ShopManager.Instance.OpenShopUI(entry.shopData.category, E_UIType.MenuUI))
        {
            return;
        }

        game.Wait(1.5);
        entry.BuyItem();
        game.Wait(1);
        if (Screens.GetUI<ShopUI>(E_UIType.ShopUI) is { _purchasePopup: { IsOpen: true } question })
        {
            question.OnClickBtnPurchase();
        }

        if (Screens.IsActivated(E_UIType.AdBoostingUI))
        {
            Screens.GetUI<AdBoostingUI>(E_UIType.AdBoostingUI)!.OnClickAdsBoosting();
        }

        game.Wait(CSVDataManager.Instance.constantData.guide_ad_show_time + 4);
    }
}
