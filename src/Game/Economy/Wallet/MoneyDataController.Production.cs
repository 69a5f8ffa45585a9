/// <summary>What comes in: gold per second, and hearts as they are picked up.</summary>
public partial class MoneyDataController
{
    // Factors are counted in ten-thousandths, so that amounts of any length stay exact.
    private const int Whole = 10000;

    // Above a traveler's head.
    private static readonly Vector3 HeartHeight = new(0, 2.5f, 0);

    private BigInteger _goldPerSecond, _baseHeartProduct;

    /// <summary>Gold per second may be another one now.</summary>
    public event Action? onUpdateGold;

    /// <summary>The worth of a heart may be another one now.</summary>
    public event Action? onUpdateHeart;

    /// <summary>What all open areas make.</summary>
    public BigInteger GetGoldPerSecond() => _goldPerSecond;

    /// <summary>What one normal heart is worth.</summary>
    public BigInteger GetBaseHeartProduct() => _baseHeartProduct;

    public void UpdateStarPerSecond() => AddGold(_goldPerSecond, true);

    public void CalcGoldPerSecond()
    {
        _goldPerSecond = TravelAreaController.Instance.GetPerSecondGoldProduct();
        onUpdateGold?.Invoke();
    }

    public void CalcBaseHeartProduct()
    {
        double talent = BaseCampController.Instance.GetTalentElement(E_BaseCampTalentType.IncreaseProductHeart)?.Value ?? 0;
        var visitors = TravelerController.Instance.GetTravelVisitBonus() * CSVDataManager.Instance.constantData.basic_product_heart;
        _baseHeartProduct = new BigInteger((talent == 0 ? 1 : talent) * visitors);
        onUpdateHeart?.Invoke();
    }

    /// <summary>Pays for a heart that was picked up.</summary>
    /// <param name="productId">The maker of the heart.</param>
    /// <param name="travler">Whoever left it.</param>
    /// <param name="nAcquireScale">1, or more for a big one.</param>
    public void AcquireHeart(int productId, SceneObject travler, int nAcquireScale)
    {
        var big = nAcquireScale > 1;
        if (big)
        {
            HeartFactory?.GetProductUnit(productId)?.Target?.ShowDoubleHeartEffect();
        }

        var scale = big ? (int)(SkillController.Instance.GetSkillEffectValue(E_SkillEffectType.IncreaseHeart_2x_Reward) * Whole) : Whole;
        var amount = _baseHeartProduct * nAcquireScale * scale * BoostScale() / (Whole * Whole);
        AddHeart(amount, true);
        var place = travler.Position + HeartHeight;
        HeartFactory?.ResetHeartUnit(productId, travler, true);
        QuestController.Instance.UpdateQuest(E_QuestTermType.AcquisitionOfHearts, 0);
        MessageSender.Instance.MoneyAcquireEffect(E_MoneyType.Heart, amount, place, big ? DefsColor.BIG_HEART_EFFECT_COLOR : DefsColor.NORMAL_HEART_EFFECT_COLOR);
    }

    private int BoostScale()
    {
        if (!HeartBoosting.IsBoosting)
        {
            return Whole;
        }

        var skills = SkillController.Instance.GetSkillEffectValue(E_SkillEffectType.heart_boosting_base_product_scale_2x);
        return (int)MathF.Round(skills * CSVDataManager.Instance.constantData.heart_boosting_base_product_scale * Whole);
    }
}
