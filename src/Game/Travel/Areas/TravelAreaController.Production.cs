/// <summary>What all open areas make together, and what the player can pay for.</summary>
public partial class TravelAreaController
{
    private BigInteger _totalGoldProduct, _perSecondGoldProduct;
    private TravelElement? _leastCostTravel;

    /// <summary>Paid by all open areas together, each at the end of its own term.</summary>
    public BigInteger GetTotalGoldProduct() => _totalGoldProduct;

    public BigInteger GetPerSecondGoldProduct() => _perSecondGoldProduct;

    /// <summary>The open area whose next level costs least, the earlier one of two equals.</summary>
    public TravelElement? GetLeastTravelElement() => _leastCostTravel;

    /// <summary>The first area that is for sale.</summary>
    public TravelElement? GetNextTravelElement() => _travelList.Find(static element => element.IsOpenAble());

    /// <summary>After a change of something that all areas depend on.</summary>
    public void UpdateTravelAreaCalcInfo()
    {
        foreach (var element in _travelList)
        {
            element.CalcTravel();
        }

        _UpdateTravelAreaGold();
        UpdateAlarm();
    }

    private void _UpdateTravelAreaGold()
    {
        (_totalGoldProduct, _perSecondGoldProduct, _leastCostTravel) = (0, 0, null);
        foreach (var element in _travelList)
        {
            if (!element.IsOpen())
            {
                continue;
            }

            _totalGoldProduct += element.GetTotalGold();
            _perSecondGoldProduct += element.GetGoldPerSecond();
            if (!element.IsMaxLevel() && (_leastCostTravel is null || element.GetLevelUpgradeFee() < _leastCostTravel.GetLevelUpgradeFee()))
            {
                _leastCostTravel = element;
            }
        }

        MoneyDataController.Instance.CalcGoldPerSecond();
        MessageSender.Instance.TravelUpdateTotalProductGold();
    }

    private void UpdateAlarm()
    {
        if (!GamePlayManager.CheckInstance)
        {
            return;
        }

        var count = 0;
        foreach (var element in _travelList)
        {
            count += element.IsOpen() && element.IsUpgradeAble() ? 1 : 0;
        }

        GamePlayManager.Instance.GameAlarmController?.UpdateAlarm(E_AlarmType.TravelArea, count);
    }

    private void _OnTravelUpgradeLevel(IMessage message) => _UpdateTravelAreaGold();

    private void _OnBonusChanged(IMessage message) => UpdateTravelAreaCalcInfo();

    private void _OnBaseCampTalentLevelUp(IMessage message)
    {
        if (((Message.BaseCampTalentLevelUp)message).talentType is E_BaseCampTalentType.IncreaseProductGold or E_BaseCampTalentType.DiscountAreaUpgradeFee)
        {
            UpdateTravelAreaCalcInfo();
        }
    }

    private void _OnChangeGold(IMessage message) => UpdateAlarm();
}
