/// <summary>What the player does to an area: open it, then raise it level by level.</summary>
public partial class TravelElement
{
    private bool CanPay => MoneyDataController.Instance.GetTotalGold() >= _upgradeFee;

    /// <summary>Opens an area that is for sale.</summary>
    /// <returns>False when it is not for sale or the gold does not reach; then nothing has changed.</returns>
    public bool OpenTravel()
    {
        if (_eState != E_State.OpenAble || !CanPay)
        {
            return false;
        }

        var id = _areaTableData.id;
        MoneyDataController.Instance.UseGold(_upgradeFee, true);
        (_termTimer, _areaLevel, _eState) = (0, 1, E_State.Cooltime);
        CalcGoldProduct();
        CalcUpgradeLevelFee();
        onChangeState?.Invoke(_eState);
        MessageSender.Instance.TravelOpen(id);
        LocalUserInfo.Instance.SaveLocalTravelData(id, _areaLevel);
        QuestController.Instance.UpdateQuest(E_QuestTermType.TravelAreaOpen, id);
        QuestController.Instance.UpdateQuest(E_QuestTermType.TravelAreaOpenCount, 0);
        foreach (var reward in _listRewardInfo)
        {
            DefsFunc.GetRewardAcquire(reward, bAfterEffectAcquire: true);
        }

        WASServerClient.Instance.UpdateUserInfo(null);
        return true;
    }

    /// <summary>Pays for the next level. Nothing happens when the gold does not reach or there is none.</summary>
    public void UpgradeLevel()
    {
        if (!IsOpen() || IsMaxLevel() || !CanPay)
        {
            return;
        }

        var id = _areaTableData.id;
        MoneyDataController.Instance.UseGold(_upgradeFee, true);
        _areaLevel++;
        CalcGoldProduct();
        CalcUpgradeLevelFee();
        MessageSender.Instance.TravelUpgradeLevel(id);
        LocalUserInfo.Instance.SaveLocalTravelData(id, _areaLevel);
        QuestController.Instance.UpdateQuest(E_QuestTermType.TravelAreaUpgrade, id);
        QuestController.Instance.UpdateQuest(E_QuestTermType.TravelAreaUpgradeCount, 0);
        _travelAreaObject?.PlayLevelUpEffect();
        onUpdateInfo?.Invoke();
    }
}
