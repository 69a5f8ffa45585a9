/// <summary>
/// Prices and production. Everything grows by powers of the level, so it is counted in doubles and cut to whole gold at the end;
/// what no double can hold goes on in big integers. Nothing here runs per frame.
/// </summary>
public partial class TravelElement
{
    // The talent for more gold as a whole number.
    private const int TalentParts = 100000;

    // The price scale with two decimals, and the discount with twelve, for prices that no double can hold.
    private const int ScaleParts = 100;
    private const float DiscountParts = 1e12f;

    // Seconds. Whoever has to save longer than this comes again for it.
    private const int Visit = 3600;

    private BigInteger _upgradeFee, _goldPerSecondProduct, _totalProduct, _nextLevelProduct;

    /// <summary>Price of opening, then of the next level.</summary>
    public BigInteger GetLevelUpgradeFee() => _upgradeFee;

    /// <summary>It is too dear for today, and its keeper says so.</summary>
    public bool IsForLater =>
        GetTravelTableData().local_later.Length > 0 && MoneyDataController.Instance is var wallet && GetLevelUpgradeFee() > wallet.GetTotalGold() + wallet.GetGoldPerSecond() * Visit;

    public BigInteger GetGoldPerSecond() => _goldPerSecondProduct;

    /// <summary>Paid at the end of every term.</summary>
    public BigInteger GetTotalGold() => _totalProduct;

    /// <summary>How much more the next level pays at the end of a term.</summary>
    public BigInteger GetNextIncreaseProductGold() => _nextLevelProduct;

    /// <summary>Gold per second that the next level brings.</summary>
    public BigInteger GetIncreaseProductGoldPerSecond() => _nextLevelProduct / (int)_prodcutTerm;

    /// <summary>After a change of anything that areas depend on.</summary>
    public void CalcTravel()
    {
        CalcGoldProduct();
        CalcUpgradeLevelFee();
        onUpdateInfo?.Invoke();
    }

    public void CalcGoldProduct()
    {
        _totalProduct = GetLevelUpgradeProduct(_areaLevel);
        _goldPerSecondProduct = _totalProduct / (int)_prodcutTerm;
        _nextLevelProduct = GetLevelUpgradeProduct(_areaLevel + 1) - _totalProduct;
    }

    public void CalcUpgradeLevelFee() => _upgradeFee = IsOpen() ? GetLevelUpgradeFee(_areaLevel) : OpenPrice();

    /// <returns>What the area pays at the end of a term. A closed one would pay as much as at level 1.</returns>
    public BigInteger GetLevelUpgradeProduct(int nLevel)
    {
        var rules = CSVDataManager.Instance.constantData;
        var scale = rules.area_product_scale_by_level;
        var product = Math.Pow(scale, _areaTableData.unlock_level - 1) * BaseGold * _areaTableData.product_gold_term / rules.basic_area_product_gold_term;
        if (nLevel >= 2)
        {
            var growth = MathF.Pow(scale, nLevel - 1);
            product *= float.IsFinite(growth) ? growth : Math.Pow(scale, nLevel - 1);
        }

        var travelers = TravelerController.Instance.GetTravelVisitBonus() * TravelerController.Instance.GetHappinessBonus();
        var camp = BaseCampController.Instance.ProductBonusGold;
        var talent = new BigInteger(Talent(E_BaseCampTalentType.IncreaseProductGold) * TalentParts);
        var whole = product * travelers * camp;
        return (double.IsFinite(whole) ? Cut(whole) : Cut(product) * Cut(travelers * camp)) * (talent.IsZero ? TalentParts : talent) / TalentParts;
    }

    /// <returns>The price of the level after the given one.</returns>
    public BigInteger GetLevelUpgradeFee(int nLevel)
    {
        var scale = CSVDataManager.Instance.constantData.area_fee_scale_by_level;
        var discount = Talent(E_BaseCampTalentType.DiscountAreaUpgradeFee) is not 0 and var value ? value : 1;
        var first = Math.Pow(scale, _areaTableData.unlock_level) * BaseGold;
        var fee = first * Math.Pow(scale, nLevel - 1) * discount;
        if (double.IsFinite(fee))
        {
            return Cut(fee);
        }

        var growth = BigInteger.Pow(new BigInteger(scale * ScaleParts), nLevel - 1) / BigInteger.Pow(ScaleParts, nLevel - 1);
        return growth * Cut(first * (discount * DiscountParts)) / new BigInteger(DiscountParts);
    }

    // In the middle of the growth that players are expected to have by then.
    private BigInteger OpenPrice()
    {
        var rules = CSVDataManager.Instance.constantData;
        var row = _areaTableData;
        return Cut(Math.Pow(rules.area_product_scale_by_level, row.unlock_level * 1.2f)
            * BaseGold
            * Math.Pow(rules.product_bonus_scale_by_tourist_count, row.traveler_count)
            * Math.Pow(rules.product_bonus_scale_by_talent_level, row.gold_talent_level)
            * Math.Pow(rules.happiness_bonus_scale_by_happiness_level, row.happy_level)
            * Math.Pow(rules.product_bonus_scale_by_envirionment_level, row.environment_level)
            / rules.basic_area_product_gold_term * (row.id - 1) * row.need_duration);
    }

    private static double BaseGold => (float)CSVDataManager.Instance.constantData.basic_area_product_gold;

    /// <summary>0 without the talent.</summary>
    private static float Talent(E_BaseCampTalentType type) => BaseCampController.Instance.GetTalentElement(type)?.Value ?? 0;

    private static BigInteger Cut(double amount) => new(Math.Min(amount, double.MaxValue));
}
