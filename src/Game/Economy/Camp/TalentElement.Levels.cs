/// <summary>How a talent gains levels.</summary>
public partial class TalentElement
{
    /// <summary>Buys the next level at its price: money, a watched advertisement, or nothing. Nothing happens when that is not possible.</summary>
    /// <param name="gained">Called once the level is there.</param>
    public void LevelUp(Action? gained = null)
    {
        // These are the conditions of IsUpgradeAble without the money, which _LevelUpWithRuby
        // checks itself.
        if (!IsUpgradeAbleWithLevel() || IsMaxLevel() || IsOver)
        {
            return;
        }

        switch (NeedMoneyType)
        {
            case E_MoneyType.Ruby or E_MoneyType.Ticket:
                _LevelUpWithRuby(gained);
                break;
            case E_MoneyType.Ads:
                _LevelUpWithAds(gained);
                break;
            case E_MoneyType.Free:
                _LevelUpComplete(gained);
                break;
        }
    }

    /// <summary>Levels as a gift, unless there are enough of them.</summary>
    public void BonusLevelUp(int levelUp)
    {
        // Bought levels do not count here, and the check comes before the addition: with a cap of
        // 10, 9 bonus levels and a gift of 3 make 12, and the next gift is dropped.
        if (BonusLevel < CSVDataManager.Instance.constantData.talent_max_Level)
        {
            BonusLevel += levelUp;
            Changed();
            QuestController.Instance.UpdateQuest(E_QuestTermType.TalentLevelCount, 0);
        }
    }

    private void _LevelUpWithRuby(Action? gained)
    {
        // Both come from the row of the next level, which changes with the level; the copies keep
        // check, log and payment on one price.
        var (money, price) = (NeedMoneyType, NeedMoneyValue);
        if (!DefsFunc.IsMoneyValue(money, price))
        {
            return;
        }

        if (money == E_MoneyType.Ruby)
        {
            LogManager.OnAnalyticsLogEvent("Ruby_Use", "TalentLevelUp", price);
        }

        // Paid before the level is announced, so that the camp's count of affordable talents
        // starts from what is left.
        DefsFunc.UseMoneyValue(money, price);
        _LevelUpComplete(gained);
    }

    private void _LevelUpWithAds(Action? gained)
    {
        if (!UIManager.Instance.CheckNetwork())
        {
            return;
        }

        LogManager.SimpleEvent(AttributionLogToken.ADS_TALENT_TRY, AnalyticsLogToken.ADS_TALENT_TRY);
        AdManager.Instance.ShowRewardedVideoAd(AdType.TalentLevelUp, result =>
        {
            // The answer comes through this callback; any result but the reward leaves the level
            // alone and gained uncalled.
            if (result.resultType == AdResultType.SUCCESS_REWARD)
            {
                LogManager.SimpleEvent(AttributionLogToken.ADS_TALENT_SUCCESS, AnalyticsLogToken.ADS_TALENT_SUCCESS);
                _LevelUpComplete(gained);
            }
        });
    }

    private void _LevelUpComplete(Action? gained)
    {
        Level++;
        // Runs before gained, so the callback already finds the new value and price, and the level
        // saved.
        Changed();
        gained?.Invoke();
        QuestController.Instance.UpdateQuest(E_QuestTermType.TalentLevelCount, 0);
        WASServerClient.Instance.UpdateUserInfo(null);
    }

    private void Changed()
    {
        // Has to come first: the message below makes the camp ask IsUpgradeAble, which reads the
        // price and condition loaded here.
        _UpdateInfo();
        if (TalentType == E_BaseCampTalentType.IncreaseProductHeart)
        {
            MoneyDataController.Instance.CalcBaseHeartProduct();
        }

        LocalUserInfo.Instance.SaveLocalTalentData(TalentType, Level, BonusLevel);
        MessageSender.Instance.BaseCampTalentLevelUp(TalentType);
    }
}
