/// <summary>What everybody who is here adds to the gold of all areas.</summary>
public partial class TravelerController
{
    private double _travelerVisitBonus = 1, _nextTravelerVisitBonus = 1, _happinessBonus = 1;

    /// <summary>A factor for all gold and hearts that grows with every guest.</summary>
    public double GetTravelVisitBonus() => _travelerVisitBonus;

    /// <summary>The same with one more guest.</summary>
    public double GetNextTravelerVisitBonus() => _nextTravelerVisitBonus;

    /// <summary>What one more guest adds to the factor.</summary>
    public double NextIncreaseVisitValue => _nextTravelerVisitBonus - _travelerVisitBonus;

    /// <summary>A factor for all gold that grows with every level of happiness.</summary>
    public double GetHappinessBonus()
    {
        if (_happinessBonus == 0)
        {
            return 1;
        }

        var scale = CSVDataManager.Instance.constantData.happiness_bonus_scale_by_happiness_level;
        return _happinessBonus = MathF.Pow(scale, GetAchieveSpecificHappyLevelTravelerTotalLevel());
    }

    private void _CalcVisitBonus()
    {
        double scale = CSVDataManager.Instance.constantData.product_bonus_scale_by_tourist_count;
        _travelerVisitBonus = Math.Max(1, Math.Pow(scale, TotalTravelerCount));
        _nextTravelerVisitBonus = Math.Max(1, Math.Pow(scale, TotalTravelerCount + 1));
    }
}
